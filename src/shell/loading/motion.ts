import { useLayoutEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { splash } from '@/platform/splash/splash';
import { useTimeout } from '@/utils/react/hooks';

/** What the intro's durations are multiplied by: nobody waits for motion that they have switched off. */
export const usePace = () => (useReducedMotion() || splash.skipsIntro ? 0 : 1);

/** A value that starts at 0 and eases to each target. */
export function useEased(toValue: number, duration: number, { delay = 0, movesLayout = false } = {}) {
  const [value] = useState(() => new Animated.Value(0));
  // From the first frame: a view that rises would otherwise stand still for a moment, unseen but open to presses.
  useLayoutEffect(() => {
    const run = Animated.timing(value, {
      toValue,
      duration,
      delay,
      easing: Easing.out(Easing.ease),
      useNativeDriver: useNativeDriver && !movesLayout,
    });
    run.start();
    return () => run.stop();
  }, [value, toValue, duration, delay, movesLayout]);
  return value;
}

export const between = (progress: Animated.Value, from: number, to: number) =>
  progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

/** Turns true `ms` after `started` has. */
export function useElapsed(ms: number, started = true) {
  const [elapsed, setElapsed] = useState(false);
  useTimeout(started, ms, () => setElapsed(true));
  return elapsed;
}
