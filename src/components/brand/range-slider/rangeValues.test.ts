/*
 * Checks moveThumb from the pair 100 and 300 on a scale whose maximum, 504, is off the ten-step
 * grid: 134 gives 130, 600 gives 504.
 */
import { moveThumb } from './rangeValues';

test.each([
  ['lands on the nearest step', 0, 134, [130, 300]],
  ['stops a step before the other thumb', 0, 999, [290, 300]],
  ['stops a step after the other thumb', 1, 0, [100, 110]],
  ['stays on the track', 0, -20, [50, 300]],
  ['reaches an end that lies between steps', 1, 600, [100, 504]],
] as const)('a thumb %s', (_name, thumb, value, range) => {
  expect(moveThumb([100, 300], thumb, value, { min: 50, max: 504, step: 10 })).toEqual(range);
});
