import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { css } from '@/styles/css';

const HIDDEN_OFFSET = -2 * css.notifications.img.height;

const timing = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver });

/** A removed row fades while its picture bursts, slides up, and is then gone. */
export function useRemoval(removed: boolean) {
  const [values] = useState(() => ({
    fade: new Animated.Value(0.3),
    burst: new Animated.Value(0),
    offset: new Animated.Value(0),
  }));
  const [isGone, setIsGone] = useState(removed);

  useEffect(() => {
    if (!removed || isGone) return;
    const animation = Animated.sequence([
      Animated.parallel([timing(values.fade, 0, 500), timing(values.burst, 1, 2000)]),
      timing(values.offset, HIDDEN_OFFSET, 400),
    ]);
    animation.start(({ finished }) => setIsGone(finished));
    return () => animation.stop();
  }, [removed, isGone, values]);

  return { ...values, isGone };
}
