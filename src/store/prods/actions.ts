/*
 * Builds the actions for products, designers, categories and filters. Most are a single
 * `standardCall`, whose action type says under which name the result is dispatched. `getProduct`
 * can chain two requests, finding a variant through `getAll` before loading it with `getVariant`.
 * The filter actions are plain and send nothing to the server.
 */
import type { ProductFilters } from '@/api/records/filters';
import type { FullProduct } from '@/api/records/productPage';
import type { Flag } from '@/api/wire/common';
import { action } from '@/store/action';
import { FILTERS, PRODS } from '@/store/actionTypes';
import type { OnError, Outcome } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { AppThunk } from '@/store/thunk';
import { type Id, sameId } from '@/utils/data/ids';
import { getFilterValues } from './filterValues';

/**
 * `filters_id` and `page_number` are split off here and are not sent. Given page number 2 and
 * offset 40, the request carries only the offset.
 */
const getAll = <E extends OnError>({ filters_id, page_number, ...params }: ProductFilters, on_error?: E) =>
  standardCall({
    endpoint: 'product:get',
    params,
    keys: ['products', 'count'],
    type: PRODS.GET,
    // Puts both values back beside the products and the count, so that whoever handles the action
    // can tell which filters and page the answer belongs to.
    payload_transformer: (answer) => ({ ...answer, filters_id, page_number }),
    on_error,
  });

/**
 * With an id the endpoint's answer is read from `product`, where `getAll` reads `products` and
 * `count`.
 */
const getVariant = <E extends OnError>(id: Id, on_error?: E) =>
  standardCall({ endpoint: 'product:get', id, keys: 'product', type: PRODS.GET_ONE, on_error });

/** Loads the variant, or else the group's first. Rejects with "api.error.404", whatever `on_error`, when there is none. */
function getProduct<E extends OnError>(
  groupId: Id | null | undefined,
  variantId?: Id | null,
  on_error?: E,
): AppThunk<Outcome<FullProduct, E>> {
  // A given variant is loaded directly, and the group id is then not looked at.
  if (variantId) return getVariant(variantId, on_error);
  return async (dispatch) => {
    // Thrown inside the async function, so the caller gets a rejected promise and not an exception
    // at dispatch.
    if (!groupId) throw 'api.error.404';
    // One product is enough to learn a variant's id. The result is still dispatched as
    // `PRODS.GET`, with `filters_id` and `page_number` undefined.
    const found = await dispatch(getAll<OnError>({ tgId: groupId, offset: 0, limit: 1 }, on_error));
    // Without an answer there is no variant to ask for, so the second request is skipped and the
    // caller gets undefined.
    if (!found) return undefined as Outcome<FullProduct, E>;
    const [first] = found.products;
    // The product found must belong to the group asked for: if group 12 is wanted and the first
    // product has id 15, this rejects. Its `towar_id` is needed for the next request.
    if (!first?.towar_id || !sameId(first.id, groupId)) throw 'api.error.404';
    return dispatch(getVariant(first.towar_id, on_error));
  };
}

/**
 * Stands outside the object so that `setDesigner` can build on it.
 */
const setFilters = (filters: ProductFilters) => action(FILTERS.SET, filters);

export const prodsActions = {
  getAll,
  getProduct,
  getFilterValues,

  // The EAN takes the place of the id, and `type` tells the server so. The result is dispatched as
  // `PRODS.GET_ONE`, just like a variant loaded by its id.
  getProductByEan: <E extends OnError>(ean: string, on_error?: E) =>
    standardCall({
      endpoint: 'product:get',
      id: ean,
      params: { type: 'ean' },
      keys: 'product',
      type: PRODS.GET_ONE,
      on_error,
    }),

  getProductColors: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'productColorVariants:get',
      id,
      keys: ['color', 'colors'],
      type: 'PRODS/--productColorVariants--',
      on_error,
    }),

  // Passes the filters on whole, unlike `getAll`, and answers with the bare count.
  getProductsCount: <E extends OnError>(params: ProductFilters, on_error?: E) =>
    standardCall({
      endpoint: 'productResultsCount:get',
      params,
      keys: 'count',
      type: 'PRODS/--getProductsCount--',
      on_error,
    }),

  getSimilarProducts: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'similarProducts:get',
      id,
      keys: 'similar_products',
      type: 'PRODS/--getSimilarProducts--',
      on_error,
    }),

  getDesigners: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'designer:get', keys: ['designers'], type: PRODS.DESIGNERS, on_error }),

  /** Only answered: the store keeps the full list, from which it derives the favourite designers. */
  getSaleDesigners: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'designer:get',
      params: { is_sale: true },
      keys: 'designers',
      type: 'PRODS/--getSaleDesigners--',
      on_error,
    }),

  getChosenDesigners: <E extends OnError>(category: Id, on_error?: E) =>
    standardCall({
      endpoint: 'chosenDesigner:get',
      params: { category },
      keys: 'designers',
      type: PRODS.CHOSEN_DESIGNERS,
      on_error,
    }),

  getCategories: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'category:get',
      params: { newBanners: true },
      keys: ['categories'],
      type: PRODS.CATEGORIES,
      on_error,
    }),

  getEditorials: <E extends OnError>(category: Id, on_error?: E) =>
    standardCall({
      endpoint: 'editorialLink:get',
      params: { category },
      keys: 'editorial_links',
      type: PRODS.EDITORIALS,
      on_error,
    }),

  getAvailabilityInStores: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'productShopStock:get',
      id,
      keys: 'shopStock',
      type: 'PRODS/--getAvailabilityInStores',
      on_error,
    }),

  getShopTheLook: <E extends OnError>(tgId: Id, on_error?: E) =>
    standardCall({
      endpoint: 'shopTheLook:get',
      params: { tgId },
      keys: 'stl',
      type: 'PRODS/--getShopTheLook',
      on_error,
    }),

  // `via_email` follows from the address: an empty string gives false and an undefined `email`, so
  // the two cannot contradict each other.
  notifyWhenSizeAvailable: <E extends OnError>(
    { via_push, email, towar_id }: { via_push?: Flag; email?: string; towar_id: Id },
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'stockNotification:post',
      params: { via_push, via_email: Boolean(email), email: email || undefined, towar_id },
      type: 'PRODS/--notifyWhenSizeAvailable',
      on_error,
    }),

  setFilters,
  addFilters: (filters: ProductFilters) => action(FILTERS.ADD, filters),
  resetFilters: () => action(FILTERS.RESET),
  // Carries the designer as the only filter, under the same action type as `setFilters`.
  setDesigner: (designer_id: Id) => setFilters({ designer_id }),
};
