/*
 * Presses and inspects rendered buttons to pin down when the handler runs and which colours each
 * look ends up with.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button, type ButtonProps } from './Button';

test.each([
  [true, 0],
  [false, 1],
])('with touchSoundEnabled %s a press makes %i calls before the next frame', async (enabled, calls) => {
  const onPress = jest.fn();
  render(<Button title="actions.save" touchSoundEnabled={enabled} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }), { nativeEvent: {} });
  expect(onPress).toHaveBeenCalledTimes(calls);
  // With the touch sound on, the handler waits for the next frame. The final [[]] means one call
  // in total with no arguments: the press event is not passed on.
  await new Promise(requestAnimationFrame);
  expect(onPress.mock.calls).toEqual([[]]);
});

// The last row shows fading: red and the black title both keep their colour and drop to an alpha
// of 0.5.
test.each<[ButtonProps, string, string]>([
  [{}, 'red', '#FFFFFF'],
  [{ asIos: true }, 'transparent', 'red'],
  [{ disabled: true, buttonTextStyle: { color: '#000' } }, 'rgba(255,0,0,0.5)', 'rgba(0,0,0,0.5)'],
])('a red button with %j has the face %s and the title %s', (props, backgroundColor, color) => {
  render(<Button title="Go" color="red" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Go')).toHaveStyle({ color });
});
