/*
 * Covers copying through JSON text, the marking of cycles, hidden properties and the comparison
 * helpers.
 */
import { cloneObj, cloneProps, cloneWithout, fullClone } from './clone';
import { compareObjects, diff, simpleCompareBothProps } from './compare';
import { JSON_stringify, sortedJsonString } from './json';

test('JSON text marks every repeat, while a copy marks only cycles', () => {
  const size = { name: 'M' };
  const product: Record<string, unknown> = { a: size, b: [size] };
  // `size` occurs twice without a cycle, so only the JSON text marks it. `self` leads back to the
  // root, whose path is empty, so its marker ends after "from ".
  product.self = product;
  const copy = { a: size, b: [size], self: '<$circularRef> from ' };

  expect(JSON.parse(JSON_stringify(product))).toEqual({ ...copy, b: ['<$circularRef> from a'] });
  expect(cloneObj(product)).toEqual(copy);
  expect(fullClone(product)).toEqual(copy);
});

test('a copy holds plain data only, and is empty when it fails', () => {
  expect(cloneObj({ at: new Date(0), run() {}, n: Number.NaN })).toEqual({
    at: '1970-01-01T00:00:00.000Z',
    n: null,
  });
  expect([0, 'a', null].map((value) => cloneObj(value))).toEqual([0, 'a', null]);
  // JSON cannot write a BigInt and throws, which the copy answers with an empty record.
  expect(cloneObj({ big: 1n })).toEqual({});
});

test('full copies read hidden getters and can keep functions as texts', () => {
  // A property defined this way is not enumerable, so a plain JSON copy would miss `langs`.
  const view = Object.defineProperty({ onPress() {} }, 'langs', { get: () => ['en'] });
  expect(fullClone({ view })).toEqual({ view: { langs: ['en'] } });
  expect(cloneProps(view)).toEqual({ onPress: 'function onPress()', langs: ['en'] });
  expect(cloneWithout(view, ['onPress'], true)).toEqual({ langs: ['en'] });
});

test('comparisons', () => {
  expect(compareObjects({ a: 1, b: [1, 2] }, { b: [1, 2], a: 1 })).toBe(true);
  expect(compareObjects({}, {})).toBe(false);
  expect(sortedJsonString({ b: 1, a: 2 })).toBe(sortedJsonString({ a: 2, b: 1 }));
  // The two `style` objects are equal in content but are different references.
  expect(simpleCompareBothProps({ style: { flex: 1 } }, { style: { flex: 1 } })).toBe(false);
  // A property found on one side only does not count as a difference here.
  expect(simpleCompareBothProps({}, { added: 1 })).toBe(true);
  expect(simpleCompareBothProps(null, undefined)).toBe(false);
  // The strict matcher tells `gone: undefined`, the mark of a removed key, from a key that is
  // absent.
  expect(diff({ a: { b: 1, c: [1] }, gone: 1 }, { a: { b: 2, c: [1] }, added: 1 })).toStrictEqual({
    a: { b: 2 },
    gone: undefined,
    added: 1,
  });
});
