/*
 * Styles the product list, its top bar, the tile that leads to more products, and the prices. Tile
 * layouts come from a separate module, and several sizes here are derived from them, so a change
 * there also moves the list.
 */
import { textSize, vfs } from '@/styles/fonts';
import {
  centered,
  centeredRow,
  noMarginV,
  noPaddingV,
  row,
  spreadRow,
  square,
  unsetSize,
} from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { paddings } from '@/styles/spacing';
import { double, em, img_ratio } from '@/styles/units';
import { tileCard, tileLayouts } from './tileLayouts';

/**
 * A text size of 15 gives an icon of 18. The icon's box adds its side padding to the width, so the
 * icon keeps its full size inside.
 */
const barIconSize = 1.2 * vfs.normal;
/**
 * Serves as font size and line height alike, so the glyph fills its line exactly.
 */
const moreIconSize = 4 * tileLayouts.compact.icon.size;

/**
 * The compact "more" tile gives up em(3) of height and gets it back as two margins of em(1.5), so
 * it lines up with its neighbours: a tile of 200 with em(3) at 30 becomes 170 plus 30.
 * `topbar_spacer` is a number, not a style.
 */
export const prod_list = {
  screen: paddings(0),
  list: { paddingHorizontal: em(0.5) },
  raw_header: { paddingHorizontal: em(0.5), zIndex: 9 },
  topbar: {
    height: vfs.normal + 2 * em(1),
    ...spreadRow,
    backgroundColor: palette.white,
    paddingHorizontal: em(0.5),
  },
  topbar_text: { ...noPaddingV, paddingRight: em(0.5) },
  topbar_spacer: vfs.normal,
  icon: { height: barIconSize, width: double(barIconSize + 2 * em(0.22)), paddingHorizontal: em(0.22) },
  card: tileCard,
  prod_inner: { margin: em(0.5), marginBottom: 0, paddingVertical: em(0.5), backgroundColor: palette.white },
  more_prods: {
    card: { borderWidth: 0 },
    wrapper: {
      common: centered,
      compact: { height: double(tileLayouts.compact.wrapper.height - em(3)), marginVertical: em(1.5) },
    },
    icon: { fontSize: moreIconSize, lineHeight: moreIconSize },
    button: { txt: textSize('normal') },
  },
  search_results: { item: { img: square(em(4)) } },
  prod: {
    ...tileLayouts,
    common: tileLayouts.grid.common,
    list_placeholder: { ...noMarginV, ...noPaddingV, overflow: 'hidden' },
  },
} as const;

/**
 * Ratios are snapped to this step. An `img_ratio` of 1.5 gives 0.6667, or 133.3 steps, rounded to
 * 133 and so 0.665; `toFixed` then cuts off floating-point residue.
 */
const RATIO_STEP = 0.005;

/** Goes after a layout's `img`: the picture takes its frame's width, and its height from the ratio. */
export const product_image_extra_style = {
  aspectRatio: Number((Math.round(1 / img_ratio / RATIO_STEP) * RATIO_STEP).toFixed(3)),
  width: unsetSize,
  height: unsetSize,
  resizeMode: 'cover',
  ...centered,
} as const;

/**
 * The keys name price kinds, and `normal` is empty so that a lookup still finds an entry. Aligning
 * the row to its end sets the small old price level with the bottom of the larger one.
 */
export const price = {
  NON: { fontWeight: 'normal' },
  normal: {},
  old: { color: colors.mid, textDecorationLine: 'line-through', ...textSize('micro'), width: 'auto' },
  new: { color: palette.iRed, width: 'auto' },
  wrapper: { flexDirection: 'column', alignItems: 'flex-end' },
  row: { ...row, alignItems: 'flex-end' },
} as const;

export const omnibus_price = {
  container: { ...centeredRow, flexWrap: 'wrap' },
  price: textSize('nano'),
} as const;
