/*
 * Holds the fixed settings of the demo payments, together with the shape and defaults of the
 * configuration that can be edited. The fixed values are read once when the module loads, the
 * defaults anew on each call.
 */
import { DeviceLocale } from '@/config/deviceInfo';
import { settings } from '@/config/settings';
import { os } from '@/platform/os/os';

export const ENVIRONMENT = {
  environment: 'test',
  apiKey: settings.adyen.testApiKey,
  url: settings.adyen.testApiUrl,
  publicKey: settings.demos.adyenPublicKey,
  clientKey: settings.adyen.testClientKey,
  returnUrl: 'ostrel://open/adyen/returnUrl',
  applepayMerchantID: settings.adyen.testApplePayMerchantId,
  allowApplepayOnboarding: true,
} as const;

export const CHANNEL = os.isIOS ? 'iOS' : 'Android';

export type DemoConfiguration = {
  currency: string;
  /** In minor units. */
  amount: number;
  merchantAccount: string;
  merchantName: string;
  /**
   * Serves both the checkout's language and the format of the amount in the summary bar.
   */
  shopperLocale: string;
  /**
   * The default is empty when the device reports no country, which the summary shows as not
   * defined.
   */
  countryCode: string;
  shopperReference: string;
};

export const getDefaultConfiguration = async (): Promise<DemoConfiguration> => ({
  currency: 'PLN',
  amount: 1000,
  merchantAccount: settings.adyen.merchantAccount,
  merchantName: 'Ostrel',
  shopperLocale: DeviceLocale.getLocale('-'),
  countryCode: DeviceLocale.getCountry() ?? '',
  shopperReference: settings.demos.adyenShopperReference,
});
