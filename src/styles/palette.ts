import { brandPalette, type Palette } from './brandPalette';

export const palette: Palette = brandPalette;

/** The palette with the roles over it. Mind that `colors.dark` is black, while `palette.dark` is not. */
export const colors = {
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
