/*
 * Builds three reads, for the cart, the favourites and one product, and passes `on_error` through
 * so that the caller decides how a failure is reported.
 */
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { Id } from '@/utils/data/ids';

/** Reads the records that marketing events carry. */
export const exponeaActions = {
  getCart: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'exponeaCart:get', type: '--EXPONEA/getCart--', on_error }),

  getFavs: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'exponeaFavs:get', type: '--EXPONEA/getFavs--', on_error }),

  // The product is chosen by `id`, which is handed over apart from any parameters.
  getProduct: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({ endpoint: 'exponeaCartItem:get', id, type: '--EXPONEA/getProduct--', on_error }),
};
