import type { CheckoutData } from '@/api/records/payment';
import { type Attempt, payUrlOrFail } from '@/payments/attempt';
import { Payment } from '@/payments/Payment';

/** The courier takes the money, so placing the order is all there is to do. */
export class PaymentCod extends Payment {
  protected proceedCheckout({ order_data }: CheckoutData, attempt: Attempt) {
    if (payUrlOrFail(order_data, attempt)) attempt.onPaymentSuccess('cod');
  }
}
