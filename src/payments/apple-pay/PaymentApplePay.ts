/*
 * Takes a payment from the Apple Pay sheet, has the server judge it, and sends the shopper on to
 * the order's pay page. A step that gives nothing stops the flow before the next one. No success
 * is reported here: the attempt is handed to the pay page together with the address.
 */
import type { CheckoutData } from '@/api/records/payment';
import { type Attempt, payUrlOrFail } from '@/payments/attempt';
import { Payment } from '@/payments/Payment';
import { openPayPage } from '@/payments/pay-page/methods';
import { applePay } from '@/platform/applePay/applePay';
import { awaitSomeTime } from '@/utils/time/durations';
import { ApplePay } from './ApplePay';
import { NOT_APPROVED, registerApplePayment } from './serverVerdict';

/** Apple Pay with the shop's own server, which finishes on a pay page. */
export class PaymentApplePay extends Payment {
  private readonly apay = new ApplePay();

  protected override isConfigured() {
    return Boolean(this.config.pre_config?.merchantIdentifier);
  }

  protected override init() {
    super.init();
    if (!applePay.canMakePayments()) this.throwError('Cannot make ApplePay payment');
  }

  protected async proceedCheckout(checkout: CheckoutData, attempt: Attempt) {
    if (!applePay.canMakePayments()) return this.refuse(attempt, 'Cannot make ApplePay payments');
    const payment = await this.apay
      .requestPayment(this.requestFor(checkout))
      .catch((error) => this.refuse(attempt, String(error)));
    if (!payment) return;

    const answer = await registerApplePayment({ payment, order: checkout.order_data });
    // The sheet is told of a failure too, and before the attempt hears of it.
    await applePay.complete(answer ? 'SUCCESS' : 'FAILURE');
    // The sheet must be gone before anything else opens.
    await awaitSomeTime(0);
    if (!answer) return attempt.onPaymentFailed(NOT_APPROVED);
    // A missing address has already failed the attempt inside this call, so the page is just
    // skipped.
    const payUrl = payUrlOrFail(answer.data, attempt);
    if (payUrl) openPayPage(payUrl, this.config, attempt);
  }

  /**
   * The order's own country and currency win over the table's, and an empty one falls back just as
   * a missing one does.
   */
  private requestFor({ amount, delivery_amount, country_id, currency_id, title = '' }: CheckoutData) {
    const { pre_config, payment_label, merchant_label } = this.config;
    const label = payment_label || merchant_label || title;
    return {
      ...pre_config,
      countryCode: country_id || pre_config?.countryCode,
      currencyCode: currency_id || pre_config?.currencyCode,
      paymentSummaryItems: [{ label, amount: this.getTotalAmount(amount, delivery_amount) }],
    };
  }
}
