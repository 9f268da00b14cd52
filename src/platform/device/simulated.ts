import { os } from '@/platform/os/os';
import type { Device } from './types';

export const simulatedDevice: Device = {
  getUniqueId: () => 'simulated-device',
  getBuildNumber: () => '593',
  getVersion: () => (os.isIOS ? '2.9.5' : '1.9.5'),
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
