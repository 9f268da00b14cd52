/*
 * Hands toasts to in-app listeners on iOS and to ToastAndroid otherwise, and alerts to React
 * Native's Alert. The choice for toasts is made once, when the module loads.
 */
import { Alert, ToastAndroid } from 'react-native';
import { os } from '@/platform/os/os';
import { createSignal } from '@/utils/async/emitter';
import type { Notices, Toast } from './types';

const inAppToasts = createSignal<[Toast]>();

function showAndroidToast({ text, duration, position }: Toast) {
  const length = duration === 'short' ? ToastAndroid.SHORT : ToastAndroid.LONG;
  const gravity = { top: ToastAndroid.TOP, center: ToastAndroid.CENTER, bottom: ToastAndroid.BOTTOM };
  // Without a position, Android's default placement applies.
  if (position) ToastAndroid.showWithGravity(text, length, gravity[position]);
  else ToastAndroid.show(text, length);
}

export const notices: Notices = {
  toast: os.isIOS ? inAppToasts.emit : showAndroidToast,
  onInAppToast: inAppToasts.subscribe,
  alert: (...args) => Alert.alert(...args),
};
