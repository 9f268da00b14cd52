/*
 * Formats an amount and draws it with its currency. Usually that is a single text; when the
 * formatter reports a `non_standard` currency, amount and code become two texts in a row, the
 * second scaled down by `indexSize`.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { getMyProps } from '@/components/brand/text/getMyProps';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { getFormattedPrice } from '@/i18n/prices';
import { vfs, vlh } from '@/styles/fonts';
import { row } from '@/styles/fragments';
import type { Amount } from '@/utils/numbers/money';

export type WithCurrencySignProps = {
  price: Amount;
  currency?: string | null;
  prefix?: string;
  /** The size of a currency's code, as a share of the amount's. */
  indexSize?: number;
  style?: StyleProp<TextStyle>;
  textProps?: OstrelTextProps;
};

/** An amount with its currency's sign. A currency without a sign gets its code, small and raised. */
export function WithCurrencySign({
  price,
  currency,
  prefix = '',
  indexSize = 0.6,
  style,
  textProps,
}: WithCurrencySignProps) {
  const formatted = getFormattedPrice(price, currency, true);
  // The style in `textProps` comes last and so overrides `style`.
  const text = { ...textProps, translated: true, style: [style, textProps?.style] };
  if (!formatted.non_standard) return <OstrelText {...text}>{`${prefix}${formatted}`}</OstrelText>;

  // The sizes are read from the resolved style, so the code shrinks along with whatever the caller
  // set: 20 with a line height of 24 gives 12 and 14.4.
  const { fontSize = vfs.normal, lineHeight = vlh.normal } = getMyProps(text).style;
  const index = { fontSize: fontSize * indexSize, lineHeight: lineHeight * indexSize };
  return (
    <View style={styles.row}>
      <OstrelText {...text} style={[text.style, styles.part]}>{`${prefix}${formatted.price}`}</OstrelText>
      <OstrelText {...text} style={[text.style, styles.part, index]}>
        {formatted.sign}
      </OstrelText>
    </View>
  );
}

/**
 * Aligning to the top is what raises the smaller code.
 */
const styles = StyleSheet.create({
  row: { ...row, justifyContent: 'flex-end', alignItems: 'flex-start' },
  part: { width: 'auto' },
});
