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

export function cartAnswer({ items, products, ...answer }: WireCart): CartAnswer {
  const lines = items?.flatMap(({ towar_id, id = towar_id, count = 0 }) =>
    id ? { towar_id: id, count } : [],
  );
  // The cart screen draws the products, so an empty list beside lines would pass for an empty cart.
  const described = products ?? (lines?.length ? undefined : []);
  return {
    ...answer,
    ...(lines && { items: lines }),
    ...(described && { products: described.map(lineProduct).filter(hasVariant) }),
    show_calculate_duties_button: answer.show_calculate_duties_button ?? false,
    total_duties: answer.total_duties ?? 0,
  };
}

export function favsAnswer(wire: WireFavs): FavsAnswer {
  const products = wire.products?.map(lineProduct) ?? [];
  // Null is an empty list, unless the rest of the answer says otherwise.
  const isEmptied = 'items' in wire && !wire.count && products.length === 0;
  const { items = isEmptied ? [] : undefined, ...answer } = wire;
  return {
    ...answer,
    ...(items && { items }),
    products,
    prods: products,
    count: answer.count ?? items?.length ?? 0,
  };
}
