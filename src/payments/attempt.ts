import type { CheckoutData } from '@/api/records/payment';

/** A success with this value means that the provider's last word is still to come. */
export const IN_PROGRESS = 'in_progress';

/** A status, a transaction id, a provider's code or an error's text. */
export type PaymentValue = string | number | boolean | null | undefined;
export type PaymentHandler = (value?: PaymentValue) => void;
export type Outcome = 'success' | 'cancel' | 'failed';

/** One checkout. It lives apart from its method, so nothing done to the method can take its handlers away. */
export class Attempt {
  isOver = false;
  /** A request that may take the money has gone out, and no answer to it has been read. */
  isInDoubt = false;

  constructor(private readonly onOutcome: (outcome: Outcome, value: PaymentValue) => void) {}

  readonly onPaymentSuccess: PaymentHandler = (value) => this.report('success', value);
  readonly onPaymentCancel: PaymentHandler = (value) => this.report('cancel', value);
  readonly onPaymentFailed: PaymentHandler = (value) => this.report('failed', value);

  /** The first report wins. A payment in doubt has not failed: only the store's server can tell how it ended. */
  private report(outcome: Outcome, value: PaymentValue) {
    if (this.isOver) return;
    this.isOver = true;
    if (this.isInDoubt) this.onOutcome('success', IN_PROGRESS);
    else this.onOutcome(outcome, value);
  }
}

/** The order's pay address. Without one the attempt has failed. */
export function payUrlOrFail(
  holder: Pick<CheckoutData['order_data'], 'payUrl'> | undefined,
  attempt: Attempt,
) {
  if (!holder?.payUrl) attempt.onPaymentFailed('Invalid payment data');
  return holder?.payUrl;
}
