/*
 * Describes how to read the answers about the cart, the favourites, gifts and free delivery. The
 * cart and the favourites share one reader for their products, so a change to it affects both.
 * They differ in `items`, which holds ids with counts in the cart and plain ids in the favourites.
 */
import type { CartEndpoints } from '@/api/endpoints/cart';
import type { WireCart, WireCartProduct } from '@/api/wire/cart';
import { type AnswerShapes, ids, neededId, numericOrNull, numericOrZero, texts } from './common';
import { productBaseFields } from './product';
import {
  either,
  flag,
  id,
  listOf,
  needed,
  nullable,
  number,
  numeric,
  oneOf,
  or,
  shape,
  text,
} from './readers';

/**
 * Takes the entry type out of the wire type's optional list.
 */
type Notification = NonNullable<WireCartProduct['notifications']>[number];

const discount = shape<{ amount?: number; perc?: number }>({ amount: number, perc: number });

/**
 * The common product fields come first, so that the fields listed after them replace those of the
 * same name. `discount` accepts a number, a record of amount and percentage, `false` or null.
 */
const products = listOf(
  shape<WireCartProduct>({
    ...productBaseFields,
    id: or('', id),
    towar_id: neededId,
    product_id: id,
    towar_grupowanie_id: id,
    img: text,
    images: texts,
    discount: nullable(either(either(numeric, discount), oneOf(false))),
    discount_label: text,
    is_available: flag,
    is_delay: flag,
    is_wku: flag,
    notifications: listOf(shape<Notification>({ text: needed(text), tooltip: text, type: text, icon: text })),
  }),
);

/**
 * The quantities are in `items` and not in `products`, so the two have to be matched by id.
 */
const cart = {
  items: listOf(shape<WireCart['items'][number]>({ id: neededId, count: numericOrZero })),
  products,
  tm: number,
  show_calculate_duties_button: flag,
  total_duties: numeric,
};

const favs = { items: ids, products, tm: number, count: numeric };

/**
 * Changing calls answer with the same fields as reading ones, so one reader serves them all.
 */
export const cartShapes: AnswerShapes<CartEndpoints> = {
  'cart:get': cart,
  'cartIfChanged:get': cart,
  'cart:post': cart,
  'cart:put:id': cart,
  'cart:delete': cart,
  'cart:delete:id': cart,
  'favProductNew:get': favs,
  'favProductIfChangedNew:get': favs,
  'favProduct:post': favs,
  'favProduct:put:id': favs,
  'favProduct:delete': favs,
  'favProduct:delete:id': favs,
  'giftInfo:get': {
    is_available: flag,
    price: numericOrNull,
    threshold: numericOrNull,
    promo_price: numericOrNull,
  },
  'giftIsAvailable:get': { is_available: flag },
  'deliveryTypeIsFree:get': { free_delivery_from: numericOrNull },
};
