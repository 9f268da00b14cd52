/*
 * Configures the Tpay SDK for its sandbox and turns the outcome into a TpayResult. The usual call
 * comes first, and only if it rejects is the same configuration passed to the native call, whose
 * raw JSON answer is then read here.
 */
import { attempt } from 'es-toolkit';
import { settings } from '@/config/settings';
import { callError } from '@/payments/tpay/configuration';
import { tpay } from '@/platform/tpay/tpay';
import type { TpayConfiguration, TpayResult } from '@/platform/tpay/types';
import { blikAlias, testHost } from './samples';
import { TpayDemoCredentials } from './TpayDemoCredentials';

/**
 * Credentials are read on each call, and the environment is fixed to the sandbox to match them.
 */
function demoConfiguration(): TpayConfiguration {
  const { client_id, client_secret, certificate_pinning_hash } = TpayDemoCredentials();
  return {
    merchant: {
      authorization: { clientId: client_id, clientSecret: client_secret },
      environment: 'sandbox',
      publicKeyHash: certificate_pinning_hash,
      blikAliasToRegister: blikAlias.value,
      googlePay: { merchantId: settings.tpay.sandbox.googlePayMerchantId },
      applePay: { merchantIdentifier: settings.applePayMerchantId, countryCode: 'PL' },
    },
    merchantDetails: {
      displayName: { pl: 'Sklep testowy', en: 'Test shop' },
      headquarters: { pl: 'Warszawa', en: 'Warsaw' },
      regulations: { pl: `${testHost}/pl/regulamin`, en: `${testHost}/en/terms` },
    },
    languages: { preferred: 'pl', supported: ['en', 'pl'] },
    paymentMethods: {
      methods: ['blik', 'transfer', 'card'],
      wallets: ['googlePay', 'applePay'],
      installments: ['ratyPekao', 'payPo'],
    },
  };
}

export function readRawResult(raw?: string): TpayResult {
  if (!raw) return callError('No raw configure result received');
  // `attempt` returns an error and value pair instead of throwing. Malformed JSON leaves `answer`
  // empty, and so does the valid text "null".
  const [, answer] = attempt((): { type?: string; value?: string } => JSON.parse(raw));
  if (!answer) return callError('Unable to parse configure result');

  const { type, value } = answer;
  switch (type) {
    case 'configurationSuccess':
      return { type };
    case 'validationError':
      return { type, message: value };
    case 'methodCallError':
      return callError(value || 'Unknown configure error');
    default:
      return callError(`Unknown configure result type: ${type || 'unknown'}`);
  }
}

export function configure() {
  const configuration = demoConfiguration();
  // A result that resolves with an error type is returned as it is, without the native call. If
  // the native call rejects too, the caller gets that rejection.
  return tpay
    .configure(configuration)
    .catch(async () => readRawResult(await tpay.configureNatively(configuration)));
}
