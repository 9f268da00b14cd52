/*
 * Checks how a scheme name and the dark flag become a palette and its roles, and how a random draw
 * picks a scheme.
 */
import { brandPalette } from './brandPalette';
import { colorSchemes } from './colorSchemes';
import { buildTheme } from './theme';

test.each(['darkNgreen', 'sea', 'unknown'])('the theme %s shows the brand colours', (name) => {
  const { palette, colors } = buildTheme(name, false);
  expect(palette).toEqual(brandPalette);
  // The role `dark` takes the palette's black; the palette's own `dark` survives under `_palette`.
  expect(colors).toMatchObject({ dark: '#000000', mid: '#AFAFAF', primary: '#272727', bg: '#FFFFFF' });
  expect(colors._palette.dark).toBe('#272727');
});

// An empty name skips the scheme lookup, so colours absent from the defaults are undefined.
test('a nameless theme has the light defaults only', () => {
  const { palette, palette_app } = buildTheme('', false);
  expect([palette_app, palette.black, palette.dark_grey]).toEqual([false, '#336', undefined]);
});

test('the dark theme builds its roles from the dark palette', () => {
  expect(buildTheme('darkNgreen', true).colors).toMatchObject({ bg: '#000000', dark: '#ffffff' });
});

test.each([
  [0, 'green1'],
  [0.999, 'sea'],
])('a draw of %d picks the scheme %s', (draw, name) => {
  // 0.999 stands near the top of the range and must still give a valid index.
  jest.spyOn(Math, 'random').mockReturnValueOnce(draw);
  expect(colorSchemes.rand()).toBe(name);
});
