/*
 * Draws a horizontal line and, if there is a label, lays the label's text over it on a patch of
 * background colour. The text flags go through `getMyProps` first, because the line's colour and
 * the wrapper's height depend on the style they produce. The label then receives the same flags
 * together with that finished style.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { colors, palette } from '@/styles/palette';
import { alphaColor } from '@/utils/color/colors';
import { getMyProps } from './getMyProps';
import { OstrelText, type OstrelTextProps } from './OstrelText';

type Props = Omit<OstrelTextProps, 'children'> & {
  label?: string;
  withoutLabel?: boolean;
  /** The colour behind the divider, with which the label covers the line. */
  bg?: string;
  height?: number;
  lineColor?: string;
  lineStyle?: StyleProp<ViewStyle>;
};

export function OstrelTextDivider({
  label,
  withoutLabel,
  bg = colors.bg,
  height,
  lineColor,
  lineStyle,
  color = palette.inactive,
  uppercase = true,
  ...textProps
}: Props) {
  // `color` and `uppercase` are taken out beforehand, so this style reflects only flags such as
  // `grey` or `p4` and the caller's `style`.
  const { style } = getMyProps(textProps);
  // A colour from the flags or `style` beats the `color` property. React Native also allows
  // colours that are not strings; those fall back to `color`, since the line's colour is computed
  // from this value.
  const labelColor = typeof style.color === 'string' ? style.color : color;

  // An explicit `height` wins, then the line height that a size flag brought, then the default
  // text's.
  return (
    <View style={[css.divider.wrapper, { height: height ?? style.lineHeight ?? css.txt.lineHeight }]}>
      <View
        style={[
          css.divider.line,
          { borderBottomColor: lineColor ?? alphaColor(labelColor, 0.25) },
          lineStyle,
        ]}
      />
      {label && !withoutLabel ? (
        <OstrelText
          {...textProps}
          uppercase={uppercase}
          color={labelColor}
          style={[css.divider.txt, style, css.custom.zero_padv, { backgroundColor: bg }]}
        >
          {label}
        </OstrelText>
      ) : null}
    </View>
  );
}
