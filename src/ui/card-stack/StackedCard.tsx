/*
 * Places one card of the stack from its distance to the top card and from the shared drag values.
 * The work runs in worklets on the UI thread, so cards follow the finger without a React render.
 * Sideways drags move, turn, fade and tint the top card; downward drags spread the visible cards.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withSpring,
} from 'react-native-reanimated';
import { css } from '@/styles/css';
import { screen } from '@/styles/units';

const VISIBLE_CARDS = 3;
const GAP = 10;
const { width, height } = screen;

type Props = PropsWithChildren<{
  index: number;
  /** The index of the top card, as the UI thread knows it. */
  top: SharedValue<number>;
  total: number;
  isTop: boolean;
  dragX: SharedValue<number>;
  dragY: SharedValue<number>;
}>;

export function StackedCard({ index, top, total, isTop, dragX, dragY, children }: Props) {
  // Cards rest 10 apart: 0, 10, 20, and 30 for those further back. When `top` rises, each
  // remaining card springs to its new place.
  const rest = useDerivedValue(() => withSpring(GAP * Math.min(index - top.get(), VISIBLE_CARDS)));
  const x = useDerivedValue(() => (index === top.get() ? dragX.get() : 0));

  const motion = useAnimatedStyle(() => {
    const place = index - top.get();
    const visible = Math.min(VISIBLE_CARDS, total - top.get());
    // Hides a thrown card as soon as `top` passes it, before React removes it, and also the cards
    // too deep to be seen.
    if (place < 0 || place >= visible) return { opacity: 0, transform: [{ translateY: rest.get() }] };
    // Card 2 waits for a drag of 20 before it moves. Staying below `height` keeps the input range
    // of the interpolation rising.
    const slack = Math.min(GAP * index, height - 1);
    // At a height of 900 with three visible cards, the first three may travel 870, 560 and 250, so
    // the front card goes furthest and the others fan out behind it.
    const farthest = (height / visible) * (visible - place) - GAP * visible - slack;
    return {
      opacity: interpolate(Math.abs(x.get()), [0, width], [1, 0.5]),
      transform: [
        { translateX: x.get() },
        { translateY: rest.get() + interpolate(dragY.get(), [slack, height], [0, farthest], 'clamp') },
        { rotate: `${(60 * x.get()) / width}deg` },
      ],
    };
  });
  // No tint shows within a quarter of the width; it then grows to full strength at half, the
  // distance at which `Swipe` throws the card.
  const tint = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      x.get(),
      [-width / 2, -width / 4, width / 4, width / 2],
      ['#ff000066', '#ff000000', '#00ff0000', '#00ff0066'],
    ),
  }));

  return (
    <Animated.View
      aria-hidden={!isTop}
      style={[css.swipe.card, isTop && styles.top, { zIndex: total - index + 1 }, motion]}
    >
      {children}
      <Animated.View style={[styles.tint, tint]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // In the flow, so that the stack is as high as its top card.
  top: { position: 'relative', marginBottom: GAP * VISIBLE_CARDS },
  tint: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
