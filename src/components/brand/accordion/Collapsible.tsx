import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const DURATION = 250;

/** Slides its children open and shut, and holds them only while they show. */
export function Collapsible({ open, children }: { open: boolean; children: ReactNode }) {
  const [settled, setSettled] = useState(open);
  const progress = useSharedValue(open ? 1 : 0);
  const contentHeight = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(open ? 1 : 0, { duration: DURATION }));
    const timer = setTimeout(() => setSettled(open), DURATION);
    return () => clearTimeout(timer);
  }, [open, progress]);

  const sliding = useAnimatedStyle(() => ({ height: progress.get() * contentHeight.get() }));

  if (!open && !settled) return null;
  // While it slides, an empty box gives the height; at rest the content does, so that it may grow later.
  const isSliding = open !== settled;
  return (
    <View style={{ overflow: 'hidden' }}>
      {isSliding && <Animated.View style={sliding} />}
      <View
        style={isSliding && { position: 'absolute', top: 0, left: 0, right: 0 }}
        onLayout={({ nativeEvent }) => contentHeight.set(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </View>
  );
}
