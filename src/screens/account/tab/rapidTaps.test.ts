/*
 * Runs one counter over made-up times: at 1501 the last eight taps span 1501 ms and fail, at 1600
 * they span exactly 1500 and pass.
 */
import { rapidTaps } from './rapidTaps';

test('only eight taps within a second and a half count, and each further one looks at the last eight', () => {
  const tap = rapidTaps();
  const times = [0, 100, 200, 300, 400, 500, 600, 1501, 1600, 1700, 1801];
  expect(times.filter((time) => tap(time))).toEqual([1600, 1700]);
});
