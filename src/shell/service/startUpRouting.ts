import { LocalStorage } from '@/config/storage/LocalStorage';
import { getArrival, reopenArrival } from '@/links/arrival';
import { traceLaunch } from '@/links/launchLogs';
import { handleOpenURL } from '@/links/open/handleOpenURL';
import { openDeepLinkFromPush } from '@/links/push/openDeepLinkFromPush';
import { NS } from '@/navigation/NavigationService';
import { appState } from '@/platform/appState/appState';
import { os } from '@/platform/os/os';
import { pushCenter } from '@/push/center/pushCenter';
import { textOf } from '@/utils/data/conversions';
import { sortedJsonString } from '@/utils/data/json';
import { findIds } from '@/utils/data/records';
import { isRecord } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import { token } from '@/utils/secrets/tokens';

const LAST_NOTIFICATION_KEY = 'last_notification';
const LAST_LINK_KEY = 'last_link';
const LAUNCH_IDS_KEY = 'launch_notification_ids';
const IDENTITY_LENGTH = 16;

let isLaunchUrlTaken = false;
let isReturnKept = false;

/** Runs as each window opens. The code may have run on since the system closed the last one. */
export function beginLaunch() {
  // An iPhone tells the link that opens a window before that is drawn, so the last one's tabs may have taken it.
  reopenArrival();
  // Only Android has a new launch link for each window.
  if (os.isIOS) return;
  isLaunchUrlTaken = false;
  appState.setLaunchOpened(false);
}

/** The platform answers the same link all through a launch; a reset of the root must not open it again. */
export async function getInitialURLOnce() {
  if (isLaunchUrlTaken) return null;
  isLaunchUrlTaken = true;
  return appState.getLaunchUrl();
}

/** Keeps the notification or the link that led back to the app for the code that a restart is about to start. */
export async function keepReturn() {
  isReturnKept = true;
  await LocalStorage.write(
    [LAST_NOTIFICATION_KEY, LAST_LINK_KEY],
    [pushCenter.getLastNotification(), getArrival()?.link ?? null],
  );
}

/** Opens what led back to the app just before it restarted. One tapped push can leave both a notification and a link. */
async function routeReturn() {
  const saved = await LocalStorage.read(LAST_NOTIFICATION_KEY, LAST_LINK_KEY);
  const notification = saved[LAST_NOTIFICATION_KEY];
  const url = textOf(saved[LAST_LINK_KEY]);
  // A window that opens meanwhile goes with the restart.
  if (isReturnKept || (!isRecord(notification) && !url)) return false;
  await LocalStorage.remove([LAST_NOTIFICATION_KEY, LAST_LINK_KEY]);
  if (isRecord(notification)) openDeepLinkFromPush(notification);
  if (url) handleOpenURL({ url });
  return true;
}

/** A notification without ids is known by all that it holds. */
function identityOf(notification: object) {
  const ids = findIds(notification);
  const idText = sortedJsonString(ids);
  return `${token(ids.length > 0 ? idText : sortedJsonString(notification), IDENTITY_LENGTH)}:${idText}`;
}

async function routeLaunchNotification() {
  const notification = await pushCenter.getInitialNotification();
  if (!notification) return false;
  const identity = identityOf(notification);
  if (identity === (await LocalStorage.read(LAUNCH_IDS_KEY))) return false;
  await LocalStorage.write(LAUNCH_IDS_KEY, identity);
  await pushCenter.processNotification(notification, { opened: true });
  return true;
}

async function routeFirstSource() {
  // Taken even when another source wins, or it would open at the next reset of the root.
  const launchUrl = getInitialURLOnce().catch(Logger.warn);
  if (await routeReturn()) return 'return before a restart';
  if (await routeLaunchNotification().catch(Logger.warn)) return 'launch notification';
  const url = await launchUrl;
  if (!url) return 'nothing';
  handleOpenURL({ url, initial: true });
  return 'launch URL';
}

/** Opens what the app was started for. The navigation itself waits for the tabs. */
export async function routeStartUp() {
  traceLaunch(await routeFirstSource());
  NS.executeWhenReady(appState.setLaunchOpened, true);
}
