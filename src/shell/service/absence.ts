import { refresh_config } from '@/config/refresh';
import { forgetArrival } from '@/links/arrival';
import { appState } from '@/platform/appState/appState';
import { pushCenter } from '@/push/center/pushCenter';
import { reloadAppHard } from '@/runtime/reload';
import { attempt } from '@/store/effects/attempt';
import { strToTime } from '@/utils/time/durations';
import { checkCodeSync } from './checkCodeSync';
import { keepReturn } from './startUpRouting';

/** Restarts the app after a long absence, and looks for an update after a short one. */
export async function maybeReload(leftAt: number) {
  const absence = Date.now() - leftAt;
  if (absence > strToTime(refresh_config.app)) {
    await keepReturn();
    reloadAppHard();
  } else if (absence > strToTime(refresh_config.code_push_sync_minimum_background_duration)) {
    await checkCodeSync();
  }
}

export function watchAbsence() {
  let last_active_time = Date.now();
  let last_app_state = appState.current();

  return appState.subscribe((status) => {
    if (status === 'active') {
      attempt('Push services', pushCenter.maybeReInit);
      attempt('Return to the app', () => maybeReload(last_active_time));
    }
    // A link that leads back comes after this, and before the app is active.
    if (status === 'background') forgetArrival();
    if (status === 'active' || last_app_state === 'active') last_active_time = Date.now();
    last_app_state = status;
  });
}
