/*
 * Tries out gestures and a sheet: three shapes can be dragged around, and a button switches the
 * bottom sheet between two heights. Each shape owns its shared values, so dragging one leaves the
 * others alone. The sheet is a plain view whose height comes from React state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { DevAction } from '@/dev/controls';
import { centered, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { ScreenView } from '@/ui/screen/ScreenView';

const SIZE = 100;
const SNAP_POINTS = ['25%', '50%'] as const;

function Shape({ height = SIZE }: { height?: number }) {
  const isPressed = useSharedValue(false);
  const offset = useSharedValue({ x: 0, y: 0 });
  // Where the last drag left the shape. A pan reports its translation from its own start, so this
  // is added to it: resting at x 40, a drag of 25 gives 65, and a following drag of -10 gives 55.
  // Without it the shape would jump back to its origin on each new drag.
  const rest = useSharedValue({ x: 0, y: 0 });

  const pan = Gesture.Pan()
    .onBegin(() => isPressed.set(true))
    .onUpdate(({ translationX, translationY }) =>
      offset.set({ x: rest.get().x + translationX, y: rest.get().y + translationY }),
    )
    .onEnd(() => rest.set(offset.get()))
    .onFinalize(() => isPressed.set(false));

  // Translations come before the scale so that the 1.2 enlargement does not stretch the distance
  // moved.
  const motion = useAnimatedStyle(() => ({
    backgroundColor: isPressed.get() ? 'limegreen' : 'orange',
    transform: [
      { translateX: offset.get().x },
      { translateY: offset.get().y },
      { scale: withSpring(isPressed.get() ? 1.2 : 1) },
    ],
  }));

  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[styles.shape, { height }, motion]} />
    </GestureDetector>
  );
}

export function GestureModalTestScreen() {
  // Starts at '50%'; a press computes (1 + 1) % 2 = 0 and gives '25%', and the next goes back.
  const [snap, setSnap] = useState(1);
  return (
    <ScreenView full>
      <View style={[styles.sheet, { height: SNAP_POINTS[snap] }]}>
        <OstrelTextTranslated>Awesome 🎉</OstrelTextTranslated>
      </View>
      <DevAction title="Present Modal" onPress={() => setSnap((snap + 1) % SNAP_POINTS.length)} />
      <View style={styles.shapes}>
        <Shape height={3 * SIZE} />
        <Shape />
        <Shape />
      </View>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  shapes: { flexDirection: 'row', justifyContent: 'space-evenly' },
  shape: { width: SIZE, borderRadius: SIZE / 2 },
  sheet: {
    ...centered,
    ...topLine(palette.light),
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    backgroundColor: palette.ultra_light,
  },
});
