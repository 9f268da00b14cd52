/*
 * Runs the hook on fake timers with a stub row, to check that a removable action is reported once
 * and that the row recenters afterwards unless the action is stable.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSwipeActions } from './useSwipeActions';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [false, 1],
  [true, 0],
])('a removable action hides the row and blocks it for 8 s (stable: %s)', (stable, resets) => {
  const [onPress, recenter] = [jest.fn(), jest.fn()];
  const { result } = renderHook(() => useSwipeActions({ current: { recenter, showHelper() {} } }, onPress));
  const remove = { action: { text: 'Remove', removable: true, stable }, index: 1 };

  act(() => result.current.perform(remove, 'left'));
  // One millisecond before the end, both a second press and a reset must still be ignored.
  act(() => jest.advanceTimersByTime(7999));
  act(() => result.current.perform(remove, 'left'));
  act(() => result.current.resetState());
  expect(onPress.mock.calls).toEqual([[1, 'pressed', 'left']]);
  expect(result.current.removed).toBe(true);

  act(() => jest.advanceTimersByTime(1));
  expect(result.current.removed).toBe(false);
  expect(recenter).toHaveBeenCalledTimes(resets);
});
