/*
 * Builds the gift card actions. Changes to the cart are plain actions without a request, while the
 * balance check and the PIN reminder go through `standardCall`.
 */
import type { ParamsOf } from '@/api/endpoints/table';
import type { Numeric } from '@/api/wire/common';
import { action } from '@/store/action';
import { WKU } from '@/store/actionTypes';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';

export const wkuActions = {
  // The clock is read here so that the reducer stays pure; it makes the card's id from `now`.
  addToCart: (value: Numeric) => action(WKU.ADD_TO_CART, { value, now: Date.now() }),
  removeFromCart: (wku_id: string) => action(WKU.REMOVE_FROM_CART, { wku_id }),
  removeFromCartMulti: (wku_ids: readonly string[]) => action(WKU.REMOVE_FROM_CART_MULTI, { wku_ids }),
  // The empty payload takes the same reducer branch as a lookup and so overwrites the last card.
  resetPrepaidCard: () => action(WKU.PREPAID_CARD_INFO, {}),

  checkPrepaidCard: <E extends OnError>({ number, pin }: ParamsOf<'checkPrepaidCard:post'>, on_error?: E) =>
    standardCall({
      endpoint: 'checkPrepaidCard:post',
      params: { number, pin },
      type: WKU.PREPAID_CARD_INFO,
      // Puts the number asked about beside the balance; the PIN is not added.
      payload_transformer: (answer) => ({ ...answer, number }),
      on_error,
    }),

  remindPin: <E extends OnError>({ number, email }: ParamsOf<'prepaidCardRemindPin:post'>, on_error?: E) =>
    standardCall({
      endpoint: 'prepaidCardRemindPin:post',
      params: { number, email },
      type: '--WKU/prepaidCardRemindPin--',
      on_error,
    }),
};
