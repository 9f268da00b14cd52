import { isEqual } from 'es-toolkit';
import type { CheckoutData, CreatedOrder } from '@/api/records/payment';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { IN_PROGRESS, type PaymentValue } from '@/payments/attempt';
import type { Payment } from '@/payments/Payment';
import { asPayment } from '@/runtime/paymentsUnderWay';
import { addMoney } from '@/utils/numbers/money';
import { acceptsTotal, type Due } from './questions';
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

const startMethod = (method: Payment, checkout: CheckoutData) =>
  new Promise<PaymentReport>((resolve) =>
    method.initCheckout(
      checkout,
      (msg) => resolve({ status: msg === IN_PROGRESS ? 'in_progress' : 'success', msg }),
      (msg) => resolve({ status: 'canceled', msg }),
      (msg) => resolve({ status: 'failed', msg }),
    ),
  );

/** The store may have changed the price since the shopper saw it, and not every method shows what it takes. */
async function acceptsDue(method: Payment, checkout: CheckoutData, seen: Due | undefined) {
  const due = { amount: addMoney(checkout.amount), currency: checkout.currency_id };
  if (!seen || isEqual(seen, due)) return true;
  const kind = method.getId() === constants.PAYMENT_COD.NAME ? 'cod' : 'online';
  return acceptsTotal(kind, checkout.order_data.id, seen, due);
}

async function takePayment(
  method: Payment | undefined,
  checkout: CheckoutData,
  seen: Due | undefined,
): Promise<PaymentReport> {
  if (Number(checkout.amount) === 0) return { status: 'in_progress', msg: IN_PROGRESS };
  if (!method) return { status: 'failed' };
  return (await acceptsDue(method, checkout, seen)) ? startMethod(method, checkout) : { status: 'canceled' };
}

/**
 * Takes what is left to pay. From its start until it is reported failed, a payment counts as possibly made.
 * `seen` is what the shopper saw when ordering: another amount is taken only after a yes.
 */
export async function payOrder(method: Payment | undefined, checkout: CheckoutData, seen?: Due) {
  const { id } = checkout.order_data;
  await recentOrders.notePayment(id, 'unconfirmed');
  const report = await asPayment(takePayment(method, checkout, seen));
  if (hasFailed(report)) await recentOrders.notePayment(id, 'unpaid');
  return report;
}
