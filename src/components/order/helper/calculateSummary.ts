import type { CartLine } from '@/api/records/cart';
import { type Id, sameId } from '@/utils/data/ids';
import { type Amount, addMoney, multiplyMoney } from '@/utils/numbers/money';

/** Price times count over the products. One without a line adds nothing, nor does a line without a product. */
export function calculateSummary(
  products: readonly { towar_id: Id; price?: Amount }[],
  lines: readonly CartLine[],
) {
  const totals = products.map(({ towar_id, price }) =>
    multiplyMoney(price, lines.find((line) => sameId(line.towar_id, towar_id))?.count ?? 0),
  );
  return addMoney(...totals);
}
