/*
 * Draws a two-thumb slider and turns drags and accessibility actions into new value pairs. Both
 * routes go through change, which asks moveThumb for the permitted pair, stores it and reports it.
 * A ref holds the drag in progress, which also keeps incoming values from moving the thumbs under
 * the finger.
 */
import { clamp } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { _ } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { centered, square } from '@/styles/fragments';
import { moveThumb, type Range, type Scale, type Thumb } from './rangeValues';

export type RangeTrackProps = Scale & {
  /** A new pair moves the thumbs, unless one is being dragged. */
  values: Range;
  sliderLength: number;
  onValuesChangeStart?: () => void;
  onValuesChange?: (values: Range) => void;
  onValuesChangeFinish?: (values: Range) => void;
};

/**
 * The holder is wider than the track by this size, which leaves half a touch area beyond each end,
 * so a thumb's centre can sit exactly on the track's end.
 */
const TOUCH_SIZE = 44;
const THUMBS = [0, 1] as const;
const LABELS = ['range_slider.lower', 'range_slider.upper'] as const;
const { wrapper, track, marker } = css.range_slider;

/** A track with two thumbs. They move in steps, so they are drawn from state rather than animated. */
export function RangeTrack(props: RangeTrackProps) {
  const { min, max, step, sliderLength } = props;
  // Split into numbers so that the effect below compares values; a caller may build a new array on
  // each render without resetting the thumbs.
  const [givenLower, givenUpper] = props.values;
  const [values, setValues] = useState(props.values);
  const [pressed, setPressed] = useState<Thumb>();
  // Here from is the pair at the start of the drag and now is the latest pair. A ref lets each
  // gesture event read the newest pair without waiting for a render.
  const drag = useRef<{ from: Range; now: Range }>(null);

  useEffect(() => {
    if (!drag.current) setValues([givenLower, givenUpper]);
  }, [givenLower, givenUpper]);
  useDebugName('multislider', { values, setValues });

  const span = max - min;
  // Maps a value to pixels: on a scale of 50 to 250 with a length of 300, the value 100 lies at
  // 75. When min equals max there is nothing to divide by, so the thumbs stand at the two ends.
  const placeOf = (thumb: Thumb) =>
    (span > 0 ? clamp((values[thumb] - min) / span, 0, 1) : thumb) * sliderLength;

  // Returns the pair that now holds. When the thumb stays on its step, the old pair comes back and
  // neither state nor owner hears of it, so small finger movements cause no renders.
  function change(before: Range, thumb: Thumb, value: number) {
    const next = moveThumb(before, thumb, value, props);
    if (next[thumb] === before[thumb]) return before;
    setValues(next);
    props.onValuesChange?.(next);
    return next;
  }

  const dragOf = (thumb: Thumb) =>
    Gesture.Pan()
      .runOnJS(true)
      .minDistance(0)
      .onBegin(() => {
        drag.current = { from: values, now: values };
        setPressed(thumb);
        props.onValuesChangeStart?.();
      })
      .onUpdate(({ translationX }) => {
        if (!drag.current) return;
        // The translation counts from the start of the drag, so it is added to from; adding it to
        // now would count earlier movement again. With a span of 200 and a length of 300, moving
        // 30 pixels adds 20 before rounding to a step.
        const { from, now } = drag.current;
        drag.current.now = change(now, thumb, from[thumb] + (translationX / sliderLength) * span);
      })
      .onFinalize(() => {
        // The last pair is read before the ref is emptied, since the finish callback needs it.
        const final = drag.current?.now;
        drag.current = null;
        setPressed(undefined);
        if (final) props.onValuesChangeFinish?.(final);
      });

  // An accessibility action has no drag phase, so it reports a finish at once, even when the thumb
  // could not move.
  function nudge(thumb: Thumb, steps: number) {
    const next = change(values, thumb, values[thumb] + steps * step);
    props.onValuesChangeFinish?.(next);
  }

  // Of two thumbs close together, the one with room to move must be the one that can be grabbed.
  const upperMost = placeOf(0) > sliderLength / 2 ? 0 : 1;

  return (
    <View style={[wrapper, styles.holder]}>
      <View style={[styles.length, { width: sliderLength + TOUCH_SIZE }]}>
        <View style={[track.both, track.unselected, { width: sliderLength }]}>
          <View
            style={[
              track.both,
              track.selected,
              { left: placeOf(0), width: Math.max(placeOf(1) - placeOf(0), 0) },
            ]}
          />
        </View>
        {THUMBS.map((thumb) => (
          <GestureDetector key={thumb} gesture={dragOf(thumb)}>
            <View
              accessible
              collapsable={false}
              role="slider"
              aria-label={_(LABELS[thumb])}
              aria-valuemin={min}
              aria-valuemax={max}
              aria-valuenow={values[thumb]}
              accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
              onAccessibilityAction={({ nativeEvent }) =>
                nudge(thumb, nativeEvent.actionName === 'increment' ? 1 : -1)
              }
              style={[styles.thumb, { left: placeOf(thumb), zIndex: thumb === upperMost ? 2 : 1 }]}
            >
              <View style={[marker.inner, pressed === thumb && marker.active]} />
            </View>
          </GestureDetector>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { height: TOUCH_SIZE },
  length: { ...centered, height: TOUCH_SIZE },
  thumb: { ...centered, ...square(TOUCH_SIZE), position: 'absolute', top: 0 },
});
