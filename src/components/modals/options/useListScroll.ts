import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ROW_HEIGHT } from '@/components/modals/modalStyles';
import type { FlatListHandle } from '@/platform/scrollView/FlatList';
import type { ScrollViewHandle } from '@/platform/scrollView/types';

const CENTRING_DELAY = 250;

type Inputs = {
  /** The position of the row to centre on, or -1. */
  centredIndex: number;
  /** Hears the shopper's own scrolls of a list that has hidden rows. */
  onScroll?: () => void;
};

/** Centres a list on a row whenever its rows change, but not when the shopper merely chooses another. */
export function useListScroll<Option>(rows: readonly Option[], { centredIndex, onScroll }: Inputs) {
  const scrollView = useRef<ScrollViewHandle>(null);
  const flatList = useRef<FlatListHandle<Option>>(null);
  const heights = useRef({ visible: 0, content: 0 });
  const [isLaidOut, setIsLaidOut] = useState(false);

  const centre = useEffectEvent(() => {
    if (centredIndex < 0) return;
    const y = centredIndex * ROW_HEIGHT - (heights.current.visible - ROW_HEIGHT) / 2;
    if (y > 0) scrollView.current?.scrollTo({ y, animated: false });
    flatList.current?.scrollToIndex({ index: centredIndex, viewPosition: 0.5, animated: false });
  });

  useEffect(() => {
    if (!isLaidOut || rows.length === 0) return;
    const timer = setTimeout(() => centre(), CENTRING_DELAY);
    return () => clearTimeout(timer);
  }, [isLaidOut, rows]);

  const handlers = {
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      heights.current.visible = nativeEvent.layout.height;
      setIsLaidOut(true);
    },
    onContentSizeChange(_width: number, height: number) {
      heights.current.content = height;
    },
    // Not `onScroll`: that also hears the centring, however late a busy phone reports it.
    onScrollBeginDrag() {
      const { visible, content } = heights.current;
      if (visible > 0 && content > visible) onScroll?.();
    },
  };
  return { scrollView, flatList, handlers };
}
