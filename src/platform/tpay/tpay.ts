/*
 * Plays the Tpay payment in a browser: a configuration is remembered, and a payment shows a test
 * sheet before it goes to the test provider.
 */
import { askTestSheet, callProvider } from '@/platform/browser/testPayment';
import { moneyText } from '@/utils/numbers/money';
import type { Tpay, TpayConfiguration } from './types';

/**
 * Keyed by the names in TpayKinds, since startPayment looks up each configured kind here.
 */
const KIND_NAMES = {
  blik: 'BLIK',
  transfer: 'Bank transfer',
  card: 'Card',
  googlePay: 'Google Pay',
  applePay: 'Apple Pay',
  payPo: 'PayPo',
  ratyPekao: 'Raty Pekao',
};

/**
 * The last configuration wins, and startPayment refuses to run until there is one.
 */
let configured: TpayConfiguration | undefined;

export const tpay: Tpay = {
  isLinked: () => true,

  async configure(configuration) {
    configured = configuration;
    return { type: 'configurationSuccess' };
  },

  configureNatively: async (configuration) => JSON.stringify(await tpay.configure(configuration)),

  getAvailablePaymentChannels: () => callProvider('/tpay/channels', {}),

  async startPayment(transaction) {
    if (!configured) return { type: 'methodCallError', message: 'Tpay is not configured' };
    const { methods, wallets, installments } = configured.paymentMethods;
    const kinds = [...methods, ...wallets, ...installments];
    const names = kinds.map((kind) => KIND_NAMES[kind]).join(', ');
    // With "blik" and "googlePay" configured, the second line reads "BLIK, Google Pay: " and the
    // amount.
    const summary = `${transaction.description}\n${names}: ${moneyText(transaction.amount)}`;
    const decision = await askTestSheet({ provider: 'Tpay', summary });
    if (decision === 'cancel') return { type: 'moduleClosed' };
    // A decline is sent too, so the provider decides its result; only cancelling ends before this
    // call.
    return callProvider('/tpay/transactions', { ...transaction, kinds, decision });
  },
};
