import type { Host } from '../host/types';

const FINGERPRINT = 1;
const FACE = 2;

/** A sensor that knows the shopper. */
export function biometrics({ platform }: Host) {
  const prompts: string[] = [];
  const ExpoLocalAuthentication = {
    hasHardwareAsync: async () => true,
    isEnrolledAsync: async () => true,
    supportedAuthenticationTypesAsync: async () => [platform === 'ios' ? FACE : FINGERPRINT],
    async authenticateAsync({ promptMessage }: { promptMessage: string }) {
      prompts.push(promptMessage);
      return { success: true };
    },
  };
  return { prompts, expoModules: { ExpoLocalAuthentication } };
}
