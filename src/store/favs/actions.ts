/*
 * Builds the actions of the shop's favourites: the shared list operations come from
 * `defineActions`, and the filter actions are added here. `loadAll` must stay below the spread,
 * since the later key wins.
 */
import type { FavsAnswer } from '@/api/records/cart';
import type { FavsFilters } from '@/api/records/filters';
import { action } from '@/store/action';
import { FAVS } from '@/store/actionTypes';
import type { Outcome } from '@/store/call/outcome';
import { defineActions } from '@/store/lists/defineActions';
import { batchCall } from '@/store/lists/listCalls';
import type { ListErrorCallback } from '@/store/lists/types';
import type { AppThunk } from '@/store/thunk';

const { FILTERS } = FAVS.MANAGER;

export const favsActions = {
  ...defineActions('favs'),

  /** Unlike the other lists' `loadAll`, this gives the whole answer, and rejects with what `onError` throws. */
  loadAll<E extends ListErrorCallback>(params?: FavsFilters, onError?: E) {
    // `onError` goes in without the try/catch of the shared version, which lets its errors
    // through.
    const loading = batchCall(
      { name: 'favs', is_psr: false },
      { operation: 'get_favs', params, keys: ['prods'] },
      onError,
    );
    // The cast is unchecked, so a change to `keys` needs a matching type.
    return loading as AppThunk<Outcome<Omit<FavsAnswer, 'products'>, E>>;
  },

  setFilters: (filters: FavsFilters) => action(FILTERS.SET, filters),
  addFilters: (filters: FavsFilters) => action(FILTERS.ADD, filters),
  resetFilters: () => action(FILTERS.RESET),
};
