/*
 * Draws a row of tabs in which one is selected, either as equal shares with an indicator sliding
 * beneath or as a scrolling row without one. The parent owns the choice through `index`, while the
 * indicator's place lives in a shared value that a press moves before the parent has answered. A
 * new `index` then settles the indicator, and `cancel` sends it back. The indicator's offset is
 * that place times the measured width of a segment, so nothing can be placed until layout has
 * reported a width.
 */
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { getTranslatedOrNot } from '@/i18n/translate';
import { os } from '@/platform/os/os';
import { keepsKeyboard } from '@/platform/scrollView/keepsKeyboard';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { css } from '@/styles/css';
import { centered, row } from '@/styles/fragments';
import { TouchableNice } from './TouchableNice';

export type SelectorSegment = { title: string; key?: string | number; textProps?: OstrelTextProps };
export type SelectorSkin = keyof typeof css.ostrel_switch;

export type OstrelBackgroundSelectorProps<Segment extends SelectorSegment = SelectorSegment> = {
  data: readonly Segment[];
  index: number;
  /** The indicator has moved already: confirm by passing the new `index`, or call `cancel`. */
  onPress: (index: number, segment: Segment, cancel: () => void) => unknown;
  skin?: SelectorSkin;
  /** Segments of their own width in a scrolling row, without the sliding indicator. */
  scrollable?: boolean;
  duration?: number;
  textProps?: OstrelTextProps;
  renderBadge?: (index: number) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

const CANCEL_DURATION = 300;

/** The indicator's place, in segments. It follows `index`, and may run ahead of it. */
function useIndicator(index: number, duration: number) {
  const position = useSharedValue(index);
  // The last committed `index`, kept in a ref so that a `cancel` handed out in an earlier render
  // still returns to the current choice and not to the one it was created with.
  const chosen = useRef(index);
  const moveTo = (target: number, time = duration) => position.set(withTiming(target, { duration: time }));
  // An effect event reads the latest `duration` without being a dependency, so a change of
  // `duration` alone starts no animation.
  const follow = useEffectEvent(moveTo);

  useLayoutEffect(() => {
    chosen.current = index;
  }, [index]);
  useEffect(() => follow(index), [index]);

  return { position, moveTo, cancel: () => moveTo(chosen.current, CANCEL_DURATION) };
}

/** The brand's segmented switch. */
export function OstrelBackgroundSelector<Segment extends SelectorSegment>({
  data,
  index,
  onPress,
  skin = 'switch',
  scrollable,
  duration = 100,
  textProps,
  renderBadge,
  containerStyle,
}: OstrelBackgroundSelectorProps<Segment>) {
  const look = css.ostrel_switch[skin];
  const { backgroundColor: segmentColor }: ViewStyle = look.item;
  const [width, setWidth] = useState(0);
  const count = data.length;
  // With 3 segments in a width of 300 this is 100. The fallback to 1 keeps empty data from
  // dividing by zero.
  const segmentWidth = width / (count || 1);
  const { position, moveTo, cancel } = useIndicator(index, duration);
  // Place 2 at 100 per segment gives an offset of 200. The clamp holds a negative `index` at the
  // first segment.
  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: clamp(position.get(), 0, count) * segmentWidth }],
  }));

  const segments = data.map((segment, place) => {
    const selected = place === index;
    // Segments that share a title need keys of their own. A key of 0 is kept, as only null and
    // undefined fall back to the title.
    const key = segment.key ?? segment.title;
    const button = (
      <TouchableNice
        key={key}
        role="tab"
        aria-selected={selected}
        style={[
          look.item,
          selected && look.item_active,
          scrollable ? [look.item_scrollable, selected && look.item_active_scrollable] : styles.equalShare,
        ]}
        onPress={() => {
          // A press on the selected segment starts no slide but still reaches `onPress`.
          if (!selected) moveTo(place);
          onPress(place, segment, cancel);
        }}
      >
        <View style={[row, centered, !scrollable && look.item_inner]}>
          <OstrelText p3 upper bold {...look.text_props} {...textProps} {...segment.textProps} translated>
            {getTranslatedOrNot(segment.title)}
          </OstrelText>
          {renderBadge?.(place)}
        </View>
      </TouchableNice>
    );
    if (!os.isIOS) return button;
    // A pressed segment fades there, and the track must not show through it.
    return (
      <View key={key} style={[row, !scrollable && css.flex1, { backgroundColor: segmentColor }]}>
        {button}
      </View>
    );
  });

  if (scrollable) {
    return (
      <ScrollView
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        style={styles.ownHeight}
        contentContainerStyle={[look.container, styles.ownWidth, look.container_scrollable, containerStyle]}
      >
        {segments}
      </ScrollView>
    );
  }

  // The skin's `invisible` opacity applies until the first positive width arrives, because the
  // indicator has no width before that. Later reports of zero are ignored, so the last good width
  // stays in use.
  return (
    <View
      {...keepsKeyboard}
      role="tablist"
      style={[look.container, containerStyle, width === 0 && { opacity: look.invisible.opacity }]}
      // A covered screen reports no width in the browser.
      onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && setWidth(nativeEvent.layout.width)}
    >
      <Animated.View
        testID="selector-indicator"
        style={[look.indicator.wrapper, { left: 0, width: segmentWidth }, slide]}
      >
        <View style={look.indicator.inner} />
      </Animated.View>
      {segments}
    </View>
  );
}

const styles = StyleSheet.create({
  equalShare: { flex: 1, justifyContent: 'center' },
  ownHeight: { flexGrow: 0, flexShrink: 0 },
  ownWidth: { width: 'auto', minWidth: '100%' },
});
