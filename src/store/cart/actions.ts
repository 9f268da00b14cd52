/*
 * Builds the cart's actions: the shared list actions, a change of count, the chosen gift wrap, and
 * questions to the server about gifts and delivery. The latter go through standardCall, which
 * dispatches the answer under the CART type named here.
 */
import type { GiftWrapRecord } from '@/api/records/cart';
import type { WireGiftInfo } from '@/api/wire/cart';
import type { Flag } from '@/api/wire/common';
import { _ } from '@/i18n/translate';
import { action } from '@/store/action';
import { CART } from '@/store/actionTypes';
import { handleFailure } from '@/store/call/failure';
import type { OnError, Outcome } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import { defineActions } from '@/store/lists/defineActions';
import { singleCall } from '@/store/lists/listCalls';
import type { PassOn } from '@/store/lists/types';
import type { AppThunk } from '@/store/thunk';
import type { Id } from '@/utils/data/ids';
import type { GiftInfo } from './state';

const listActions = defineActions('cart');

const toGiftInfo = ({ promo_price, ...info }: WireGiftInfo): GiftInfo => ({
  ...info,
  price_for_user: promo_price,
});

export const cartActions = {
  ...listActions,

  /** A count of 0 removes the line. */
  updateCount<E extends PassOn>({ towar_id }: { towar_id: Id }, count: number, passOn?: E) {
    // The negated test also catches NaN and negative counts: 0, -2 and NaN remove the line, 1 sets
    // it.
    if (!(count > 0)) return listActions.remove({ towar_id }, passOn);
    const request = { operation: 'cart_set_product_count' as const, params: { towar_id, count } };
    return singleCall({ name: 'cart', is_psr: false }, request, passOn);
  },

  // Called without an argument it carries null, which clears the gift in the slice.
  setGift: (gift: GiftWrapRecord | null = null) => action(CART.GIFT, gift),

  getGiftInfo: <E extends OnError>(country_id: string, on_error?: E) =>
    standardCall({
      endpoint: 'giftInfo',
      params: { country_id },
      keys: ['is_available', 'price', 'threshold', 'promo_price'],
      type: CART.GIFT_INFO,
      payload_transformer: toGiftInfo,
      on_error,
    }),

  isGiftAvailable<E extends OnError>(
    country_id: string | null | undefined,
    on_error?: E,
  ): AppThunk<Outcome<Flag | undefined, E>> {
    const endpoint = 'giftIsAvailable';
    // With null, undefined or an empty country nothing is sent or dispatched, so the slice keeps
    // its last availability. The failure still goes through handleFailure, so on_error works as it
    // does for a failed request.
    if (!country_id)
      return async () =>
        handleFailure(_('alerts.general_error'), { endpoint }, on_error) as Outcome<Flag | undefined, E>;
    return standardCall({
      endpoint,
      params: { country_id },
      keys: 'is_available',
      type: CART.GIFT_AVAILABILITY,
      on_error,
    });
  },

  getDeliveryFreeCost: (country_id: string) =>
    standardCall({
      endpoint: 'deliveryTypeIsFree:get',
      params: { country_id },
      type: CART.DELIVERY_FREE_COST,
    }),
};
