/*
 * Draws a ring of small bars around the centre of a square as wide as the notification picture,
 * all driven by the one animated value the caller passes in.
 */
import { range } from 'es-toolkit';
import { Animated, StyleSheet, View } from 'react-native';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';

const SPARKS = 18;
const SIDE = css.notifications.img.width;

/** Sparks that fly out from the picture as `progress` goes from 0 to 1. */
export function Explosion({ progress }: { progress: Animated.Value }) {
  // The sparks appear in the first tenth, stay solid until 0.6 and fade out by the end.
  const opacity = progress.interpolate({ inputRange: [0, 0.1, 0.6, 1], outputRange: [0, 1, 1, 0] });
  return (
    <View style={styles.area}>
      {range(SPARKS).map((spark) => {
        // Neighbours get three different reaches, 0.3, 0.44 and 0.58 of the side, so that the ends
        // do not form a plain circle.
        const reach = SIDE * (0.3 + (spark % 3) * 0.14);
        // Four fifths of the way is covered by 0.4 of the progress, so the sparks start fast and
        // then drift.
        const translateX = progress.interpolate({
          inputRange: [0, 0.4, 1],
          outputRange: [0, reach * 0.8, reach],
        });
        // The rotation has to come first: translateX then runs along the turned axis. Spark 1
        // flies out at 20 degrees and spark 9 at 180; in the other order they would all move
        // sideways.
        const transform = [{ rotate: `${(spark * 360) / SPARKS}deg` }, { translateX }];
        return <Animated.View key={spark} style={[styles.spark, { opacity, transform }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    width: SIDE,
    height: SIDE,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  spark: { position: 'absolute', width: 7, height: 2, borderRadius: 1, backgroundColor: colors.black },
});
