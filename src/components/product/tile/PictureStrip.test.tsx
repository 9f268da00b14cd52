/*
 * Counts the pictures a strip mounts while its tile is recycled, left alone and swiped. Fake
 * timers make the clock move only through wait, and loaded reads the addresses back from the
 * mounted images.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { Image } from '@/ui/image/Image';
import { PictureStrip } from './PictureStrip';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const strip = (id: number) => (
  <PictureStrip multipleImages lay="grid" data={{ id, photos: ['a', 'b', 'c'].map((view) => id + view) }} />
);
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const loaded = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source.uri);

test('a passing tile loads one picture, a lingering one two and a swiped one all', () => {
  render(strip(1));
  wait(500);
  // The new id restarts the 750 ms timer, so the 500 ms before this and the 500 ms after it do not
  // add up.
  screen.rerender(strip(2));
  wait(500);
  expect(loaded()).toEqual(['2a']);

  wait(500);
  expect(loaded()).toEqual(['2a', '2b']);
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent: { contentOffset: { x: 10 } } });
  expect(loaded()).toEqual(['2a', '2b', '2c']);

  // Product 3 matches neither remembered id, so one picture is left at once, with no time passing.
  screen.rerender(strip(3));
  expect(loaded()).toEqual(['3a']);
});
