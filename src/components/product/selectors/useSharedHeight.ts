import { useState } from 'react';
import { modalStyles } from '@/components/modals/modalStyles';

const SCROLLS_TO_EXPAND = 2;

type Room = { footers: number; hasButtons: boolean };

/** How several option lists share one sheet, which grows to its full height once the shopper scrolls them. */
export function useSharedHeight(lists: (readonly unknown[])[], { footers, hasButtons }: Room) {
  const [scrolls, setScrolls] = useState(0);
  const { wrapper_long, wrapper_full, no_footer } = modalStyles.modal;
  const count = lists.filter((list) => list.length > 0).length;
  const full = scrolls >= SCROLLS_TO_EXPAND;

  return {
    sheetStyle: [count > 1 && wrapper_long, full && wrapper_full, !hasButtons && no_footer],
    listProps: {
      count,
      fullCount: lists.flat().length,
      footers,
      globalFooterHeight: hasButtons ? undefined : no_footer.paddingBottom,
      full,
      onScroll: () => setScrolls((seen) => Math.min(seen + 1, SCROLLS_TO_EXPAND)),
    },
  };
}
