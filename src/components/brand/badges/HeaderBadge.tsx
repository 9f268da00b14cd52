/*
 * Draws a number in a small box, for other badges to feed with their counts.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

type Props = { value?: number; color?: string; style?: StyleProp<ViewStyle> };

/** A count for the corner of an icon. Nothing is drawn for none. */
export function HeaderBadge({ value, color, style }: Props) {
  // Covers both 0 and a missing value.
  if (!value) return null;
  // `color` comes after `style`, so it wins over a background given there. Text shrinks from 100
  // upwards; 99 still has full size.
  return (
    <View style={[css.badge.wrapper, style, color ? { backgroundColor: color } : null]}>
      <OstrelTextTranslated
        book
        numberOfLines={1}
        style={[css.badge.txt, { fontSize: em(value > 99 ? 0.8 : 1) }]}
      >
        {String(value)}
      </OstrelTextTranslated>
    </View>
  );
}
