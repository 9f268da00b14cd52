/*
 * Checks how a code is grouped and that restoring at once cancels the pending raise; the fake
 * timers would otherwise run it before the check.
 */
import { simulatedScreen } from '@/platform/brightness/brightness';
import { groupedCode, raiseBrightness } from './returnCode';

afterEach(() => jest.useRealTimers());

test('a code is grouped from its start', () => {
  expect(groupedCode('1234567')).toBe('123 456 7');
});

test('a code that is closed at once does not leave the screen bright', async () => {
  jest.useFakeTimers();
  const restore = await raiseBrightness();
  restore();
  jest.runAllTimers();
  expect(simulatedScreen.brightness).toBe(0.6);
});
