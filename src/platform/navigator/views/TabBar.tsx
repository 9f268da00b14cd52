/*
 * Draws the row of tabs at the bottom edge and slides it out of view when the options hide it. The
 * bar keeps no selection of its own: a press goes to pressTab with the tab's index, and the result
 * comes back as a new selectedIndex. While hidden, the bar stays mounted but is kept from
 * assistive technology and its tabs are disabled.
 */
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pressTab } from '@/platform/navigator/model/gestures';
import type { BottomTabOptions, BottomTabsOptions } from '@/platform/navigator/options';
import { useNativeDriver } from '@/platform/os/nativeDriver';
import { Glyph } from './Glyph';
import { fontOf, INK, MUTED, PAPER, RULE, TAB_BAR_HEIGHT } from './look';

type Props = {
  items: (BottomTabOptions & { key: string })[];
  selectedIndex: number;
  options: BottomTabsOptions;
};

const SLIDE_MS = 200;

export function TabBar({ items, selectedIndex, options }: Props) {
  const { visible = true, animated = false } = options;
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is added to the height and also used as padding, so that the tabs stay above
  // it: 56 with an inset of 34 makes a bar 90 tall.
  const height = (options.height ?? TAB_BAR_HEIGHT) + bottom;
  // A hidden bar is moved down by its whole height, inset included, which puts it just past the
  // bottom edge.
  const offset = visible ? 0 : height;
  // The initialiser runs once, so one animated value lasts as long as the bar. It starts at the
  // current offset, so a bar that is hidden from the start mounts out of view instead of sliding
  // away.
  const [translateY] = useState(() => new Animated.Value(offset));

  useEffect(() => {
    if (!animated) return translateY.setValue(offset);
    const slide = Animated.timing(translateY, {
      toValue: offset,
      duration: SLIDE_MS,
      useNativeDriver,
    });
    slide.start();
    // When the target changes midway, this slide stops before the next one starts, so two
    // animations do not drive the same value.
    return () => slide.stop();
  }, [animated, offset, translateY]);

  return (
    <Animated.View
      role="tablist"
      aria-hidden={!visible}
      style={[
        styles.bar,
        {
          height,
          paddingBottom: bottom,
          backgroundColor: options.backgroundColor ?? PAPER,
          borderTopColor: options.borderColor ?? RULE,
          borderTopWidth: options.borderWidth ?? StyleSheet.hairlineWidth,
          transform: [{ translateY }],
        },
      ]}
    >
      {items.map((item, index) => (
        <Tab
          key={item.key}
          item={item}
          isSelected={index === selectedIndex}
          disabled={!visible}
          onPress={() => pressTab(index)}
        />
      ))}
    </Animated.View>
  );
}

type TabProps = { item: BottomTabOptions; isSelected: boolean; disabled: boolean; onPress: () => void };

/**
 * Draws one tab. A badge is also read out with the label: the text "Bag" with the badge "3" is
 * announced as "Bag, 3".
 */
function Tab({ item, isSelected, disabled, onPress }: TabProps) {
  const { text, badge, badgeColor = INK, badgeFontSize = 10, fontFamily } = item;
  const color = isSelected ? (item.selectedTextColor ?? INK) : (item.textColor ?? MUTED);
  // An icon with no colour set for the current state takes the text's colour. A selected tab thus
  // falls back to its selected text colour, not to the unselected iconColor.
  const iconColor = (isSelected ? item.selectedIconColor : item.iconColor) ?? color;
  const icon = (isSelected && item.selectedIcon) || item.icon;
  // If neither size is set this stays undefined, and fontOf drops it, so the label style's 10.5
  // holds.
  const fontSize = (isSelected && item.selectedFontSize) || item.fontSize;

  return (
    <Pressable
      role="tab"
      aria-label={badge ? `${text}, ${badge}` : text}
      aria-selected={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={styles.tab}
    >
      <View style={styles.icon}>
        {icon ? <Glyph icon={icon} color={iconColor} /> : null}
        {badge ? (
          <View style={[styles.badge, { backgroundColor: badgeColor }]}>
            <Text allowFontScaling={false} style={{ color: PAPER, fontFamily, fontSize: badgeFontSize }}>
              {badge}
            </Text>
          </View>
        ) : null}
      </View>
      <Text
        numberOfLines={1}
        allowFontScaling={false}
        style={[styles.label, fontOf({ ...item, fontSize }), { color }]}
      >
        {text}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  icon: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: '100%', fontSize: 10.5, letterSpacing: 0.3 },
  badge: {
    position: 'absolute',
    top: -3,
    left: 17,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
