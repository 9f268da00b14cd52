/*
 * Checks single releases of a sheet against the two limits, speed and distance, either of which is
 * enough to send it away.
 */
import { isSwipedOut } from './swipe';

// A speed of 0.99 is 990 points per second, below the default limit of 999. At height 400, "95%"
// asks for 380 points, while "96%" falls back to half the height, 200, which 201 exceeds.
test.each([
  [200, 0.99, undefined, false],
  [201, 0, undefined, true],
  [10, 1, undefined, true],
  [201, 0, '96%', true],
  [201, 0, '95%', false],
  [31, 0, 30, true],
])(
  'a sheet 400 high, released at %d with the speed %d and the threshold %s, goes: %s',
  (offset, velocity, swipeThreshold, goes) => {
    expect(isSwipedOut({ offset, velocity, height: 400 }, { swipeThreshold })).toBe(goes);
  },
);
