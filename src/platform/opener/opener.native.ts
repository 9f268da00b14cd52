import { applicationId } from 'expo-application';
import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { os } from '@/platform/os/os';
import { isAllowedOrigin } from '@/utils/web/origin';
import type { Opener } from './types';

let ownOrigins: readonly string[] = [];

/** Left to choose, Android gives an address of the shop back to the app. iOS never does. */
async function openInAppBrowser(url: string) {
  if (os.isIOS) return void (await openBrowserAsync(url));
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  // Without a browser that can open over the app, any other shows the page in a window of its own.
  await openBrowserAsync(url, { browserPackage: preferredBrowserPackage ?? browserPackages[0] });
}

export const opener: Opener = {
  canOpen: (url) => Linking.canOpenURL(url),
  start(origins) {
    ownOrigins = origins;
  },
  open: (url) =>
    os.isAndroid && isAllowedOrigin(url, ownOrigins) ? openInAppBrowser(url) : Linking.openURL(url),
  openInAppBrowser,
  openAppSettings: () => Linking.openSettings(),
  openNotificationSettings() {
    if (os.isIOS) return Linking.openURL('app-settings:notifications');
    return Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
    ]);
  },
};
