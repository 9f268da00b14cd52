/*
 * Starts a Przelewy24 transaction for an order and passes its outcome on to the attempt. The
 * order's currency selects the merchant, the parameters are gathered from the checkout, the
 * payer's address and the settings, and `P24Payment` runs the transaction. The subclasses differ
 * only in the name they expose and in the payment method they preset.
 */
import { userAddress } from '@/api/answers/account';
import type { CheckoutData } from '@/api/records/payment';
import { CONSTANTS } from '@/config/constants';
import { getLang } from '@/i18n/language';
import { type Attempt, payUrlOrFail } from '@/payments/attempt';
import { Payment } from '@/payments/Payment';
import { Przelewy24Payment } from '@/platform/przelewy24/przelewy24';
import { type P24Callbacks, type P24Params, P24Payment } from './P24Payment';

const CARDS_CHANNEL = 1;

/**
 * The handlers are taken off the attempt and later called on their own, so they must not rely on
 * `this`.
 */
export const callbacksOf = (attempt: Attempt): P24Callbacks => ({
  success: attempt.onPaymentSuccess,
  cancel: attempt.onPaymentCancel,
  error: attempt.onPaymentFailed,
});

/** A bank transfer on the provider's own screens. */
export class PaymentPrzelewy24 extends Payment {
  /** Laid over the transaction's parameters. */
  protected getExtraTrnParams(): Partial<P24Params> {
    return {};
  }

  protected override init() {
    this.expose('p24');
  }

  protected override isConfigured() {
    return Przelewy24Payment.isLinked() && Object.keys(this.merchants()).length > 0;
  }

  protected proceedCheckout(checkout: CheckoutData, attempt: Attempt) {
    const { order_data, currency_id } = checkout;
    // Without a pay address the payment stops here, although the address itself is not used
    // further on.
    if (!payUrlOrFail(order_data, attempt)) return;
    const merchant = this.merchants()[currency_id];
    // `isConfigured` is content with one currency that has its keys, so the order's own may be
    // missing: with only PLN set, an order in EUR ends here.
    if (!merchant) throw new Error(`Przelewy24 takes no payments in ${currency_id}`);

    const { config: settings, is_test } = this.config;
    const payer = userAddress(checkout.address);
    const wrapper = new P24Payment({
      merchant_id: merchant.merchantId,
      crc: merchant.crc,
      sandbox_crc: merchant.sandboxCrc,
      is_sandbox: is_test,
      ssl_pinning: settings?.sslPinningEnabled,
    });
    // Later entries win: the extra parameters replace those above them, and a merchant for cards
    // only sets the channel over both. When `cardsOnly` is unset, the last spread adds nothing.
    const params: P24Params = {
      sessionId: order_data.session,
      amount: this.getTotalAmount(checkout.amount, checkout.delivery_amount, true),
      currency: currency_id,
      description: checkout.title,
      email: payer.email,
      country: checkout.country_id ?? undefined,
      client: payer.name,
      address: payer.addr[0],
      zip: payer.zip_code,
      city: payer.city,
      phone: payer.phone ?? undefined,
      language: getLang(),
      urlStatus: settings?.p24UrlStatus,
      timeLimit: settings?.timeLimit,
      ...this.getExtraTrnParams(),
      ...(merchant.cardsOnly && { channel: CARDS_CHANNEL }),
    };
    wrapper.startTrnDirect(params, callbacksOf(attempt));
  }

  /** By currency; only those whose keys are set. */
  private merchants() {
    const { currencies = {} } = this.config;
    // An array counts as no merchants, since its indexes would otherwise pass for currency codes.
    const all = Array.isArray(currencies) ? [] : Object.entries(currencies);
    return Object.fromEntries(all.filter(([, { merchantId, crc }]) => merchantId && crc));
  }
}

export class PaymentP24PayPo extends PaymentPrzelewy24 {
  protected override init() {
    this.expose('p24paypo');
  }

  /**
   * `P24Payment` drops a falsy `method`, so the id must not be 0 or empty for the preset to be
   * sent.
   */
  protected override getExtraTrnParams() {
    return { method: CONSTANTS.PAYMENT_PAYPO.ID };
  }
}

export class PaymentP24Blik extends PaymentPrzelewy24 {
  protected override init() {
    this.expose('p24blik');
  }

  protected override getExtraTrnParams() {
    return { method: CONSTANTS.PAYMENT_BLIK.ID };
  }
}
