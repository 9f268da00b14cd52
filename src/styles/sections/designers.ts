/*
 * Builds two plain style sheets: one for the designer list with its slider, search bar and banner,
 * and one for the letter strip beside it. Every size is worked out once, when the module is first
 * imported, so later renders read ready values. Where fragments are spread into an entry, the key
 * written last wins, so the order inside an entry matters.
 */
import { fontFamily, getFontFamilyBasedOnFontWeight } from '@/styles/fonts';
import { bottomLine, centeredRow, spreadRow, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { cardShadow } from '@/styles/shadows';
import { paddings } from '@/styles/spacing';
import { em, getFullWidthWithPad, getHeightBasedOnWidth, vem } from '@/styles/units';

export const designers = {
  slider: { marginVertical: em(1) },
  slider_inner: {
    height: getHeightBasedOnWidth(220, getFullWidthWithPad()),
    marginHorizontal: em(0.5),
    ...cardShadow,
  },
  horizontal_list: { paddingLeft: em(0.25) },
  item: {
    ...paddings(em(1), em(1), em(1), 0),
    marginLeft: em(1),
    marginRight: em(1.5),
    ...bottomLine(palette.ultra_light),
  },
  item_txt: { textAlign: 'left', fontFamily, fontWeight: '300' },
  letter_label: { backgroundColor: palette.ultra_light, paddingVertical: em(0.75), paddingHorizontal: em(1) },
  search_bar: { wrapper: { paddingVertical: em(0.5), backgroundColor: palette.white } },
  category: { fake_searchbar: { ...centeredRow, backgroundColor: palette.ultra_light, padding: em(1.5) } },
  banner: {
    wrapper: { ...spreadRow, backgroundColor: palette.ultra_light, padding: em(1.5) },
    banner_img: { wrapper: { paddingVertical: 0, paddingLeft: 0 }, image: square(em(6)) },
    icon: { name: 'arrow-small-right', color: palette.black, size: em(1.75) },
  },
} as const;

/**
 * Line height and minimum height are the same vem(1.1), so a letter takes up at least one full
 * line, and the two should change together. The font family is spread last, so its keys win over
 * those above. The colours are a pair: `on_main` is for content drawn over `main`.
 */
export const az_navigation = {
  wrapper: { right: 0, paddingVertical: vem(2) },
  inner: { backgroundColor: 'transparent' },
  item: {
    fontSize: vem(0.85),
    lineHeight: vem(1.1),
    minHeight: vem(1.1),
    ...getFontFamilyBasedOnFontWeight('500'),
  },
  colors: { main: palette.black, on_main: palette.white },
} as const;
