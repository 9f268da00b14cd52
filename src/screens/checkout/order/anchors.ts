import { createRef, type RefObject } from 'react';
import type { View } from 'react-native';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import type { CardName } from './model/checks';

type AnchorName = CardName | 'top' | 'giftCards' | 'methods';

/** Places to scroll to. They are measured when needed, as a card moves whenever one above it grows. */
export function createAnchors() {
  const views = new Map<AnchorName, RefObject<View | null>>();
  let scrollView: ScrollViewHandle | null = null;

  function at(name: AnchorName) {
    const view = views.get(name) ?? createRef<View>();
    views.set(name, view);
    return view;
  }

  return {
    at,

    attach(handle: ScrollViewHandle | null) {
      scrollView = handle;
    },

    /** Waits a frame, for what the caller has just shown or hidden. */
    scrollTo(name: AnchorName) {
      requestAnimationFrame(() =>
        at('top').current?.measureInWindow((_x, top) =>
          at(name).current?.measureInWindow((_x, y) =>
            scrollView?.scrollTo({ y: Math.max(0, y - top), animated: true }),
          ),
        ),
      );
    },
  };
}

export type Anchors = ReturnType<typeof createAnchors>;
