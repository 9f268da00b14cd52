/*
 * Fits the shop's settings to the SDK's: "live" becomes the European live environment, and the
 * merchant account moves under Google Pay.
 */
import type { Configuration } from '@adyen/react-native';
import type { AdyenConfiguration } from './types';

export const toSdkConfiguration = ({
  environment,
  merchantAccount,
  ...config
}: AdyenConfiguration): Configuration => ({
  ...config,
  environment: environment === 'live' ? 'live-eu' : 'test',
  googlepay: { merchantAccount },
});
