import { noop } from 'es-toolkit';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { hasFailed, type PaymentReport, payOrder } from '@/payments/ordering/payOrder';
import { recentOrders } from '@/payments/ordering/recentOrders';
import type { Payment } from '@/payments/Payment';
import type { AppThunk } from '@/store/thunk';
import { askServer } from './askServer';
import { canPayAgain, initialStatus } from './statusRules';

/** Starts nothing unless the order can still be paid: it may have been paid or cancelled since the offer was drawn. */
export const payAgain =
  (params: PaymentStatusParams, method: Payment): AppThunk<PaymentReport | undefined> =>
  async (dispatch) => {
    const answer = await dispatch(askServer(params)).catch(noop);
    if (!params.checkout_data || !answer || !canPayAgain(params, { ...initialStatus, ...answer })) return;
    const report = await payOrder(method, params.checkout_data);
    // Whatever becomes of this payment, the one before it may still be confirmed.
    if (!hasFailed(params)) await recentOrders.notePayment(params.checkout_data.order_data.id, 'unconfirmed');
    return report;
  };
