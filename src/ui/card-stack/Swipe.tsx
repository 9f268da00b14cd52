/*
 * Runs a card stack in which a pan gesture moves the top card and either throws it out or lets it
 * spring back. The position is kept twice: `top` on the UI thread, for motion without delay, and
 * `thrown.count` in React, which decides what is rendered. A finished throw raises `top` first,
 * then `onThrown` brings React up to date and tells the caller.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { cancelPress } from '@/platform/cancelPress/cancelPress';
import { screen } from '@/styles/units';
import { Text } from '@/ui/text/Text';
import { StackedCard } from './StackedCard';

type Props<Item> = {
  /** A new list starts again at the first card. */
  data?: readonly Item[];
  renderCard: (item: Item, index: number) => ReactNode;
  onSwipeRight?: (item: Item) => void;
  onSwipeLeft?: (item: Item) => void;
  renderNoMoreCards?: () => ReactNode;
  /**
   * The field whose value keys a card, which should be unique in the list. The index stands in
   * when it is null or undefined.
   */
  idKey?: string;
};

/**
 * One constant for all renders: a fresh [] as default would differ from `thrown.data` each time
 * and reset the state without end.
 */
const NO_ITEMS: readonly never[] = [];
const { width } = screen;

/** A stack of cards that the user throws to the left or the right. */
export function Swipe<Item extends Record<string, unknown>>({
  data = NO_ITEMS,
  idKey = 'id',
  ...props
}: Props<Item>) {
  const [thrown, setThrown] = useState({ data, count: 0 });
  // Set during render, so React starts over with the new list at once instead of first showing it
  // at the old count.
  if (thrown.data !== data) setThrown({ data, count: 0 });
  const top = useSharedValue(0);
  const dragX = useSharedValue(0);
  const dragY = useSharedValue(0);
  // True while a thrown card flies out, so that a second drag cannot move it or throw it again.
  const flying = useSharedValue(false);
  // After a throw both sides already agree; this matters for a new list, when `top` must go back
  // to 0.
  useEffect(() => top.set(thrown.count), [top, thrown]);

  function onThrown(toRight: boolean) {
    const item = data[thrown.count];
    setThrown({ data, count: thrown.count + 1 });
    if (item) (toRight ? props.onSwipeRight : props.onSwipeLeft)?.(item);
  }

  const pan = Gesture.Pan()
    .onUpdate(({ translationX, translationY }) => {
      if (flying.get()) return;
      dragX.set(translationX);
      dragY.set(translationY);
    })
    .onEnd(({ translationX }, lifted) => {
      scheduleOnRN(cancelPress);
      if (flying.get()) return;
      dragY.set(withSpring(0));
      // On a window 400 wide, a drag of 200 springs back and 201 throws. A gesture that was
      // cancelled rather than lifted also springs back.
      if (!lifted || Math.abs(translationX) <= width / 2) return dragX.set(withSpring(0));
      flying.set(true);
      dragX.set(
        withTiming(Math.sign(translationX) * 1.5 * width, { duration: 250 }, (finished) => {
          if (!finished) return;
          // `top` and `dragX` change in the same callback, so the next card becomes the top one at
          // 0 rather than where the thrown card ended.
          top.set(top.get() + 1);
          dragX.set(0);
          flying.set(false);
          scheduleOnRN(onThrown, translationX > 0);
        }),
      );
    });

  // Stays below the hooks, which must run on every render. An empty list ends here at once, and a
  // `renderNoMoreCards` that returns null gets the default text.
  if (thrown.count >= data.length) return props.renderNoMoreCards?.() ?? <Text>swipe.no_more_cards</Text>;
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false}>
        {data.map(
          (item, index) =>
            index >= thrown.count && (
              <StackedCard
                key={String(item[idKey] ?? index)}
                {...{ index, top, dragX, dragY }}
                total={data.length}
                isTop={index === thrown.count}
              >
                {props.renderCard(item, index)}
              </StackedCard>
            ),
        )}
      </View>
    </GestureDetector>
  );
}
