import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';
import { Vibration } from 'react-native';
import { os } from '@/platform/os/os';
import type { HapticPattern, Haptics } from './types';

const FALLBACK_MS = 20;

/** Each pattern as the haptic engine plays it, and as the Android feedback that obeys the system setting. */
const PATTERNS: Record<HapticPattern, [() => Promise<void>, AndroidHaptics]> = {
  selection: [selectionAsync, AndroidHaptics.Clock_Tick],
  clockTick: [selectionAsync, AndroidHaptics.Clock_Tick],
  impactLight: [() => impactAsync(ImpactFeedbackStyle.Light), AndroidHaptics.Keyboard_Tap],
  impactMedium: [() => impactAsync(ImpactFeedbackStyle.Medium), AndroidHaptics.Virtual_Key],
  impactHeavy: [() => impactAsync(ImpactFeedbackStyle.Heavy), AndroidHaptics.Long_Press],
  notificationSuccess: [() => notificationAsync(NotificationFeedbackType.Success), AndroidHaptics.Confirm],
  notificationWarning: [() => notificationAsync(NotificationFeedbackType.Warning), AndroidHaptics.Reject],
  notificationError: [() => notificationAsync(NotificationFeedbackType.Error), AndroidHaptics.Reject],
};

export const haptics: Haptics = {
  trigger(pattern, { enableVibrateFallback, ignoreAndroidSystemSettings }) {
    const [play, feedback] = PATTERNS[pattern];
    const playing =
      os.isAndroid && !ignoreAndroidSystemSettings ? performAndroidHapticsAsync(feedback) : play();
    playing.catch(() => enableVibrateFallback && Vibration.vibrate(FALLBACK_MS));
  },
};
