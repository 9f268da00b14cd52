/*
 * Keeps the shop's favourites. Updates replace the stored items instead of merging with them, and
 * a login or logout restores the initial state, so one account's favourites do not carry over to
 * the next.
 */
import type { StoreAction } from '@/store/action';
import { FAVS, USER } from '@/store/actionTypes';
import { filtersSetter } from '@/store/filtersSetter';
import { type FavsState, initialFavs } from './state';

const { FILTERS } = FAVS.MANAGER;

export function favsReducer(state = initialFavs, { type, payload }: StoreAction): FavsState {
  switch (type) {
    case FAVS.UPDATE:
      // The count is not derived from the items: [1, 2] without a count stores 0.
      return { ...state, items: payload.items ?? [], tm: payload.tm, count: payload.count ?? 0 };
    case FAVS.MANAGER.UPDATE_LISTS:
      return { ...state, lists: payload ?? [] };
    case FAVS.LAST_ADDED:
      return { ...state, last_added: payload?.towar_id ?? null };
    case FILTERS.SET:
    case FILTERS.ADD:
    case FILTERS.RESET:
      return {
        ...state,
        filters: filtersSetter.auto(FILTERS, state.filters, { type, payload }) ?? state.filters,
      };
    case USER.LOGIN:
    case USER.LOGOUT:
      return initialFavs;
    default:
      return state;
  }
}
