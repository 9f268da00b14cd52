import { os } from '@/platform/os/os';
import { restart } from '@/platform/restart/restart';
import { Logger } from '@/utils/log/logger';

/** Reloads the app's code inside the running process; false where that cannot be done. */
export const softReload = () => restart.soft();

/** Restarts the whole app. Answers whether the restart began. */
export function reloadAppHard() {
  try {
    restart.hard();
    return true;
  } catch (error) {
    const hint = os.isAndroid ? " (probably cause you're using Android)" : '';
    Logger.error(`Error on reloadAppHard()${hint}`, error);
    return false;
  }
}

/** Reloads in place, or else restarts the whole app. Answers whether either began. */
export function reloadAppSoft({ fallbackToHard = true } = {}) {
  try {
    if (softReload()) {
      Logger.log('Soft reload successful');
      return true;
    }
  } catch (error) {
    Logger.error('Soft reload unavailable, consider hard restart', String(error));
  }
  if (!fallbackToHard) return false;
  Logger.log('Fallback to hard reload');
  return reloadAppHard();
}

export const reloadApp = reloadAppSoft;
