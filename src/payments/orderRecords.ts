import type { CheckoutData, CreatedOrder } from '@/api/records/payment';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import { IN_PROGRESS, type PaymentValue } from './attempt';

/** What a payment method is given for an order that has just been placed. */
export const checkoutDataOf = (order: CreatedOrder, address: CheckoutData['address']): CheckoutData => ({
  title: _('order.payment_title', [String(order.id)]),
  amount: order.total_with_prepaid,
  delivery_amount: 0,
  currency_id: order.currency,
  country_id: address?.country_id,
  order_data: order,
  address,
});

/** The status screen's `status` after a method has reported success with this value. */
export const successStatusOf = (value: PaymentValue) => (value === IN_PROGRESS ? 'in_progress' : 'success');

/** For how many milliseconds after it was placed an order can be paid again. */
export const RETRY_WINDOW = 14 * 60_000;

/** Whether the method of this key can be started again for the same order. */
export const isRepeatable = (method = '') =>
  /^\D/.test(method) && method !== 'p24_cards' && method !== constants.PAYMENT_COD.NAME;

export const isCodOrder = ({ payment_method_name }: OrderCreateRequest) =>
  payment_method_name === constants.PAYMENT_COD.NAME;
