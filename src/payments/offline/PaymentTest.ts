/*
 * A payment method that charges nothing: once `payUrlOrFail` lets the order through, a dialog
 * offers three results, and the pressed button ends the attempt through the matching handler.
 */
import type { CheckoutData } from '@/api/records/payment';
import { openAlert } from '@/components/modals/modalApi';
import { type Attempt, type PaymentHandler, payUrlOrFail } from '@/payments/attempt';
import { Payment } from '@/payments/Payment';

/**
 * The reported text follows the title unless `result` is given: FAILED reports "SYMULOWANY WYNIK
 * FAILED", while PAY-OK reports "SYMULOWANY WYNIK SUCCESS".
 */
const button = (title: string, report: PaymentHandler, result = title) => ({
  title,
  translated: true,
  onPress: () => report(`SYMULOWANY WYNIK ${result}`),
});

/** Lets a developer choose the outcome. */
export class PaymentTest extends Payment {
  override name = 'test.test_payment';

  protected override init() {
    super.init();
    this.db_data = { extra_info: true, extra_info_key: 'dev_info' };
  }

  protected proceedCheckout({ order_data }: CheckoutData, attempt: Attempt) {
    if (!payUrlOrFail(order_data, attempt)) return;
    openAlert('WYBRAŁEŚ PŁATNOŚĆ TESTOWĄ.\nSYMULUJ WYNIK:', [
      button('PAY-OK', attempt.onPaymentSuccess, 'SUCCESS'),
      button('FAILED', attempt.onPaymentFailed),
      { ...button('CANCELED', attempt.onPaymentCancel), type: 'cancel' },
    ]);
  }
}
