/*
 * Builds the private shopping page as a run of banners and centred texts, which find their
 * translations by item number. Where the translations name no picture, a banner turns to a
 * placeholder address from the settings and the three illustrated texts turn to bundled pictures.
 */
import firstLook from '@assets/pictures/private-shopping/first-look.png';
import privacy from '@assets/pictures/private-shopping/privacy.png';
import stylist from '@assets/pictures/private-shopping/stylist.png';
import type { PageElement } from '@/api/wire/page';
import { settings } from '@/config/settings';
import { palette } from '@/styles/palette';
import { token } from '@/utils/secrets/tokens';
import { CALL_TO_ACTION, keysOf } from './keys';

const { key, texts } = keysOf('private_shopping_lp.item');

/**
 * The part goes into the address, so different banners ask for different seeds. Without an address
 * in the settings, the photo stays undefined.
 */
const placeholder = (part: string) =>
  settings.placeholderImageUrl ? `${settings.placeholderImageUrl}/seed/${token(part)}/400` : undefined;

/**
 * The look comes last and can replace the photo or the link.
 */
const banner = (item: number, look?: Partial<PageElement>): PageElement => ({
  type: 'banner',
  photo: key(`${item}.image_url`) ?? placeholder(`${item}.image_url`),
  link: key(`${item}.link`),
  ...look,
});

const text = (item: number, look: Partial<PageElement>): PageElement => ({
  type: 'text',
  align: 'center',
  ...texts(item),
  ...look,
});

/**
 * Items 6, 7 and 8 pair with the stylist, privacy and first-look pictures by their place in the
 * list. Items 12 and 13 each feed a text and the banner right after it.
 */
export const privateShoppingPage = (): PageElement[] => [
  banner(1, { width: 375, height: 128, noMargin: true, fullWidth: true }),
  text(2, { paddingTop: '2x' }),
  text(3, { paddingBottom: '3x' }),
  banner(4),
  text(5, { paddingTop: '3x', paddingBottom: '2x' }),
  ...[stylist, privacy, firstLook].map((picture, index) =>
    text(6 + index, {
      bgImage: key(`${6 + index}.image_url`) ?? picture,
      bgSize: 0.3,
      titleUpper: false,
      fontSize: 15,
      paddingVertical: '3x',
      noMargin: true,
    }),
  ),
  text(9, { titleUpper: false, paddingTop: '5x', fullWidth: true, bg: palette.ultra_light }),
  {
    type: 'button',
    title: key('10.title'),
    link: key('10.link'),
    buttonProps: CALL_TO_ACTION,
    paddingTop: '2x',
    paddingBottom: '5x',
    noMargin: true,
    fullWidth: true,
    bg: palette.ultra_light,
  },
  banner(11, { fullWidth: true, paddingTop: '1x' }),
  text(12, { paddingTop: '1x' }),
  banner(12),
  text(13, { paddingTop: '1x' }),
  banner(13, { paddingBottom: '1x' }),
];
