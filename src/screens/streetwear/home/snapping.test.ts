/*
 * Checks where the page comes to rest after a scroll, when the top bar changes, and that close
 * momentum ends snap once. Each test gets its own snapping with mocked effects.
 */
import { createSnapping } from './snapping';

function setUp() {
  // With an offset of 600, a y of 300 is 50 percent, 570 is 95, 30 is 5, and 900 is clamped to
  // 100, where nothing scrolls.
  const effects = { offset: 600, scrollTo: jest.fn(), showTopBar: jest.fn() };
  return { ...effects, ...createSnapping(effects) };
}

afterEach(() => jest.useRealTimers());

test.each([
  [300, 5, [600]],
  [300, -5, [0]],
  [570, -5, [600]],
  [30, 5, [0]],
  [900, -5, []],
])('let go at %d after moving by %d, the page scrolls to %p', (y, dy, targets) => {
  const page = setUp();
  page.handleScroll(y, dy);
  page.handleScroll(y, 0);
  page.handleScrollEnd(y);
  expect(page.scrollTo.mock.calls.flat()).toEqual(targets);
});

test('the top bar comes near the designers, and goes only near the top', () => {
  const page = setUp();
  for (const y of [30, 300, 560, 300, 30]) page.handleScroll(y, 1);
  expect(page.showTopBar.mock.calls.flat()).toEqual([true, false]);
});

test('of two momentum ends in quick succession only the first snaps', () => {
  jest.useFakeTimers();
  const page = setUp();
  page.handleScrollMomentumEnd(300);
  jest.advanceTimersByTime(200);
  page.handleScrollMomentumEnd(300);
  jest.runAllTimers();
  expect(page.scrollTo).toHaveBeenCalledTimes(1);
});
