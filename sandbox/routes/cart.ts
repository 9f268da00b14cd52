import type { Variant } from '@sandbox/catalogue/product';
import { type ProductList, productLists, removeAsked } from '@sandbox/catalogue/productList';
import { checkOffer, requireVariant, stockOf } from '@sandbox/catalogue/stock';
import { wireLine } from '@sandbox/catalogue/wire';
import type { Sent } from '@sandbox/core/area';
import { defineArea } from '@sandbox/core/area';
import { type Call, forCountry } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import { chargesDuties, dutiesOn } from '@sandbox/data/serviceTerms';
import { sumBy } from 'es-toolkit';
import type { WireCart } from '@/api/wire/cart';
import type { Id } from '@/utils/data/ids';

export const carts = productLists();

function wireCart(call: Call, { lines, tm }: ProductList): Sent<WireCart> {
  const inStock = lines.filter(({ variant }) => stockOf(call.device, variant) > 0);
  const value = sumBy(inStock, ({ variant, count }) => call.price(variant.product.price) * count);
  return {
    items: lines.map(({ variant, count }) => ({ id: variant.id, count })),
    products: lines.map(({ variant }) => wireLine(call, variant)),
    tm,
    show_calculate_duties_button: chargesDuties(call.country.id),
    total_duties: dutiesOn(value, call.country.id),
  };
}

/** A line whose stock has run short may still be lowered. */
function checkStock(call: Call, variant: Variant, count: number) {
  const { device, refuse } = call;
  checkOffer(call, variant);
  if (variant.product.isPartnerBrand) {
    refuse('This product is sold in the boutique only.', 'Ten produkt kupisz tylko w butiku.');
  }
  const stock = stockOf(device, variant);
  if (count <= Math.max(stock, carts.holding(device, variant).countOf(variant))) return;
  if (stock === 0) refuse('This size is sold out.', 'Ten rozmiar jest wyprzedany.');
  refuse(`Only ${stock} left in this size.`, `Liczba dostępnych sztuk w tym rozmiarze: ${stock}.`);
}

export const cart = defineArea({
  routes: {
    'cart:get': (call) => wireCart(forCountry(call), carts.askedFor(call)),

    'cartIfChanged:get': (call) => {
      const list = carts.askedFor(call);
      return call.input.number('tm', 0) === list.tm ? { tm: list.tm } : wireCart(call, list);
    },

    // A count is the line's new total, not an increase.
    'cart:post': (call) => {
      const lines = call.input
        .records('products')
        .map((line) => ({ variant: requireVariant(line.text('towar_id')), count: line.count('count') }));
      for (const { variant, count } of lines) checkStock(call, variant, count);
      for (const { variant, count } of lines) carts.holding(call.device, variant).set(variant, count);
      return wireCart(call, carts.askedFor(call));
    },

    'cart:put:id': (call) => {
      const [old, variant] = [requireVariant(call.id), requireVariant(call.input.text('towar_id'))];
      const list = carts.holding(call.device, variant);
      const moved = list.countOf(old) || notFound('The cart has no such line');
      const count = moved + (variant === old ? 0 : list.countOf(variant));
      checkStock(call, variant, 1);
      list.replace(old, variant, Math.min(count, stockOf(call.device, variant) || count));
      return wireCart(call, list);
    },

    'cart:delete': (call) => wireCart(call, removeAsked(call, carts.askedFor(call))),

    'cart:delete:id': (call) => {
      const removed = requireVariant(call.id);
      const list = carts.holding(call.device, removed);
      list.remove((variant) => variant === removed);
      return wireCart(call, list);
    },
  },

  scenarios: {
    /** Puts a line in the cart whatever its stock, as if from another device. */
    inCart(device: Device, variantId: Id, count = 1) {
      const variant = requireVariant(variantId);
      carts.holding(device, variant).set(variant, count);
    },
  },
});
