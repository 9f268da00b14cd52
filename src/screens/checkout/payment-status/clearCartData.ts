import { noop } from 'es-toolkit';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { cartActions } from '@/store/cart/actions';
import { orderActions } from '@/store/order/actions';
import type { AppThunk } from '@/store/thunk';
import { wkuActions } from '@/store/wku/actions';

/** Takes a paid order's goods out of the cart that it was made from. Answers whether nothing is left to do. */
export const clearCartData =
  ({ order, order_data, wku_ids = [] }: PaymentStatusParams): AppThunk<boolean> =>
  async (dispatch) => {
    if (!order?.id || !order_data) return true;
    if (wku_ids.length > 0) dispatch(wkuActions.removeFromCartMulti(wku_ids.map(String)));

    if (Object.keys(order_data.cart).length > 0) {
      const placed = await dispatch(orderActions.getOrder(order.id, noop));
      const lines = placed?.items?.flatMap(({ id, towar_id = id }) => (towar_id ? { towar_id } : []));
      if (!lines || (await dispatch(cartActions.removeMulti(lines, noop))) === undefined) return false;
    }
    dispatch(cartActions.setGift(null));
    return true;
  };
