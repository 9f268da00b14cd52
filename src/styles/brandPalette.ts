/**
 * Defines the brand's colours in one base table, then maps them to the names that the styles and
 * colour schemes use. The same name can mean another shade in the two: `gr1` is #575757 in this
 * table but #272727 in `brandPalette`, and `gr2` goes from #707070 to #AFAFAF.
 */
export const ostrel_palette = {
  black: '#000000',
  red: '#EB0000',
  red_inactive: '#EB5757',
  dark: '#272727',
  gr1: '#575757',
  gr2: '#707070',
  gr3: '#AFAFAF',
  light: '#EAEAEA',
  white: '#FFFFFF',
};

/** Slots shared with the colour schemes, not hues: `blue` is the primary colour and `red` the secondary. */
const schemeColors = {
  white: ostrel_palette.white,
  light: ostrel_palette.light,
  light2: ostrel_palette.white,
  black: ostrel_palette.black,
  gr1: ostrel_palette.dark,
  gr2: ostrel_palette.gr3,
  blue: ostrel_palette.dark,
  light_blue: ostrel_palette.gr1,
  blue_inactive: ostrel_palette.gr2,
  red: ostrel_palette.red,
  red_inactive: ostrel_palette.red_inactive,
  error: ostrel_palette.red,
};

const accents = {
  iRed: '#F44336',
  iOrange: '#FF5722',
  iYellow: '#FFEB3B',
  iGreen: '#4CAF50',
  iSky: '#03A9F4',
  iBlue: '#3F51B5',
  iPurple: '#9C27B0',
  iPink: '#E91E63',
};

/**
 * Many entries point at the base table, so changing its `gr3` moves `inactive`, `disabled` and
 * `placeholder` together, along with the `gr2` slot above.
 */
const extras = {
  ultra_light: '#F8F8F8',
  ultra_light2: '#F2F2F2',
  ultra_light3: '#F5F5F5',
  light3: '#E3E3E3',
  gr4: '#B1B1B1',
  red_red: '#FF0000',
  red3: '#E23B3B',
  inactive: ostrel_palette.gr3,
  disabled: ostrel_palette.gr3,
  placeholder: ostrel_palette.gr3,
  grey: ostrel_palette.gr2,
  gray: ostrel_palette.gr2,
  dark_grey: ostrel_palette.gr1,
  dark_gray: ostrel_palette.gr1,
  light_gray: '#CCCCCC',
  dark: ostrel_palette.dark,
  sale: ostrel_palette.red,
  btn1: '#444444',
  btn2: '#545454',
  btn3: '#646464',
  success: '#00A542',
  success_alert: '#0ABF52',
  wrong: '#D13239',
  // The loyalty club's levels and its warning.
  oc_bronze: '#8B4513',
  oc_silver: '#708090',
  oc_gold: '#DAA520',
  oc_platinum: '#D3D3D3',
  oc_warning: '#CF7710',
  img_bg: '#f7f7f7',
};

/** The brand's colours whatever the theme. Styles take theirs from `./palette`. */
export const brandPalette = { ...schemeColors, ...accents, ...extras };

/**
 * The slots a colour scheme may fill. A key added to `schemeColors` becomes open to the schemes as
 * well.
 */
export type SchemeKey = keyof typeof schemeColors;
export type Palette = typeof brandPalette;
