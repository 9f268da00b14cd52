/*
 * Checks that a mark keeps its wanted colour only where it contrasts with the swatch, a gradient
 * being judged by its middle.
 */
import { palette } from '@/styles/palette';
import { getIconColor } from './getIconColor';

test.each([
  ['black', undefined, palette.white],
  ['white', '#111', '#111'],
  ['black', '#eee', '#eee'],
  ['white', '#eee', palette.black],
  [['white', 'navy', 'white'], undefined, palette.white],
])('over %j the mark %s is drawn in %s', (swatch, wanted, drawn) => {
  expect(getIconColor(swatch, wanted)).toBe(drawn);
});
