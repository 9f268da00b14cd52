/*
 * Turns pinch, double-tap and drag gestures into one animated style for a picture centred on the
 * screen. The gestures share a scale and an x/y shift from the middle, which the style reads on
 * the UI thread. React state learns only whether the picture is enlarged, and that in turn enables
 * dragging.
 */
import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { screen } from '@/styles/units';

const DOUBLE_TAP_SCALE = 2.5;
const MAX_SCALE = 6;
const { width, height } = screen;

/** Keeps an enlarged picture from being moved off the screen's edge. */
function held(shift: number, scale: number, size: number) {
  'worklet';
  // Half of what sticks out: at scale 2.5 and size 400, the shift may reach 300 either way. At
  // scale 1 it is 0, so the picture returns to the middle.
  const room = ((scale - 1) * size) / 2;
  return clamp(shift, -room, room);
}

/** Pinching, double-tapping and moving a full-screen picture. The point under the fingers stays there. */
export function useZoom() {
  const [isZoomed, setZoomed] = useState(false);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  function zoomedAt(target: number, pointX: number, pointY: number) {
    'worklet';
    // Reads the current scale and shift, so it must run before they are set. A tap 100 right of
    // the middle, going from scale 1 to 2.5 with no shift, gives 100 - 100 * 2.5 = -150.
    const growth = target / scale.get();
    const [fromMiddleX, fromMiddleY] = [pointX - width / 2, pointY - height / 2];
    return {
      x: held(fromMiddleX - (fromMiddleX - x.get()) * growth, target, width),
      y: held(fromMiddleY - (fromMiddleY - y.get()) * growth, target, height),
    };
  }

  const pinch = Gesture.Pinch()
    .onChange(({ scaleChange, focalX, focalY }) => {
      const target = clamp(scale.get() * scaleChange, 1, MAX_SCALE);
      const shift = zoomedAt(target, focalX, focalY);
      x.set(shift.x);
      y.set(shift.y);
      scale.set(target);
    })
    .onEnd(() => scheduleOnRN(setZoomed, scale.get() > 1));

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(24)
    .onStart((tap) => {
      const target = scale.get() > 1 ? 1 : DOUBLE_TAP_SCALE;
      const shift = zoomedAt(target, tap.x, tap.y);
      x.set(withTiming(shift.x));
      y.set(withTiming(shift.y));
      scale.set(withTiming(target));
      scheduleOnRN(setZoomed, target > 1);
    });

  // Disabled at scale 1, where there is no room to move.
  const move = Gesture.Pan()
    .enabled(isZoomed)
    .minDistance(4)
    .onChange(({ changeX, changeY }) => {
      x.set(held(x.get() + changeX, scale.get(), width));
      y.set(held(y.get() + changeY, scale.get(), height));
    });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));

  return { isZoomed, style, gesture: Gesture.Simultaneous(pinch, doubleTap, move) };
}
