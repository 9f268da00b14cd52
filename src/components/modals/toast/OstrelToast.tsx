/*
 * Draws the current toast of the queue and tells the queue when to go on. The component subscribes
 * to the queue, which hands over one toast at a time; the inner view fades it in and out and then
 * calls hide, which makes the queue bring the next one. The queue waits for that call, so a toast
 * that is not drawn has to make it too.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { colors } from '@/styles/palette';
import { em, vh, vw } from '@/styles/units';
import { debugRegistry } from '@/utils/log/debug';
import { isPlatformErrorText } from '@/utils/text/errorText';
import {
  collectInAppToasts,
  durations,
  getCurrentToast,
  hide,
  inspectToasts,
  registerToastView,
  type ShownToast,
} from './toastQueue';

/** Offsets from the bottom of the window. */
export const positions = { TOP: -vh(75), CENTER: -vh(50), BOTTOM: -vh(20) };

const FADE_DURATION = 300;

/**
 * Case does not matter, and a missing or unknown position means the bottom.
 */
function offsetOf(position = '') {
  const name = position.toUpperCase();
  return name === 'TOP' || name === 'CENTER' ? positions[name] : positions.BOTTOM;
}

/**
 * Empty texts and technical errors are held back: "Client error: 400" is not drawn, while a text
 * with those words further on is not stopped by the pattern.
 */
const isForShoppers = (text = '') =>
  text !== '' && !isPlatformErrorText(text) && !/^Client\serror:/.test(text);

function ToastView({ text, duration = durations.SHORT, position, count }: ShownToast) {
  // The lazy initial state keeps one animated value for the life of the view, so a merge goes on
  // from the opacity already reached.
  const [opacity] = useState(() => new Animated.Value(0));
  const isDrawn = isForShoppers(text);
  const label = count > 1 ? `(${count}) ${text}` : text;

  // A merge changes the label, which gives the toast its full time again.
  useEffect(() => {
    // A text that is not drawn gives way at once; otherwise it would block the queue for good.
    if (!isDrawn || !label) return hide();
    const fade = (toValue: number, time: number) =>
      Animated.timing(opacity, { toValue, duration: time, useNativeDriver }).start();
    fade(1, FADE_DURATION);
    // With a duration of 2000 the fade-out starts at 2300 ms and hide is called at 2600, both
    // counted from the start of this effect.
    const timers = [
      setTimeout(() => fade(0, 2 * FADE_DURATION), FADE_DURATION + duration),
      setTimeout(hide, 2 * FADE_DURATION + duration),
    ];
    // After a merge the old timers must not run on, or they would hide the toast before its new
    // time is over.
    return () => {
      for (const timer of timers) clearTimeout(timer);
      opacity.stopAnimation();
    };
  }, [isDrawn, label, duration, opacity]);

  // This stands below the hooks so that the effect still runs and calls hide for a text that is
  // not drawn.
  if (!isDrawn) return null;
  return (
    <Animated.View style={[styles.layer, { opacity, transform: [{ translateY: offsetOf(position) }] }]}>
      <View accessible role="status" aria-live="polite" style={styles.box}>
        <OstrelText p2 translated color={colors.on_primary}>
          {label}
        </OstrelText>
      </View>
    </Animated.View>
  );
}

/** Draws the queued toasts, one at a time. */
export function OstrelToast() {
  // Subscribing also counts this view in the queue and starts whatever was waiting. A merge
  // replaces the toast object instead of changing it, which is how React notices the new count.
  const toast = useSyncExternalStore(registerToastView, getCurrentToast);
  useEffect(() => {
    collectInAppToasts();
    debugRegistry.toast = inspectToasts;
  }, []);
  // Each toast taken from the queue has a new id, so it gets a fresh view with opacity 0, even if
  // its text equals the last one. A merge keeps the id and therefore the view.
  return toast ? <ToastView key={toast.id} {...toast} /> : null;
}

/**
 * The layer lets touches through to the screen beneath it.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    bottom: 0,
    left: vw(10),
    width: vw(80),
    alignItems: 'center',
    pointerEvents: 'none',
  },
  box: {
    maxWidth: '100%',
    backgroundColor: colors.primary,
    opacity: 0.9,
    borderRadius: em(1),
    paddingVertical: em(0.75),
    paddingHorizontal: em(1.5),
  },
});
