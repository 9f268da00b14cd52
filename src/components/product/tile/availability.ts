import type { TileProduct } from './types';

/** The key of the text that marks a product as unavailable, or nothing when it can be bought. */
export function prodNotAvailable(prod?: TileProduct, itemSoon?: boolean) {
  if (!prod?.towar_id) return undefined;
  if (Number(prod.stock) < 1 || prod.is_available === false) return 'favs.product_soldout';
  return itemSoon ? 'favs.product_available_soon' : undefined;
}
