/*
 * Slides its content up into place while fading it in, with one shared value driving both. The
 * module-level flag outlives the component, so a later mount starts at the end position and shows
 * no movement.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { vh } from '@/styles/units';
import { setGlobalMe } from '@/utils/log/debug';

const DURATION = 800;
const RISE = vh(25);

let hasPlayed = false;

/** Its content rises and fades in, the first time in a run of the app only. */
export function EntryAnimation({ children }: PropsWithChildren) {
  const progress = useSharedValue(hasPlayed ? 1 : 0);
  // At progress 0.5 the content is half opaque and still half of `RISE` below its place; at 1 the
  // shift is 0.
  const motion = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ translateY: (1 - progress.get()) * RISE }],
  }));

  useEffect(() => {
    hasPlayed = true;
    progress.set(withTiming(1, { duration: DURATION, easing: Easing.out(Easing.exp) }));
    setGlobalMe(progress, 'h_anim');
  }, [progress]);

  return (
    <View style={styles.ground}>
      <Animated.View style={[css.flex1, motion]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ ground: { flex: 1, overflow: 'hidden', backgroundColor: palette.white } });
