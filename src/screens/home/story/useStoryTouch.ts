/*
 * Turns raw touches on a slide into steps, and reports whether the story is being held. The
 * slide's handlers note when a touch began and, on release, pass its place and length to
 * stepOfTouch; the pager's drag handlers clear that start time, so a swipe does not also count as
 * a tap.
 */
import { useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { stepOfTouch } from './storyRules';

/** Tells a tap from a hold and a swipe. A slide's button takes its own touches first. */
export function useStoryTouch(onStep: (step: number) => void) {
  const [isTouched, setIsTouched] = useState(false);
  // Kept apart from isTouched: when the pager takes a touch over, the slide's responder ends and
  // clears its own flag, while the drag still holds the story.
  const [isDragged, setIsDragged] = useState(false);
  const touchedAt = useRef<number>(undefined);

  const slideHandlers: ViewProps = {
    onStartShouldSetResponder: () => true,
    onResponderGrant() {
      touchedAt.current = Date.now();
      setIsTouched(true);
    },
    onResponderRelease({ nativeEvent: { pageX, pageY } }) {
      setIsTouched(false);
      if (touchedAt.current === undefined) return;
      const step = stepOfTouch({ x: pageX, y: pageY, duration: Date.now() - touchedAt.current });
      if (step) onStep(step);
    },
    onResponderTerminate: () => setIsTouched(false),
  };

  const pagerHandlers = {
    onScrollBeginDrag() {
      touchedAt.current = undefined;
      setIsDragged(true);
    },
    onScrollEndDrag: () => setIsDragged(false),
  };

  return { isHeld: isTouched || isDragged, slideHandlers, pagerHandlers };
}
