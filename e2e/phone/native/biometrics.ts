/*
 * Stands in for the fingerprint or face sensor: it records each prompt and succeeds, unless a
 * cancel has been ordered beforehand.
 */
import type { Host } from '../host/types';

const FINGERPRINT = 1;
const FACE = 2;

/** A sensor that knows the shopper. */
export function biometrics({ platform }: Host) {
  const prompts: string[] = [];
  let isCancelled = false;
  const ExpoLocalAuthentication = {
    hasHardwareAsync: async () => true,
    isEnrolledAsync: async () => true,
    supportedAuthenticationTypesAsync: async () => [platform === 'ios' ? FACE : FINGERPRINT],
    async authenticateAsync({ promptMessage }: { promptMessage: string }) {
      prompts.push(promptMessage);
      if (!isCancelled) return { success: true };
      // Cleared once used, so after one `cancelNext` the first prompt fails and the second
      // succeeds.
      isCancelled = false;
      return { success: false, error: 'user_cancel' };
    },
  };
  return {
    prompts,
    /** The shopper will cancel the next prompt. */
    cancelNext() {
      isCancelled = true;
    },
    expoModules: { ExpoLocalAuthentication },
  };
}
