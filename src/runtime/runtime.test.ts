/*
 * Checks the small runtime helpers: developer mode, reloading, idle timers and navigation
 * parameters. The device and the restart are fakes, and fake timers let the tests decide when
 * delayed work runs.
 */
import { device } from '@/platform/device/device.fake';
import { restart, restarts } from '@/platform/restart/restart.fake';
import { isDevMode, switchDevMode } from './devMode';
import { clearTimeout2, getTimersArray, setTimeout2 } from './idleTimers';
import { getNavParam } from './navParams';
import { reloadAppSoft } from './reload';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

test('developer mode comes on after the check, and only on a listed device', async () => {
  const getUniqueId = jest.spyOn(device, 'getUniqueId').mockReturnValue('sandbox-developer');
  expect(isDevMode()).toBe(false);
  // Nothing here has called `switchDevMode` yet; the mode turns on by itself once the pending
  // timers and promises have run.
  await jest.runAllTimersAsync();
  expect(isDevMode()).toBe(true);

  await switchDevMode(false);
  expect(isDevMode()).toBe(false);
  getUniqueId.mockReturnValue('a shopper');
  expect(await switchDevMode(true)).toBe(false);
});

test('a reload that cannot be done in place restarts the app, unless told not to', () => {
  jest.spyOn(restart, 'soft').mockReturnValue(false);
  // The calls run in order. The first stops at false without a restart and the second falls back,
  // which leaves a single 'hard' in the record.
  expect([reloadAppSoft({ fallbackToHard: false }), reloadAppSoft()]).toEqual([false, true]);
  expect(restarts).toEqual(['hard']);
});

test('every idle timer runs, however many there are, unless it was cleared', () => {
  const run = jest.fn();
  // Were clearing to fail, the count below would be 1201.
  clearTimeout2(setTimeout2(run, 10));
  for (let count = 0; count < 1200; count++) setTimeout2(run, 10);
  jest.runAllTimers();
  expect(run).toHaveBeenCalledTimes(1200);
  expect(getTimersArray()).toEqual([]);
});

test.each([
  ['list', 'arr', [1]],
  ['text', 'arr', []],
  ['missing', 'obj', {}],
  ['text', 'int', 0],
  ['text', undefined, 'a'],
])('the parameter "%s" asked as %s is %p', (name, kind, expected) => {
  // Index 1 picks the second route; the first has no parameters at all. A value of the wrong kind
  // gives that kind's empty value, and no kind gives the value as it is.
  const navigation = { state: { index: 1, routes: [{}, { params: { list: [1], text: 'a' } }] } };
  expect(getNavParam(navigation, name, kind)).toEqual(expected);
});
