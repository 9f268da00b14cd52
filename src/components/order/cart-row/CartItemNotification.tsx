/*
 * Draws one notice of a row as a tinted strip with its text, led by an icon and followed by a
 * tooltip button where the notice has them.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';
import type { CartRowNotice } from './rowRules';
import { touches } from './touches';

export function CartItemNotification({ type = 'info', text, icon, tooltip }: CartRowNotice) {
  // Only "error" changes the colours; a missing type, or another one sent by the server, looks
  // like "info".
  const isError = type === 'error';
  const color = isError ? palette.wrong : palette.black;
  // An error tints the strip with the colour of its text, while the other notices put black text
  // on a grey tint.
  const backgroundColor = alphaColor(isError ? palette.wrong : palette.grey, 0.15);
  return (
    <View style={[styles.line, touches.controlsOnly, { backgroundColor }]}>
      <View style={[styles.message, touches.none]}>
        {icon ? <Icon type="svg" name={icon} size={em(1.5)} color={color} /> : null}
        <OstrelText
          fs10
          color={color}
          style={css.flex1}
          {...(icon ? { book: true, left: true } : { bold: true })}
        >
          {text}
        </OstrelText>
      </View>
      {tooltip ? <OstrelTooltipButton content={tooltip} color={alphaColor(color, 0.45)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...centeredRow, ...css.cartV2.item.details.notification },
  message: { ...centeredRow, flex: 1, gap: em(0.5) },
});
