/*
 * Checks row lengths: sizes 3 and 1 share a row, because the first allows three buttons.
 */
import { buttonRows } from './buttonRows';

test.each([
  [
    [1, 1, 2, 2, 3, 3, 3],
    [1, 1, 2, 3],
  ],
  [[3, 1], [2]],
  [
    [2, 1, 0, undefined, -1],
    [2, 1, 1, 1],
  ],
])('the sizes %j give rows of %j', (sizes, lengths) => {
  expect(buttonRows(sizes.map((size) => ({ size }))).map((row) => row.length)).toEqual(lengths);
});
