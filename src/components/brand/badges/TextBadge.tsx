/*
 * Draws a short text label in a styled box. `labelProps` follow the defaults and `containerStyle`
 * follows the base style, so a caller can override either look.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';

type Props = { label: string; labelProps?: OstrelTextProps; containerStyle?: StyleProp<ViewStyle> };

export function TextBadge({ label, labelProps, containerStyle }: Props) {
  return (
    <View style={[css.text_badge, containerStyle]}>
      <OstrelText upper bold fs10 color={palette.white} {...labelProps}>
        {label}
      </OstrelText>
    </View>
  );
}
