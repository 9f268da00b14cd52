/*
 * Draws a landing page's tabs as a selector of titles above the blocks of the chosen tab. The
 * combined component owns the chosen index and passes it to both halves. The halves keep no index
 * themselves, so another parent can hold it and place them apart.
 */
import { type ComponentType, useMemo, useState } from 'react';
import { View } from 'react-native';
import { transform } from '@/api/answers/page';
import type { TabsBlock } from '@/api/records/page';
import { OstrelBackgroundSelector } from '@/components/brand/buttons/OstrelBackgroundSelector';
import type { HomeItemProps } from '@/components/home/block/types';
import { pageSpacing } from '@/components/home/pageSpacing';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

type Tabs = Pick<TabsBlock, 'tabs' | 'scrollable'>;

/** `HomeItem`, handed in because it draws tabs itself. */
type Renderer = { Block: ComponentType<HomeItemProps> };

/** A product block inside a tab shows only the products that it carries. */
const noProducts = () => undefined;

export function LandingPageTabsHeader({
  tabs,
  scrollable,
  index,
  updateIndex,
}: Tabs & { index: number; updateIndex: (index: number) => void }) {
  return (
    <View style={[css.lp_tabs.header.wrapper, !scrollable && css.view_pad]}>
      <OstrelBackgroundSelector
        skin="switch_light"
        data={tabs.map(({ title = '' }, key) => ({ key, title }))}
        index={index}
        scrollable={Boolean(scrollable)}
        containerStyle={scrollable ? { paddingHorizontal: em(1) } : { width: '100%' }}
        onPress={(chosen) => updateIndex(chosen)}
      />
    </View>
  );
}

export function LandingPageTabsContent({ tabs, index, Block }: Tabs & Renderer & { index: number }) {
  const elements = tabs[index]?.content;
  // A change of `content` is what runs the transform again, so redrawing the same tab reuses its
  // items. An index without a tab leaves `elements` undefined.
  const { items } = useMemo(() => transform({ lp: { elements } }, 'V2', 'lp'), [elements]);
  // Blocks are keyed by position alone, so the index as key remounts them all on a change of tab.
  // Without it, block 0 of one tab could keep its state as block 0 of the next.
  return (
    <View key={index} role="tabpanel">
      {Array.from(items.entries(), ([position, block]) => (
        <Block key={position} data={block} getProducts={noProducts} {...pageSpacing} />
      ))}
    </View>
  );
}

export function LandingPageTabsHeaderAndContent({ Block, ...block }: Tabs & Renderer) {
  const [index, setIndex] = useState(0);
  return (
    <>
      <LandingPageTabsHeader {...block} index={index} updateIndex={setIndex} />
      <LandingPageTabsContent {...block} index={index} Block={Block} />
    </>
  );
}
