import { pickBy } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { send } from '@/api/http/transport';
import { config } from '@/config/config';
import { OSTREL_ORIGINS } from '@/config/origins';
import type { AdyenAction, AdyenConfiguration, AdyenPaymentMethods } from '@/platform/adyen/types';
import { device } from '@/platform/device/device';
import { os } from '@/platform/os/os';
import { parseJson } from '@/utils/data/json';
import { isRecord } from '@/utils/data/typeTests';
import { isAllowedOrigin } from '@/utils/web/origin';

/** What the SDK is given, and what the calls to the provider need beside it. */
export type CheckoutConfig = {
  sdk: AdyenConfiguration;
  baseUrl: string;
  apiKey: string;
  reference: string;
  additionalHttpHeaders: Record<string, string>;
};

export type PaymentAnswer = {
  action?: AdyenAction;
  resultCode?: string;
  refusalReasonCode?: string;
  refusalReason?: string;
};

/** The provider's API has answered, but not with a result. */
class AnswerError extends Error {
  constructor(readonly status: number) {
    super(`Network Error ${status}: 'Unknown error'`);
  }
}

/** The request was turned down, so it has taken no money. */
export const isRefusal = (error: unknown) =>
  error instanceof AnswerError && error.status >= 400 && error.status < 500;

export const isForwardedByShop = (baseUrl: string) =>
  isAllowedOrigin(baseUrl, [...OSTREL_ORIGINS, config.api.url]);

/** Names differ only in case between the shop's key and the provider's; at the shop's server, the shop's counts. */
function headersFor({ baseUrl, apiKey, additionalHttpHeaders }: CheckoutConfig) {
  const sources = [
    pickBy({ 'Content-Type': 'application/json', 'X-API-Key': apiKey }, Boolean),
    isForwardedByShop(baseUrl) ? apiInstance.getHeaders() : {},
    additionalHttpHeaders,
  ];
  const pairs = sources.flatMap((source) => Object.entries(source));
  return Object.fromEntries(pairs.map(([name, value]) => [name.toLowerCase(), value]));
}

async function makeRequest<Answer>(checkout: CheckoutConfig, path: string, data?: object) {
  const { merchantAccount, countryCode, locale, amount } = checkout.sdk;
  const body = JSON.stringify({
    merchantAccount,
    reference: checkout.reference,
    countryCode,
    shopperLocale: locale,
    amount,
    channel: os.isIOS ? 'iOS' : 'Android',
    additionalData: { allow3DS2: true, executeThreeD: true },
    browserInfo: { acceptHeader: '*/*', userAgent: await device.getUserAgent() },
    ...data,
  });
  const url = `${checkout.baseUrl.replace(/\/$/, '')}/${path}`;
  const { status, text } = await send(
    { url, method: 'POST', headers: headersFor(checkout), body },
    config.api.timeout * 1000,
  );
  const answer = parseJson(text);
  if (status < 200 || status > 299 || !isRecord(answer)) throw new AnswerError(status);
  return answer as Answer;
}

export const getPaymentMethods = (checkout: CheckoutConfig) =>
  makeRequest<AdyenPaymentMethods>(checkout, 'paymentMethods');

export const getPayments = (checkout: CheckoutConfig, data: object) =>
  makeRequest<PaymentAnswer>(checkout, 'payments', data);

/** The shop's forwarding service has its own name for this call. */
export const getPaymentDetails = (checkout: CheckoutConfig, data: object) =>
  makeRequest<PaymentAnswer>(
    checkout,
    checkout.sdk.environment === 'test' ? 'payments/details' : 'paymentDetails',
    data,
  );
