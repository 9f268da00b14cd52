/*
 * Plays the Tpay operations in a browser. Those that would open a screen of their own ask for a
 * decision on a test sheet, and the screenless ones are posted to the test provider under the name
 * of their kind.
 */
import { Button } from 'react-native';
import { askTestSheet, callProvider } from '@/platform/browser/testPayment';
import { os } from '@/platform/os/os';
import { moneyText } from '@/utils/numbers/money';
import type { TpayButtonProps, TpayOperations } from './operationTypes';
import type { TpayResult } from './types';

/**
 * Cancelling gives "moduleClosed", and anything other than approval counts as declined. The caller
 * names the type for approval, since saving a card and paying with one end in different types.
 */
async function onSheet(summary: string, approved: string): Promise<TpayResult> {
  const decision = await askTestSheet({ provider: 'Tpay', summary });
  if (decision === 'cancel') return { type: 'moduleClosed' };
  return decision === 'approve' ? { type: approved } : { type: 'methodCallError', message: 'Declined' };
}

/**
 * Called once for each kind as the table below is built; the function it returns takes the
 * payment. The payment is spread after the kind, so a field named "kind" in it would win.
 */
const screenless = (kind: string) => (payment: object) =>
  callProvider<TpayResult>('/tpay/screenless', { kind, ...payment });

export const tpayOperations: TpayOperations = {
  configureGooglePayUtils: async () => ({ type: 'success' }),
  isGooglePayAvailable: async () => os.isAndroid,
  openGooglePay: () => onSheet('Google Pay', 'success'),
  tokenizeCard: ({ payer }) => onSheet(`Save a card for ${payer.name}`, 'tokenizationCompleted'),
  startCardTokenPayment: ({ amount }) => onSheet(`Saved card: ${moneyText(amount)}`, 'paymentCompleted'),
  screenlessBLIKPayment: screenless('blik'),
  screenlessAmbiguousBLIKPayment: screenless('ambiguousBlik'),
  screenlessTransferPayment: screenless('transfer'),
  screenlessRatyPekaoPayment: screenless('ratyPekao'),
  screenlessPayPoPayment: screenless('payPo'),
  screenlessCreditCardPayment: screenless('card'),
  screenlessGooglePayPayment: screenless('googlePay'),
  screenlessApplePayPayment: screenless('applePay'),
};

export const TpayButton = ({ onClick, isEnabled }: TpayButtonProps) => (
  <Button title="Pay with Tpay" color="#2953e8" disabled={!isEnabled} onPress={onClick} />
);
