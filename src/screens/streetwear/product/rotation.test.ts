/*
 * Checks `turnOf` and `frameAt` together: 90 points of 360 turn 90 degrees, which is frame 3.
 */
import { frameAt, turnOf } from './rotation';

test.each([
  [90, 3],
  [-90, 9],
  [360, 0],
  [-1e-14, 11],
])('a drag of %d points over a view of 360 shows frame %d of twelve', (distance, frame) => {
  // The tiny negative turn rounds up to a full 360 degrees, and the cap keeps it on frame 11.
  expect(frameAt(turnOf(distance, 360, 0.5), 12)).toBe(frame);
});
