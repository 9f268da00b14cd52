import { reloadAppAsync } from 'expo';
import { NativeModules } from 'react-native';
import { reloadWith } from '@/platform/appState/launch.native';
import type { Restart } from './types';

export const restart: Restart = {
  soft() {
    const softReload: { reload?: () => void } | undefined = NativeModules.SoftReload;
    if (!softReload?.reload) return false;
    void reloadWith(softReload.reload);
    return true;
  },
  hard() {
    const { CodePush } = NativeModules;
    // Android's process goes on with the code it began with, unless the update service restarts it.
    void reloadWith(() => (CodePush ? CodePush.restartApp(false) : reloadAppAsync()));
  },
};
