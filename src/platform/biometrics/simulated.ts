import { os } from '@/platform/os/os';
import type { Sensor } from './types';

/** The simulated phone's sensor. */
export const simulatedBiometrics: { sensor: Sensor } = {
  sensor: { available: true, biometryType: os.isIOS ? 'FaceID' : 'Biometrics' },
};
