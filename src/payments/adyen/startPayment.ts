import { type Attempt, IN_PROGRESS } from '@/payments/attempt';
import {
  ADYEN_CANCELED,
  ADYEN_SUCCESS_CODES,
  type AdyenCheckoutProps,
  type AdyenCheckoutType,
  type AdyenHandle,
} from '@/platform/adyen/types';
import { messageOf } from '@/utils/text/errorText';
import {
  type CheckoutConfig,
  getPaymentDetails,
  getPaymentMethods,
  getPayments,
  isRefusal,
  type PaymentAnswer,
} from './checkoutApi';
import { adyenHost } from './host';

const refusalText = ({ resultCode, refusalReasonCode, refusalReason }: PaymentAnswer) =>
  `Error with details: resultCode: ${resultCode}, refusalReasonCode: ${refusalReasonCode}, refusalReason: ${refusalReason}`;

/** Shows the SDK, and passes its data to the provider and the provider's actions back until there is a result. */
export async function startPayment(type: AdyenCheckoutType, checkout: CheckoutConfig, attempt: Attempt) {
  /** The shopper may approve the payment at the bank even after the SDK's interface has gone. */
  let isWithBank = false;

  const processError: AdyenCheckoutProps['onError'] = ({ message, errorCode }, component) => {
    component?.hide(false);
    takeDown();
    if (errorCode === ADYEN_CANCELED) return attempt.onPaymentCancel(message);
    attempt.isInDoubt ||= isWithBank;
    attempt.onPaymentFailed(message);
  };

  function processResult(answer: PaymentAnswer, component: AdyenHandle) {
    const isSuccess = ADYEN_SUCCESS_CODES.includes(answer.resultCode ?? '');
    component.hide(isSuccess);
    takeDown();
    if (isSuccess) attempt.onPaymentSuccess(answer.resultCode);
    else attempt.onPaymentFailed(refusalText(answer));
  }

  const step = (request: typeof getPayments) => async (data: object, component: AdyenHandle) => {
    attempt.isInDoubt = true;
    try {
      const answer = await request(checkout, data);
      attempt.isInDoubt = false;
      isWithBank = Boolean(answer.action);
      // The SDK may be showing another payment by now.
      if (attempt.isOver) return;
      if (answer.action) component.handle(answer.action);
      else processResult(answer, component);
    } catch (error) {
      // Details follow the bank's page, where the money may have been taken already.
      if (request === getPayments && isRefusal(error)) attempt.isInDoubt = false;
      if (!attempt.isOver) processError({ message: messageOf(error) }, component);
    }
  };

  const takeDown = adyenHost.show({
    type,
    config: checkout.sdk,
    paymentMethods: await getPaymentMethods(checkout),
    onSubmit: step(getPayments),
    onAdditionalDetails: step(getPaymentDetails),
    onComplete(_result, component) {
      component.hide(true);
      takeDown();
      attempt.onPaymentSuccess(IN_PROGRESS);
    },
    onError: processError,
  });
}
