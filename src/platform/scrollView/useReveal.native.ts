import { createContext, type RefObject, use, useCallback } from 'react';
import type { Reveal, ScrollViewHandle } from './types';

/** The nearest scroll view that moves up and down. */
export const EnclosingScrollView = createContext<RefObject<ScrollViewHandle | null> | undefined>(undefined);

export function useReveal(): Reveal {
  const enclosing = use(EnclosingScrollView);
  return useCallback(
    (element) => {
      const view = enclosing?.current;
      const frame = view?.getNativeScrollRef();
      if (!view || !frame || !element) return;
      frame.measureInWindow((_frameX, frameTop, _frameWidth, frameHeight) =>
        element.measureInWindow((_x, top, _width, height) => {
          if (top >= frameTop && top + height <= frameTop + frameHeight) return;
          // Measured against the scroll view, a layout is a place in its content, however far that is scrolled.
          element.measureLayout(frame, (_left, y) => view.scrollTo({ y, animated: true }));
        }),
      );
    },
    [enclosing],
  );
}
