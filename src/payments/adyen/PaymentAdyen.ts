/*
 * Takes payments through Adyen's SDK. A checkout is turned into the SDK's settings plus what the
 * calls to the provider need, and goes with its attempt to `startPayment`. The subclasses change
 * only the SDK's method and the name for the developer tools.
 */
import { createElement } from 'react';
import type { CheckoutData } from '@/api/records/payment';
import { getLang } from '@/i18n/language';
import { getLangForAdyen } from '@/i18n/serviceLangs';
import type { Attempt } from '@/payments/attempt';
import { Payment } from '@/payments/Payment';
import { AdyenNativeModule } from '@/platform/adyen/adyen';
import type { AdyenCheckoutType, AdyenConfiguration } from '@/platform/adyen/types';
import { messageOf } from '@/utils/text/errorText';
import { AdyenHostMark } from './AdyenHostMark';
import { isForwardedByShop } from './checkoutApi';
import { startPayment } from './startPayment';

/**
 * The settings that depend on the order; the rest come from the table entry and the language.
 */
export type Charge = Pick<AdyenConfiguration, 'amount' | 'countryCode'>;

/** Adyen's drop-in, which offers whatever the provider has for the order. */
export class PaymentAdyen extends Payment {
  protected readonly adyen_method: AdyenCheckoutType = 'dropin';
  protected readonly debug_postfix: string = '';
  /**
   * Merged last into the request headers, so an entry here replaces one of the same name.
   */
  protected readonly additional_http_headers: Record<string, string> = {};

  protected override init() {
    // For example adyen_cards, or adyen_cards_test for a test entry.
    this.expose(['adyen', this.debug_postfix, this.isTest() && 'test'].filter(Boolean).join('_'));
  }

  protected override isConfigured() {
    const { merchant_account, api } = this.config.config ?? {};
    if (!merchant_account || !api?.client_key || !api.url) return false;
    // The provider's key may be missing when the calls go through the shop's server.
    return AdyenNativeModule.isLinked() && (Boolean(api.key) || isForwardedByShop(api.url));
  }

  protected getConfig(charge: Charge): AdyenConfiguration {
    const { api, payment_env, merchant_account, return_url } = this.config.config ?? {};
    // `isConfigured` does not look at `payment_env` or `return_url`, so a lack of either shows
    // here. `proceedCheckout` turns the throw into a failed payment.
    if (!api || !payment_env || !merchant_account || !return_url)
      throw new Error('Config is empty (from loadData)');
    return {
      clientKey: api.client_key,
      environment: payment_env,
      merchantAccount: merchant_account,
      locale: getLangForAdyen(getLang()),
      analytics: { enabled: true, verboseLogs: false },
      returnUrl: return_url,
      ...charge,
      card: { showStorePaymentField: false },
    };
  }

  protected async proceedCheckout(checkout: CheckoutData, attempt: Attempt) {
    const { url = '', key = '' } = this.config.config?.api ?? {};
    try {
      // In minor units: 12.50 plus a delivery of 4.99 gives 1749.
      const value = this.getTotalAmount(checkout.amount, checkout.delivery_amount, true);
      const config = {
        sdk: this.getConfig({
          amount: { value, currency: checkout.currency_id },
          countryCode: checkout.country_id ?? undefined,
        }),
        baseUrl: url,
        apiKey: key,
        reference: String(checkout.order_data.id),
        additionalHttpHeaders: this.additional_http_headers,
      };
      await startPayment(this.adyen_method, config, attempt);
    } catch (error) {
      // Caught here to report the message itself; the base class would report `String(error)`,
      // with its "Error: " prefix.
      attempt.onPaymentFailed(messageOf(error));
    }
  }

  /**
   * Replaces the option row, and with it the base class's checks for availability and hidden
   * methods.
   */
  override render() {
    return createElement(AdyenHostMark);
  }

  /**
   * Used when neither the call nor the global `test_amount` gives an amount.
   */
  protected override _getTestAmount() {
    return 50;
  }
}

export class PaymentAdyenCards extends PaymentAdyen {
  protected override readonly adyen_method = 'card';
  protected override readonly debug_postfix = 'cards';
}

export class PaymentAdyenBlik extends PaymentAdyen {
  protected override readonly adyen_method = 'blik';
  protected override readonly debug_postfix = 'blik';
}
