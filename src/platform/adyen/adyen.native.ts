/*
 * Tells whether the Adyen SDK is part of the native build, and asks the system's wallet whether it
 * can pay.
 */
import { NativeModules } from 'react-native';
import { os } from '@/platform/os/os';
import { toSdkConfiguration } from './sdkConfiguration';
import type { AdyenModule } from './types';

export const AdyenNativeModule: AdyenModule = {
  isLinked: () => Boolean(NativeModules.AdyenDropIn),

  async canMakePayments(config) {
    // Loaded only when asked for, so that isLinked can be answered without loading the SDK.
    const { AdyenApplePay, AdyenGooglePay } = await import('@adyen/react-native');
    return os.isIOS
      ? AdyenApplePay.isAvailable({ type: 'applepay', name: 'Apple Pay' }, toSdkConfiguration(config))
      : AdyenGooglePay.isAvailable({ type: 'googlepay', name: 'Google Pay' }, toSdkConfiguration(config));
  },
};
