/*
 * Lays out buttons in a horizontal scroller with dots below that follow it. Layout events drive
 * the state: the outer view reports wrapperWidth, the slides raise slideWidth to the widest of
 * them, and the content reports scrollWidth. From these come the inset that centres a slide and
 * the starting offset, applied as a content inset on native iOS and as edge views elsewhere. The
 * scroll offset goes into a shared value, so scrolling moves the dots without rendering this
 * component.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { SaleBannerButton } from '@/api/wire/page';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { os } from '@/platform/os/os';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle, ScrollViewProps } from '@/platform/scrollView/types';
import { css } from '@/styles/css';
import { vw } from '@/styles/units';
import { carouselStart } from './carouselMath';
import { type DotColors, OstrelPagination } from './OstrelPagination';

type Props = DotColors & {
  buttons: SaleBannerButton[];
  onPress: (link?: string) => unknown;
  /**
   * This and the next two style each button, not the row.
   */
  backgroundColor?: string;
  borderColor?: string;
  opacity?: number;
  /** Of the titles. */
  color?: string;
};

/**
 * Used for an empty title, and not upper-cased as a real title is.
 */
const MISSING_TITLE = '🤔 mam wrażenie, że czegoś tu brakuje...';
/** Only iOS itself knows a content inset. */
const hasContentInset = os.isIOS && !os.isBrowser;

const look = css.home.banner.with_content.scroll;

/** A row of buttons that starts on the middle one and snaps from one to the next. */
export function HomeBannerButtons({
  buttons,
  onPress,
  backgroundColor,
  borderColor,
  opacity,
  color,
  ...dots
}: Props) {
  const scroller = useRef<ScrollViewHandle>(null);
  const scrollValue = useSharedValue<number | null>(null);
  const [wrapperWidth, setWrapperWidth] = useState(0);
  // Only grows, because each slide's layout keeps the larger width; a slide that gets narrower
  // later leaves it unchanged.
  const [slideWidth, setSlideWidth] = useState(1);
  // At 1 the content counts as unmeasured: the row stays transparent and the dots stay on
  // initialIndex.
  const [scrollWidth, setScrollWidth] = useState(1);
  const { initialIndex, inset, centreOffset } = carouselStart(buttons.length, wrapperWidth, slideWidth);

  // With an inset the offset of a centred first slide is negative, so the inset is subtracted. For
  // three slides of 120 in a wrapper of 300 the inset is 90 and centreOffset 120, so x is 30. With
  // edge views the 90 is part of the content, and 120 is used as it is.
  const centring: ScrollViewProps = hasContentInset
    ? {
        snapToAlignment: 'center',
        contentInset: { left: inset, right: inset },
        contentOffset: { x: centreOffset - inset, y: 0 },
      }
    : {};
  // In place of a padding: a browser reports no new content size when only that changes.
  const edge = !hasContentInset && <View style={{ width: Math.max(0, inset) }} />;

  // A covered screen reports no width in the browser.
  function onContentSizeChange(width: number) {
    // A repeated width is ignored, so the shopper's scroll position is reset only when the content
    // has really changed its width.
    if (!width || width === scrollWidth) return;
    setScrollWidth(width);
    if (!hasContentInset) scroller.current?.scrollTo({ x: centreOffset, animated: false });
  }

  return (
    <View
      style={{ opacity: scrollWidth > 1 ? 1 : 0, pointerEvents: 'box-none' }}
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWrapperWidth(layout.width)}
    >
      <ScrollView
        ref={scroller}
        horizontal
        disableIntervalMomentum
        decelerationRate={0}
        snapToInterval={slideWidth}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={look.wrapper}
        onScroll={({ nativeEvent }) => scrollValue.set(nativeEvent.contentOffset.x)}
        onContentSizeChange={onContentSizeChange}
        {...centring}
      >
        {edge}
        {Array.from(buttons.entries(), ([position, { title, link }]) => (
          <View
            key={position}
            style={[look.btn, { minWidth: Math.floor(slideWidth) }]}
            onLayout={({ nativeEvent: { layout } }) =>
              setSlideWidth((widest) => Math.max(widest, layout.width))
            }
          >
            <OstrelButton
              fullWidth
              title={title || MISSING_TITLE}
              upper={Boolean(title)}
              buttonStyle={{
                backgroundColor,
                borderColor,
                opacity,
                minWidth: vw(42) - look.btn.paddingHorizontal,
              }}
              buttonTextStyle={{ color }}
              onPress={() => onPress(link)}
            />
          </View>
        ))}
        {edge}
      </ScrollView>
      <OstrelPagination
        length={buttons.length}
        initialIndex={initialIndex}
        wrapperWidth={wrapperWidth}
        scrollWidth={scrollWidth}
        gapWidth={hasContentInset ? inset : 0}
        scrollValue={scrollValue}
        style={look.paginator}
        {...dots}
      />
    </View>
  );
}
