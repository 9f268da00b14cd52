/*
 * Checks the percentage that a `ProgressBar` announces, and which listeners an `AutoProgressBar`
 * calls when it finishes or is removed early. Fake timers also drive the animation frames, so a
 * run of seconds passes at once.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AutoProgressBar } from './AutoProgressBar';
import { ProgressBar } from './ProgressBar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// The last row is over the maximum and must stop at 100.
test.each([
  [15, false, 25],
  [15, true, 75],
  [90, false, 100],
])('%i of 60 (decreasing: %s) fills %i percent', (value, decrease, now) => {
  render(<ProgressBar value={value} max={60} decrease={decrease} />);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now });
});

test('a timed bar starts after its delay and finishes once', () => {
  const [onStart, onFinish, onCancel] = [jest.fn(), jest.fn(), jest.fn()];
  render(<AutoProgressBar duration="2s" delay="1s" {...{ onStart, onFinish, onCancel }} />);
  wait(900);
  expect(onStart).not.toHaveBeenCalled();
  // Now at 3100 ms: the delay of 1 s and the duration of 2 s are over, with 100 ms to spare for
  // the frames.
  wait(2200);
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 100 });
  // The run has already ended, so the `stop` on unmount must call no further listener.
  screen.unmount();
  expect([onStart, onFinish, onCancel].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);
});

test('a timed bar that is removed is cancelled', () => {
  const [onFinish, onCancel] = [jest.fn(), jest.fn()];
  render(<AutoProgressBar duration={500} {...{ onFinish, onCancel }} />);
  wait(100);
  screen.unmount();
  // Long enough for the run to have finished, had its frames gone on after the unmount.
  wait(1000);
  expect([onFinish, onCancel].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});
