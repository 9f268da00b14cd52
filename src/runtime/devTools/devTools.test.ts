/*
 * Tests the console hooks, the call counter, the object search and the debug registry through the
 * logs, toasts and alerts they leave behind. The first two replace methods on shared objects, so
 * their tests put these back before checking.
 */
import { config } from '@/config/config';
import { shownAlerts, shownToasts } from '@/platform/notices/notices.fake';
import { all_logs } from '@/utils/log/buffer';
import { getGlobalMe } from '@/utils/log/debug';
import { Logger } from '@/utils/log/logger';
import { DL } from './callCounter';
import { installConsoleHooks } from './consoleHooks';
import { exposeDevTools } from './exposeDevTools';
import { findInObject } from './findInObject';

test('a console error reaches both the platform and the developer log, message included', () => {
  const original = { ...console };
  const platformError = jest.fn();
  // Set before the hooks go in, because they keep the console.error they find at that moment.
  console.error = platformError;
  installConsoleHooks();
  console.error('Went wrong', 1);
  Object.assign(console, original);

  expect(platformError).toHaveBeenCalledWith('Went wrong', 1);
  expect(all_logs.at(-1)?.args).toEqual(expect.arrayContaining(['Went wrong', 1]));
});

test('the call counter reports every twentieth call of an operation and steps back on abort', () => {
  const { log } = Logger;
  DL.__init('Logger');
  for (let call = 1; call <= 21; call++) Logger.log(`line ${call}`);
  // Call 22 is the first of error and so due, but its text matches the ignore pattern: it counts
  // without a toast.
  Logger.error('Translation for x');
  DL.__abort('Logger');

  expect(shownToasts.map(({ text }) => text)).toEqual([
    'Logger.log(...args)\ncount: 1, count(log): 1\n---\nline 1',
    'Logger.log(...args)\ncount: 21, count(log): 21\n---\nline 21',
  ]);
  expect(shownAlerts).toEqual([['', 'Logger aborted (22)']]);
  expect(Logger.log).toBe(log);
});

test('a search finds keys and values in any case, and says when it shows only the first', () => {
  // Keeps the overflow note, logged 100 ms after the search, from firing once the test is over.
  jest.useFakeTimers();
  const object = { b: { text: 'xabcx' }, abc: 1, other: 2 };
  expect(findInObject('ABC', object)).toEqual(['abc', 'b.text:\n\t=>\txabcx']);
  expect(findInObject(object, 'ABC', true, 1)).toEqual(['abc', '--- Found 2 results. Show only first 1 ---']);
});

test("the debug registry shows the configuration without the API's credentials", () => {
  exposeDevTools();
  const shown = JSON.stringify(getGlobalMe('app_config'));
  // Shows that the entry holds the configuration at all; an empty one would pass the two checks
  // below.
  expect(shown).toContain(config.api.url);
  expect(shown).not.toContain(config.api.key);
  expect(shown).not.toContain(config.api.auth.password);
});
