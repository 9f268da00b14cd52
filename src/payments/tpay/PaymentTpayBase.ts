import { userAddress } from '@/api/answers/account';
import type { UserAddress } from '@/api/records/account';
import type { CheckoutData } from '@/api/records/payment';
import { type Attempt, IN_PROGRESS } from '@/payments/attempt';
import { Payment } from '@/payments/Payment';
import { tpay } from '@/platform/tpay/tpay';
import type { TpayAddress, TpayChannel, TpayKinds, TpayResult, TpayTransaction } from '@/platform/tpay/types';
import { Logger } from '@/utils/log/logger';
import type { Amount } from '@/utils/numbers/money';
import { isAmountAllowedForChannels } from './channels';
import {
  configureSdk,
  getTpayConfiguration,
  isComplete,
  type RuntimeOptions,
  runtimeOptionsFor,
} from './configuration';

const isError = ({ type }: TpayResult) => type === 'validationError' || type === 'methodCallError';

function handleResult(result: TpayResult, attempt: Attempt) {
  switch (result.type) {
    case 'paymentCompleted':
      return attempt.onPaymentSuccess(result.transactionId);
    // The SDK answers once, so nothing follows this: the store's server tells how the payment ends.
    case 'paymentCreated':
      return attempt.onPaymentSuccess(IN_PROGRESS);
    case 'paymentCancelled':
      return attempt.onPaymentCancel(result.transactionId);
    case 'moduleClosed':
      return attempt.onPaymentCancel();
    default:
      return attempt.onPaymentFailed(isError(result) ? result.message : 'Unhandled Tpay result');
  }
}

/** Pays on the Tpay SDK's screen, within the amounts that the provider's channels take. */
export abstract class PaymentTpayBase extends Payment {
  /** Fetched once in a run of the app, for all the methods. Empty after a failure. */
  static channelsCache: TpayChannel[] | null = null;
  private static channelsPromise: Promise<void> | null = null;

  /** Answers the fetch in flight, if there is one. */
  static prefetchTpayChannels() {
    const shared = PaymentTpayBase;
    if (shared.channelsCache) return null;
    shared.channelsPromise ??= tpay
      .getAvailablePaymentChannels()
      .catch(() => undefined)
      .then((answer) => {
        shared.channelsCache = answer?.channels ?? [];
        shared.channelsPromise = null;
      });
    return shared.channelsPromise;
  }

  private awaitsChannels = false;

  abstract getTpayPaymentMethods(): TpayKinds;

  protected shouldValidateTpayChannels() {
    return true;
  }

  protected getPayerAddress(_payer: UserAddress): TpayAddress | null {
    return null;
  }

  protected get settings() {
    return this.config.config ?? {};
  }

  override isConfigured() {
    return tpay.isLinked() && isComplete(this.settings);
  }

  override isAvailable(code?: string | null, total?: Amount) {
    if (!super.isAvailable(code, total)) return false;
    const amount = Number(total);
    if (!this.shouldValidateTpayChannels() || !(amount > 0)) return true;
    const channels = PaymentTpayBase.channelsCache;
    if (channels) return isAmountAllowedForChannels(this.getTpayPaymentMethods(), amount, channels);
    void this.ensureTpayChannels();
    return false;
  }

  /** Tells the ready listeners when the channels are known, so that they ask again. */
  private async ensureTpayChannels() {
    if (this.awaitsChannels) return;
    this.awaitsChannels = true;
    if (!PaymentTpayBase.channelsPromise) {
      // The SDK tells them only once it is configured, and quick pay may ask before any checkout has done that.
      const options = runtimeOptionsFor(this._last_country_id ?? '');
      await this.configureTpay(this.getTpayPaymentMethods(), options).catch(Logger.warn);
    }
    await PaymentTpayBase.prefetchTpayChannels();
    this.awaitsChannels = false;
    // A record that is still on its way brings a notice of its own.
    if (this.is_ready) this.setReady();
  }

  async configureTpay(kinds: TpayKinds, options: RuntimeOptions) {
    return configureSdk(getTpayConfiguration(this.settings, kinds, options));
  }

  protected async proceedCheckout(checkout: CheckoutData, attempt: Attempt) {
    try {
      const country = checkout.country_id || checkout.address?.country_id || '';
      const configured = await this.configureTpay(this.getTpayPaymentMethods(), runtimeOptionsFor(country));
      if (isError(configured)) return attempt.onPaymentFailed(configured.message);
      handleResult(await tpay.startPayment(this.transactionFor(checkout)), attempt);
    } catch (error) {
      attempt.onPaymentFailed(String(error ?? '') || 'Tpay error');
    }
  }

  private transactionFor({
    address,
    amount,
    delivery_amount,
    title,
    order_data,
  }: CheckoutData): TpayTransaction {
    const payer = userAddress(address);
    return {
      payerContext: {
        payer: {
          name: payer.name,
          email: payer.email ?? '',
          phone: payer.phone ?? null,
          address: this.getPayerAddress(payer),
        },
        automaticPaymentMethods: { tokenizedCards: [], blikAlias: null },
      },
      amount: Number(this.getTotalAmount(amount, delivery_amount)),
      description: title || `Order ${order_data.id ?? ''}`.trim(),
      hiddenDescription: order_data.session ?? null,
      notifications: null,
    };
  }
}
