/*
 * Shows images in a row that seems to have no end, as a paged list or as a snapping carousel. Both
 * share `useThreeCopies`, which lays out the pages, picks the first one and handles the end of a
 * scroll. When the row comes to rest, the image is reported to the owner and the position is
 * moved, if need be, to the same image in the middle copy. The two rows differ in page width and
 * in how they scroll, which they pass in.
 */
import { range } from 'es-toolkit';
import { type ReactElement, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { outOfReach } from '@/platform/os/outOfReach';
import { FlatList, type FlatListHandle } from '@/platform/scrollView/FlatList';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { imageAtPage } from './images';
import { gallery_sizes } from './measures';

export type EndlessRowHandle = { jumpTo(index: number): void };

type Props = {
  ref: Ref<EndlessRowHandle>;
  /** The row must be built anew for another count. */
  count: number;
  index: number;
  renderImage: (index: number) => ReactElement;
  onRest: (index: number) => void;
};

const { slider_width, item_width } = gallery_sizes;
/**
 * Made once, outside the components: a type created while drawing would mount the whole row anew
 * each time.
 */
const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

/** The images lie three times in a row; coming to rest in an outer copy jumps to the middle one. */
function useThreeCopies(
  { ref, count, index, onRest }: Props,
  pageWidth: number,
  scrollTo: (x: number) => void,
) {
  // With 4 images there are pages 0 to 11, and 4 to 7 are the middle copy. A single image has no
  // copies, so its page is 0.
  const middle = count > 1 ? count : 0;
  // Fixed when the row is mounted. A later `index` changes which page is exposed to screen readers
  // but does not scroll.
  const [firstPage] = useState(middle + index);
  const jumpTo = (image: number) => scrollTo((middle + image) * pageWidth);
  useImperativeHandle(ref, () => ({ jumpTo }));

  return {
    pages: useMemo(() => range(count > 1 ? 3 * count : 1), [count]),
    firstPage,
    /** The focus of a keyboard turns the pages, but must not go to a copy. */
    reachOf: (page: number) => ({
      ...outOfReach(page < middle || page >= middle + count),
      'aria-hidden': page !== middle + index,
    }),
    scrollProps: {
      horizontal: true,
      scrollEnabled: count > 1,
      showsHorizontalScrollIndicator: false,
      // The jump is not animated and lands on the same picture, so it goes unseen. With 4 images,
      // resting on page 8 with image 0 moves the row to page 4, which leaves a full copy on either
      // side.
      onMomentumScrollEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        // Rounded because the offset at rest need not be an exact multiple of the page width.
        const page = Math.round(nativeEvent.contentOffset.x / pageWidth);
        const image = imageAtPage(page, count);
        onRest(image);
        if (page !== middle + image) jumpTo(image);
      },
    },
  };
}

/**
 * Lets the list open at `initialScrollIndex` without measuring the pages before it.
 */
const pageLayout = (_pages: unknown, index: number) => ({
  length: slider_width,
  offset: slider_width * index,
  index,
});

/** Android's row: full-width pages. */
export function PagedRow(props: Props) {
  const list = useRef<FlatListHandle<number>>(null);
  const { pages, firstPage, reachOf, scrollProps } = useThreeCopies(props, slider_width, (offset) =>
    list.current?.scrollToOffset({ offset, animated: false }),
  );
  return (
    <FlatList
      {...scrollProps}
      ref={list}
      pagingEnabled
      data={pages}
      initialScrollIndex={firstPage}
      getItemLayout={pageLayout}
      initialNumToRender={1}
      maxToRenderPerBatch={3}
      keyExtractor={(page) => `k${page}`}
      renderItem={({ item: page }) => (
        <View {...reachOf(page)}>{props.renderImage(imageAtPage(page, props.count))}</View>
      )}
    />
  );
}

/** A slide fades and shrinks as it leaves the middle. */
function animatedStyles(scrollX: Animated.Value, page: number) {
  // Page 5 is whole at an offset of 5 item widths and reaches its faded, shrunken state at 4 and
  // 6. Clamping keeps pages further away at those values.
  const inputRange = [page - 1, page, page + 1].map((place) => place * item_width);
  const aside = (value: number) =>
    scrollX.interpolate({ inputRange, outputRange: [value, 1, value], extrapolate: 'clamp' });
  return { opacity: aside(0.5), transform: [{ perspective: 1000 }, { scale: aside(0.75) }] };
}

/** The row of iOS: a snapping carousel. */
export function CarouselRow(props: Props) {
  const view = useRef<ScrollViewHandle>(null);
  const { pages, firstPage, reachOf, scrollProps } = useThreeCopies(props, item_width, (x) =>
    view.current?.scrollTo({ x, animated: false }),
  );
  // Must equal the initial `contentOffset`: no scroll event has come at the first drawing, and
  // from 0 the opening slide would look faded.
  const [scrollX] = useState(() => new Animated.Value(firstPage * item_width));
  // The side padding centres a slide that is narrower than the row, so page n is in the middle at
  // n item widths. The falling `zIndex` puts earlier slides above later ones.
  return (
    <AnimatedScrollView
      {...scrollProps}
      ref={view}
      snapToInterval={item_width}
      disableIntervalMomentum
      decelerationRate="fast"
      contentOffset={{ x: firstPage * item_width, y: 0 }}
      contentContainerStyle={{ paddingHorizontal: (slider_width - item_width) / 2 }}
      scrollEventThrottle={1}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
        useNativeDriver,
      })}
    >
      {pages.map((page) => (
        <Animated.View
          key={page}
          {...reachOf(page)}
          style={[{ zIndex: pages.length - page }, animatedStyles(scrollX, page)]}
        >
          {props.renderImage(imageAtPage(page, props.count))}
        </Animated.View>
      ))}
    </AnimatedScrollView>
  );
}
