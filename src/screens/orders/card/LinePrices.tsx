/*
 * Draws the price line of an ordered product: count and unit price at the start, the line's total
 * at the far right. A repriced line is split into three texts, so that the old price can be struck
 * through beside the new one.
 */
import { StyleSheet, View } from 'react-native';
import type { Numeric } from '@/api/wire/common';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { getFormattedPrice } from '@/i18n/prices';
import { centeredRow } from '@/styles/fragments';
import { em } from '@/styles/units';

type Props = {
  count?: Numeric;
  price?: Numeric;
  oldPrice?: Numeric;
  total?: Numeric;
  currency?: string;
  grey?: boolean;
};

/** Pieces and unit price, and at the right what they come to. */
export function LinePrices({ count = 0, price, oldPrice, total, currency, grey }: Props) {
  // An absent amount gives an empty text, while a zero is still formatted as a price.
  const money = (amount?: Numeric) => (amount === undefined ? '' : getFormattedPrice(amount, currency));
  // Compared as numbers because amounts may arrive as text: "80.00" and 80 are equal, and "0.00"
  // or an absent old price fails the first test.
  const wasRepriced = Number(oldPrice) > 0 && Number(oldPrice) !== Number(price);

  return (
    <View style={styles.line}>
      {wasRepriced ? (
        <>
          <OstrelTextTranslated p4>{`${count} x`}</OstrelTextTranslated>
          <OstrelTextTranslated p4 grey style={styles.struck}>
            {money(oldPrice)}
          </OstrelTextTranslated>
          <OstrelTextTranslated p4 sale>
            {money(price)}
          </OstrelTextTranslated>
        </>
      ) : (
        <OstrelTextTranslated p4 grey={grey}>{`${count} x ${money(price)}`}</OstrelTextTranslated>
      )}
      <OstrelTextTranslated p3 book right style={styles.total}>
        {money(total) || ' '}
      </OstrelTextTranslated>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { ...centeredRow, flexWrap: 'wrap', columnGap: em(0.4), marginTop: em(0.5) },
  struck: { textDecorationLine: 'line-through' },
  total: { flexGrow: 1 },
});
