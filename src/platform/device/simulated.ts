/*
 * Describes a made-up phone with fixed answers, apart from the system's name and versions, which
 * follow `os`.
 */
import { os } from '@/platform/os/os';
import type { Device } from './types';
import versions from './versions.json';

export const simulatedDevice: Device = {
  getUniqueId: () => 'simulated-device',
  getBuildNumber: () => versions.build,
  // Looked up by the system's name, so `versions.json` needs an entry for each name that `os` can
  // have.
  getVersion: () => versions[os.name],
  getSystemName: () => (os.isIOS ? 'iOS' : 'Android'),
  getSystemVersion: () => (os.isIOS ? '18.0' : '15'),
  getManufacturer: () => 'Browser',
  getModel: () => 'Simulated phone',
  getDeviceId: () => 'simulated',
  getDeviceType: () => 'Handset',
  getDeviceName: () => 'Simulated phone',
  getUserAgent: async () => 'Simulated phone',
  getLanguage: () => 'en',
  getCountry: () => 'PL',
};
