/*
 * Types the Tpay operations that lie beside the main payment, so that the native and the browser
 * implementation offer the same set. The screenless ones share one payment shape, and each adds
 * the fields its own method needs.
 */
import type { TpayLanguage, TpayResult, TpayTransaction } from './types';

/**
 * Taken from the transaction's type, so a change to the payer there reaches these requests too.
 */
type Payer = TpayTransaction['payerContext']['payer'];
type BlikAlias = { isRegistered: boolean; value: string; label: string };

type Card = {
  cardNumber: string;
  expiryDate: { month: string; year: string };
  cvv: string;
  config: { shouldSave: boolean; domain: string; rocText: string | null };
};

export type ScreenlessPayment = {
  paymentDetails: {
    amount: number;
    description: string;
    hiddenDescription: string | null;
    language: TpayLanguage;
  };
  payer: Payer;
  callbacks: {
    redirects: { successUrl: string; errorUrl: string };
    notifications: TpayTransaction['notifications'];
  };
};

type Operation<Request> = (request: Request) => Promise<TpayResult>;
/**
 * The default of unknown adds nothing to the intersection, so PayPo takes the plain payment.
 */
type Screenless<Extra = unknown> = Operation<ScreenlessPayment & Extra>;

/** What the SDK offers beyond the payment that the shop takes. Google Pay runs in its test environment. */
export type TpayOperations = {
  configureGooglePayUtils: Operation<{ price: number; merchantName: string; merchantId: string }>;
  isGooglePayAvailable(): Promise<boolean>;
  /**
   * Takes no request: price and merchant are given to configureGooglePayUtils.
   */
  openGooglePay(): Promise<TpayResult>;
  tokenizeCard: Operation<{ payer: Payer; notificationUrl: string }>;
  /**
   * The payer stands directly in the request here, not inside a payerContext.
   */
  startCardTokenPayment: Operation<
    Omit<TpayTransaction, 'payerContext'> & { payer: Payer; cardToken: string }
  >;
  screenlessBLIKPayment: Screenless<{ code: string; alias: BlikAlias }>;
  /**
   * Names an existing transaction by its id instead of describing a payment, so it is not built on
   * Screenless.
   */
  screenlessAmbiguousBLIKPayment: Operation<{
    transactionId: string;
    blikAlias: BlikAlias;
    ambiguousAlias: { name: string; code: string };
  }>;
  screenlessTransferPayment: Screenless<{ channelId: number }>;
  screenlessRatyPekaoPayment: Screenless<{ channelId: number }>;
  screenlessPayPoPayment: Screenless;
  screenlessCreditCardPayment: Screenless<{ creditCard: Card; creditCardToken: string }>;
  screenlessGooglePayPayment: Screenless<{ token: string }>;
  screenlessApplePayPayment: Screenless<{ applePayToken: string }>;
};

export type TpayButtonProps = { onClick: () => void; isEnabled: boolean };
