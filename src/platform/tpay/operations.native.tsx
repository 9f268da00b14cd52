/*
 * Maps the shared operations onto the Tpay SDK. Screenless payments name their language by a plain
 * code, which is swapped for the SDK's own enum value on the way. Requests without a language go
 * to the SDK as they are.
 */
import * as sdk from 'react-native-tpay';
import type { ScreenlessPayment, TpayButtonProps, TpayOperations } from './operationTypes';

/* Import this file on demand: it loads the SDK. */

const inSdkTerms = <Payment extends ScreenlessPayment>({ paymentDetails, ...payment }: Payment) => ({
  ...payment,
  paymentDetails: { ...paymentDetails, language: sdk.Language[paymentDetails.language] },
});

/**
 * The wrapped entries are those whose request or answer differs from the SDK's; the others are the
 * SDK's own functions.
 */
export const tpayOperations: TpayOperations = {
  configureGooglePayUtils: (wallet) =>
    sdk.configureGooglePayUtils({
      ...wallet,
      environment: sdk.GooglePayEnvironment.test,
      customRequestCode: null,
    }),
  // Turns whatever the SDK answers into the plain boolean that the type promises.
  isGooglePayAvailable: async () => Boolean(await sdk.isGooglePayAvailable()),
  openGooglePay: sdk.openGooglePay,
  tokenizeCard: sdk.tokenizeCard,
  startCardTokenPayment: sdk.startCardTokenPayment,
  // Without the conversion the SDK would get the code "pl" or "en" in place of its enum value.
  screenlessBLIKPayment: (payment) => sdk.screenlessBLIKPayment(inSdkTerms(payment)),
  screenlessAmbiguousBLIKPayment: sdk.screenlessAmbiguousBLIKPayment,
  screenlessTransferPayment: (payment) => sdk.screenlessTransferPayment(inSdkTerms(payment)),
  screenlessRatyPekaoPayment: (payment) => sdk.screenlessRatyPekaoPayment(inSdkTerms(payment)),
  screenlessPayPoPayment: (payment) => sdk.screenlessPayPoPayment(inSdkTerms(payment)),
  screenlessCreditCardPayment: (payment) => sdk.screenlessCreditCardPayment(inSdkTerms(payment)),
  screenlessGooglePayPayment: (payment) => sdk.screenlessGooglePayPayment(inSdkTerms(payment)),
  screenlessApplePayPayment: (payment) => sdk.screenlessApplePayPayment(inSdkTerms(payment)),
};

export const TpayButton = (props: TpayButtonProps) => <sdk.TpayButton {...props} />;
