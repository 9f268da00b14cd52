/*
 * Decides what follows an answer from Adyen or an event from the SDK. An answer with an action
 * goes back to the component, whose additional details lead to the next request; one without an
 * action is concluded. The advanced flow concludes on the result page, while the partial flow
 * first checks whether its order still has an amount to pay. Errors on the way hide the component
 * and raise an alert.
 */
import { noop } from 'es-toolkit';
import type { Navigation } from '@/dev/stack-adapter/screenTable';
import { ADYEN_CANCELED } from '@/platform/adyen/types';
import { adyenKit } from '@/platform/adyenKit/adyenKit';
import type {
  AdyenActionComponent,
  AdyenComponent,
  CheckoutHostProps,
  PartialPaymentConfiguration,
} from '@/platform/adyenKit/types';
import { notices } from '@/platform/notices/notices';
import { isObject } from '@/utils/data/typeTests';
import { alertFailure, failureText } from './alertFailure';
import { DemoApiClient, isSuccess, type PaymentResult } from './DemoApiClient';
import type { DemoConfiguration } from './environment';

export const Page = {
  Home: 'Home',
  SessionsCheckout: 'SessionsCheckout',
  AdvancedCheckout: 'AdvancedCheckout',
  Settings: 'Settings',
  CustomCard: 'CustomCard',
  Result: 'Result',
  PartialPaymentCheckout: 'PartialPaymentCheckout',
} as const;

export const isCancel = (error: unknown) =>
  isObject(error) && 'errorCode' in error && error.errorCode === ADYEN_CANCELED;

export function fail(error: unknown, component: AdyenComponent) {
  // Hidden first in both cases, so the alert does not compete with an open payment sheet.
  component.hide(false);
  if (isCancel(error)) notices.alert('Canceled');
  else alertFailure('Error', error);
}

export async function finish(result: PaymentResult, component: AdyenComponent, navigation: Navigation) {
  component.hide(isSuccess(result));
  // Awaited so that the result lands directly on the root page, and going back from it does not
  // return to the finished checkout.
  await navigation.popToTop();
  navigation.push(Page.Result, { result: String(result.resultCode) });
}

/** The host's handlers when the app itself sends the payment. `conclude` gets every answer without an action. */
function handlers(
  demo: DemoConfiguration,
  conclude: (result: PaymentResult, component: AdyenComponent) => Promise<void>,
) {
  // The catch comes last, so it covers a failed request as well as an error thrown while handling
  // the action or concluding.
  const follow = (request: Promise<PaymentResult>, component: AdyenActionComponent) =>
    request
      .then((answer) => (answer.action ? component.handle(answer.action) : conclude(answer, component)))
      .catch((error) => fail(error, component));
  return {
    onSubmit: (data, component) => follow(DemoApiClient.payments(data, demo, data.returnUrl), component),
    onAdditionalDetails: (data, component) => follow(DemoApiClient.paymentDetails(data), component),
    onComplete: conclude,
    onError: fail,
  } satisfies Partial<CheckoutHostProps>;
}

export const advancedHandlers = (demo: DemoConfiguration, navigation: Navigation) =>
  handlers(demo, (result, component) => finish(result, component, navigation));

/** An order with an amount left goes on with the methods for the rest, unless this part was refused. */
export const partialHandlers = (demo: DemoConfiguration, navigation: Navigation) =>
  handlers(demo, async (result, component) => {
    const { order, resultCode } = result;
    // A missing remaining amount counts as 0 and closes the order. If 400 of 1000 is paid, 600
    // remains and the order is open.
    const isOpen = order && (order.remainingAmount?.value ?? 0) > 0;
    if (!isOpen || resultCode === 'Refused') return finish(result, component, navigation);
    try {
      adyenKit.dropIn.providePaymentMethods(await DemoApiClient.paymentMethods(demo, order), order);
    } catch (error) {
      // The failure text takes the place of the result code, so the shopper ends on the result
      // page. As the error is caught here, fail does not run for it.
      await finish({ resultCode: failureText(error) }, component, navigation);
    }
  });

export const partialPayment = (demo: DemoConfiguration): PartialPaymentConfiguration => ({
  // Being the second argument of then, refuse hears only of a failed request, not of an error
  // thrown by accept.
  onBalanceCheck: (data, accept, refuse) =>
    DemoApiClient.checkBalance(data, demo).then(
      ({ balance, transactionLimit }) => accept({ balance, transactionLimit }),
      refuse,
    ),
  onOrderRequest: (accept, refuse) => DemoApiClient.requestOrder(demo).then(accept, refuse),
  onOrderCancel: (order, shouldUpdateMethods, component) =>
    DemoApiClient.cancelOrder(order, demo)
      .then(async () => {
        // Without a wish for new methods the component is simply closed. Otherwise the methods are
        // fetched again and handed over with no order, since the old one has just been cancelled.
        if (!shouldUpdateMethods) return component.hide(false);
        adyenKit.dropIn.providePaymentMethods(await DemoApiClient.paymentMethods(demo, order), undefined);
      })
      .catch(noop),
});
