/*
 * Answers from Expo's local authentication which sensor the device offers, and asks the owner to
 * prove who they are.
 */
import { os } from '@/platform/os/os';
import type { Biometrics } from './types';

/**
 * Loaded when first needed; later calls get the same module.
 */
const sdk = () => import('expo-local-authentication');

export const biometrics: Biometrics = {
  async isSensorAvailable() {
    const { AuthenticationType, hasHardwareAsync, isEnrolledAsync, supportedAuthenticationTypesAsync } =
      await sdk();
    // A sensor with no face or finger enrolled counts as unavailable.
    if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return { available: false };
    // Android gets the general name, without a look at the supported kinds.
    if (os.isAndroid) return { available: true, biometryType: 'Biometrics' };
    const hasFaceId = (await supportedAuthenticationTypesAsync()).includes(
      AuthenticationType.FACIAL_RECOGNITION,
    );
    return { available: true, biometryType: hasFaceId ? 'FaceID' : 'TouchID' };
  },

  async simplePrompt({ promptMessage, cancelButtonText }) {
    const { authenticateAsync } = await sdk();
    // On iOS only the passcode frees a sensor that is locked out.
    const options = { promptMessage, cancelLabel: cancelButtonText, disableDeviceFallback: os.isAndroid };
    // A cancelled or failed prompt resolves to false.
    return (await authenticateAsync(options)).success;
  },
};
