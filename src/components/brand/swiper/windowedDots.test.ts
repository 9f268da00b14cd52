/*
 * Runs the dot window with a limit of 11, where up to three dots fade on a side. The rows put the
 * current page at the start, near it, at the end, and in totals below the limit. With 20 pages and
 * page 6, the window is 1 to 11: one page is hidden on the left and many on the right, so one dot
 * fades on the left and three on the right.
 */
import { windowedDots } from './windowedDots';

test.each([
  { index: 0, total: 20, ends: [0, 10], faded: [8, 9, 10] },
  { index: 6, total: 20, ends: [1, 11], faded: [1, 9, 10, 11] },
  { index: 18, total: 20, ends: [9, 19], faded: [9, 10, 11] },
  { index: 2, total: 5, ends: [0, 4], faded: [] },
  { index: 0, total: 2, ends: [0, 1], faded: [0, 1] },
])('page $index of $total has dots for $ends and fades $faded', ({ index, total, ends, faded }) => {
  const dots = windowedDots(index, total, 11);
  expect([dots[0]?.page, dots.at(-1)?.page]).toEqual(ends);
  expect(dots.filter(({ opacity }) => opacity !== 1)).toEqual(faded.map((page) => ({ page, opacity: 0.33 })));
});
