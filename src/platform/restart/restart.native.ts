import { reloadAppAsync } from 'expo';
import { NativeModules } from 'react-native';
import type { Restart } from './types';

export const restart: Restart = {
  soft() {
    const softReload: { reload?: () => void } | undefined = NativeModules.SoftReload;
    softReload?.reload?.();
    return Boolean(softReload?.reload);
  },
  hard: () => void reloadAppAsync(),
};
