/*
 * Draws the pager's dots as one image for screen readers, labelled with the position counted from
 * 1: index 0 of 3 is read out from 1 and 3.
 */
import { range } from 'es-toolkit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { _ } from '@/i18n/translate';
import type { WindowedDot } from './windowedDots';

export type DotStyles = {
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  paginationStyle?: StyleProp<ViewStyle>;
};

type Props = DotStyles & { index: number; total: number; dots?: WindowedDot[] };

/** A row of dots that takes no touches: one for every page, unless `dots` names fewer. */
export function PageDots({ index, total, dots, dotStyle, activeDotStyle, paginationStyle }: Props) {
  // The active style replaces `dotStyle` instead of adding to it, so it must be complete. Opacity
  // comes last and overrides either style.
  return (
    <View
      accessible
      role="img"
      aria-label={_('pager.position', [index + 1, total])}
      style={[paginationStyle, styles.untouchable]}
    >
      {(dots ?? range(total).map((page) => ({ page, opacity: 1 }))).map(({ page, opacity }) => (
        <View key={page} style={[page === index ? activeDotStyle : dotStyle, { opacity }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
