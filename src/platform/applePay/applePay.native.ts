/*
 * Wraps the native Apple Pay module, looked up anew at each call. Without it, payments are
 * reported as impossible, and asking for one rejects.
 */
import { NativeModules } from 'react-native';
import type { ApplePayModule } from './types';

type NativeApplePay = Pick<ApplePayModule, 'requestPayment'> & {
  canMakePayments: boolean;
  SUCCESS: number;
  FAILURE: number;
  complete(status: number): Promise<void>;
};

const linked = (): NativeApplePay | undefined => NativeModules.ApplePay;

function native() {
  const module = linked();
  if (!module) throw new Error('The Apple Pay module is not linked');
  return module;
}

export const applePay: ApplePayModule = {
  canMakePayments: () => Boolean(linked()?.canMakePayments),
  requestPayment: async (request) => native().requestPayment(request),
  // The native side takes a number, so the word 'SUCCESS' or 'FAILURE' picks the module's constant
  // of that name.
  complete: async (status) => native().complete(native()[status]),
};
