/*
 * Shapes the marketing answers for a cart and for a product. The cart's line list is read into
 * parallel id lists, a summed quantity and two money totals, while the product just has its
 * categories settled under one field name.
 */
import { sumBy } from 'es-toolkit';
import type { MarketingCart } from '@/api/records/marketing';
import type { WireMarketingCart, WireMarketingProduct } from '@/api/wire/marketing';
import { number } from '@/api/wire/readers';
import { addMoney, multiplyMoney } from '@/utils/numbers/money';

export function marketingCart({ product_list = [], ...answer }: WireMarketingCart): MarketingCart {
  // A quantity that cannot be read counts as 0, here as in total_quantity, so the sums agree.
  // Three pieces with price 0.1 and price_pln 0.4 add 0.3 to the local total and 1.2 to
  // total_price.
  const total = (price: 'price' | 'price_pln') =>
    addMoney(...product_list.map((line) => multiplyMoney(number(line[price]), number(line.quantity) ?? 0)));
  return {
    ...answer,
    product_list,
    variant_list: [...product_list],
    product_ids: product_list.map((line) => line.product_id),
    variant_ids: product_list.map((line) => line.variant_id),
    total_quantity: sumBy(product_list, (line) => number(line.quantity) ?? 0),
    total_price: total('price_pln'),
    total_price_local_currency: total('price'),
  };
}

export const marketingProduct = ({
  categories_ids,
  ...answer
}: WireMarketingProduct): WireMarketingProduct => ({
  ...answer,
  categories_id: answer.categories_id || categories_ids,
});
