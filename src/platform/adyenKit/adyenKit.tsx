/*
 * Offers the interface of Adyen's SDK in a browser, with TestDropIn for its screens and the
 * provider's test API behind it. The host finds its payment methods in its props or by its
 * session, and shares them and a start function through a context. Starting creates a TestDropIn
 * and keeps it in a variable common to all hosts, which is how dropIn reaches the running checkout
 * from outside.
 */
import { mapValues, noop } from 'es-toolkit';
import { createContext, use, useEffect, useRef, useState } from 'react';
import { askTestSheet, callProvider } from '@/platform/browser/testPayment';
import { TestDropIn } from './TestDropIn';
import type { AdyenKit, Checkout, CheckoutHostProps, PaymentMethodsResponse } from './types';

const CheckoutContext = createContext<Checkout>({ start: noop });

/** As on a device, one checkout is on show at a time. */
let shown: TestDropIn | undefined;

function CheckoutHost(props: CheckoutHostProps) {
  const sessionId = props.session?.id;
  const [ofSession, setOfSession] = useState<PaymentMethodsResponse>();
  // Methods from the props win over those of the session. Both are absent while the setup call
  // runs and after it fails, and start then does nothing.
  const paymentMethods = props.paymentMethods ?? ofSession;
  const started = useRef<TestDropIn>(undefined);

  useEffect(() => {
    if (!sessionId) return;
    callProvider<PaymentMethodsResponse>('/adyen/sessions/setup', { id: sessionId }).then(setOfSession, noop);
  }, [sessionId]);
  // The ref is read at unmounting, so the checkout started last by this host is the one hidden.
  useEffect(() => () => started.current?.hide(), []);

  function start(type: string) {
    if (!paymentMethods) return;
    shown?.hide();
    // The checkout keeps the props of this moment. Handlers from a later render do not reach it.
    shown = new TestDropIn(props, paymentMethods);
    started.current = shown;
    shown.start(type);
  }

  return <CheckoutContext value={{ paymentMethods, start }}>{props.children}</CheckoutContext>;
}

export const adyenKit: AdyenKit = {
  CheckoutHost,
  useCheckout: () => use(CheckoutContext),
  // The provider's test API takes a field behind this prefix in place of an encrypted one.
  encryptCard: async (card) => mapValues({ ...card }, (field) => field && `test_${field}`),
  action: {
    threeDS2SdkVersion: '2.2.0',
    async handle() {
      const decision = await askTestSheet({ provider: 'Adyen', summary: '3-D Secure' });
      // A cancel rejects, so callers have to catch it; any other decision is returned as the
      // redirect's result.
      if (decision === 'cancel') throw new Error('Payment canceled by shopper');
      return { details: { redirectResult: decision } };
    },
    hide: noop,
  },
  dropIn: {
    getReturnURL: async () => 'adyencheckout://example.ostrel',
    // Goes to the checkout started last, and does nothing if there has been none.
    providePaymentMethods: (methods, order) => shown?.goOnWith(methods, order),
  },
};
