import { listOf, type Read, type Shape, shape, unread } from './readers';

// The marketing platform gets these records as they came, so only what the app adds up or compares is named.

const line = shape({
  product_id: unread,
  variant_id: unread,
  quantity: unread,
  price: unread,
  price_pln: unread,
});
export type WireMarketingLine = Read<typeof line>;

export const marketingCartFields = { product_list: listOf(line) };
export type WireMarketingCart = Shape<typeof marketingCartFields>;

/** Its entries are taken by their level, so an empty one keeps its place. */
const path = listOf(unread);

export const marketingProductFields = { categories_id: path, categories_ids: path };
export type WireMarketingProduct = Shape<typeof marketingProductFields> & Record<string, unknown>;
