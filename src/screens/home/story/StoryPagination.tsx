/*
 * Shows the position in a story as a row of bars and keeps the time of the current slide. The
 * moving fill and the timeout that reports the end are separate but get the same duration. A pause
 * runs the effect's cleanup, which adds up the time spent, and resuming starts both again for the
 * remainder.
 */
import { range } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import { em } from '@/styles/units';

type TimerProps = { color: string; milliseconds: number; paused: boolean; onTimeUp: () => void };

const BAR_OPACITY = 0.15;

/** Fills as the slide's time runs. After a pause the time runs on from where it was. */
function TimerFill({ color, milliseconds, paused, onTimeUp }: TimerProps) {
  const progress = useSharedValue(0);
  // A ref, because counting the time must neither draw again nor restart the effect.
  const elapsed = useRef(0);
  // Calls the latest onTimeUp without making it a dependency, so a new function from the parent
  // doesn't restart the timer.
  const finish = useEffectEvent(onTimeUp);

  useEffect(() => {
    if (paused) return;
    const startedAt = Date.now();
    // A slide of 6000 ms paused after 2000 has 4000 left. A late cleanup can count more than the
    // full time, hence the floor of 0.
    const duration = Math.max(0, milliseconds - elapsed.current);
    progress.set(withTiming(100, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }));
    const timer = setTimeout(() => finish(), duration);
    return () => {
      clearTimeout(timer);
      elapsed.current += Date.now() - startedAt;
      // Setting a plain value stops the animation and leaves the fill at its true share, such as a
      // third after 2000 of 6000 ms.
      progress.set(Math.min(100, (100 * elapsed.current) / milliseconds));
    };
  }, [paused, milliseconds, progress]);

  const width = useAnimatedStyle(() => ({ width: `${progress.get()}%` }));
  return <Animated.View testID="story-timer" style={[{ height: '100%', backgroundColor: color }, width]} />;
}

/** One bar per slide; the current slide's is its timer. */
export function StoryPagination({ index, total, ...timer }: TimerProps & { index: number; total: number }) {
  // The timer is mounted inside the current bar alone, so a change of slide starts a new one from
  // zero.
  return (
    <View accessible role="img" aria-label={_('pager.position', [index + 1, total])} style={styles.row}>
      {range(total).map((slide) => (
        <View key={slide} style={styles.bar}>
          <View style={[fill, { backgroundColor: timer.color, opacity: BAR_OPACITY }]} />
          {slide === index && <TimerFill {...timer} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    ...css.story.paginator,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: em(1),
    pointerEvents: 'none',
  },
  bar: { ...css.story.dot, flex: 1 },
});
