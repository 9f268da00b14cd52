/*
 * Applies cart actions to the slice by building new objects, so a snapshot of the old cart stays
 * intact for comparison.
 */
import type { StoreAction } from '@/store/action';
import { CART, USER } from '@/store/actionTypes';
import { type CartState, initialCart } from './state';

/** What a free gift wrap is billed at. */
const FREE_GIFT_COST = 0.01;

export function cartReducer(state = initialCart, { type, payload }: StoreAction): CartState {
  switch (type) {
    case CART.UPDATE:
      return {
        ...state,
        items: payload.items ?? [],
        tm: payload.tm,
        from_batch_action: Boolean(payload._from_batch_action),
        duties: {
          // Only a full load asks whether duties apply, and a changed line does not lift them.
          show_calculate_button: Boolean(
            payload.show_calculate_duties_button ?? state.duties.show_calculate_button,
          ),
          total: payload.total_duties ?? 0,
        },
      };
    case CART.LAST_ADDED:
      return { ...state, last_added: payload?.towar_id ?? null };
    case CART.GIFT:
      return { ...state, gift: payload };
    case CART.GIFT_AVAILABILITY:
      // A missing answer or a 0 is stored as false; the rest of gift_info stays.
      return { ...state, gift_info: { ...state.gift_info, is_available: payload || false } };
    case CART.GIFT_INFO:
      // Replaces gift_info whole. A free_cost of 0 is kept, since only null or undefined falls
      // back to 0.01.
      return { ...state, gift_info: { ...payload, free_cost: payload.free_cost ?? FREE_GIFT_COST } };
    case USER.LOGIN:
    case USER.LOGOUT:
      return initialCart;
    default:
      // Must be the same object: the store listener reports a new reference as a cart change.
      return state;
  }
}
