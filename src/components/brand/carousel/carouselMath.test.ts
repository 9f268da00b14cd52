/*
 * Pins down the carousel's arithmetic with worked numbers.
 */
import { carouselStart, dotShape, positionAt } from './carouselMath';

test('a carousel starts on its middle button, rounded down', () => {
  expect(carouselStart(3, 300, 120)).toEqual({ initialIndex: 1, inset: 90, centreOffset: 120 });
  expect(carouselStart(2, 300, 120).initialIndex).toBe(0);
});

test('the position follows the offset between the insets, once the content is measured', () => {
  // Offsets run from -90 to 360 - 300 + 90 = 150, so 30 is halfway and gives position 1.
  const track = { length: 3, wrapperWidth: 300, scrollWidth: 360, gapWidth: 90 };
  expect([-200, -90, 30, 90, 999].map((offset) => positionAt(offset, track))).toEqual([0, 0, 1, 1.5, 2]);
  expect(positionAt(30, { ...track, scrollWidth: 1 })).toBeUndefined();
});

// The widths in each row add up to 40, so the row of dots keeps its length while they stretch.
test.each([
  [2, [8, 8, 24]],
  [1.99, [8, 8, 24]],
  [1.25, [8, 16, 16]],
  [1.625, [8, 12, 20]],
])('at %d the dots are %j wide', (position, widths) => {
  expect([0, 1, 2].map((dot) => dotShape(dot, position).width)).toEqual(widths);
});
