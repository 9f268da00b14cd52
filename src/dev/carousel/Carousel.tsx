/*
 * Draws a row of slides around an active place and moves them by dragging, dots or a timer. One
 * animated position drives everything: a drag sets it directly, and moveTo springs it to the
 * chosen place. Each slide gets its distance from that position, from which the motion function
 * works out its look. Places are whole numbers that may run past the slide count when looping, and
 * they are folded back to an index only for drawing.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, Pressable, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { cancelPress } from '@/platform/cancelPress/cancelPress';
import { palette } from '@/styles/palette';
import { vh, vw } from '@/styles/units';

export const SLIDE = { width: vw(75), height: vh(36) };

/** A slide's look by its distance from the active place: negative behind it, positive ahead. */
export type SlideMotion = (
  distance: Animated.AnimatedInterpolation<number>,
) => Animated.WithAnimatedValue<ViewStyle>;

export type CarouselProps = {
  count: number;
  renderSlide: (index: number, distance: Animated.AnimatedInterpolation<number>) => ReactNode;
  motion: SlideMotion;
  /**
   * Read at mounting only; a later change does not move the carousel.
   */
  first?: number;
  loop?: boolean;
  /**
   * Milliseconds. The first move comes after delay plus interval, so 500 and 3000 give 3500, and
   * later moves follow at each interval.
   */
  autoplay?: { delay: number; interval: number };
  dots?: boolean;
  /** A fling may pass several slides. */
  momentum?: boolean;
  alignLeft?: boolean;
  spring?: { friction: number; tension: number };
};

/** The places drawn around the active one, the farthest first so that it lies on top. */
const AROUND = [2, -2, 1, -1, 0];

export function Carousel({
  count,
  renderSlide,
  motion,
  first = 0,
  loop,
  autoplay,
  dots,
  momentum,
  alignLeft,
  spring,
}: CarouselProps) {
  const [position] = useState(() => new Animated.Value(first));
  const [active, setActive] = useState(first);
  // The second remainder handles negative places: with 6 slides, place -1 gives (-1 + 6) % 6 = 5,
  // the last slide.
  const indexAt = (place: number) => ((place % count) + count) % count;

  function moveTo(wanted: number) {
    // Without looping the target stays between the first and last slide, so autoplay rests at the
    // end.
    const toValue = loop ? wanted : Math.min(Math.max(wanted, 0), count - 1);
    setActive(toValue);
    // A given spring replaces the bounciness, because Animated refuses friction and tension
    // together with it.
    Animated.spring(position, { toValue, useNativeDriver: false, ...(spring ?? { bounciness: 0 }) }).start();
  }

  // Reads the active place of the latest render, so the timer need not restart after each move.
  const advance = useEffectEvent(() => moveTo(active + 1));
  // The effect depends on the autoplay object itself; passing a new object on each render would
  // keep restarting the wait.
  useEffect(() => {
    if (!autoplay) return;
    // Each tick stores the next timer in the same variable, so the cleanup cancels whichever one
    // is pending.
    let timer = setTimeout(function tick() {
      advance();
      timer = setTimeout(tick, autoplay.interval);
    }, autoplay.delay + autoplay.interval);
    return () => clearTimeout(timer);
  }, [autoplay]);

  // Ten points of sideways movement are needed before the drag takes over. Dragging left by half a
  // slide width sets the position to active + 0.5.
  const pan = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-10, 10])
    .onUpdate(({ translationX }) => position.setValue(active - translationX / SLIDE.width))
    .onEnd(({ translationX, velocityX }) => {
      // Adds a quarter second of the final speed to the drag. With a width of 300, a drag of -60
      // at speed -2400 gives 660 / 300 = 2.2, so 2 slides with momentum and 1 without. A result of
      // 0 springs back to the active place.
      const slides = Math.round(-(translationX + velocityX * 0.25) / SLIDE.width);
      cancelPress();
      moveTo(active + (momentum ? slides : Math.sign(slides)));
    });

  // Without looping, places outside the real indexes are dropped: at place 0 only 2, 1 and 0
  // remain.
  const places = AROUND.map((step) => active + step).filter((place) => loop || indexAt(place) === place);
  return (
    <>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <View style={{ height: SLIDE.height, marginVertical: 12, overflow: 'hidden' }}>
          {places.map((place) => {
            // Follows the position while it moves: 0 at the active place, 1 for the next one and
            // -1 for the previous one.
            const distance = Animated.subtract<number>(place, position);
            return (
              <Animated.View
                key={place}
                style={[
                  SLIDE,
                  { position: 'absolute', left: alignLeft ? 0 : (vw() - SLIDE.width) / 2 },
                  motion(distance),
                ]}
              >
                {renderSlide(indexAt(place), distance)}
              </Animated.View>
            );
          })}
        </View>
      </GestureDetector>
      {dots && (
        <View style={{ flexDirection: 'row', justifyContent: 'center' }}>
          {[...Array(count).keys()].map((index) => (
            <Pressable
              key={index}
              role="button"
              aria-label={`Slide ${index + 1}`}
              style={{ padding: 8 }}
              onPress={() => moveTo(active + index - indexAt(active))}
            >
              <View
                style={{
                  width: 8,
                  height: 8,
                  borderRadius: 4,
                  backgroundColor: palette.white,
                  opacity: index === indexAt(active) ? 1 : 0.4,
                }}
              />
            </Pressable>
          ))}
        </View>
      )}
    </>
  );
}
