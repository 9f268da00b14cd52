/*
 * Base styles for product tiles, as a two-column `grid` and a full-width `list`. Picture size
 * follows from the screen width, text height from the font scale, and the wrapper height is their
 * sum plus spacing. Both layouts start from `everyLayout` and replace whole records of it; the
 * further tile layouts are derived from these two.
 */
import { textSize, vfs, vlh } from '@/styles/fonts';
import { frame, row, spreadRow } from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { double, em, getFullWidthWithPad, img_ratio, vem, vw } from '@/styles/units';

const ICON_SIZE = vfs.giant;

/** The height of a text block with two designer lines, two title lines, a price and the lowest-price note. */
export const TILE_TEXT_HEIGHT = 4 * vlh.smaller + 6 * vem(0.25) + vlh.smaller + em(1) + vlh.nano;

/**
 * Caps a text at two lines plus vertical padding: a line height of 20 and an em of 12 pass 2 × 20
 * + 2 × 4.8 = 49.6 to `double`.
 */
const twoLines = (lineHeight: number) =>
  ({ maxHeight: double(2 * lineHeight + 2 * em(0.4)), flexWrap: 'wrap' }) as const;

/**
 * The line height equals the icon size, so the glyph's line adds no extra height. Callers pass the
 * padding as a fraction of that size: a quarter in `grid`, a third in `list`.
 */
const tileIcon = (padding: number) => ({
  size: ICON_SIZE,
  lineHeight: ICON_SIZE,
  padding: double(padding),
  color: colors.light_gray,
  tintColor: palette.iRed,
});

/**
 * `top` is the negative image height, which lifts the labels to the picture's upper edge when
 * their parent starts right below it.
 */
function tileLabels(top: number, maxWidth: number, step: 'smaller' | 'larger') {
  // The paddings scale with the font step: a size of 16 gives 4 above and below and 8 at the
  // sides. `primary` has to be applied after `common`, since its border width of 0 removes the
  // frame.
  return {
    wrapper: { position: 'absolute', top, left: 0, maxWidth, alignItems: 'flex-start' },
    i: {
      common: {
        ...textSize(step),
        paddingVertical: double(vfs[step] / 4),
        paddingHorizontal: double(vfs[step] / 2),
        textTransform: 'uppercase',
        ...frame(colors.dark),
      },
      primary: { backgroundColor: palette.iRed, color: palette.white, borderWidth: 0 },
    },
    label: { ...textSize('nano'), color: colors.grey, width: '100%' },
  } as const;
}

/** Every layout has every record, so a tile can read any of them whatever its layout. */
const everyLayout = {
  common: { overflow: 'hidden', flex: 1 },
  container: {},
  designer: {},
  leftContainer: {},
  rightContainer: {},
  img_wrapper: {},
  line2: {},
  line_left: {},
  line_right: {},
  extra_label: {},
  runway: {},
  price_old: textSize('micro'),
} as const;

const iconRow = { position: 'absolute', right: 0, ...row } as const;

/**
 * Half the screen after em(3) of gaps, times the ratio of height to width: at 390 points and an em
 * of 12, (390 - 36) / 2 = 177 wide. `img.width` divides by the same ratio to get that width back.
 */
const gridImageHeight = double(((vw() - em(3)) / 2) * img_ratio);
/**
 * Used for both `lines` and the wrapper, so text and tile grow together. A wrapper height written
 * by hand would put the virtual list's scroll offsets wrong.
 */
const gridLinesHeight = double(TILE_TEXT_HEIGHT + em(4.5));

/** The virtual list takes the wrapper heights of `grid` and `list` as its exact item lengths. */
export const grid = {
  ...everyLayout,
  wrapper: { width: '100%', height: gridImageHeight + gridLinesHeight + em(2) },
  img_wrapper: { overflow: 'hidden', marginHorizontal: em(0.25) },
  img: { width: gridImageHeight / img_ratio, height: gridImageHeight },
  lines: {
    height: gridLinesHeight,
    paddingLeft: em(0.3),
    justifyContent: 'flex-start',
    backgroundColor: palette.white,
  },
  line1: { width: '100%', ...twoLines(vlh.normal) },
  line2: { width: '100%', ...twoLines(vlh.smaller) },
  price_wrapper: { alignItems: 'center', justifyContent: 'flex-start' },
  price: { ...textSize('normal'), fontWeight: '300', width: '100%' },
  extra_label: { ...textSize('micro'), color: palette.grey },
  runway: {
    ...textSize('micro'),
    ...frame(colors.inactive),
    color: palette.grey,
    paddingHorizontal: em(0.5),
    marginTop: em(0.25),
  },
  icons: { ...iconRow, top: -gridImageHeight, paddingHorizontal: em(0.5), paddingTop: em(0.5) },
  icon: tileIcon(ICON_SIZE / 4),
  labels: tileLabels(-gridImageHeight, vw(35), 'smaller'),
} as const;

/**
 * A 390-point screen with an em of 12 leaves 390 - 24 = 366 for the picture.
 */
const listImageWidth = double(vw() - em(2));
const listImageHeight = listImageWidth * img_ratio;
const listLinesHeight = em(5) + vlh.nano;
/** The designer and the title may each take a second line. */
const secondLinesHeight = 2 * vlh.smaller;

/**
 * The wrapper reserves `secondLinesHeight` on top of `lines`, so a wrapped designer or title still
 * fits the fixed item length. `line_left` gives up the em(6) that `line_right` takes. Records not
 * named here, such as `runway`, stay empty from `everyLayout`.
 */
export const list = {
  ...everyLayout,
  wrapper: { width: '100%', height: listImageHeight + listLinesHeight + secondLinesHeight + em(4) },
  img: { width: listImageWidth, height: listImageHeight },
  lines: { height: listLinesHeight, paddingHorizontal: double(vfs.smaller / 2), ...spreadRow },
  line1: twoLines(vlh.normal),
  line_left: { maxWidth: getFullWidthWithPad() - em(6), paddingRight: em(1) },
  line_right: { width: em(6), flex: 1, alignItems: 'flex-end' },
  price_wrapper: { alignItems: 'flex-end', justifyContent: 'center' },
  price: { ...textSize('normal'), fontWeight: '300' },
  icons: { ...iconRow, top: -listImageHeight, paddingHorizontal: em(0.75), paddingVertical: em(0.5) },
  icon: tileIcon(ICON_SIZE / 3),
  labels: tileLabels(-listImageHeight, vw(80), 'larger'),
} as const;
