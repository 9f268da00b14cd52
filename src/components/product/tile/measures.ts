import { css } from '@/styles/css';
import { em } from '@/styles/units';
import type { ProductLayout, TileProduct } from './types';

export function pictureFrame(lay: ProductLayout) {
  const width = Math.round(css.prod_list.prod[lay].img.width);
  return { width, height: width / css.product_image_extra_style.aspectRatio };
}

/** The height that the theme reserves for a tile; a drawn tile is as high as its content. */
export function nominalTileHeight(lay: ProductLayout) {
  const { prod } = css.prod_list;
  return lay === 'mini' ? prod.mini.wrapper.minHeight : prod[lay].wrapper.height;
}

export function placeholderHeight(lay: ProductLayout, prod: TileProduct, isOfPair?: boolean) {
  const pairChange = -em(6) + (prod.lowest_price ? em(2) : 0) + (prod.runway_label ? em(2) : 0);
  return nominalTileHeight(lay) + (isOfPair ? pairChange : 0) - em(0.5);
}
