/*
 * Pays an order with Apple Pay through Przelewy24. Once the sheet hands over its payment data, the
 * shop's server exchanges them for a transaction token, which is given back to finish the payment.
 * The attempt can hear of its end from two sides: the callbacks of the SDK and the exchange with
 * the server.
 */
import type { CheckoutData, CreatedOrder } from '@/api/records/payment';
import { NOT_APPROVED, registerApplePayment } from '@/payments/apple-pay/serverVerdict';
import { type Attempt, IN_PROGRESS, type PaymentHandler, type PaymentValue } from '@/payments/attempt';
import { Payment } from '@/payments/Payment';
import { Logger } from '@/utils/log/logger';
import { awaitSomeTime } from '@/utils/time/durations';
import { P24Payment } from './P24Payment';
import { callbacksOf } from './transfers';

const SHEET_CLOSING_MS = 1000;

export class PaymentP24ApplePay extends Payment {
  protected override isConfigured() {
    return Boolean(this.config.config?.appleMerchantId);
  }

  protected override init() {
    this.expose('p24ap');
    P24Payment.canMakeApplePayPayments().then(
      (canPay) => canPay || this.throwError('Cannot make ApplePay payment'),
      (error) => this.throwError(error),
    );
  }

  protected async proceedCheckout(checkout: CheckoutData, attempt: Attempt) {
    const { config: settings, payment_label, merchant_label, is_test } = this.config;
    const started = await new P24Payment({ is_sandbox: is_test }).startApplePay(
      {
        appleMerchantId: settings?.appleMerchantId ?? '',
        amount: this.getTotalAmount(checkout.amount, checkout.delivery_amount, true),
        currency: checkout.currency_id,
        description: payment_label || merchant_label || checkout.title,
      },
      callbacksOf(attempt),
      (paymentData) => void this.doServerSideRequest(checkout.order_data, paymentData, attempt),
    );
    // `startApplePay` runs no callback when it answers false, so the attempt has to be ended here.
    if (!started) this.refuse(attempt, 'Cannot make ApplePay payments');
  }

  /**
   * Nobody awaits this method, so it has to catch its own failures and report them to the attempt.
   */
  private async doServerSideRequest(order: CreatedOrder, paymentData: string, attempt: Attempt) {
    try {
      const answer = await registerApplePayment({ payment: { paymentData }, order });
      // An empty answer is thrown as a refusal, to leave by the same way as a technical failure:
      // the attempt fails and the sheet is dismissed.
      if (!answer) throw NOT_APPROVED;
      if (!answer.data?.token) throw new Error('The answer holds no transaction token');
      await P24Payment.finishApplePay(answer.data.token);
      attempt.onPaymentSuccess(IN_PROGRESS);
    } catch (error) {
      attempt.onPaymentFailed(String(error));
      // The sheet would go on waiting for its token.
      P24Payment.dismissApplePay();
    }
  }

  /**
   * The sheet gets a second to close before the module is cleared and the base class ends the
   * payment. A failed clearing is only logged, since it must not keep the handler from being
   * reached.
   */
  protected override async _finishPaymentAndReset(value: PaymentValue, handler?: PaymentHandler) {
    await awaitSomeTime(SHEET_CLOSING_MS);
    await P24Payment.clear().catch(Logger.warn);
    super._finishPaymentAndReset(value, handler);
  }
}
