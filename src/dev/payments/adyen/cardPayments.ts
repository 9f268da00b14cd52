/*
 * Pays by card with data encrypted on the device, both for a typed card and for a stored one. The
 * two entry points encrypt their fields and share pay, which sends the payment, lets the SDK
 * handle an action if the answer has one, and submits the outcome for the final result.
 */
import { adyenKit } from '@/platform/adyenKit/adyenKit';
import { checkoutConfiguration } from './checkoutConfiguration';
import { DemoApiClient, isSuccess } from './DemoApiClient';
import { type DemoConfiguration, ENVIRONMENT } from './environment';

export type TypedCard = Record<'number' | 'expiryMonth' | 'expiryYear' | 'cvv', string>;

async function pay(fields: object, demo: DemoConfiguration) {
  const paymentMethod = { type: 'scheme', ...fields, threeDS2SdkVersion: adyenKit.action.threeDS2SdkVersion };
  const answer = await DemoApiClient.payments({ paymentMethod }, demo, ENVIRONMENT.returnUrl);
  if (!answer.action) return answer;
  return DemoApiClient.paymentDetails(
    await adyenKit.action.handle(answer.action, checkoutConfiguration(demo)),
  );
}

export async function payWithCard(card: TypedCard, demo: DemoConfiguration) {
  const { number, expiryMonth, expiryYear, cvv } = await adyenKit.encryptCard(card, ENVIRONMENT.publicKey);
  const fields = {
    encryptedCardNumber: number,
    encryptedExpiryMonth: expiryMonth,
    encryptedExpiryYear: expiryYear,
    encryptedSecurityCode: cvv,
  };
  return pay(fields, demo);
}

export async function payByID(id: string, securityCode: string, demo: DemoConfiguration) {
  const { cvv } = await adyenKit.encryptCard({ cvv: securityCode }, ENVIRONMENT.publicKey);
  const result = await pay({ storedPaymentMethodId: id, encryptedSecurityCode: cvv }, demo);
  // Reached only when pay resolves. After a rejection the caller has to hide the action, as the
  // stored tiles do through fail.
  adyenKit.action.hide(isSuccess(result));
  return result;
}
