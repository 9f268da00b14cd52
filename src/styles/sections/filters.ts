/*
 * Styles the product filter cards, colour tiles, price range and filter search. The price row is
 * the one part with arithmetic: two inputs of fixed width, and a divider that takes what is left
 * between them.
 */
import { getFontFamilyAndFontWeight } from '@/styles/fonts';
import { frame, noMarginH, noPaddingH, paddingsH, row, spreadRow, square } from '@/styles/fragments';
import { colors, palette } from '@/styles/palette';
import { margins, paddings } from '@/styles/spacing';
import { em, getFullWidthWithPad, max } from '@/styles/units';

/**
 * Used for the input itself and, twice, in the divider's width, so both follow one change.
 */
const PRICE_INPUT_WIDTH = em(11);

/**
 * Taking em(1) as 10, a full width of 300 leaves the divider 300 - 220 - 40 = 40. At 250 the sum
 * is -10, and the em(1) floor keeps the width positive.
 */
export const product_filters = {
  card: {
    placeholder: { marginVertical: em(0.75) },
    wrapper: { backgroundColor: colors.bg },
    header: paddings(em(0.5), em(2), em(0.5), em(1)),
    icon: { width: em(2) },
    content: { backgroundColor: colors.bg, paddingHorizontal: em(0.5) },
    inner: { ...row, flexWrap: 'wrap' },
  },
  item: { margin: em(0.5) },
  color_tile: { ...square(em(1.75)), ...frame(palette.ultra_light2), borderRadius: 0, marginRight: em(0.75) },
  price: {
    wrapper: { ...spreadRow, ...margins(em(0.5), 0, em(1.35)) },
    input: { width: PRICE_INPUT_WIDTH, ...noPaddingH },
    input_inner: paddingsH(em(0.5)),
    input_txt: { ...getFontFamilyAndFontWeight('300'), ...noPaddingH },
    input_sign: { fontWeight: '300' },
    input_sign_wrapper: noMarginH,
    divider: { width: max(em(1), getFullWidthWithPad() - 2 * PRICE_INPUT_WIDTH - em(4)) },
  },
  search: { wrapper: { marginHorizontal: em(0.5) } },
} as const;
