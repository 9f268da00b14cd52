import type { Id } from '@/api/wire/common';
import type { WireMarketingCart, WireMarketingLine } from '@/api/wire/marketing';

export type MarketingCart = WireMarketingCart & {
  variant_list: WireMarketingLine[];
  product_ids: Id[];
  variant_ids: Id[];
  total_quantity: number;
  /** In PLN. */
  total_price: number;
  total_price_local_currency: number;
};
