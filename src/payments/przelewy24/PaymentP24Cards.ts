import type { CardFormValues, ChargeResult, CheckoutData } from '@/api/records/payment';
import { NavigationService } from '@/navigation/NavigationService';
import { type Attempt, IN_PROGRESS, payUrlOrFail } from '@/payments/attempt';
import { recentOrders } from '@/payments/ordering/recentOrders';
import { Payment } from '@/payments/Payment';
import { PaymentWebViewHelper } from '@/payments/pay-page/PaymentWebViewHelper';
import type { Id } from '@/utils/data/ids';
import { setGlobalMe } from '@/utils/log/debug';
import { findTransactionToken, postCard } from './cardApi';

const LONGEST_3DS_MS = 299_000;

const resultOf = (paid: boolean): ChargeResult => ({
  paid,
  info: paid ? 'payments.card.info_success' : 'payments.card.info_failed',
});

/** Charges a card typed into the app's own form. */
export class PaymentP24Cards extends Payment {
  private readonly formRoute = this.config.scr_route ?? 'internal_payment';

  protected override init() {
    this.expose('p24cards');
  }

  protected override isConfigured() {
    const { merchantId, apiKey, apiUrl } = this.config.config ?? {};
    return Boolean(merchantId && apiKey && apiUrl);
  }

  protected proceedCheckout({ order_data: order }: CheckoutData, attempt: Attempt) {
    const payUrl = payUrlOrFail(order, attempt);
    if (!payUrl) return;
    const opened = NavigationService.navigate(this.formRoute, {
      order,
      time_from: order.createdAt ?? order.date,
      time_limit: this.config.config?.timeLimit,
      onPay: (card, formId) => this.chargeCard(order.id, payUrl, card, attempt, formId),
      onCancel: () => attempt.onPaymentCancel(),
      // Whatever the form believes, the status screen asks the server.
      onFinish: () => attempt.onPaymentSuccess(IN_PROGRESS),
    });
    if (!opened) attempt.onPaymentFailed('The card form did not open');
  }

  private async chargeCard(
    orderId: Id,
    payUrl: string,
    card: CardFormValues,
    attempt: Attempt,
    formId: string,
  ): Promise<ChargeResult> {
    try {
      // The card before this one may have been refused. Noted first: the app may be closed before the answer comes.
      await recentOrders.notePayment(orderId, 'unconfirmed');
      const { token, failure } = await findTransactionToken(payUrl);
      if (!token) attempt.onPaymentFailed(failure);
      // No card is charged for a payment that has ended, however it did.
      if (!token || attempt.isOver) return resultOf(false);
      // An earlier card whose answer was lost may have been charged, whatever becomes of this one.
      const wasInDoubt = attempt.isInDoubt;
      attempt.isInDoubt = true;
      const { accepted, refused, redirectUrl } = await postCard(this.config.config ?? {}, token, card);
      attempt.isInDoubt = wasInDoubt;
      if (refused && !wasInDoubt) await recentOrders.notePayment(orderId, 'unpaid');
      return resultOf(redirectUrl ? await this.check3DS(redirectUrl, attempt, formId) : accepted);
    } catch (error) {
      return { error: String(error) };
    }
  }

  /** Whether the bank's page was passed. It reports to the attempt itself; when it is late, the payment stays open. */
  private check3DS(redirectUrl: string, attempt: Attempt, formId: string) {
    return new Promise<boolean>((resolve, reject) => {
      let isLate = false;
      const giveUp = (reason: unknown) => {
        isLate = true;
        reject(reason);
      };
      const timer = setTimeout(() => giveUp('order.payment_status.failed'), LONGEST_3DS_MS);
      const ending = (passed: boolean, report: () => void) => () => {
        clearTimeout(timer);
        resolve(passed);
        report();
        // The form has been told of a failure, and would ask for a card again over an order that may be paid.
        if (isLate || attempt.isInDoubt) void NavigationService.closeModal(formId);
      };
      const success = ending(true, () => attempt.onPaymentSuccess(IN_PROGRESS));
      const cancel = ending(false, attempt.onPaymentCancel);
      const failure = ending(false, attempt.onPaymentFailed);
      setGlobalMe({ success, cancel, failure }, 'cb_3ds');
      setGlobalMe(() => giveUp(new Error('Manual 3ds error')), 'throw_3ds', false);

      const { route, final_url_pattern } = this.config;
      new PaymentWebViewHelper(attempt, route).openUrl(
        redirectUrl,
        final_url_pattern,
        success,
        cancel,
        failure,
        true,
      );
    });
  }
}
