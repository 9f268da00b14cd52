/*
 * Draws one block by its `lay`: a few kinds have a component of their own, and the others are
 * composed of sections. The outer view carries the margins, and a boundary inside it confines a
 * drawing failure to this block. Tabs get `HomeItem` itself to draw their contents, so blocks can
 * nest.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import type { HomeBlock } from '@/api/records/page';
import { SeparatorWithArrow } from '@/components/brand/cards/SeparatorWithArrow';
import { Countdown } from '@/components/brand/countdown/Countdown';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { BlockSection } from './block/BlockSection';
import { BulletList } from './block/BulletList';
import { extractMarginStyles } from './block/blockSpacing';
import { ComposedSections } from './block/ComposedSections';
import type { HomeItemProps } from './block/types';
import { LandingPageTabsHeaderAndContent } from './tabs/LandingPageTabs';

/**
 * Only chooses and creates elements. The components render later, beneath the boundary, which is
 * why their errors can be caught there.
 */
function renderItem(data: HomeBlock, props: HomeItemProps) {
  const inSection = (content: ReactNode) => <BlockSection extras={data.extras}>{content}</BlockSection>;
  switch (data.lay) {
    case 'lpTimer':
      return inSection(
        <Countdown format="D H m s" dateFormatted={data.dateEnd} toUtc animated upper p1 translated />,
      );
    case 'arrow_separator':
      return inSection(<SeparatorWithArrow {...data.arrowProps} />);
    case 'list':
      return inSection(<BulletList {...data} />);
    case 'tabs':
      return inSection(
        <LandingPageTabsHeaderAndContent tabs={data.tabs} scrollable={data.scrollable} Block={HomeItem} />,
      );
    // Draws no content, though the wrapper around it is still there with its margins.
    case 'sticky-end':
      return null;
    // Also takes blocks without a `lay`. `data` comes after the spread props, and only this branch
    // passes on the rest of them, such as `getProducts`.
    default:
      return <ComposedSections {...props} data={data} />;
  }
}

/** One server-defined block of a home, landing or product page. */
export const HomeItem = memo(function HomeItem(props: HomeItemProps) {
  const { data, isFirst, wrapperStyle, firstWrapperStyle } = props;
  const extras = data.extras ?? {};
  useDebugName('home_item', data);

  // Later styles win: the block's own margins come last and so override even the zero top margin
  // of `noMargin`.
  return (
    <View
      style={[
        css.home.wrapper,
        wrapperStyle,
        isFirst && firstWrapperStyle,
        Boolean(extras.noMargin) && { marginTop: 0 },
        Boolean(extras.fullWidth) && { paddingHorizontal: 0 },
        extractMarginStyles(extras),
      ]}
    >
      {/* A product's blocks and a button's props come from the server unread. */}
      <FailureBoundary subject={data}>{renderItem(data, props)}</FailureBoundary>
    </View>
  );
});
