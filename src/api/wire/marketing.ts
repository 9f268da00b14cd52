import type { Id, Numeric } from './common';

export type WireMarketingLine = {
  product_id: Id;
  variant_id: Id;
  quantity: Numeric;
  price: Numeric;
  price_pln: Numeric;
  [property: string]: unknown;
};

export type WireMarketingCart = { product_list: WireMarketingLine[]; [property: string]: unknown };

export type WireMarketingProduct = {
  categories_id?: Id[];
  categories_ids?: Id[];
  [property: string]: unknown;
};
