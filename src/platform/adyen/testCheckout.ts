/*
 * Simulates a payment by Adyen in the order that a handler sees on a device. The sheet's decision
 * goes to onSubmit, or to onError on a cancel. When the handler answers by calling handle on the
 * component, a return link is delivered, and its query reaches onAdditionalDetails.
 */
import { noop } from 'es-toolkit';
import { appStateControls, simulatedAppState } from '@/platform/appState/simulated';
import { minorAmountText } from '@/platform/browser/testPayment';
import { showTestSheet } from '@/platform/browser/testSheet';
import { parseUriQuery, urlWithParams } from '@/utils/web/url';
import { ADYEN_CANCELED, type AdyenCheckoutProps, type AdyenHandle } from './types';

const METHOD_TYPES = {
  dropin: 'scheme',
  card: 'scheme',
  blik: 'blik',
  applepay: 'applepay',
  paywithgoogle: 'paywithgoogle',
};

/** Plays the SDK's part with a test sheet. Returns a way to take it down. */
export function startTestCheckout({ type, config, paymentMethods, ...handlers }: AdyenCheckoutProps) {
  const { amount, returnUrl } = config;
  const method = paymentMethods.paymentMethods.find((offered) => offered.type === METHOD_TYPES[type]);
  // Thrown before any sheet opens. A drop-in needs a "scheme" method on offer just as a card does.
  if (!method) throw new Error(`Unknown payment method or native module: ${type}`);
  let stopListening = noop;

  const component: AdyenHandle = {
    hide() {
      closeSheet();
      stopListening();
    },
    // The bank asks nothing more, and sends the shopper straight back by the return link.
    handle({ paymentData }) {
      // Listening has to begin before the link is delivered below, or the link could pass unheard.
      // Links to other addresses leave the listener in place.
      stopListening = simulatedAppState.onUrl((url) => {
        if (!url.startsWith(returnUrl)) return;
        stopListening();
        handlers.onAdditionalDetails({ details: parseUriQuery(url) }, component);
      });
      appStateControls.deliverLink(urlWithParams(returnUrl, { redirectResult: paymentData }));
    },
  };

  const summary = `${method.name}: ${minorAmountText(amount.value, amount.currency)}`;
  // The component's hide reads closeSheet, which is set only when this call returns, so the
  // decision must come later than that.
  const closeSheet = showTestSheet({ provider: 'Adyen', summary }, (decision) => {
    if (decision === 'cancel')
      handlers.onError({ message: 'Payment canceled by shopper', errorCode: ADYEN_CANCELED }, component);
    else handlers.onSubmit({ paymentMethod: { type: method.type, decision }, returnUrl }, component);
  });
  return () => component.hide(false);
}
