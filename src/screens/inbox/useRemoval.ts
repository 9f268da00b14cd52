/*
 * Runs the leaving animation of one inbox row and hands its animated values to the row.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { css } from '@/styles/css';

const HIDDEN_OFFSET = -2 * css.notifications.img.height;

const timing = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver });

/** A removed row fades while its picture bursts, slides up, and is then gone. */
export function useRemoval(removed: boolean, onGone: () => void) {
  // Created once and kept across renders, so a render halfway does not restart anything. The fade
  // begins at 0.3, so the row dims at once when it is removed.
  const [values] = useState(() => ({
    fade: new Animated.Value(0.3),
    burst: new Animated.Value(0),
    offset: new Animated.Value(0),
  }));
  const finish = useEffectEvent(onGone);

  useEffect(() => {
    if (!removed) return;
    // The slide waits for the longer of the parallel parts, the burst of 2000 ms, so the whole
    // takes about 2.4 seconds.
    const animation = Animated.sequence([
      Animated.parallel([timing(values.fade, 0, 500), timing(values.burst, 1, 2000)]),
      timing(values.offset, HIDDEN_OFFSET, 400),
    ]);
    // Stopping the animation on cleanup reports finished as false, so an unmounted row does not
    // call onGone.
    animation.start(({ finished }) => finished && finish());
    return () => animation.stop();
  }, [removed, values]);

  return values;
}
