import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { FastListHandle } from '@/components/brand/fast-list/FastList';
import { type ListLayout, restoreListPosition } from './listRules';

/** Follows the list's scroll position: past its header or not, and over a change of layout. */
export function useListScroll(lay: ListLayout) {
  const list = useRef<FastListHandle>(null);
  const offset = useRef(0);
  const headerHeight = useRef(0);
  const restoreTo = useRef(0);
  const [isPastHeader, setPastHeader] = useState(false);

  useLayoutEffect(() => {
    restoreTo.current = restoreListPosition(offset.current, lay, headerHeight.current);
  }, [lay]);

  function track(y: number) {
    offset.current = y;
    setPastHeader(headerHeight.current > 0 && y >= headerHeight.current - 1);
  }

  return {
    list,
    isPastHeader,
    handleScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      track(nativeEvent.contentOffset.y),
    onListHeaderLayout({ nativeEvent }: LayoutChangeEvent) {
      // A covered screen may report that it has no size.
      headerHeight.current = nativeEvent.layout.height || headerHeight.current;
    },
    /** The list is built anew for each layout, and can be moved only once it is drawn. */
    onListDrawn() {
      list.current?.scrollToOffset(restoreTo.current, false);
      track(restoreTo.current);
    },
  };
}
