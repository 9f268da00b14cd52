/*
 * Slides content up into place and down out of sight, and reports the end of each move. A change
 * of `isVisible` stops the running slide and starts the next from wherever the offset stands, so a
 * sheet closed halfway up does not jump.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { vh } from '@/styles/units';

/** Lets the content lay itself out before it moves. */
const SLIDE_IN_DELAY = 100;

type Props = ViewProps & {
  isVisible: boolean;
  /** Off, the content stands still. */
  swipeEnabled: boolean;
  /** The content has been dragged away already, so there is nothing left to slide out. */
  immediately: boolean;
  duration?: number;
  getContentHeight: () => number;
  onSlideInComplete: () => void;
  onSlideOutComplete: () => void;
};

export function AnimatedModalContent({
  isVisible,
  swipeEnabled,
  immediately,
  duration = 300,
  getContentHeight,
  onSlideInComplete,
  onSlideOutComplete,
  style,
  ...props
}: Props) {
  const [offset] = useState(() => new Animated.Value(swipeEnabled ? vh() : 0));
  // As effect events these read the latest props, so new callbacks do not restart the slide.
  const complete = useEffectEvent(() => (isVisible ? onSlideInComplete() : onSlideOutComplete()));
  const hiddenOffset = useEffectEvent(getContentHeight);

  useEffect(() => {
    // Without the slide neither completion callback is called.
    if (!swipeEnabled) return;
    if (immediately) {
      // The report waits for a timer, which the cleanup cancels if the inputs change first.
      const timer = setTimeout(complete);
      return () => clearTimeout(timer);
    }
    let isCurrent = true;
    const slide = Animated.timing(offset, {
      toValue: isVisible ? 0 : hiddenOffset(),
      delay: isVisible ? SLIDE_IN_DELAY : 0,
      duration,
      easing: isVisible ? Easing.out(Easing.cubic) : Easing.inOut(Easing.quad),
      useNativeDriver,
    });
    slide.start(() => isCurrent && complete());
    return () => {
      // Stopping a slide also runs its `start` callback, so the flag must fall first, or an
      // interrupted slide would count as complete.
      isCurrent = false;
      slide.stop();
    };
  }, [isVisible, swipeEnabled, immediately, duration, offset]);

  return <Animated.View {...props} style={[style, { transform: [{ translateY: offset }] }]} />;
}
