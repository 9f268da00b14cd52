/*
 * Translates store actions into calls on the marketing port. A change of favourite designers needs
 * both sides, the old list from the state before the action and the new one from the payload.
 */
import type { WireCreatedOrder } from '@/api/wire/checkout';
import { APP, ORDER, USER } from '@/store/actionTypes';
import { STORE_REHYDRATE } from '@/store/baseActionTypes';
import { storeMarketing } from '@/store/ports';
import type { RootState } from '@/store/rootReducer';
import type { SeenAction } from './seenAction';

/**
 * Amounts become numbers, with 0 for a missing delivery, and `coupon` is present only for a
 * non-empty code: a summary of '120.50' alone gives value 120.5 and shipping 0.
 */
const purchaseOf = ({ id, summary, delivery, currency, promo_code }: WireCreatedOrder) => ({
  transaction_id: id,
  value: Number(summary),
  shipping: Number(delivery ?? 0),
  currency,
  ...(promo_code && { coupon: promo_code }),
});

/** `before` is the state ahead of the action, so a login identifies nobody: the user's data that follow do. */
export function informMarketing({ type, payload }: SeenAction, before: RootState): unknown {
  switch (type) {
    case STORE_REHYDRATE:
    case USER.LOGIN:
    case USER.UPDATE:
      return storeMarketing.get().login(before);
    case USER.FAV_DESIGNERS_ADD:
    case USER.FAV_DESIGNERS_REMOVE:
      // Both lists are copied, so sorting or changing them on the other side cannot touch the
      // state or the action.
      return storeMarketing
        .get()
        .checkFavDesignerEvent([...before.user_data.fav_designers], [...payload.designers]);
    case ORDER.CREATE:
      return (
        payload.order &&
        storeMarketing.get().logFirebaseEvent('ecommerce_purchase', purchaseOf(payload.order))
      );
    case APP.REMOTE_CONFIG:
      return storeMarketing.get().checkRateAppPopup(payload);
    default:
      return undefined;
  }
}
