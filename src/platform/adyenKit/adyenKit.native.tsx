import { AdyenAction, AdyenCheckout, AdyenCSE, AdyenDropIn, useAdyenCheckout } from '@adyen/react-native';
import type { AdyenKit } from './types';

/** Import this file on demand: it loads the SDK. */
export const adyenKit: AdyenKit = {
  CheckoutHost: AdyenCheckout,
  useCheckout: useAdyenCheckout,
  encryptCard: (card, publicKey) => AdyenCSE.encryptCard(card, publicKey),
  action: AdyenAction,
  dropIn: AdyenDropIn,
};
