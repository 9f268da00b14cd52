/*
 * Keeps its content mounted above the list and drives fade and movement from one animated number,
 * so the two cannot drift apart.
 */
import type { PropsWithChildren } from 'react';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { outOfReach } from '@/platform/os/outOfReach';
import { BAR_HEIGHT } from './ListHeaderBar';

const atTop = { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } as const;

/** Slides its content in over the top of the list. */
export function ListSnackbarHeader({ visible, children }: PropsWithChildren<{ visible: boolean }>) {
  // Runs from 0, hidden, to 1, shown. Halfway, at 0.5, the content is half opaque and sits half of
  // `BAR_HEIGHT` above its place.
  const presence = useDerivedValue(() => withTiming(visible ? 1 : 0, { duration: 300 }));
  const motion = useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: (presence.get() - 1) * BAR_HEIGHT }],
  }));

  return (
    <Animated.View
      {...outOfReach(!visible)}
      style={[atTop, { pointerEvents: visible ? 'auto' : 'none' }, motion]}
    >
      {children}
    </Animated.View>
  );
}
