import { config } from '@/config/config';
import { packageInfo } from '@/config/packageInfo';
import { getCountry } from '@/i18n/language';
import { opener } from '@/platform/opener/opener';
import { os } from '@/platform/os/os';
import { Logger } from '@/utils/log/logger';
import { canOpenScheme } from '@/utils/web/origin';

/** Hands an address to the system; false for a scheme that the app never opens. */
export function openInSystem(address: string) {
  if (!canOpenScheme(address)) return false;
  opener.open(address).catch(Logger.error);
  return true;
}

/** The app's page in its store. May be given straight to `onPress`: only "rate" asks for the review form. */
export function openStoreLink(kind?: unknown) {
  const { app_store_id, play_store_id } = config.app;
  const review = kind === 'rate' ? '?mt=8&action=write-review' : '';
  openInSystem(
    os.isIOS
      ? `https://apps.apple.com/${getCountry()?.toLowerCase() || 'pl'}/app/${packageInfo.name}/id${app_store_id}${review}`
      : `https://play.google.com/store/apps/details?id=${play_store_id}`,
  );
}

export async function navToNotificationsSettings() {
  try {
    await opener.openNotificationSettings();
  } catch (error) {
    Logger.error(error);
    await opener.openAppSettings().catch(Logger.error);
  }
}
