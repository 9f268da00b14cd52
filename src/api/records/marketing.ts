/*
 * Describes a cart by product and by variant, with its total in PLN and local currency.
 */
import type { WireMarketingLine } from '@/api/wire/marketing';

export type MarketingCart = {
  product_list: WireMarketingLine[];
  variant_list: WireMarketingLine[];
  product_ids: unknown[];
  variant_ids: unknown[];
  total_quantity: number;
  /** In PLN. */
  total_price: number;
  total_price_local_currency: number;
};
