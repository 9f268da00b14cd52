/*
 * Plays a named pattern on the phone. `trigger` looks up the pattern's pair in the table, picks
 * one half by platform and options, and may fall back to a plain vibration when that fails.
 */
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

/**
 * In milliseconds. Android obeys it, while iOS vibrates for a fixed time of its own.
 */
const FALLBACK_MS = 20;

/** Each pattern as the haptic engine plays it, and as the Android feedback that obeys the system setting. */
const PATTERNS: Record<HapticPattern, [() => Promise<void>, AndroidHaptics]> = {
  selection: [selectionAsync, AndroidHaptics.Clock_Tick],
  clockTick: [selectionAsync, AndroidHaptics.Clock_Tick],
  contextClick: [selectionAsync, AndroidHaptics.Context_Click],
  keyboardPress: [selectionAsync, AndroidHaptics.Keyboard_Press],
  keyboardRelease: [selectionAsync, AndroidHaptics.Keyboard_Release],
  keyboardTap: [selectionAsync, AndroidHaptics.Keyboard_Tap],
  longPress: [selectionAsync, AndroidHaptics.Long_Press],
  textHandleMove: [selectionAsync, AndroidHaptics.Text_Handle_Move],
  virtualKey: [selectionAsync, AndroidHaptics.Virtual_Key],
  virtualKeyRelease: [selectionAsync, AndroidHaptics.Virtual_Key_Release],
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
    // On Android `impactLight` plays `Keyboard_Tap`; on iOS, or when the system settings are to be
    // ignored, it calls `impactAsync` with the light style instead.
    const playing =
      os.isAndroid && !ignoreAndroidSystemSettings ? performAndroidHapticsAsync(feedback) : play();
    // Nobody waits for the promise, so a failure must be caught here or it would surface as an
    // unhandled rejection. It is dropped silently when the caller wants no fallback.
    playing.catch(() => enableVibrateFallback && Vibration.vibrate(FALLBACK_MS));
  },
};
