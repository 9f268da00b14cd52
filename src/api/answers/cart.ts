import type { CartLine } from '@/api/records/cart';
import type { AnyRecord } from '@/utils/typeTests';
import { cartProducts } from './products';
import { id, list, number, records } from './read';

// An answer without `items` (a poll that found no change) must stay without them: an empty list in their
// place would empty the shopper's cart.

const cartLines = (items: unknown): CartLine[] =>
  records(items)
    .filter((item) => item.id)
    .map((item) => ({ towar_id: id(item.id), count: number(item.count) }));

const isAbsent = (items: unknown) => items === undefined || items === null;

export const cartAnswer = ({ items, ...answer }: AnyRecord) => ({
  show_calculate_duties_button: false,
  total_duties: 0,
  ...answer,
  ...(!isAbsent(items) && { items: cartLines(items) }),
  products: cartProducts(answer.products).filter((product) => product.towar_id),
});

export function favsAnswer({ items, ...answer }: AnyRecord) {
  const products = cartProducts(answer.products);
  return {
    ...answer,
    ...(!isAbsent(items) && { items: list(items) }),
    products,
    prods: products,
    count: number(answer.count ?? list(items).length),
  };
}
