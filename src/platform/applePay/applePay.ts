/*
 * Imitates Apple Pay with a test sheet that lists the payment's items, one a line, and is offered
 * only on a simulated iPhone.
 */
import { askTestSheet } from '@/platform/browser/testPayment';
import { os } from '@/platform/os/os';
import type { ApplePayModule } from './types';

export const applePay: ApplePayModule = {
  canMakePayments: () => os.isIOS,

  async requestPayment({ paymentSummaryItems, currencyCode }) {
    const summary = paymentSummaryItems
      .map(({ label, amount }) => `${label}: ${amount} ${currencyCode}`)
      .join('\n');
    const decision = await askTestSheet({ provider: 'Apple Pay', summary });
    // Only a cancel rejects. A decline resolves like an approval, with the word itself as the
    // payment data.
    if (decision === 'cancel') throw new Error('The payment sheet was dismissed');
    return decision;
  },

  async complete() {},
};
