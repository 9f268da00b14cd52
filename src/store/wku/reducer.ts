/*
 * Keeps the gift cards waiting in the cart and the result of the last balance check. A card's id
 * is made when it is added, and removal goes by that id alone.
 */
import type { StoreAction } from '@/store/action';
import { USER, WKU } from '@/store/actionTypes';
import { initialWku, type WKUCartCard, type WkuState } from './state';

/** Two cards added within a millisecond must not share an id, or removing one would remove both. */
function freeCardId(cards: WKUCartCard[], time: number): string {
  const id = `wku_${time}.wku`;
  // With wku_1000.wku and wku_1001.wku taken, time 1000 gives wku_1002.wku.
  return cards.some(({ wku_id }) => wku_id === id) ? freeCardId(cards, time + 1) : id;
}

export function wkuReducer(state = initialWku, { type, payload }: StoreAction): WkuState {
  const cards = state.cards_in_cart;
  switch (type) {
    case WKU.ADD_TO_CART:
      return {
        ...state,
        cards_in_cart: [...cards, { amount: Number(payload.value), wku_id: freeCardId(cards, payload.now) }],
      };
    case WKU.REMOVE_FROM_CART:
      return { ...state, cards_in_cart: cards.filter(({ wku_id }) => wku_id !== payload.wku_id) };
    case WKU.REMOVE_FROM_CART_MULTI:
      // Ids that match no card are simply ignored.
      return { ...state, cards_in_cart: cards.filter(({ wku_id }) => !payload.wku_ids.includes(wku_id)) };
    case WKU.PREPAID_CARD_INFO: {
      const { number, card_amount, currency, expiration_date, is_ok, extra_info } = payload;
      // An empty currency falls back like a missing one. After `resetPrepaidCard` it is the only
      // field with a value.
      return {
        ...state,
        last_card_info: {
          number,
          balance: card_amount,
          currency: currency || 'PLN',
          expiration_date,
          is_ok,
          extra_info,
        },
      };
    }
    case USER.LOGIN:
      // A login empties the cart but keeps the last card looked up; a logout drops both.
      return { ...state, cards_in_cart: [] };
    case USER.LOGOUT:
      return initialWku;
    default:
      return state;
  }
}
