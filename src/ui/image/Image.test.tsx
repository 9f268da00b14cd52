/*
 * Renders the picture component and reads the props it hands to the expo-image engine. Failures
 * are played by calling the engine's `onError` directly.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image as Engine } from 'expo-image';
import { Image } from './Image';

const picture = (uri: string) => (
  <Image source={{ uri }} defaultSource={{ uri: 'spare' }} styleFailed={{ opacity: 0.5 }} />
);
const drawn = () => screen.UNSAFE_getByType(Engine).props;

test('a failed picture keeps its fallback until the source changes', () => {
  render(picture('//cdn.example/a.jpg'));
  expect(drawn().source.uri).toBe('https://cdn.example/a.jpg');

  act(() => drawn().onError());
  // The second failure arrives while the fallback shows and must change nothing.
  act(() => drawn().onError());
  // This source is a new object with equal content, so the failure has to be remembered by value.
  screen.rerender(picture('//cdn.example/a.jpg'));
  expect(drawn()).toMatchObject({ source: { uri: 'spare' }, style: { opacity: 0.5 } });

  screen.rerender(picture('b.jpg'));
  expect(drawn().source.uri).toBe('b.jpg');
  expect(drawn().style).toEqual({});
});
