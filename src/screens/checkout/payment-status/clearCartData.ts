import { noop } from 'es-toolkit';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { isBuyersCart } from '@/payments/ordering/createOrder';
import { recentOrders } from '@/payments/ordering/recentOrders';
import { cartActions } from '@/store/cart/actions';
import { orderActions } from '@/store/order/actions';
import type { AppThunk } from '@/store/thunk';
import { wkuActions } from '@/store/wku/actions';

/** Takes the goods out of the cart that the order was made from. Answers whether nothing is left to do. */
const removeGoods =
  ({ order, order_data, wku_ids = [] }: PaymentStatusParams): AppThunk<boolean> =>
  async (dispatch) => {
    if (!order?.id || !order_data) return true;
    if (wku_ids.length > 0) dispatch(wkuActions.removeFromCartMulti(wku_ids.map(String)));

    if (Object.keys(order_data.cart).length > 0) {
      const placed = await dispatch(orderActions.getOrder(order.id, noop));
      const lines = placed?.items?.flatMap(({ id, towar_id = id }) => (towar_id ? { towar_id } : []));
      if (!lines || !isBuyersCart(order.id)) return false;
      if ((await dispatch(cartActions.removeMulti(lines, noop))) === undefined) return false;
    }
    dispatch(cartActions.setGift(null));
    return true;
  };

/** For an order that is certain. Ordering its goods again takes a question until they have left the cart. */
export const clearCartData =
  (params: PaymentStatusParams): AppThunk<boolean> =>
  async (dispatch) => {
    const { order, checkout_data } = params;
    if (!order?.id) return true;
    await recentOrders.notePayment(order.id, 'paid');
    // The goods are in the buyer's cart, and the question about them stays for its next order.
    if (!isBuyersCart(order.id)) return true;
    if (!(await dispatch(removeGoods(params)))) return false;
    // A link does not tell whether the goods are in the cart.
    if (checkout_data) await recentOrders.noteCleared(order.id);
    return true;
  };
