/*
 * Shop banner and search bar styles. The banner's height is the padded full width divided by the
 * ratio, and the image fills that height, so the wrapper must keep it.
 */
import { spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { double, em, getFullWidthWithPad, shop_banner_ratio } from '@/styles/units';

export const shop = {
  normal_banner: {
    wrapper: { height: double(getFullWidthWithPad() / shop_banner_ratio), zIndex: 2, marginBottom: em(1) },
    image_background: { height: '100%', justifyContent: 'center' },
    text_wrapper: { ...spreadRow, padding: em(1.5) },
  },
  search_bar: { wrapper: { paddingTop: em(1), backgroundColor: palette.white } },
} as const;
