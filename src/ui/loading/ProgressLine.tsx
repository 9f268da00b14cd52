/*
 * Slides a dark runner along a thin line from left to right, again and again, as a sign of
 * loading. One animated value drives it: created once per mount, looped by the effect and read by
 * the runner's transform.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { _ } from '@/i18n/translate';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { DEBUG } from '@/utils/log/debug';

const TRACK = vw(30);
const RUNNER = vw(10);

export function ProgressLine() {
  // The runner starts its own width left of the track and ends at `TRACK`, just past the right
  // edge. The track clips both positions, so the jump back at each new loop is not seen.
  const [translateX] = useState(() => new Animated.Value(-RUNNER));

  useEffect(() => {
    const run = Animated.loop(
      Animated.timing(translateX, {
        toValue: TRACK,
        duration: 1000,
        easing: Easing.linear,
        useNativeDriver,
      }),
    );
    run.start();
    return () => run.stop();
  }, [translateX]);

  return (
    <View role="progressbar" aria-label={_('app.loading')} style={styles.track}>
      <Animated.View style={[styles.runner, { transform: [{ translateX }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: 'absolute',
    bottom: em(DEBUG ? 10 : 7),
    left: vw(35),
    width: TRACK,
    height: 1,
    overflow: 'hidden',
    backgroundColor: palette.light,
  },
  runner: { width: RUNNER, height: 1, backgroundColor: palette.black },
});
