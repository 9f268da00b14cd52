/**
 * Sets out what the phone's payment library and its browser simulation both offer. Cancelling is a
 * result with its own flag, not a rejection, so callers must read both flags. A start call settles
 * with the outcome, but Apple Pay hands out its payment data while its promise is still open.
 */
export type P24Result = { isSuccess: boolean; isCanceled: boolean; errorCode?: string };

export type P24Transaction = {
  merchantId: number;
  crc: string;
  sessionId?: string;
  /** In minor units. */
  amount: number;
  currency?: string;
  description?: string;
  email?: string;
  country?: string;
  client?: string;
  address?: string;
  zip?: string;
  city?: string;
  phone?: string;
  language?: string;
  method?: number;
  timeLimit?: number;
  channel?: number;
  urlStatus?: string;
  transferLabel?: string;
  shipping?: number;
  passageCart?: object[];
};

export type P24ApplePayRequest = {
  appleMerchantId: string;
  /** In minor units. */
  amount: number;
  currency: string;
  description?: string;
  isSandbox: boolean;
  items?: { itemDescription: string; amount: number }[];
  fullScreen: boolean;
};

export type Przelewy24Module = {
  /**
   * False when the build has no native library; ask before the calls that throw or reject without
   * it.
   */
  isLinked(): boolean;
  setCertificatePinningEnabled(enabled: boolean): void;
  startTrnRequest(params: { token: string; isSandbox: boolean }): Promise<P24Result>;
  /**
   * Carries the whole transaction, where `startTrnRequest` carries only a token.
   */
  startTrnDirect(params: { transactionParams: P24Transaction; isSandbox: boolean }): Promise<P24Result>;
  startExpress(params: { url: string }): Promise<P24Result>;
  /**
   * False on Android.
   */
  canMakeApplePayPayments(): Promise<boolean>;
  /** `onPaymentData` registers the payment with the shop's server, whose token goes to `finishApplePay`. */
  startApplePay(
    request: P24ApplePayRequest,
    onPaymentData: (paymentData: string) => void,
  ): Promise<P24Result>;
  finishApplePay(token: string): Promise<unknown>;
  /**
   * In a browser the open payment resolves as cancelled before `onDismissed` is called.
   */
  dismissApplePay(onDismissed: () => void): void;
  /** Forgets the transaction in progress. */
  clear(): Promise<void>;
};
