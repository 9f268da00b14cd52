/*
 * Draws a row that slides sideways when its list enters or leaves editing. The last two values of
 * the history pick the animation and tell whether anything switched. A row that mounts on a switch
 * starts at the old offset and slides to the new one; without a switch the offset is set at once.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { setGlobalMe } from '@/utils/log/debug';
import { animations } from './animations';

type Props = Omit<ViewProps, 'style'> & {
  /** The values that the editing flag has had, oldest first. Only the last two count. */
  history?: readonly boolean[];
};

/** Shifts rows to the right while a list is being edited. */
export function AnimView({ history = [], children, ...props }: Props) {
  // Fewer than two values count as off and off, so nothing slides; [false, true] slides from 0 to
  // em(2).
  const [wasOn = false, isOn = false] = history.length < 2 ? [] : history.slice(-2);
  const { from, to, duration } = isOn ? animations.itemCheckIn : animations.itemCheckOut;
  const switched = wasOn !== isOn;
  const left = useSharedValue(switched ? from : to);
  const shift = useAnimatedStyle(() => ({ left: left.get() }));

  useEffect(() => {
    left.set(switched ? withTiming(to, { duration, easing: Easing.out(Easing.ease) }) : to);
    setGlobalMe({ switched, left }, 'animview');
  }, [left, switched, to, duration]);

  return (
    <Animated.View {...props} style={shift}>
      {children}
      {wasOn && !isOn && <View style={styles.cover} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -em(2.9),
    width: em(3),
    backgroundColor: palette.white,
  },
});
