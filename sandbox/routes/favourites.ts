/*
 * Keeps each shopper's favourite products, with new and pre-owned goods in separate lists. The
 * routes turn product ids and sizes into variants, change the matching list, and answer with that
 * list in full. A list's tm value lets the app skip the download when nothing has changed.
 */
import { findProduct } from '@sandbox/catalogue/catalogue';
import type { Product, Variant } from '@sandbox/catalogue/product';
import { type ProductList, productLists, removeAsked } from '@sandbox/catalogue/productList';
import { checkOffer, leadVariant, requireVariant } from '@sandbox/catalogue/stock';
import { wireLine } from '@sandbox/catalogue/wire';
import { defineArea, type Sent } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import { badRequest, notFound } from '@sandbox/core/errors';
import type { WireFavs } from '@/api/wire/cart';
import type { Id } from '@/utils/data/ids';

export const favouriteLists = productLists();

function wireFavourites(call: Call, { lines, tm }: ProductList): Sent<WireFavs> {
  // The map makes a new array, so reversing it leaves the stored order of the list alone.
  const newestFirst = lines.map(({ variant }) => variant).reverse();
  return {
    items: newestFirst.map(({ id }) => id),
    products: newestFirst.map((variant) => wireLine(call, variant)),
    count: lines.length,
    tm,
  };
}

const requireProduct = (id: Id) => findProduct(id) ?? notFound(`No product has the id "${id}"`);

/**
 * An empty size means that the shopper named none, and the lead variant stands in. A size that the
 * product lacks is an error.
 */
function inSize(device: Device, product: Product, size: string) {
  if (!size) return leadVariant(device, product);
  return product.variants.find((variant) => variant.size === size) ?? badRequest(`Unknown size "${size}"`);
}

/** A product is a favourite in one size at a time. */
function keep(device: Device, kept: Variant) {
  const list = favouriteLists.holding(device, kept);
  // Removing by product first clears any other size of it. Adding afterwards also puts the product
  // at the newest end.
  list.remove(({ product }) => product === kept.product);
  list.set(kept);
}

export const favourites = defineArea({
  routes: {
    'favProductNew:get': (call) => wireFavourites(call, favouriteLists.askedFor(call)),

    'favProductIfChangedNew:get': (call) => {
      const list = favouriteLists.askedFor(call);
      // A caller that sends no tm counts as 0. On a match the answer holds tm alone, without items
      // or products.
      return call.input.number('tm', 0) === list.tm ? { tm: list.tm } : wireFavourites(call, list);
    },

    'favProduct:post': (call) => {
      // Every entry is resolved, and then checked, before the first one is kept. An error on the
      // second of three products therefore leaves the lists untouched.
      const variants = call.input
        .records('products')
        .map((entry) => inSize(call.device, requireProduct(entry.text('tgId')), entry.text('size', '')));
      for (const variant of variants) checkOffer(call, variant);
      for (const variant of variants) keep(call.device, variant);
      return wireFavourites(call, favouriteLists.askedFor(call));
    },

    'favProduct:put:id': (call) => {
      const { device, input } = call;
      const list = favouriteLists.askedFor(call);
      // The id in the path may be that of a variant or of its product, so both are compared as
      // text.
      const isNamed = ({ id, product }: Variant) => [id, product.id].map(String).includes(call.id);
      const old = list.lines.map(({ variant }) => variant).find(isNamed) ?? notFound('No such favourite');
      // Whatever the request leaves out comes from the old favourite: sending only a size stays
      // with the same product, and sending only colorTowarId keeps the size.
      const { product } = requireVariant(input.text('colorTowarId', String(old.id)));
      list.replace(old, inSize(device, product, input.text('size', old.size)));
      return wireFavourites(call, list);
    },

    'favProduct:delete': (call) => wireFavourites(call, removeAsked(call, favouriteLists.askedFor(call))),

    'favProduct:delete:id': (call) => {
      const removed = requireProduct(call.id);
      // The product itself tells which of the two lists to search.
      const list = favouriteLists.of(call.device, removed.isPreOwned);
      list.remove(({ product }) => product === removed);
      return wireFavourites(call, list);
    },
  },

  scenarios: {
    inFavourites(device: Device, variantId: Id) {
      keep(device, requireVariant(variantId));
    },
  },
});
