/*
 * Plays stories on fake timers and checks when slides change: by time, by touch and around a
 * loading video. The current slide is read from the pagination's label, so the tests see what a
 * screen reader would. A last table checks how prices are split.
 */
import { renderWithStore } from '@test/renderWithStore';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { StorySlide } from '@/api/wire/page';
import { vh, vw } from '@/styles/units';
import { StoryViewer } from './StoryViewer';
import { playableSlides, pricesOf } from './storyRules';

const PICTURE: StorySlide = { elementType: 'image-full-screen', src: '/a.jpg' };

/**
 * The 4 is the time in seconds for slides that bring none of their own.
 */
const play = (...slides: StorySlide[]) => renderWithStore(<StoryViewer slides={playableSlides(slides, 4)} />);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const shown = () => Number(/\d+/.exec(screen.getByLabelText(/^Page/).props['aria-label'])?.[0]);

/**
 * Calls the responder handlers directly and lets the time pass between them, which makes it the
 * length of the touch.
 */
function touch(milliseconds: number, pageX: number, pageY = vh(50)) {
  const { onResponderGrant, onResponderRelease } = screen.getByTestId('story-slide').props;
  act(() => onResponderGrant());
  pass(milliseconds);
  act(() => onResponderRelease({ nativeEvent: { pageX, pageY } }));
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('each slide lasts its own time, a hold only postpones its end, and the last one stays', () => {
  // The empty slide can't be played and is dropped, so three remain and the story ends on 3.
  play({ ...PICTURE, slideDuration: 6 }, {}, PICTURE, PICTURE);
  pass(2000);
  // The 10 seconds of holding don't count: 2000 ms before and 3999 after leave the 6-second slide
  // 1 ms short of its end.
  touch(10_000, vw(90));
  pass(3999);
  expect(shown()).toBe(1);
  pass(1);
  expect(shown()).toBe(2);
  pass(4000);
  expect(shown()).toBe(3);
  pass(60_000);
  expect(shown()).toBe(3);
});

// The cases sit on the limits: 300 ms is still a tap and 301 a hold, while the exact middle and a
// point 70 above the bottom edge change nothing.
test.each([
  ['300 ms on the right', 300, vw(90), vh(50), 3],
  ['301 ms on the right', 301, vw(90), vh(50), 2],
  ['on the left', 100, vw(10), vh(50), 1],
  ['in the very middle', 100, vw(50), vh(50), 2],
  ['in the bottom strip', 100, vw(90), vh() - 70, 2],
])('a touch %s of the second slide', (_where, milliseconds, x, y, slide) => {
  play(PICTURE, PICTURE, PICTURE);
  // Moves to the second slide, from where a step either way can be seen.
  pass(4000);
  touch(milliseconds, x, y);
  expect(shown()).toBe(slide);
});

test.each(['readyForDisplay', 'error'])('the timer waits for a loading video, until its %s', (event) => {
  play({ elementType: 'video', src: '/a.mp4' }, PICTURE);
  fireEvent(screen.getByTestId('video'), 'loadStart');
  // Far longer than the slide's 4 seconds, which must not have begun.
  pass(10_000);
  expect(shown()).toBe(1);

  fireEvent(screen.getByTestId('video'), event);
  expect(screen.queryByRole('progressbar')).toBeNull();
  // The slide gets its full time after the event, with nothing taken off for the wait.
  pass(4000);
  expect(shown()).toBe(2);
});

test.each([
  [
    { price: 960, oldPrice: 1200, discount: 20 },
    { regular: 1200, reduced: 960 },
  ],
  [{ price: 1200, discount: 0 }, { regular: 1200 }],
])('the prices of %j', (product, prices) => {
  expect(pricesOf(product)).toEqual(prices);
});
