/*
 * Connects the snapping logic to a React Native scroll view. Scroll events go through
 * `withVelocity`, which adds the speed, and on to the snapping as an offset and a vertical
 * movement; the snapping answers by scrolling through the ref or by setting `isAtDesigners`.
 */
import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { designers_offset } from '@/screens/streetwear/widgets/SWCStyles';
import { ExtendedEvent, type WithVelocity } from '@/utils/react/scrollVelocity';
import { createSnapping } from './snapping';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** The props that make a scroll view snap, and whether it has come to the designers. */
export function useSnapping() {
  const ref = useRef<ScrollViewHandle>(null);
  const [isAtDesigners, showTopBar] = useState(false);

  // The initializer runs once per mount, so the last percentage, direction and timer survive
  // re-renders and the handlers keep their identity.
  const [{ stop, handlers }] = useState(() => {
    const scrollTo = (y: number) => ref.current?.scrollTo({ y, animated: true });
    const snapping = createSnapping({ offset: designers_offset, scrollTo, showTopBar });
    const withVelocity = ExtendedEvent();
    const on = (handler: (y: number, dy: number) => void) =>
      withVelocity<ScrollEvent, [], void>(({ nativeEvent }: WithVelocity<ScrollEvent>) =>
        handler(nativeEvent.contentOffset.y, nativeEvent.scrollVelocity.dy),
      );
    return {
      stop: snapping.stop,
      handlers: {
        onScroll: on(snapping.handleScroll),
        onScrollEndDrag: on(snapping.handleScrollEnd),
        onMomentumScrollEnd: on(snapping.handleScrollMomentumEnd),
      },
    };
  });
  // Clears a snap still waiting when the screen unmounts.
  useEffect(() => stop, [stop]);

  return { isAtDesigners, scrollProps: { ref, scrollEventThrottle: 16, ...handlers } };
}
