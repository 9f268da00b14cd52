/*
 * Answers yes to both questions, as the simulated checkout needs no native module.
 */
import type { AdyenModule } from './types';

export const AdyenNativeModule: AdyenModule = {
  isLinked: () => true,
  canMakePayments: async () => true,
};
