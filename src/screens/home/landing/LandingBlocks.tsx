/*
 * Draws a landing page's blocks in a scroll view, where sticky tab blocks are split into a header
 * and a content part. The chosen tab is held here, as the two parts are siblings and must show the
 * same one.
 */
import { useState } from 'react';
import type { HomeBlock } from '@/api/records/page';
import { HomeItem } from '@/components/home/HomeItem';
import { pageSpacing } from '@/components/home/pageSpacing';
import { LandingPageTabsContent, LandingPageTabsHeader } from '@/components/home/tabs/LandingPageTabs';
import { useAppStore } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { token } from '@/utils/secrets/tokens';
import { isSticky, stickyHeaderIndices } from './landingLoader';

type Props = { items: HomeBlock[]; onRefresh: (done: () => void) => unknown };

export function LandingBlocks({ items, onRefresh }: Props) {
  const store = useAppStore();
  // Read once, so a later change of the default category does not alter a page already open.
  const [cat_id] = useState(() => selectDefaultCategory(store.getState()));
  const [tab_indexes, setTabIndexes] = useState<Record<string, number>>({});

  function renderBlock(block: HomeBlock, position: number) {
    if (block.lay !== 'tabs' || !isSticky(block))
      return (
        <HomeItem
          key={position}
          data={block}
          defaultCategory={cat_id}
          isFirst={position === 0}
          {...pageSpacing}
        />
      );

    // The key comes from the tabs' content, so the chosen tab survives a refresh that leaves them
    // unchanged; changed tabs start again at 0.
    const tabsKey = token(JSON.stringify(block.tabs));
    const shown = { tabs: block.tabs, scrollable: block.scrollable, index: tab_indexes[tabsKey] ?? 0 };
    const updateTabIndex = (index: number) => setTabIndexes((known) => ({ ...known, [tabsKey]: index }));
    // Both parts must be direct children of the scroll view for the header to stick. The block
    // then takes two places: at position 2 it fills children 2 and 3, and the next block becomes
    // child 4, which the sticky indices have to allow for.
    return [
      <LandingPageTabsHeader key={`${position}-header`} {...shown} updateIndex={updateTabIndex} />,
      <LandingPageTabsContent key={`${position}-content`} {...shown} Block={HomeItem} />,
    ];
  }

  return (
    <ScreenViewScroll full stickyHeaderIndices={stickyHeaderIndices(items)} onRefresh={onRefresh}>
      {items.flatMap(renderBlock)}
    </ScreenViewScroll>
  );
}
