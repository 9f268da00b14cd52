/*
 * Plays the payment provider in a browser. A test sheet asks for a decision, and unless that is to
 * cancel, it goes with the request to the provider's endpoint, whose answer is the result. Apple
 * Pay takes two steps joined by `endApplePay`: starting leaves a promise open, and finishing or
 * dismissing settles it.
 */
import { noop } from 'es-toolkit';
import { askTestSheet, callProvider, minorAmountText } from '@/platform/browser/testPayment';
import { os } from '@/platform/os/os';
import type { P24Result, Przelewy24Module } from './types';

const CANCELED: P24Result = { isSuccess: false, isCanceled: true };

/**
 * Resolver of the latest Apple Pay promise. It stays set after settling, when calling it again
 * changes nothing, until `clear` puts `noop` back.
 */
let endApplePay: (result: P24Result) => void = noop;

async function transact(summary: string, request: object) {
  const decision = await askTestSheet({ provider: 'Przelewy24', summary });
  if (decision === 'cancel') return CANCELED;
  return callProvider<P24Result>('/przelewy24/transactions', { ...request, decision });
}

export const Przelewy24Payment: Przelewy24Module = {
  isLinked: () => true,
  setCertificatePinningEnabled: noop,
  startTrnRequest: ({ token }) => transact('Registered transaction', { token }),
  startExpress: ({ url }) => transact('Express transaction', { url }),
  startTrnDirect({ transactionParams }) {
    const { description = '', amount, currency = '' } = transactionParams;
    return transact(`${description}\n${minorAmountText(amount, currency)}`, transactionParams);
  },

  canMakeApplePayPayments: async () => os.isIOS,

  async startApplePay({ description, amount, currency }, onPaymentData) {
    const summary = `${description}: ${minorAmountText(amount, currency)}`;
    const decision = await askTestSheet({ provider: 'Apple Pay', summary });
    if (decision === 'cancel') return CANCELED;
    return new Promise((resolve) => {
      // Stored before `onPaymentData` runs, since that callback may lead straight to
      // `finishApplePay`.
      endApplePay = resolve;
      onPaymentData(decision);
    });
  },

  async finishApplePay(token) {
    // The resolver is read before the wait, so a `clear` during the call does not stop the promise
    // from settling.
    endApplePay(await callProvider('/przelewy24/transactions', { token, decision: 'approve' }));
  },

  dismissApplePay(onDismissed) {
    endApplePay(CANCELED);
    onDismissed();
  },

  async clear() {
    endApplePay = noop;
  },
};
