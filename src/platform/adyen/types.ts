export const ADYEN_SUCCESS_CODES = ['Authorised', 'Received', 'Pending'];
export const ADYEN_CANCELED = 'canceledByShopper';

export type AdyenCheckoutType = 'dropin' | 'card' | 'blik' | 'applepay' | 'paywithgoogle';

export type AdyenConfiguration = {
  clientKey: string;
  environment: 'live' | 'test';
  merchantAccount: string;
  locale: string;
  analytics: { enabled: boolean; verboseLogs: boolean };
  returnUrl: string;
  /** In minor units. */
  amount: { value: number; currency: string };
  countryCode?: string;
  card: { showStorePaymentField: boolean };
  applepay?: { merchantID: string; merchantName: string; allowOnboarding: boolean };
};

export type AdyenPaymentMethods = { paymentMethods: { type: string; name: string }[] };

/** A further step that the provider asks for: 3-D Secure, a redirect, a wait for a code. */
export type AdyenAction = { type: string; paymentMethodType: string; paymentData?: string };

export type AdyenError = { message: string; errorCode?: string };

/** The SDK's interface, as a handler steers it. */
export type AdyenHandle = { handle(action: AdyenAction): void; hide(success: boolean): void };

export type AdyenCheckoutProps = {
  type: AdyenCheckoutType;
  config: AdyenConfiguration;
  paymentMethods: AdyenPaymentMethods;
  onSubmit(data: object, component: AdyenHandle): void;
  onAdditionalDetails(data: object, component: AdyenHandle): void;
  /** The shopper has seen the voucher by which they will pay elsewhere. */
  onComplete(result: object, component: Pick<AdyenHandle, 'hide'>): void;
  /** Without a component when the checkout could not start. */
  onError(error: AdyenError, component?: Pick<AdyenHandle, 'hide'>): void;
};

export type AdyenModule = {
  isLinked(): boolean;
  /** Whether this device's wallet, Apple Pay or Google Pay, can pay. */
  canMakePayments(config: AdyenConfiguration): Promise<boolean>;
};
