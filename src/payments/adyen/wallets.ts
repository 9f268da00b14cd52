import { withTimeout } from 'es-toolkit';
import type { CheckoutData } from '@/api/records/payment';
import type { Attempt } from '@/payments/attempt';
import { entryAllows } from '@/payments/availability';
import { paymentsBus } from '@/payments/paymentsBus';
import { AdyenNativeModule } from '@/platform/adyen/adyen';
import type { Amount } from '@/utils/numbers/money';
import { type Charge, PaymentAdyen } from './PaymentAdyen';

/** The SDK answers for a charge, and there is no order yet when a wallet is first asked. */
const SAMPLE_CHARGE: Charge = { amount: { value: 100, currency: 'PLN' }, countryCode: 'PL' };

/** The SDK may never pass on the device's answer, and the other methods are shown only once this one has settled. */
const PATIENCE_MS = 5000;

/** A wallet of the device, which is not offered until the device has said whether it can pay. */
abstract class PaymentAdyenNativePay extends PaymentAdyen {
  protected abstract readonly debug_payment_label: string;
  private was_native_checked = false;
  private is_overdue = false;
  /** A readiness notice waits for the answer. */
  private proto_is_ready = false;

  /** The SDK is not even loaded for a wallet that this build could not offer. */
  private async canMakePayments() {
    if (!entryAllows(this.config) || !this.isConfigured()) return false;
    return AdyenNativeModule.canMakePayments(this.getConfig(SAMPLE_CHARGE));
  }

  protected override init() {
    super.init();
    void this.checkWallet();
  }

  private async checkWallet() {
    const timer = setTimeout(() => {
      this.is_overdue = true;
      if (this.proto_is_ready) this.setReady();
    }, PATIENCE_MS);
    const refusal = await this.canMakePayments().then(
      (canPay) => (canPay ? null : `Cannot make ${this.debug_payment_label} payment`),
      String,
    );
    clearTimeout(timer);
    if (refusal !== null) {
      this.disable();
      this.throwError(refusal);
    }
    this.was_native_checked = true;
    paymentsBus.emit('native-check:done', { id: this.id, available: this.isAvailable() });
    if (!this.proto_is_ready) return;
    this.proto_is_ready = false;
    super.setReady();
  }

  override setReady() {
    this.proto_is_ready = !this.was_native_checked;
    if (this.was_native_checked || this.is_overdue) super.setReady();
  }

  override isAvailable(code?: string | null, total?: Amount) {
    return super.isAvailable(code, total) && this.was_native_checked;
  }

  protected override async proceedCheckout(checkout: CheckoutData, attempt: Attempt) {
    const canPay = await withTimeout(() => this.canMakePayments(), PATIENCE_MS);
    if (canPay) return super.proceedCheckout(checkout, attempt);
    this.refuse(attempt, `Cannot make ${this.debug_payment_label} payments`);
  }
}

export class PaymentAdyenApplePay extends PaymentAdyenNativePay {
  protected override readonly adyen_method = 'applepay';
  protected override readonly debug_postfix = 'ap';
  protected readonly debug_payment_label = 'ApplePay';
  protected override readonly additional_http_headers = { 'X-Standalone-ApplePay': 'true' };

  protected override isConfigured() {
    return super.isConfigured() && Boolean(this.config.config?.merchant_id);
  }

  protected override getConfig(charge: Charge) {
    const { merchant_id = '', merchant_label = '' } = this.config.config ?? {};
    const applepay = { merchantID: merchant_id, merchantName: merchant_label, allowOnboarding: true };
    return { ...super.getConfig(charge), applepay };
  }
}

export class PaymentAdyenGooglePay extends PaymentAdyenNativePay {
  protected override readonly adyen_method = 'paywithgoogle';
  protected override readonly debug_postfix = 'gp';
  protected readonly debug_payment_label = 'GooglePay';
  protected override readonly additional_http_headers = { 'X-Standalone-GooglePay': 'true' };
}
