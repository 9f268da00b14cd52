/*
 * Pins down when a property helper must leave the target alone and when an operation must run.
 */
import { defineExecutableProperty, defineOnce } from './properties';

test('defineOnce leaves own and inherited entries alone', () => {
  // The null entry shows that null counts as set: just `fresh`, which reads as undefined, receives
  // the 2.
  const target = Object.assign(Object.create({ inherited: 1 }), { own: null });
  for (const name of ['inherited', 'own', 'fresh']) defineOnce(target, name, { value: 2 });
  expect([target.inherited, target.own, target.fresh]).toEqual([1, null, 2]);
});

test('an executable property runs when called and when assigned, but not for the two idle values', () => {
  const seen: unknown[] = [];
  const target = {};
  // The final false hides the property from `Object.keys`, as checked below.
  defineExecutableProperty(target, 'log', (value) => seen.push(value), false);
  Reflect.get(target, 'log')('called');
  for (const value of ['assigned', undefined, Number.NEGATIVE_INFINITY]) Reflect.set(target, 'log', value);
  expect(seen).toEqual(['called', 'assigned']);
  expect(Object.keys(target)).toEqual([]);
});
