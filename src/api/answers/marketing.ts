import { sumBy } from 'es-toolkit';
import type { MarketingCart } from '@/api/records/marketing';
import type { WireMarketingLine } from '@/api/wire/marketing';
import { addMoney, multiplyMoney } from '@/utils/money';
import type { AnyRecord } from '@/utils/typeTests';
import { number, records } from './read';

export function marketingCart(answer: AnyRecord): MarketingCart {
  const lines = records<WireMarketingLine>(answer.product_list);
  const total = (price: 'price' | 'price_pln') =>
    addMoney(...lines.map((line) => multiplyMoney(number(line[price]), number(line.quantity))));
  return {
    ...answer,
    product_list: lines,
    variant_list: [...lines],
    product_ids: lines.map((line) => line.product_id),
    variant_ids: lines.map((line) => line.variant_id),
    total_quantity: sumBy(lines, (line) => number(line.quantity)),
    total_price: total('price_pln'),
    total_price_local_currency: total('price'),
  };
}

export const marketingProduct = ({ categories_ids, ...answer }: AnyRecord) => ({
  ...answer,
  categories_id: answer.categories_id || categories_ids,
});
