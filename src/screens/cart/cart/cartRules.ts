/*
 * Decides what the cart shows and what may be ordered, from the data passed in and without
 * touching the store. `kindsOf` tells which tabs have something to show, `shownTab` picks one of
 * them and `listOf` takes its rows. For checkout, `orderParams` gathers the chosen lines into the
 * object that `whyCantCheckOut` can then judge.
 */
import type { CartLine, CartProduct } from '@/api/records/cart';
import type { PromoCode } from '@/api/records/order';
import { isGiftCardId } from '@/components/order/cart-lines/giftCardLines';
import { countOf } from '@/components/order/cart-lines/lineChanges';
import { giftWrapPrice } from '@/components/order/gift-wrap/giftWrapPrice';
import { _ } from '@/i18n/translate';
import type { OrderScreenParams } from '@/navigation/params/checkout';
import type { CartState } from '@/store/cart/state';
import { type Id, includesId } from '@/utils/data/ids';

export type CartTab = 'available' | 'unavailable' | 'psr';

export type CartContent = {
  availableCart: CartProduct[];
  unavailableCart: CartProduct[];
  psrCart: CartProduct[];
  wkuItems: CartProduct[];
  cartCounts: CartLine[];
  psrCartCounts: CartLine[];
};

/**
 * Gives strings whatever type the ids came in, so that lists from different sources can be
 * compared.
 */
export const variantIds = (entries: readonly { towar_id: Id }[]) =>
  entries.map(({ towar_id }) => String(towar_id));

/**
 * Stock alone does not decide: a product with a stock of 5 that is sold only in stores still
 * counts as unavailable.
 */
export const isAvailable = ({ stock, only_store_availability, adidas_soldout }: CartProduct) =>
  stock > 0 && !only_store_availability && !adidas_soldout;

export function kindsOf({ availableCart, unavailableCart, psrCart, wkuItems }: CartContent) {
  return {
    available: availableCart.length + wkuItems.length > 0,
    unavailable: unavailableCart.length > 0,
    psr: psrCart.length > 0,
  };
}

/** The list in front of the shopper. A tab that was asked for and has nothing to show gives way. */
export function shownTab(content: CartContent, mainIndex: number, index: number): CartTab {
  const has = kindsOf(content);
  // The main index goes before the inner one. Once the pre-owned cart is empty, the line below
  // decides as if it had not been asked for.
  if (has.psr && mainIndex === 1) return 'psr';
  // Unavailable lines come up on request, or unasked when nothing can be bought. A wholly empty
  // cart ends at 'available'.
  return has.unavailable && (index === 1 || !has.available) ? 'unavailable' : 'available';
}

/** A tab's rows, gift cards included, and their counts. */
export function listOf(content: CartContent, tab: CartTab) {
  const { availableCart, wkuItems, unavailableCart, cartCounts } = content;
  if (tab === 'psr') return { products: content.psrCart, counts: content.psrCartCounts };
  return {
    products: tab === 'available' ? [...availableCart, ...wkuItems] : unavailableCart,
    counts: cartCounts,
  };
}

export const getGiftPrice = ({ gift, gift_info }: Pick<CartState, 'gift' | 'gift_info'>, summary: number) =>
  gift_info.is_available && gift?.addr_to && summary !== 0 ? giftWrapPrice(gift_info, summary) : 0;

/**
 * Only the first code counts, and an empty list gives false.
 */
export const hasPromocodeForNewUser = ([first]: readonly PromoCode[]) =>
  first !== undefined && /\s10%\s/.test(first.name ?? '') && Number(first.discount) === 10;

/** What the order screen gets for the chosen ids, or without ids for all that can be bought. */
export function orderParams(content: CartContent, isPsrCart: boolean, ids?: readonly Id[]) {
  // `unavailableCart` is not a source here, so an id from it drops out without an error.
  const [source, lines] = isPsrCart
    ? [content.psrCart, content.psrCartCounts]
    : [content.availableCart, content.cartCounts];
  const chosen = ids ?? variantIds(source);
  const isChosen = ({ towar_id }: { towar_id: Id }) => includesId(chosen, towar_id);
  // Gift cards are not part of `source`, so they travel apart, as bare ids: those among the given
  // ids, or else all in `wkuItems`.
  return {
    products: source.filter(isChosen),
    counts: lines.filter(isChosen),
    isPsrCart,
    wku_ids: ids ? ids.filter(isGiftCardId).map(String) : variantIds(content.wkuItems),
    chosenAt: Date.now(),
  } satisfies OrderScreenParams;
}

/** Why the order cannot be placed, in the shopper's words; empty when it can. */
export function whyCantCheckOut({ products, counts, wku_ids = [] }: OrderScreenParams) {
  if (products.length + wku_ids.length === 0) return [_('cart.is_empty')];
  return products.flatMap((product) => {
    // Every reason that applies is reported, not just the first: a product with `adidas_soldout`
    // set, a stock of 1 and a count of 2 gives two. Pre-owned rows have not been sorted by
    // `isAvailable` beforehand, so this is where their stock and flags get looked at.
    const faults = [
      ['no_stock', product.adidas_soldout],
      ['not_online', product.only_store_availability],
      ['no_stock', product.stock < 0],
      ['over_stock', product.stock < countOf(counts, product.towar_id)],
    ] as const;
    return faults
      .filter(([, applies]) => applies)
      .map(([fault]) => _(`cart.cart_error.${fault}`, [product.title]));
  });
}
