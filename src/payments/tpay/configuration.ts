/*
 * Builds the Tpay SDK's configuration from the shop's settings, the kinds of payment to offer and
 * the shopper's country, and hands it to the SDK. Incomplete input throws before the SDK is
 * touched. A failure inside the SDK comes back as a result of type methodCallError instead, unless
 * the native call rejects too, so callers have to deal with both.
 */
import { config } from '@/config/config';
import { getLang } from '@/i18n/language';
import type { TpaySettings } from '@/payments/table/types';
import { tpay } from '@/platform/tpay/tpay';
import type { TpayConfiguration, TpayKinds, TpayResult } from '@/platform/tpay/types';

export type RuntimeOptions = { regulationsUrl?: string; applePayCountryCode?: string };

const REQUIRED_KEYS = [
  'clientId',
  'clientSecret',
  'notificationUrl',
  'merchantNamePl',
  'merchantNameEn',
  'merchantCityPl',
  'merchantCityEn',
  'applePayMerchantId',
  'googlePayMerchantId',
] as const;

/**
 * An empty string counts as missing, just as an absent key does.
 */
const missingKeys = (settings: Partial<TpaySettings>) => REQUIRED_KEYS.filter((key) => !settings[key]);

/**
 * Leaves the certificate hash out, as only cards need it. Callers that offer cards check it
 * themselves.
 */
export const isComplete = (settings: Partial<TpaySettings>): settings is TpaySettings =>
  missingKeys(settings).length === 0;

/**
 * For "PL" the address ends in /pl/sites/regulamin and the code is "PL". A slash at the end of the
 * base URL is dropped so that it does not double. An empty country gives an empty code, which
 * getTpayConfiguration refuses.
 */
export const runtimeOptionsFor = (country: string): RuntimeOptions => ({
  regulationsUrl: [config.app.base_url.replace(/\/$/, ''), country.toLowerCase(), 'sites', 'regulamin'].join(
    '/',
  ),
  applePayCountryCode: country.toUpperCase(),
});

export function getTpayConfiguration(
  settings: Partial<TpaySettings>,
  paymentMethods: TpayKinds,
  { regulationsUrl, applePayCountryCode }: RuntimeOptions,
): TpayConfiguration {
  if (!regulationsUrl || !applePayCountryCode) {
    throw new Error('Missing Tpay runtime options (regulationsUrl/applePayCountryCode)');
  }
  if (!isComplete(settings)) throw new Error(`Missing Tpay config keys: ${missingKeys(settings).join(', ')}`);
  if (paymentMethods.methods.includes('card') && !settings.certificatePinningHash) {
    throw new Error('Missing certificatePinningHash for card payments');
  }
  // Past the checks above, the hash can be blank only when no card is offered, and the filler text
  // stands in for it. Any environment other than "production" means the sandbox, and any language
  // other than Polish falls back to English.
  return {
    merchant: {
      authorization: { clientId: settings.clientId, clientSecret: settings.clientSecret },
      environment: settings.environment === 'production' ? 'production' : 'sandbox',
      publicKeyHash: settings.certificatePinningHash || '-no-value-',
      blikAliasToRegister: settings.blikAliasToRegister,
      googlePay: { merchantId: settings.googlePayMerchantId },
      applePay: { merchantIdentifier: settings.applePayMerchantId, countryCode: applePayCountryCode },
    },
    merchantDetails: {
      displayName: { pl: settings.merchantNamePl, en: settings.merchantNameEn },
      headquarters: { pl: settings.merchantCityPl, en: settings.merchantCityEn },
      regulations: { pl: regulationsUrl, en: regulationsUrl },
    },
    languages: { preferred: getLang() === 'pl' ? 'pl' : 'en', supported: ['en', 'pl'] },
    paymentMethods,
  };
}

export const callError = (message: string) => ({ type: 'methodCallError', message });

/**
 * Keeps the native message if there is one. Without it, an answer of type validationError reads
 * "Configuration failed: validationError".
 */
function readNativeAnswer(answer?: string): TpayResult {
  if (!answer) return callError('No configure response');
  try {
    // Unpacking stays inside the try because the text "null" parses well but cannot be unpacked,
    // and should end in the catch too.
    const { type, message }: TpayResult = JSON.parse(answer);
    return type === 'configurationSuccess' ? { type } : callError(message || `Configuration failed: ${type}`);
  } catch {
    return callError('Unable to parse configure result');
  }
}

/** The SDK's JavaScript throws on an answer that it does not know; its native side can still be asked. */
export const configureSdk = (configuration: TpayConfiguration) =>
  tpay
    .configure(configuration)
    .catch(async () => readNativeAnswer(await tpay.configureNatively(configuration)));
