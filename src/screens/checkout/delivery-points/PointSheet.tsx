/*
 * Slides a panel up while a point is given and down once it is gone. Children are drawn from a
 * copy in state, which outlives the prop until the slide has ended.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { DeliveryPoint } from '@/api/records/delivery';
import { cardShadow } from '@/styles/shadows';
import { em } from '@/styles/units';

const SLIDE_TIME = 250;

type Props = { point?: DeliveryPoint; children: (point: DeliveryPoint) => ReactNode };

/** A sheet without a backdrop, so the map stays usable. It slides out still showing its last point. */
export function PointSheet({ point, children }: Props) {
  const [last, setLast] = useState(point);
  // Setting state during render makes React render again at once, so a new point never appears
  // with the old content. The comparison stops the loop.
  if (point && point !== last) setLast(point);
  const lowered = useSharedValue(100);
  const isOpen = Boolean(point);

  useEffect(() => {
    lowered.set(withTiming(isOpen ? 0 : 100, { duration: SLIDE_TIME }));
    if (isOpen) return;
    const timer = setTimeout(() => setLast(undefined), SLIDE_TIME);
    // Reopening within the 250 ms cancels the clearing, which would otherwise empty an open sheet.
    return () => clearTimeout(timer);
  }, [isOpen, lowered]);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: `${lowered.get()}%` }] }));

  return <Animated.View style={[styles.sheet, slide]}>{last && children(last)}</Animated.View>;
}

const styles = StyleSheet.create({
  sheet: { ...cardShadow, position: 'absolute', left: 0, right: 0, bottom: 0, borderRadius: em(1) },
});
