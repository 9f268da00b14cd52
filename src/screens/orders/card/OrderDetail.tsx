/*
 * Stacks one or more values under a small grey label. Children.map takes a lone value and an array
 * alike; texts and numbers are wrapped in a text component, while elements are drawn as they are.
 */
import { Children, type ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelText, type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { em } from '@/styles/units';

type Value = string | number | ReactElement | null | undefined;

type Props = {
  label: string;
  /** Texts are shown as given, one under the other. */
  value: Value | Value[];
  textProps?: OstrelTextProps;
  style?: StyleProp<ViewStyle>;
};

/** A small label over its values. */
export function OrderDetail({ label, value, textProps, style }: Props) {
  // Children.map passes null for an undefined entry, and typeof null is 'object', so a missing
  // value leaves no blank line.
  return (
    <View style={[{ marginTop: em(1), gap: em(0.15) }, style]}>
      <OstrelText p5 grey upper left>
        {label}
      </OstrelText>
      {Children.map(value, (line) =>
        typeof line === 'object' ? (
          line
        ) : (
          <OstrelTextTranslated p3 left {...textProps}>
            {line}
          </OstrelTextTranslated>
        ),
      )}
    </View>
  );
}
