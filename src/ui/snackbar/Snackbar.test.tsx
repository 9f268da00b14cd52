/*
 * Checks when a Snackbar hides, what renews it and how it reacts to its owner, with fake timers in
 * place of real waiting.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Snackbar, type SnackbarProps } from './Snackbar';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Inside `act`, so that state changes made by the timers are drawn before the next check.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const isShown = () => screen.queryByText(/Saved/) !== null;
const undo = () => {};

// False with `undo` lasts 1.5 times the default 3 seconds, hence 4500.
test.each<[SnackbarProps, number | 'never']>([
  [{}, 3000],
  [{ undo }, 3000],
  [{ autoDismiss: false, undo }, 4500],
  [{ autoDismiss: 0, undo }, 'never'],
  [{ autoDismiss: false }, 'never'],
])('with %p it hides after %s', (props, time) => {
  render(<Snackbar visible label="Saved" {...props} />);
  // Stops one millisecond early, so the next step hits the exact moment. For 'never', 5000 lies
  // beyond the longest time in the table.
  wait(time === 'never' ? 5000 : time - 1);
  expect(isShown()).toBe(true);
  wait(1);
  expect(isShown()).toBe(time === 'never');
});

// The redraw at 2000 starts a new 3 seconds, so the bar survives 4000 and hides at 5000.
test('new properties restart the timer, and show a dismissed bar again', () => {
  const bar = () => <Snackbar visible label="Saved" />;
  render(bar());
  wait(2000);
  screen.rerender(bar());
  wait(2000);
  expect(isShown()).toBe(true);
  wait(1000);
  expect(isShown()).toBe(false);
  screen.rerender(bar());
  expect(isShown()).toBe(true);
});

test.each([
  [undefined, true],
  [true, false],
])('turned off, a bar without a timer (dismissable: %s) stays: %s', (dismissable, stays) => {
  render(<Snackbar visible label="Saved" autoDismiss={0} dismissable={dismissable} />);
  screen.rerender(<Snackbar label="Saved" autoDismiss={0} dismissable={dismissable} />);
  expect(isShown()).toBe(stays);
});

// `onShow` runs when a hidden bar appears, so the redraw it causes renews the timer without
// calling it again.
test('an owner that redraws when the bar shows does not loop', () => {
  function Owner() {
    const [shows, setShows] = useState(0);
    return <Snackbar visible label={`Saved ${shows}`} onShow={() => setShows(shows + 1)} />;
  }
  render(<Owner />);
  expect(screen.getByText(/Saved 1/)).toBeOnTheScreen();
});
