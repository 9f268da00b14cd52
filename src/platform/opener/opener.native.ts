import { applicationId } from 'expo-application';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { os } from '@/platform/os/os';
import type { Opener } from './types';

export const opener: Opener = {
  canOpen: (url) => Linking.canOpenURL(url),
  open: (url) => Linking.openURL(url),
  async openInAppBrowser(url) {
    await openBrowserAsync(url);
  },
  openAppSettings: () => Linking.openSettings(),
  openNotificationSettings() {
    if (os.isIOS) return Linking.openURL('app-settings:notifications');
    return Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
    ]);
  },
};
