import { config } from '@/config/config';
import { DeviceInfoMerged } from '@/config/deviceInfo';
import { DEBUG } from '@/utils/log/debug';
import { Logger } from '@/utils/log/logger';

/** Null until the first check has answered. */
let devMode: boolean | null = null;

/** Whether this device is on the developers' allow-list. It leaves the cached answer alone. */
export async function setDevMode() {
  try {
    const id = DeviceInfoMerged.getUniqueID();
    return id !== '' && config.dev.dev_UUIDs.includes(id);
  } catch (error) {
    Logger.error('setDevMode', error);
    return false;
  }
}

/** The cached answer. The first call starts the check, and developer mode reads as off until that ends. */
export function isDevMode(): boolean {
  if (devMode !== null) return devMode;
  setDevMode().then((answer) => {
    devMode ??= answer;
  });
  return DEBUG;
}

/** Switching on checks the device again, so it never unlocks one that is not listed. */
export async function switchDevMode(on: boolean) {
  Logger.log('switchDevMode', { on, devMode });
  devMode = on && (await setDevMode());
  return devMode;
}
