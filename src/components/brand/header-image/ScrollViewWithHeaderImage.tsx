/*
 * Lays a picture area, the content and the edge bars around one shared scroll position. Scrolling
 * feeds the animated value directly, and a listener copies the number for code that needs it at
 * once. From the two header heights comes the distance over which the picture fades and the bars
 * change. Each bar merges the component's own inputs with its record and then follows the same
 * position by itself.
 */
import { isUndefined, omitBy } from 'es-toolkit';
import { type PropsWithChildren, type ReactNode, type Ref, useState } from 'react';
import {
  Animated,
  type ImageSourcePropType,
  type ImageStyle,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { os } from '@/platform/os/os';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle, ScrollViewProps } from '@/platform/scrollView/types';
import { css } from '@/styles/css';
import { imageAssets } from '@/styles/imageAssets';
import { em } from '@/styles/units';
import { type BarRecord, type BarSettings, EdgeBar, type ScrollPosition } from './EdgeBar';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

type Props = PropsWithChildren<BarSettings> & {
  /**
   * Raised to `headerMinHeight` when smaller.
   */
  headerMaxHeight?: number;
  /** The picture starts one bar height lower. */
  imageFromTop?: boolean;
  /**
   * A built-in asset stands in when it is left out.
   */
  image?: ImageSourcePropType;
  /**
   * Its opacity and transform give way to those of the scroll effect, which come later in the
   * style list.
   */
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Drawn over the picture and clipped with it.
   */
  inImageContent?: ReactNode;
  /** `inImageContent` moves and fades with the picture. */
  imageContentAsImage?: boolean;
  contentBg?: string;
  /** The bars at the top and the bottom; what a record sets wins over the input of the same name. */
  Headers?: readonly BarRecord[];
  /**
   * Empty unless given, whereas `Headers` starts with one bar that takes all its settings from the
   * inputs.
   */
  Footers?: readonly BarRecord[];
  actionButton?: ReactNode;
  /**
   * The height of an empty view after the bars; 0 draws none.
   */
  bottomSpace?: number;
  onScroll?: (event: ScrollEvent) => void;
  onListRef?: Ref<ScrollViewHandle>;
  /**
   * Spread before the component's own `onScroll`, so that the shared position cannot be cut off.
   */
  scrollViewProps?: Omit<ScrollViewProps, 'ref' | 'onScroll'>;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);
const sheet = css.scrl_h_img_view;

/** A scroll view under a tall picture area that stays in place and fades while the content covers it. */
export function ScrollViewWithHeaderImage({
  headerMaxHeight = 300,
  headerMinHeight = em(4),
  bgColor = css.app_header.outer.backgroundColor,
  contentBg = sheet.content.backgroundColor,
  image = imageAssets.dot.src,
  Headers = [{}],
  Footers = [],
  ...props
}: Props) {
  // Created once and changed in place: scrolling must not render this component again, and the
  // bars' listeners depend on the object staying the same.
  const [scroll] = useState<ScrollPosition>(() => ({ y: new Animated.Value(0), current: 0 }));
  const maxHeight = Math.max(headerMaxHeight, headerMinHeight);
  // With heights of 300 and 48 this is 252. The minimum of 1 keeps the input ranges rising when
  // both heights are equal.
  const distance = Math.max(maxHeight - headerMinHeight, 1);
  const margin = props.imageFromTop ? headerMinHeight : 0;
  // With `imageFromTop`, heights of 300 and 48 give an area of 348.
  const height = maxHeight + margin;

  // Held at both ends, so pulling beyond the top leaves the picture as it is.
  const follow = (outputRange: number[], from = 0) =>
    scroll.y.interpolate({ inputRange: [from, distance], outputRange, extrapolate: 'clamp' });
  // For heights of 300 and 48 without a margin, the picture fades between 63 and 252 while it
  // moves up by as much as 126.
  const parallax = {
    opacity: follow([1, 0], distance / 4),
    transform: [{ translateY: follow([0, -(height - headerMinHeight) / 2]) }],
  };

  // The animated value is fed by the event itself; the listener only serves the plain number and
  // the caller.
  const onScroll = Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: scroll.y } } }], {
    useNativeDriver,
    listener(event) {
      // Set before the caller's handler runs. A bar that renders later reads its starting look
      // from here.
      scroll.current = event.nativeEvent.contentOffset.y;
      props.onScroll?.(event);
    },
  });

  // The order of the spreads decides: inputs, then the resolved defaults, then the record.
  // Undefined entries are dropped first, as they would otherwise wipe out an input. A record may
  // set its own bar height, but the scroll distance stays common to all bars.
  const drawBars = (records: readonly BarRecord[], kind: 'title_bar' | 'bottom_bar') =>
    Array.from(records.entries(), ([position, record]) => (
      <EdgeBar
        key={position}
        bar={{ ...props, bgColor, headerMinHeight, ...omitBy(record, isUndefined) }}
        {...{ kind, position, scroll, distance }}
      />
    ));

  return (
    <View style={[sheet.wrapper, styles.frame]}>
      <AnimatedScrollView
        style={props.contentContainerStyle}
        scrollEventThrottle={os.isBrowser ? 1 : 16}
        ref={props.onListRef}
        {...props.scrollViewProps}
        onScroll={onScroll}
      >
        <Animated.View
          style={[
            styles.pictureArea,
            { height, backgroundColor: bgColor, transform: [{ translateY: follow([0, distance - margin]) }] },
          ]}
        >
          <Animated.Image
            source={image}
            resizeMode="cover"
            style={[sheet.img, { top: margin, width: '100%', height }, props.imageStyle, parallax]}
          />
          <Animated.View style={[css.flex1, props.imageContentAsImage && parallax]}>
            {props.inImageContent}
          </Animated.View>
        </Animated.View>
        <View style={{ backgroundColor: contentBg }}>{props.children}</View>
      </AnimatedScrollView>
      {drawBars(Headers, 'title_bar')}
      {drawBars(Footers, 'bottom_bar')}
      {props.actionButton}
      {props.bottomSpace ? <View style={{ height: props.bottomSpace }} /> : null}
    </View>
  );
}

/**
 * A second name for the same component.
 */
export const ScreenViewScrollImg = ScrollViewWithHeaderImage;

/**
 * Clipping matters with `imageFromTop`: the picture is as tall as its area but starts lower, so
 * its end would reach over the content.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  pictureArea: { overflow: 'hidden' },
});
