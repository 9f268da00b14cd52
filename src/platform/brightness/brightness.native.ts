import { getBrightnessAsync, restoreSystemBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import { os } from '@/platform/os/os';
import type { Brightness } from './types';

export const brightness: Brightness = {
  // On Android only the app's own window is lit, which follows the system until it is told otherwise.
  getLevel: async () => (os.isAndroid ? 'system' : getBrightnessAsync()),
  setLevel: (level) => (level === 'system' ? restoreSystemBrightnessAsync() : setBrightnessAsync(level)),
};
