import { autoDarkTheme } from '@/utils/color/shades';
import type { Palette } from './brandPalette';
import { colorSchemes } from './colorSchemes';

const LIGHT_DEFAULTS = {
  black: '#336',
  gr1: '#99a',
  gr2: '#ccc',
  light: '#fafafa',
  light2: '#f1f1f1',
  blue: '#58f',
  light_blue: '#9cf',
  red: '#f56',
  white: '#fff',
  error: '#e00',
};

/** The palette with the roles over it. Mind that the role `dark` is black, while the palette's `dark` is not. */
function withRoles(palette: Palette) {
  return {
    ...palette,
    dark: palette.black,
    semi_dark: palette.gr1,
    mid: palette.gr2,
    bg: palette.light2,
    primary: palette.blue,
    primary_light: palette.light_blue,
    secondary: palette.red,
    on_primary: palette.light,
    on_secondary: palette.light,
    menu: palette.white,
    _palette: { ...palette },
  };
}

export function buildTheme(name: string, isDark: boolean) {
  const palette_app = name ? colorSchemes.get(name) : (false as const);
  // Only a nameless theme lacks colours, and the configuration always names one.
  const palette_light = { ...LIGHT_DEFAULTS, ...palette_app } as Palette;
  const palette_dark: Palette = autoDarkTheme(palette_light);
  const palette = isDark ? palette_dark : palette_light;
  return { palette_app, palette_light, palette_dark, palette, colors: withRoles(palette) };
}
