/*
 * Runs the queue and its view together on fake timers, from a call of show to the text on the
 * screen. The queue lives in its module and outlasts a test, so both tests end by waiting until
 * the last toast is gone.
 */
import { act, render, screen } from '@testing-library/react-native';
import { OstrelToast } from './OstrelToast';
import { show } from './toastQueue';

jest.useFakeTimers();

/**
 * Steps of 50 ms, each in its own act, let React render and start the effects' timers in between.
 * In one long jump, a toast's timers would start only after the jump.
 */
function pass(time: number) {
  for (let left = time; left > 0; left -= 50) act(() => jest.advanceTimersByTime(50));
}

/**
 * A short toast takes 2 * 300 + 2000 ms until it hides, and the queue needs 250 ms more to clear
 * it: 2850.
 */
function expectToEnd() {
  pass(2850);
  expect(screen.queryByRole('status')).toBeNull();
}

test('toasts wait for the view, merge only with their neighbours, and skip error texts', () => {
  // The first two are merged. The third and fourth are taken from the queue but not drawn, which
  // costs 250 ms each, hence the 2 * 250 below. The last "Saved" stands alone because "Sent" comes
  // before it.
  for (const text of ['Saved', 'Saved', 'TypeError: x', 'Client error: 400', 'Sent', 'Saved']) show(text);
  pass(1000);
  render(<OstrelToast />);
  pass(250);
  expect(screen.getByRole('status')).toHaveTextContent('(2) Saved');
  pass(2850 + 2 * 250);
  expect(screen.getByRole('status')).toHaveTextContent('Sent');
  pass(2850);
  expect(screen.getByRole('status')).toHaveTextContent('Saved');
  expectToEnd();
});

test('a merge keeps the toast for its full time again', () => {
  render(<OstrelToast />);
  show('Saved');
  pass(2000);
  show('Saved');
  // The merge happens at 2250 ms and this step ends at 4200. Without a fresh start the toast would
  // have been gone at 3100.
  pass(2200);
  expect(screen.getByRole('status')).toHaveTextContent('(2) Saved');
  expectToEnd();
});
