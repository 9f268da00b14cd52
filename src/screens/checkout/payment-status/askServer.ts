import { noop } from 'es-toolkit';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { flushCache } from '@/store/call/flushCache';
import { orderActions } from '@/store/order/actions';
import type { AppDispatch, AppThunk } from '@/store/thunk';
import type { Id } from '@/utils/data/ids';
import { isPsrOrder, isRepeatable, type StatusState } from './statusRules';

type Answer = Pick<StatusState, 'statuses' | 'status' | 'is_paid'> & { is_open?: boolean };

/** Only the whole order tells whether the store has cancelled or rejected it. A failed request tells nothing. */
async function askIfOpen(dispatch: AppDispatch, id: Id, params: PaymentStatusParams) {
  flushCache('order');
  const order = await dispatch(orderActions.getOrder({ id, is_psr: isPsrOrder(params) || undefined }, noop));
  return order && { is_open: !order.is_closed };
}

/** What the store says of an order now. Rejects with a text. */
export const askServer =
  (params: PaymentStatusParams): AppThunk<Answer> =>
  async (dispatch) => {
    const id = params.order?.id;
    if (!id) throw 'Order not found';
    const current = await dispatch(orderActions.getStatus(id, true));
    const is_paid = Boolean(current.is_paid);
    const [history, openness] = await Promise.all([
      // A payment that is confirmed stays so without its history.
      dispatch(orderActions.getStatusTimeline(id, is_paid ? noop : true)),
      !is_paid && isRepeatable(params) && askIfOpen(dispatch, id, params),
    ]);
    return { statuses: history?.statuses ?? [], status: current.statuses?.[0] ?? null, is_paid, ...openness };
  };
