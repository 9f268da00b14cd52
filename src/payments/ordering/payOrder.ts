import type { CheckoutData, CreatedOrder } from '@/api/records/payment';
import { _ } from '@/i18n/translate';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { IN_PROGRESS, type PaymentValue } from '@/payments/attempt';
import type { Payment } from '@/payments/Payment';
import { asPayment } from '@/runtime/paymentsUnderWay';
import { recentOrders } from './recentOrders';

/** What the method says of a payment. Only the store's server can say that it is paid. */
export type PaymentReport = { status: NonNullable<PaymentStatusParams['status']>; msg?: PaymentValue };

/** What a payment method is given for an order that has just been placed. */
export const checkoutDataOf = (order: CreatedOrder, address: CheckoutData['address']): CheckoutData => ({
  title: _('order.payment_title', [String(order.id)]),
  amount: order.total_with_prepaid,
  delivery_amount: 0,
  currency_id: order.currency,
  country_id: address?.country_id,
  order_data: order,
  address,
  placed_at: Date.now(),
});

export const hasFailed = ({ status }: Partial<PaymentReport>) => status === 'failed' || status === 'canceled';

const runMethod = (method: Payment | undefined, checkout: CheckoutData) =>
  new Promise<PaymentReport>((resolve) => {
    if (Number(checkout.amount) === 0) return resolve({ status: 'in_progress', msg: IN_PROGRESS });
    if (!method) return resolve({ status: 'failed' });
    method.initCheckout(
      checkout,
      (msg) => resolve({ status: msg === IN_PROGRESS ? 'in_progress' : 'success', msg }),
      (msg) => resolve({ status: 'canceled', msg }),
      (msg) => resolve({ status: 'failed', msg }),
    );
  });

/** Takes what is left to pay. From its start until it is reported failed, a payment counts as possibly made. */
export async function payOrder(method: Payment | undefined, checkout: CheckoutData) {
  const { id } = checkout.order_data;
  await recentOrders.notePayment(id, 'unconfirmed');
  const report = await asPayment(runMethod(method, checkout));
  if (hasFailed(report)) await recentOrders.notePayment(id, 'unpaid');
  return report;
}
