/*
 * Stores the PSR participation flag, form values, cart, favourites and the badge count, replacing
 * only the part that an action concerns. A login and a logout both return the slice to its start,
 * so nothing passes from one shopper to the next.
 */
import type { StoreAction } from '@/store/action';
import { PSR, USER } from '@/store/actionTypes';
import { awaitsDecision } from './selectors';
import { initialPsr, type PsrState } from './state';

export function psrReducer(state = initialPsr, { type, payload }: StoreAction): PsrState {
  switch (type) {
    case PSR.PARTICIPATE:
      // Null stands for not known, which differs from a false answer.
      return { ...state, isParticipated: payload.isParticipated ?? null };
    case PSR.FORM_VALUES:
      return { ...state, formValues: payload };
    case PSR.CART.UPDATE:
      // Spreading the old cart keeps last_added, which has an action of its own.
      return { ...state, cart: { ...state.cart, items: payload.items ?? [], tm: payload.tm } };
    case PSR.CART.LAST_ADDED:
      return { ...state, cart: { ...state.cart, last_added: payload?.towar_id ?? null } };
    case PSR.FAVS.UPDATE:
      return {
        ...state,
        favs: { ...state.favs, items: payload.items ?? [], tm: payload.tm, count: payload.count ?? 0 },
      };
    case PSR.FAVS.LAST_ADDED:
      return { ...state, favs: { ...state.favs, last_added: payload?.towar_id ?? null } };
    case PSR.ITEMS:
      // Only the number of undecided items is kept, not the items.
      return { ...state, items_badge: payload.items.filter(awaitsDecision).length };
    case USER.LOGIN:
    case USER.LOGOUT:
      return initialPsr;
    default:
      return state;
  }
}
