/*
 * Pairs each bundled picture with its pixel size, so that a layout can reserve room before the
 * picture is drawn, and computes a scaled size from that pair.
 */
import applePay from '@assets/pictures/apple-pay.png';
import logoOC from '@assets/pictures/club-logo.png';
import dot from '@assets/pictures/dot.png';
import gift from '@assets/pictures/gift.png';
import giftCard from '@assets/pictures/gift-card.png';
import icon from '@assets/pictures/icon.png';
import logo from '@assets/pictures/logo.png';
import iconNew from '@assets/pictures/mark.png';
import nophoto from '@assets/pictures/no-photo.png';
import preOwned from '@assets/pictures/pre-owned.png';
import ostrelTesmar from '@assets/pictures/store.png';
import ostrelTesmarWhite from '@assets/pictures/store-white.png';

/** A bundled picture and its size in pixels. */
export type ImageAsset = { src: number; w: number; h: number };

/**
 * A replaced picture needs its `w` and `h` changed here too, as nothing reads them from the file.
 */
export const imageAssets = {
  logo: { src: logo, w: 540, h: 77 },
  icon: { src: icon, w: 256, h: 256 },
  iconNew: { src: iconNew, w: 87, h: 120 },
  nophoto: { src: nophoto, w: 604, h: 906 },
  dot: { src: dot, w: 1, h: 1 },
  gift: { src: gift, w: 228, h: 196 },
  giftCard: { src: giftCard, w: 1170, h: 780 },
  applePay: { src: applePay, w: 141, h: 91 },
  ostrelTesmar: { src: ostrelTesmar, w: 1063, h: 795 },
  ostrelTesmarWhite: { src: ostrelTesmarWhite, w: 1063, h: 795 },
  preOwned: { src: preOwned, w: 1063, h: 795 },
  logoOC: { src: logoOC, w: 56, h: 40 },
} satisfies Record<string, ImageAsset>;

/** The picture's size at a given width or height, in its own proportions. */
export function getImageDims(
  { w, h }: ImageAsset,
  { width, height }: { width?: number; height?: number } = {},
) {
  // Width wins when both are given, and 0 counts as not given. The logo at width 270 gets 270 * 77
  // / 540 = 38.5 in height; the result is not rounded.
  if (width) return { width, height: (width * h) / w };
  if (height) return { width: (height * w) / h, height };
  return { width: w, height: h };
}
