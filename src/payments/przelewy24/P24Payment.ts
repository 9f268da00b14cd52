/*
 * Turns payment data into calls of the Przelewy24 native module and reports through callbacks how
 * each transaction ends. The constructor fixes the merchant, the keys and the sandbox choice that
 * the instance methods read. Direct and passage transactions first have their parameters built
 * here, while a registered token or an express address is passed on as given. Whichever way a
 * transaction starts, its promise goes to `finishWithStatus`, which picks the callback to run.
 */
import { attempt, noop, pick, pickBy } from 'es-toolkit';
import { Przelewy24Payment } from '@/platform/przelewy24/przelewy24';
import type { P24ApplePayRequest, P24Result, P24Transaction } from '@/platform/przelewy24/types';

type Options = {
  merchant_id?: number | string;
  crc?: string;
  sandbox_crc?: string;
  ssl_pinning?: boolean;
  is_sandbox?: boolean;
};

export type P24Params = Omit<P24Transaction, 'merchantId' | 'crc' | 'passageCart'> & {
  session_id?: string;
  currency_id?: string;
  country_id?: string;
  lang?: string;
};

export type P24Callbacks = {
  success?: (isSuccess: true) => void;
  cancel?: (isCanceled: true) => void;
  error?: (errorCode?: string) => void;
};

type ApplePayParams = Omit<P24ApplePayRequest, 'amount' | 'isSandbox' | 'fullScreen'> & {
  amount: number | string;
  fullScreen?: boolean;
};

const PAYER = ['description', 'email', 'client', 'address', 'zip', 'city', 'phone'] as const;
/**
 * Dropped from the transaction when falsy, so a `timeLimit` of 0 or an empty `method` is not sent.
 * The payer's fields above are copied even when empty.
 */
const SENT_WHEN_SET = ['method', 'timeLimit', 'channel', 'urlStatus', 'transferLabel', 'shipping'] as const;

/** A failure of the module itself counts as an error too, so that one callback always runs. */
function finishWithStatus(outcome: Promise<P24Result>, { success, cancel, error }: P24Callbacks) {
  // The rejection handler is the second argument of `then`, not a `catch` chained after it: an
  // error thrown inside `success` would otherwise reach `error` too, and two callbacks would run.
  outcome.then(
    ({ isSuccess, isCanceled, errorCode }) => {
      // The order decides: success wins over cancellation, and a result that is neither counts as
      // an error even when it has no code.
      if (isSuccess) success?.(true);
      else if (isCanceled) cancel?.(true);
      else error?.(errorCode);
    },
    (failure) => error?.(String(failure)),
  );
}

/** One merchant's way into the Przelewy24 SDK. A transaction ends in exactly one of the three callbacks. */
export class P24Payment {
  static canMakeApplePayPayments = () => Przelewy24Payment.canMakeApplePayPayments();
  static finishApplePay = (token: string) => Przelewy24Payment.finishApplePay(token);
  static dismissApplePay = (onDismissed = noop) => Przelewy24Payment.dismissApplePay(onDismissed);
  static clear = () => Przelewy24Payment.clear();

  private readonly config;

  constructor({
    merchant_id = 0,
    crc = '',
    sandbox_crc = '',
    ssl_pinning = false,
    is_sandbox = false,
  }: Options = {}) {
    // The id may come as text: '123' becomes 123, and a missing one becomes 0.
    this.config = { merchant_id: Number(merchant_id), crc, sandbox_crc, ssl_pinning, is_sandbox };
    // A synchronous throw from the module is caught here, so the object is still built.
    attempt(() => Przelewy24Payment.setCertificatePinningEnabled(ssl_pinning));
  }

  getCrc() {
    return this.config.is_sandbox ? this.config.sandbox_crc : this.config.crc;
  }

  buildTransactionParams(params: P24Params): P24Transaction {
    // Either spelling of a name will do, and the camel-case or longer one wins: with `currency`
    // unset and `currency_id` 'PLN', 'PLN' is sent. Since `??` skips only null and undefined, an
    // empty `currency` would still win.
    return {
      merchantId: this.config.merchant_id,
      crc: this.getCrc(),
      sessionId: params.sessionId ?? params.session_id,
      amount: params.amount,
      currency: params.currency ?? params.currency_id,
      country: params.country ?? params.country_id,
      language: params.language ?? params.lang,
      ...pick(params, PAYER),
      ...pickBy(pick(params, SENT_WHEN_SET), Boolean),
    };
  }

  buildPassageParams(params: P24Params, passageCart: object[] = []): P24Transaction {
    return { ...this.buildTransactionParams(params), passageCart };
  }

  /** Runs a transaction that the shop's server has registered. */
  startTrnRequest(token: string, callbacks: P24Callbacks) {
    finishWithStatus(
      Przelewy24Payment.startTrnRequest({ token, isSandbox: this.config.is_sandbox }),
      callbacks,
    );
  }

  startTrnDirect(params: P24Params, callbacks: P24Callbacks) {
    this.startDirect(this.buildTransactionParams(params), callbacks);
  }

  startTrnExpress(url: string, callbacks: P24Callbacks) {
    finishWithStatus(Przelewy24Payment.startExpress({ url }), callbacks);
  }

  startTrnPassage(params: P24Params, cart: object[] | undefined, callbacks: P24Callbacks) {
    this.startDirect(this.buildPassageParams(params, cart), callbacks);
  }

  /** Answers false, and calls nothing, on a device that cannot pay with Apple Pay. */
  async startApplePay(
    params: ApplePayParams,
    callbacks: P24Callbacks,
    onPaymentData: (paymentData: string) => void = noop,
  ) {
    if (!(await P24Payment.canMakeApplePayPayments())) return false;
    const request = {
      ...params,
      amount: Number(params.amount),
      isSandbox: this.config.is_sandbox,
      fullScreen: params.fullScreen === true,
    };
    // Not awaited: the true below says only that the payment was started, and its outcome comes
    // later through the callbacks.
    finishWithStatus(Przelewy24Payment.startApplePay(request, onPaymentData), callbacks);
    return true;
  }

  private startDirect(transactionParams: P24Transaction, callbacks: P24Callbacks) {
    const isSandbox = this.config.is_sandbox;
    finishWithStatus(Przelewy24Payment.startTrnDirect({ transactionParams, isSandbox }), callbacks);
  }
}
