import { Linking } from 'react-native';
import { keyValue } from '@/platform/keyValue/keyValue';
import { Logger } from '@/utils/log/logger';

/** When a reload began. It is for the code that the reload starts; a launch long after one that failed ignores it. */
const RELOADED_AT_KEY = 'reloaded_at';
const RELOAD_MS = 60_000;

let isLaunchOpened = false;

/** Asked once in a launch. The system goes on giving the link to every reload of the app's code. */
export async function getLaunchUrl() {
  const reloadedAt = Number(await keyValue.getItem(RELOADED_AT_KEY));
  isLaunchOpened = Date.now() - reloadedAt < RELOAD_MS;
  if (!isLaunchOpened) return Linking.getInitialURL();
  await keyValue.removeItem(RELOADED_AT_KEY);
  return null;
}

export function setLaunchOpened(isOpened: boolean) {
  isLaunchOpened = isOpened;
}

/** Every way to reload the app's code goes through here. */
export async function reloadWith(reload: () => unknown) {
  if (isLaunchOpened) await keyValue.setItem(RELOADED_AT_KEY, String(Date.now())).catch(Logger.warn);
  await reload();
}
