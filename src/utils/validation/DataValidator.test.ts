/*
 * Runs the validator on small default records and compares both the merged result and the exact
 * error lines. The cases cover accepted values, unknown keys, wrong types at several depths, and
 * defaults without sections.
 */
import { DataValidator } from './DataValidator';

/**
 * Builds a new record on each call, so the expected defaults share no object with those given to
 * the validator.
 */
const defaults = () => ({
  app: { size: 5, langs: ['pl', 'en', 'de'], psr: { on: false, fee: { rate: 1 } } },
});

test('takes fitting values over the defaults, which stay as they were', () => {
  const validator = new DataValidator(defaults());
  expect(validator.validate({ app: { size: '12', langs: ['es'], psr: { on: true } } }, true)).toEqual([
    { app: { size: '12', langs: ['es'], psr: { on: true, fee: { rate: 1 } } } },
    [],
  ]);
  expect(validator.validate({})).toEqual(defaults());
});

// JSON.parse creates __proto__ as an own key, which an object literal would not, so the key really
// reaches the loop.
test.each<[unknown, string]>([
  [{ other: {} }, "Main key 'other' does not exists"],
  [JSON.parse('{"__proto__":{"a":1}}'), "Main key '__proto__' does not exists"],
  [{ app: 7 }, "'app' should be an object, but it isn't"],
  [{ app: { size: '12a' } }, "value type for 'size' in 'app' should be number, string given"],
  [{ app: { langs: null } }, "value type for 'langs' in 'app' should be array, NULL given"],
  [{ app: { psr: { x: 1 } } }, `${' '.repeat(4)}key 'x' in 'app.psr' does not exists`],
  [{ app: { psr: { fee: { x: 1 } } } }, `${' '.repeat(12)}key 'x' in 'app.psr.fee' does not exists`],
])('%j is reported and leaves the defaults', (data, error) => {
  expect(new DataValidator(defaults()).validate(data, true)).toEqual([defaults(), [error]]);
});

// The first default is not an object, so both the defaults and the result sit under one key.
test('flat defaults are validated under "data"', () => {
  expect(new DataValidator({ a: 1, b: 'x' }).validate({ a: 2 })).toEqual({ data: { a: 2, b: 'x' } });
});
