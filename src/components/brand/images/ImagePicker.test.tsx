/*
 * Runs the picker through three picks and one removal, with prepared answers in place of a photo
 * library.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { comingPicks } from '@/platform/photoPicker/photoPicker.fake';
import { ImagePicker, type ImagePickerHandle } from './ImagePicker';

const photos = (...names: string[]) => names.map((uri) => ({ uri }));

test('picks add up to the limit, a failed one changes nothing, and removing makes room', async () => {
  const picker = createRef<ImagePickerHandle>();
  render(<ImagePicker ref={picker} max={3} buttonTitle="actions.add" />);
  // One answer for each pick below. The last brings three photos while only two places are left,
  // so 'd' is dropped.
  comingPicks.push(photos('a'), new Error('No permission'), photos('b', 'c', 'd'));
  const pick = () => act(async () => picker.current?.showPicker());

  await pick();
  await pick();
  // The failed pick must also end the loading state.
  expect(screen.queryByLabelText('Loading')).toBeNull();
  await pick();
  expect(picker.current?.getImages()).toEqual(photos('a', 'b', 'c'));
  expect(screen.queryByRole('button', { name: /add/i })).toBeNull();

  // Labels count from 1, so this removes 'b'. With two of three places taken, the add button
  // returns.
  fireEvent.press(screen.getByRole('button', { name: 'Remove picture 2' }));
  await screen.findByRole('button', { name: /add/i });
  expect(picker.current?.getImages()).toEqual(photos('a', 'c'));
});
