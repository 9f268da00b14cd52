/*
 * Pins down the edge cases of the small data helpers: emptiness, ids, lists, records, listeners
 * and session storage. Many expectations hold a deliberate difference between similar helpers, so
 * a change to one should be checked against its neighbours here.
 */
import { runListeners } from '@/utils/async/callbacks';
import { autoUnset, booleansToInteger, forceStringVals } from './conversions';
import { isEmptyArray, listItems, markEmpty } from './emptyList';
import { sameId } from './ids';
import { getUniqueArrayElems, isEqual, mapTo, repeat, sortBy, uniqueArrayFilter } from './lists';
import { convertArrayToIdBased, findIds, mapToProps } from './records';
import { SessionStorage } from './sessionStorage';
import { empty, isEmpty, isNumeric, isset } from './typeTests';

// The four answers follow the order in the title. `empty` accepts an empty array but not an empty
// text or record, while `isEmpty` accepts all three. NaN passes `isNumeric` and the text '12.0'
// does not.
test.each([
  [undefined, false, true, true, false],
  [null, true, true, true, false],
  ['', true, false, true, false],
  [{}, true, false, true, false],
  [[], true, true, true, false],
  [0, true, false, false, true],
  ['12.0', true, false, false, false],
  [Number.NaN, true, true, true, true],
])('%p: isset %p, empty %p, isEmpty %p, isNumeric %p', (value, ...answers) => {
  expect([isset(value), empty(value), isEmpty(value), isNumeric(value)]).toEqual(answers);
});

test('ids match across numbers and texts, but never when missing', () => {
  // Loose equality would match 0 with '', and comparing as texts would match null with 'null';
  // both must fail.
  expect([sameId(7, '7'), sameId(0, ''), sameId(undefined, undefined), sameId(null, 'null')]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('a loaded and empty list differs from one not loaded, and has no items', () => {
  // Only an empty list that was marked counts as loaded and empty; a bare `[]` does not, and
  // marking a filled list has no such effect.
  expect([markEmpty([]), [], markEmpty([1])].map(isEmptyArray)).toEqual([true, false, false]);
  expect(listItems(markEmpty([]))).toEqual([]);
});

test('request parameters are cleaned', () => {
  // A fresh record for each call, so one case cannot see changes made by another.
  const params = () => ({ a: null, b: undefined, c: 0, d: { e: [null], f: '' } });
  // With `true`, nulls go too, and `e` disappears with its only item. 0 and the empty text are
  // values and stay.
  expect(autoUnset(params(), true)).toStrictEqual({ c: 0, d: { f: '' } });
  expect(autoUnset(params())).toStrictEqual({ a: null, c: 0, d: { e: [null], f: '' } });
  expect(forceStringVals(booleansToInteger({ a: [true], b: null, c: undefined }))).toStrictEqual({
    a: { 0: '1' },
    b: 'null',
  });
});

test('list tools', () => {
  const items = [
    { v: 1, id: '4' },
    { v: 2, id: 5 },
    { v: 1, id: 6 },
  ];
  // The filter keeps the first item for each `v`, which drops id 6. With the extra 0 the id '4'
  // comes out as a number; the next line, without it, keeps the text.
  expect(mapTo(items.filter(uniqueArrayFilter('v')), 'id', 0)).toEqual([4, 5]);
  // Descending by `v`; the two items with 1 keep their given order.
  expect(mapTo(sortBy(items, 'v', true), 'id')).toEqual([5, '4', 6]);
  expect(['a', 'b', 'a'].filter(uniqueArrayFilter)).toEqual(['a', 'b']);
  // 1 and '1' count as the same element. The expected order is that of object keys: whole numbers
  // ascending, then the other texts as they first came.
  expect(getUniqueArrayElems(['b', 3, 1, 'a', '1', 'b'])).toEqual(['1', 3, 'b', 'a']);
  expect([repeat([['a'], 'b'], 2), repeat([1], -1)]).toEqual([[['a'], 'b', ['a'], 'b'], []]);
  // Neither order nor the repeated 2 matters, but an element missing on one side does.
  expect([isEqual([{ a: 1 }, 2, 2], [2, { a: 1 }]), isEqual([1], [1, 3])]).toEqual([true, false]);
});

test('a tree is filed by id and can be walked both ways', () => {
  type Category = { id: number | string; sub?: Category[] };
  // Plainly assigning to the key `__proto__` would replace the record's prototype, which the last
  // check rules out.
  const byId = convertArrayToIdBased<Category>([{ id: 1, sub: [{ id: 2 }] }, { id: '__proto__' }], 'sub');
  expect(byId).toMatchObject({ 1: { parent: null, children: [2] }, 2: { parent: 1, children: [] } });
  expect(Object.getPrototypeOf(byId)).toBe(Object.prototype);
});

test('record tools', () => {
  expect(findIds({ user_id: 5, id: 7, line: { productId: 9 } })).toEqual([{ user_id: 5 }, { productId: 9 }]);
  expect(Object.keys(mapToProps({ hide_logo: 1, Icon: 1, size2x: 1 }))).toEqual([
    'hideLogo',
    'Icon',
    'size2X',
  ]);
});

test('listeners run once, in order', () => {
  const heard: string[] = [];
  // The second run finds this same array already emptied, so nothing is heard twice; the null
  // entry is passed over.
  const listeners = [
    (text: string) => heard.push(`a${text}`),
    null,
    (text: string) => heard.push(`b${text}`),
  ];
  runListeners(listeners, '1');
  runListeners(listeners, '2');
  expect(heard).toEqual(['a1', 'b1']);
});

test('session storage creates only absent keys and updates only present ones', () => {
  // The steps below build on each other: `set` leaves the absent key absent, `readAndSet` then
  // creates it and returns the earlier value, and `create` refuses to replace it.
  expect([SessionStorage.set('hint', 1), SessionStorage.has('hint')]).toEqual([false, false]);
  expect([SessionStorage.readAndSet('hint', true), SessionStorage.readAndSet('hint', true)]).toEqual([
    undefined,
    true,
  ]);
  expect([SessionStorage.create('hint', 2), SessionStorage.getAll()]).toEqual([false, { hint: true }]);
  expect([SessionStorage.remove('hint'), SessionStorage.remove('hint')]).toEqual([true, false]);
});
