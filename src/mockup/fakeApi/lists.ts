/*
 * Plays the server side of the cart, the favs and the named favs lists. Reads take the lists in
 * `servDB`, or those of the app's store until something has been written, and changes go through a
 * commit function that stores a new list and builds the answer from it. The arrays may be shared
 * with the store, so methods must build new ones and never change them in place.
 */
import type { CartLine } from '@/api/records/cart';
import type { IdName, Numeric } from '@/api/wire/common';
import { selectProductInCart, selectProductInFavs } from '@/components/product/toggles/membership';
import { getProductByTowarId } from '@/mockup/productLookup';
import type { RootState } from '@/store/rootReducer';
import { getStore } from '@/store/store';
import { type Id, sameId } from '@/utils/data/ids';
import { randomToken } from '@/utils/secrets/tokens';
import { type FakeMethods, idOf, refuse } from './method';

type ServerState = {
  cart: { items?: CartLine[]; tm?: Numeric };
  favs: { items?: Id[]; tm?: Numeric; lists?: IdName[] };
};

/** Until a list is first written here, the methods work on the app's own. */
const servDB: ServerState = { cart: {}, favs: {} };

/**
 * Fills in a list only while the mock server has none or an empty one, so items already there are
 * kept. The named lists come along with the favs.
 */
export function seedFakeServer({ cart, favs }: Partial<Pick<RootState, 'cart' | 'favs'>>) {
  if (cart && !servDB.cart.items?.length) servDB.cart = { items: cart.items, tm: cart.tm };
  if (favs && !servDB.favs.items?.length) servDB.favs = { items: favs.items, tm: favs.tm, lists: favs.lists };
}

const state = () => getStore().getState();
/**
 * `??` rather than `||`: an emptied cart is still a written one and must not fall back to the
 * store's.
 */
const cart = () => servDB.cart.items ?? state().cart.items;
const favs = () => servDB.favs.items ?? state().favs.items;
const favLists = () => servDB.favs.lists ?? state().favs.lists;

const productOf = (id: Id) => getProductByTowarId(id, 'cart-fake');
/**
 * Keeps the given id when the product found has no towar_id.
 */
const knownId = (id: Id) => productOf(id).towar_id ?? id;

function commitCart(items: CartLine[]) {
  // Seconds, not milliseconds: 5000 ms becomes 5.
  const tm = Date.now() / 1000;
  servDB.cart = { items, tm };
  // The lines are copied, so a caller that changes the answer's items leaves the stored ones
  // alone.
  return {
    tm,
    items: items.map((line) => ({ ...line })),
    products: items.map(({ towar_id, count }) => ({ ...productOf(towar_id), count })),
  };
}

function commitFavs(ids: Id[]) {
  // Falsy ids are dropped before the list is stored or answered.
  const [items, tm] = [ids.filter(Boolean), Date.now() / 1000];
  // Assigns into the object, because replacing it would lose the named lists kept beside the
  // items.
  Object.assign(servDB.favs, { items, tm });
  return { tm, items: [...items], products: items.map(productOf) };
}

function commitLists(lists: IdName[]) {
  servDB.favs.lists = lists;
  return { lists };
}

function changeLine(towarId: unknown, change: Partial<CartLine>) {
  const index = cart().findIndex((line) => sameId(line.towar_id, idOf(towarId)));
  // A plain error and not a Refusal, so `_call` throws it on instead of turning it into an answer.
  if (index < 0) throw new RangeError(`The cart has no line ${towarId}`);
  // Changes by position, so a second line with the same id stays as it is.
  return commitCart(cart().map((line, position) => (position === index ? { ...line, ...change } : line)));
}

export const listMethods: FakeMethods = {
  add_to_cart: {
    // Whether the product is already there is judged by the app's store, not by `servDB`; if so,
    // nothing is written. A count that is missing, 0 or not a number becomes 1.
    run: (params) =>
      selectProductInCart(state(), params)
        ? {}
        : commitCart([...cart(), { towar_id: idOf(params.towar_id), count: Number(params.count) || 1 }]),
  },
  remove_from_cart: {
    // Also drops lines that have no towar_id.
    run: ({ towar_id }) =>
      commitCart(cart().filter((line) => line.towar_id && !sameId(line.towar_id, idOf(towar_id)))),
  },
  get_cart: {
    ms: 500,
    // Reading writes too: the first call copies the app's cart into `servDB`, with the ids of the
    // products found.
    run: () => commitCart(cart().map((line) => ({ ...line, towar_id: knownId(line.towar_id) }))),
  },
  empty_cart: { ms: 500, run: () => commitCart([]) },
  cart_set_product_count: {
    ms: 500,
    run: ({ towar_id, count }) => changeLine(towar_id, { count: Number(count) }),
  },
  replace_cart_item: {
    ms: 500,
    // Swaps the id within the line, which keeps its place and its count.
    run: (params) =>
      selectProductInCart(state(), params)
        ? refuse('Product already is in cart')
        : changeLine(params.old_towar_id, { towar_id: idOf(params.towar_id) }),
  },

  add_to_favs: {
    ms: 500,
    run: (params) =>
      selectProductInFavs(state(), params) ? {} : commitFavs([...favs(), idOf(params.towar_id)]),
  },
  remove_from_favs: { run: ({ towar_id }) => commitFavs(favs().filter((id) => !sameId(id, idOf(towar_id)))) },
  get_favs: { ms: 500, run: () => commitFavs(favs().map(knownId)) },
  empty_favs: { ms: 500, run: () => commitFavs([]) },
  replace_favs_item: {
    ms: 500,
    run(params) {
      if (selectProductInFavs(state(), params)) refuse('Product already is in favs');
      // For an old id that is not in the list this is -1; no position equals it, so the favs are
      // committed as they were. The cart's counterpart throws in that case.
      const index = favs().findIndex((id) => sameId(id, idOf(params.old_towar_id)));
      return commitFavs(favs().map((id, position) => (position === index ? idOf(params.towar_id) : id)));
    },
  },
  get_favs_lists: { ms: 1000, run: () => ({ lists: [...favLists()] }) },
  favs_lists_add: {
    run: ({ name }) => commitLists([...favLists(), { id: randomToken(4), name: String(name) }]),
  },
  favs_lists_remove: {
    run: ({ id }) => commitLists(favLists().filter((list) => !sameId(list.id, idOf(id)))),
  },
};
