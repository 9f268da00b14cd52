import { LocalStorage } from '@/config/storage/LocalStorage';
import { traceLaunch } from '@/links/launchLogs';
import { handleOpenURL } from '@/links/open/handleOpenURL';
import { openDeepLinkFromPush } from '@/links/push/openDeepLinkFromPush';
import { NS } from '@/navigation/NavigationService';
import { appState } from '@/platform/appState/appState';
import { pushCenter } from '@/push/center/pushCenter';
import { textOf } from '@/utils/data/conversions';
import { sortedJsonString } from '@/utils/data/json';
import { findIds } from '@/utils/data/records';
import { isRecord } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import { token } from '@/utils/secrets/tokens';

export const LAST_NOTIFICATION_KEY = 'last_notification';
export const LAST_LINK_KEY = 'last_link';
const LAUNCH_IDS_KEY = 'launch_notification_ids';
const IDENTITY_LENGTH = 16;

let isLaunchUrlTaken = false;

/** Android ends the app's window on the way back from its first screen, and its code lives on for the next one. */
export function beginLaunch() {
  isLaunchUrlTaken = false;
  appState.setLaunchOpened(false);
}

/** The platform answers the same link all through a launch; a reset of the root must not open it again. */
export async function getInitialURLOnce() {
  if (isLaunchUrlTaken) return null;
  isLaunchUrlTaken = true;
  return appState.getLaunchUrl();
}

async function takeSavedLink() {
  const saved = textOf(await LocalStorage.read(LAST_LINK_KEY));
  if (saved) await LocalStorage.remove(LAST_LINK_KEY);
  return saved;
}

async function routeSavedNotification() {
  const saved = await LocalStorage.read(LAST_NOTIFICATION_KEY);
  if (!isRecord(saved)) return false;
  await LocalStorage.remove(LAST_NOTIFICATION_KEY);
  openDeepLinkFromPush(saved);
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
  // Taken even when a notification wins, or it would open at the next reset of the root.
  const links = Promise.all([takeSavedLink(), getInitialURLOnce()]).catch(Logger.warn);
  if (await routeSavedNotification()) return 'saved notification';
  if (await routeLaunchNotification().catch(Logger.warn)) return 'launch notification';
  const url = (await links)?.find(Boolean);
  if (!url) return 'nothing';
  handleOpenURL({ url, initial: true });
  return 'launch URL';
}

/** Opens what the app was started for. The navigation itself waits for the tabs. */
export async function routeStartUp() {
  traceLaunch(await routeFirstSource());
  NS.executeWhenReady(appState.setLaunchOpened, true);
}
