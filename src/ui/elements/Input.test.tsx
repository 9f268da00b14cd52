/*
 * Checks when `AndroidInput` lets its field be edited, on fake timers so that the start delay
 * passes without real waiting.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AndroidInput } from './Input';

jest.useFakeTimers();

const isEditable = () => screen.getByLabelText('Name').props.editable;

test('an Android field becomes editable after a moment', () => {
  render(<AndroidInput label="Name" />);
  expect(isEditable()).toBe(false);
  // Exactly the start delay; `act` applies the state change before the next check.
  act(() => jest.advanceTimersByTime(100));
  expect(isEditable()).toBe(true);
});

test('a field that starts locked is editable as soon as it is unlocked', () => {
  render(<AndroidInput label="Name" editable={false} />);
  // Starting locked sets no timer, so no time has to pass here.
  screen.rerender(<AndroidInput label="Name" editable />);
  expect(isEditable()).toBe(true);
});
