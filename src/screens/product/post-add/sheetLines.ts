import { prepareExtraProps } from '@/api/answers/productParts';
import type { CartLine, CartProduct } from '@/api/records/cart';
import type { FullProduct } from '@/api/records/productPage';
import { palette } from '@/styles/palette';
import { sameId } from '@/utils/data/ids';
import { addMoney, multiplyMoney } from '@/utils/numbers/money';

/** The page's product as a cart row reads it: there `id` is the group's. */
export const asCartProduct = (prod: FullProduct): CartProduct => ({
  ...prod,
  id: prod.product_id,
  stock: prod.size?.stock ?? prod.stock ?? 0,
});

/** Draws as an empty row with the line's count. */
const bareRecord = ({ towar_id, count }: CartLine, currency?: string): CartProduct =>
  prepareExtraProps({
    id: towar_id,
    towar_id,
    currency,
    stock: count,
    gallery_bg: palette.img_bg,
  });

const productOfLine = ({ towar_id }: CartLine, products: readonly CartProduct[]) =>
  products.find((product) => sameId(product.towar_id, towar_id));

/** Until the cart has loaded, the page's product stands in for a line that is one of its sizes. */
export function recordOfLine(line: CartLine, products: readonly CartProduct[], prod: FullProduct) {
  const loaded = productOfLine(line, products);
  const size = prod.sizes?.find(({ id }) => sameId(id, line.towar_id));
  if (loaded?.price) return loaded;
  return size
    ? asCartProduct({ ...prod, size, towar_id: size.id })
    : (loaded ?? bareRecord(line, prod.currency));
}

export const getCartSummary = (lines: readonly CartLine[], products: readonly CartProduct[]) =>
  addMoney(...lines.map((line) => multiplyMoney(productOfLine(line, products)?.price, line.count)));
