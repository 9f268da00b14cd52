import type { ComposedBlock } from '@/api/records/page';
import { nominalTileHeight } from '@/components/product/tile/measures';
import { css } from '@/styles/css';
import { tileCard } from '@/styles/sections/tileLayouts';
import { double, em, vw } from '@/styles/units';

export type Size = { width: number; height: number };

const { banner } = css.home;

export function getBannerDims({ width, height, extras }: ComposedBlock): Size {
  const shown = vw() - (extras?.fullWidth ? 0 : em(2));
  return { width: shown, height: double((shown * (Number(height) || vw())) / (Number(width) || vw())) };
}

/** The room for the strip that hangs below a card. */
export const getSwiperExtraHeight = ({ lay, desc }: ComposedBlock) =>
  lay === 'card' && desc ? banner.desc.lineHeight + 2 * banner.desc_card_wrapper.padding : 0;

/** A banner that opens a product row is as high as the row's tiles. */
export function getHorizontalDims(block: ComposedBlock): Size {
  const lay = block.products === 2 ? 'grid' : 'mini';
  const height = nominalTileHeight(lay) - 2 * tileCard.paddingVertical + 2 * tileCard.borderWidth;
  const full = getBannerDims(block);
  return { width: double(Math.min(vw(75), full.width, (height * full.width) / full.height)), height };
}
