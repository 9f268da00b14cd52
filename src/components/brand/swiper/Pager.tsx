/*
 * Shows children as pages in a horizontal scroll view and keeps the current index in step with it.
 * Movement comes from three sides: a swipe is read when the scroll comes to rest, the ref's
 * `scrollTo` moves and reports at once, and a new `index` prop or page width realigns without a
 * report. Pages are numbered without the copies; `lead` converts between a page and its slot in
 * the scroll view.
 */
import { clamp } from 'es-toolkit';
import {
  Children,
  isValidElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { outOfReach } from '@/platform/os/outOfReach';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle, ScrollViewProps } from '@/platform/scrollView/types';
import { css } from '@/styles/css';
import { screen } from '@/styles/units';
import { type DotStyles, PageDots } from './PageDots';

export type PagerHandle = { scrollTo(index: number, animated?: boolean): void };

export type PagerProps = Omit<ScrollViewProps, 'ref' | 'style'> &
  DotStyles & {
    ref?: Ref<PagerHandle>;
    /** The page to start on; a new value moves there. */
    index?: number;
    /**
     * Has no effect with fewer than two pages.
     */
    loop?: boolean;
    /** Without a width the pager takes its parent's; without a height, that of its highest page. */
    width?: number;
    height?: number;
    containerStyle?: StyleProp<ViewStyle>;
    showsPagination?: boolean;
    renderPagination?: (index: number, total: number, styles: DotStyles) => ReactNode;
    onIndexChanged?: (index: number) => void;
  };

/**
 * Its children as full-width pages. A looping pager has a copy of the far page at either end.
 * The focus of a keyboard turns the pages, but must not go to a copy.
 */
export function Pager({
  ref,
  index: wanted = 0,
  loop,
  width,
  height,
  containerStyle,
  showsPagination = true,
  renderPagination,
  onIndexChanged,
  dotStyle,
  activeDotStyle,
  paginationStyle,
  children,
  ...scrollProps
}: PagerProps) {
  // A plain text child has no key, so its place serves instead.
  const pages = Children.toArray(children).map((page, place) => ({
    page,
    key: isValidElement(page) ? page.key : place,
  }));
  const total = pages.length;
  const lead = loop && total > 1 ? 1 : 0;
  // Three looping pages fill five slots: a copy of page 2, pages 0, 1 and 2, and a copy of page 0.
  // Page 0 thus sits in slot 1.
  const slots = lead
    ? [{ page: pages.at(-1)?.page, key: 'before' }, ...pages, { page: pages[0]?.page, key: 'after' }]
    : pages;
  // With no pages the upper bound would be -1, so it is held at 0.
  const within = (page: number) => clamp(page, 0, Math.max(total - 1, 0));

  const scroller = useRef<ScrollViewHandle>(null);
  const [pageWidth, setPageWidth] = useState(width ?? screen.width);
  // Keeping the prop beside the index tells a new `wanted` from a rerender with the old one, which
  // must not undo a swipe. Setting state while rendering makes React start over before the old
  // page is drawn.
  const [position, setPosition] = useState({ wanted, index: wanted });
  if (position.wanted !== wanted) setPosition({ wanted, index: wanted });
  // Clamped on each render, since the number of pages may have shrunk.
  const index = within(position.index);
  // Held from the first render; later moves go through `moveTo`.
  const [contentOffset] = useState({ x: (index + lead) * pageWidth, y: 0 });

  const moveTo = (page: number, animated = false) =>
    scroller.current?.scrollTo({ x: (page + lead) * pageWidth, animated });

  // Staying on the same page is not reported, so the scroll that ends after `scrollTo` adds no
  // second call.
  function arriveAt(page: number) {
    if (page === index) return;
    setPosition({ wanted, index: page });
    onIndexChanged?.(page);
  }

  function onRest(event: NativeSyntheticEvent<NativeScrollEvent>) {
    scrollProps.onMomentumScrollEnd?.(event);
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    if (layoutMeasurement?.width === 0) return;
    // With three looping pages 100 wide, resting at 0 gives slot -1 and page 2, so the view jumps
    // to 300. Resting at 400 gives slot 3 and page 0, and a jump to 100. The jump is not animated,
    // so the copy gives way to its original unnoticed.
    const slot = Math.round(contentOffset.x / pageWidth) - lead;
    const page = lead ? (slot + total) % total : within(slot);
    if (page !== slot) moveTo(page);
    arriveAt(page);
  }

  // Reads the current index without depending on it. As a dependency, each arrival would set off
  // an unanimated jump and cut short an animated `scrollTo`.
  const realign = useEffectEvent((_cause: unknown) => moveTo(index));
  useEffect(() => realign({ wanted, lead, pageWidth }), [wanted, lead, pageWidth]);

  // Rebuilt on every render, so that it uses the current index and page width.
  useImperativeHandle(ref, () => ({
    scrollTo(page, animated = true) {
      moveTo(within(page), animated);
      arriveAt(within(page));
    },
  }));

  const dotStyles = { dotStyle, activeDotStyle, paginationStyle };
  // A custom renderer is asked even for a single page; the built-in dots need at least two.
  const dots = renderPagination
    ? renderPagination(index, total, dotStyles)
    : total > 1 && (
        <PageDots
          {...dotStyles}
          index={index}
          total={total}
          paginationStyle={[css.swiper.base.wrapper, paginationStyle]}
        />
      );

  // The pager's own ref and handlers follow the caller's props and replace them, which is why
  // `onRest` and `onLayout` call the caller's versions themselves.
  return (
    <View style={[{ width, height }, containerStyle]}>
      <ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentOffset={contentOffset}
        {...scrollProps}
        ref={scroller}
        onMomentumScrollEnd={onRest}
        onLayout={(event) => {
          scrollProps.onLayout?.(event);
          // A covered screen is laid out with no width.
          if (event.nativeEvent.layout.width) setPageWidth(event.nativeEvent.layout.width);
        }}
      >
        {slots.map(({ page, key }, slot) => (
          <View
            key={key}
            {...outOfReach(slot < lead || slot >= lead + total)}
            aria-hidden={slot !== index + lead}
            style={{ width: pageWidth }}
          >
            {page}
          </View>
        ))}
      </ScrollView>
      {showsPagination && dots}
    </View>
  );
}
