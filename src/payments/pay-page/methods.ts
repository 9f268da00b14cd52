import type { CheckoutData } from '@/api/records/payment';
import { config } from '@/config/config';
import { type Attempt, payUrlOrFail } from '@/payments/attempt';
import { Payment } from '@/payments/Payment';
import type { PaymentEntry } from '@/payments/table/types';
import { originOf } from '@/utils/web/origin';
import { PaymentWebViewHelper } from './PaymentWebViewHelper';

/** Lets a page decide an attempt, by the final addresses of the method's entry. */
export function openPayPage(url: string, entry: PaymentEntry, attempt: Attempt) {
  new PaymentWebViewHelper(attempt, entry.route).openUrl(
    url,
    entry.final_url_pattern,
    attempt.onPaymentSuccess,
    attempt.onPaymentCancel,
    attempt.onPaymentFailed,
    entry.close_on_match,
  );
}

function onWebHost(url: string) {
  const { api_base_url, base_url } = config.app;
  return originOf(url) === api_base_url ? base_url + url.slice(api_base_url.length) : url;
}

export class PaymentWebView extends Payment {
  protected proceedCheckout({ order_data }: CheckoutData, attempt: Attempt) {
    const payUrl = payUrlOrFail(order_data, attempt);
    if (payUrl) openPayPage(onWebHost(payUrl), this.config, attempt);
  }
}

export class PaymentPayPal extends PaymentWebView {}

/** Its page stays on the API's host, and open at the end until the shopper finishes. */
export class PaymentCards extends Payment {
  protected proceedCheckout({ order_data }: CheckoutData, attempt: Attempt) {
    const payUrl = payUrlOrFail(order_data, attempt);
    if (payUrl) openPayPage(payUrl, this.config, attempt);
  }
}
