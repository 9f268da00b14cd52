import type { CartAnswer, CartProduct, FavProduct, FavsAnswer } from '@/api/records/cart';
import type { WireCart, WireCartProduct, WireFavs } from '@/api/wire/cart';
import { backgroundOf, mainCategoryOf, prepareExtraProps } from './productParts';

// An answer without `items` (a poll that found no change) must stay without them: an empty list in their
// place would empty the shopper's cart.

const lineProduct = (product: WireCartProduct): FavProduct =>
  prepareExtraProps({
    ...product,
    stock: Number(product.stock),
    main_cat_id: mainCategoryOf(product),
    gallery_bg: backgroundOf(product),
  });

const hasVariant = (product: FavProduct): product is CartProduct => Boolean(product.towar_id);

export const cartAnswer = ({ items, products = [], ...answer }: WireCart): CartAnswer => ({
  ...answer,
  ...(items && { items: items.flatMap(({ id, count = 0 }) => (id ? { towar_id: id, count } : [])) }),
  products: products.map(lineProduct).filter(hasVariant),
  show_calculate_duties_button: answer.show_calculate_duties_button ?? false,
  total_duties: answer.total_duties ?? 0,
});

export function favsAnswer({ items, ...answer }: WireFavs): FavsAnswer {
  const products = answer.products?.map(lineProduct) ?? [];
  return {
    ...answer,
    ...(items && { items }),
    products,
    prods: products,
    count: answer.count ?? items?.length ?? 0,
  };
}
