/*
 * Describes products, the cart and the favourites as flat records for marketing events. Every
 * record is built from a variant by the same function, so single items and lists share their
 * fields; lists add a quantity. Titles and category names are in English whatever the app's
 * language.
 */
import { findProduct } from '@sandbox/catalogue/catalogue';
import { allCategories } from '@sandbox/catalogue/categories';
import type { Product, Variant } from '@sandbox/catalogue/product';
import type { ProductList } from '@sandbox/catalogue/productList';
import { leadVariant, requireVariant } from '@sandbox/catalogue/stock';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { carts } from './cart';
import { favouriteLists } from './favourites';

/**
 * Numbers the path from 1: two ids in it give category_1 and category_2. An id that matches no
 * category has an undefined name, which JSON leaves out.
 */
const categoryNames = ({ category }: Product) =>
  Object.fromEntries(
    category.path.map((id, level) => [
      `category_${level + 1}`,
      allCategories().find((known) => known.id === id)?.name.en,
    ]),
  );

/**
 * The price goes out converted to the caller's currency under two names, and as stored under
 * price_pln.
 */
const describe = ({ price, currency }: Call, { id, size, product }: Variant) => ({
  product_id: product.id,
  variant_id: id,
  title: product.title.en,
  brand: product.designer.name,
  size,
  categories_ids: product.category.path,
  ...categoryNames(product),
  price_local_currency: price(product.price),
  price: price(product.price),
  price_pln: product.price,
  currency,
});

const describeList = (call: Call, { lines }: ProductList) => ({
  product_list: lines.map(({ variant, count }) => ({ ...describe(call, variant), quantity: count })),
});

/** The records that the app attaches to its marketing events. */
export const marketing = defineArea({
  routes: {
    'fcmConfig:get': () => ({ save_email: true }),

    'fcmUserInfo:put': ({ input }) => ({ updated: input.text('fcm_token') !== '' }),

    'exponeaCart:get': (call) => describeList(call, carts.of(call.device)),

    'exponeaFavs:get': (call) => describeList(call, favouriteLists.of(call.device)),

    'exponeaCartItem:get:id': (call) => {
      const product = findProduct(call.id);
      // The id may name a product or a variant. A product is tried first and is described by its
      // lead variant.
      return describe(call, product ? leadVariant(call.device, product) : requireVariant(call.id));
    },
  },
});
