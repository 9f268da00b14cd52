/*
 * Checks the logger through the two lists it fills: `all_logs`, which `Logger.log` appends to, and
 * `debugRegistry.logs`, which the `clog` colours append to. Both are shared module state, so they
 * are emptied before each test. The later tests cover the text and style helpers, whose results
 * are compared directly.
 */
import { Text } from 'react-native';
import { toastPort } from '@/utils/ports/toastPort';
import { all_logs, MAX_LOG_ENTRIES } from './buffer';
import { debugRegistry } from './debug';
import { Logger } from './logger';

const lastArgs = () => all_logs.at(-1)?.args;

beforeEach(() => {
  all_logs.length = 0;
  debugRegistry.logs = [];
});

test('an entry is a copy without secrets, functions, elements or cycles', () => {
  const user: Record<string, unknown> = { login: 'anna', password: 'hunter2' };
  user.self = user;
  Logger.log(Logger.clog.red, user, <Text />, new TypeError('no answer'));
  // The change comes after the logging call, so the expected 'anna' proves that the entry holds a
  // copy.
  user.login = 'changed';
  Logger.clog.red({ pin: 1234 });

  expect(lastArgs()).toEqual([
    null,
    { login: 'anna', password: '[redacted]', self: '<$circularRef> from 1' },
    '<Text>',
    'TypeError: no answer',
  ]);
  expect(debugRegistry.logs).toEqual([[{ pin: '[redacted]' }]]);
});

test('arguments are kept up to 1,000 characters, and a failed copy raises nothing', () => {
  // The limit falls between 996 and 997 letters, which fits a JSON text with two brackets and two
  // quotes: 1,000 characters against 1,001. The bigint stands for a failed copy, as JSON cannot
  // represent it.
  Logger.log('x'.repeat(996));
  Logger.log('x'.repeat(997));
  Logger.log(1n);
  expect(all_logs.map(({ args }) => args)).toEqual([['x'.repeat(996)], [], {}]);
});

test('the lists drop their oldest entries', () => {
  // The loop runs once more than the limit, so exactly the entry for 0 has to go and 1 becomes the
  // oldest.
  for (let count = 0; count <= MAX_LOG_ENTRIES; count++) {
    Logger.log(count);
    Logger.clog.info(count);
  }
  expect(all_logs[0]?.args).toEqual([1]);
  expect(debugRegistry.logs).toHaveLength(MAX_LOG_ENTRIES);
});

test('levels, names and checks become part of the entry', () => {
  expect(Logger.withLevel(3)).toEqual({ level: 3, lvl: 3 });
  Logger.register('cart').log('added', 2);
  expect(lastArgs()).toEqual(['added', '[FROM cart]', 2, { level: 4, lvl: 4 }]);
  // The text ending in a question mark moves to the last place as the glue, 'wifi' stays as the
  // shown value, and the options record only supplies the level 6. The two nulls are the colour
  // functions, which a copy does not keep.
  Logger.bool(0, 'online?', 'wifi', { CLOG_ARGS: true, lvl: 6 });
  expect(lastArgs()).toEqual(['FALSE', null, null, ['wifi'], 6, true, 'online?']);
});

test('logOnce runs once per key, and errorToast shows the failure', () => {
  const shown = jest.fn();
  toastPort.provide(shown);
  Logger.logOnce(Logger.errorToast, 'a..b');
  // The key is made of the values alone: 'a' and 'b' join to 'a..b', the key already used with
  // `errorToast`, so this call does nothing although its operation differs.
  Logger.logOnce(shown, 'a', 'b');
  expect(shown.mock.calls).toEqual([['a..b']]);
});

test('dump indents levels and limits depth and list length', () => {
  const lines = (value: unknown) => Logger.dump(value).trim().split('\n');
  expect(lines({ errors: { email: ['taken'] } })).toEqual(['errors: ', '\temail: ', '\t\t0: taken']);
  // The members of `a`, `b` and `c` would be depths 1, 2 and 3; the default limit is 2, so `c` is
  // shown by its type only.
  expect(lines({ a: { b: { c: { d: 1 } } } }).at(-1)).toBe('\t\tc: [object]');
  expect(lines([...Array(12).keys()]).slice(-2)).toEqual(['9: 9', '[...]']);
});

test('a colour without values gives its style chain and logs nothing', () => {
  expect(Logger.clog.red().get('hi', 1)).toEqual(['padding: 4px; color: white; background: red;', 'hi', 1]);
  expect(Logger.clog.other().margin(1, 2).bgCornflowerblue.get()[0]).toBe(
    'margin: 1px 2px; background: cornflowerblue;',
  );
  expect(Logger.mapColorsToStyles([Logger.clog.reversed.red, 'pad10.navy'])).toEqual([
    'padding: 4px; background: white; color: red;',
    'padding: 10px; color: navy;',
  ]);
  // Neither an unknown path nor a number names a colour, so both fall back to `info`.
  expect(Logger.mapColors(['no.such', 5])).toEqual([Logger.clog.info, Logger.clog.info]);
  expect(debugRegistry.logs).toEqual([]);
  Logger.playDemo();
  expect(debugRegistry.logs).toContainEqual(['Logger.clog.gold.reversed()']);
});
