/*
 * Puts a text and a tooltip button in one centred row. The text part takes the usual brand flags,
 * while the button gets only the tooltip's content and a possible shift.
 */
import { View, type ViewStyle } from 'react-native';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { centeredRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import { OstrelText, type OstrelTextProps } from './OstrelText';

type Props = Omit<OstrelTextProps, 'children'> & {
  text: string;
  tooltip?: string;
  /** Brings the tooltip's button nearer the text. */
  adjustTooltip?: boolean;
  justifyContent?: ViewStyle['justifyContent'];
};

export function TextWithTooltip({
  text,
  tooltip = 'not_translated.some_useful_information',
  adjustTooltip,
  justifyContent = 'flex-start',
  style,
  ...textProps
}: Props) {
  // The text may shrink, so a long one gives way to the button. With `adjustTooltip` the margin
  // grows to 1.5 em but the button moves back by 1.1 em, which leaves a gap of 0.4 em instead of
  // 0.5. The shift does not change the layout of the row. The caller's `style` comes last and can
  // replace the margin.
  return (
    <View style={[centeredRow, { justifyContent }]}>
      <OstrelText
        {...textProps}
        style={[{ flexShrink: 1, marginRight: em(adjustTooltip ? 1.5 : 0.5) }, style]}
      >
        {text}
      </OstrelText>
      <OstrelTooltipButton content={tooltip} style={adjustTooltip && { left: -em(1.1) }} />
    </View>
  );
}
