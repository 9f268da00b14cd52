/*
 * Draws the rows of label and amount that both cart footers share. `CartFooterDutiesInfo` builds
 * on the plain summary line, and like `FreeDelivery` it draws nothing when its figure is missing.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { WithCurrencySign } from '@/components/product/price/WithCurrencySign';
import { css } from '@/styles/css';
import { bottomLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { subtractMoney } from '@/utils/numbers/money';

/**
 * `summary` covers the goods and any gift wrap, but not the duties, which are passed and added
 * separately. The currency is that of the first row, so an empty list has none.
 */
export type Sums = { summary: number; currency?: string };

type LineProps = { label: string; amount: number; currency?: string; textProps?: OstrelTextProps };

const look = css.cartV2.footer.checkout;

export const TOTAL_TEXT = { bold: true, upper: true, color: palette.black };

/**
 * `textProps` style both the label and the amount, but `upper` is switched off last for the
 * amount, so `TOTAL_TEXT` puts only the label in capitals.
 */
export function CartFooterSummaryLine({ label, amount, currency, textProps }: LineProps) {
  return (
    <View style={look.textWrapper}>
      <OstrelText p3 left style={styles.ownWidth} {...textProps}>
        {label}
      </OstrelText>
      <WithCurrencySign
        price={amount}
        currency={currency}
        style={styles.ownWidth}
        textProps={{ p3: true, ...textProps, upper: false }}
      />
    </View>
  );
}

export function CartFooterDutiesInfo({ summary, currency, dutiesAmount }: Sums & { dutiesAmount: number }) {
  // 0 covers duties that are not known yet as well as none found, for `useDuties` turns its -1
  // into 0.
  if (dutiesAmount === 0) return null;
  return (
    <View style={styles.duties}>
      <CartFooterSummaryLine label="cart.duties_info.cart_value" amount={summary} currency={currency} />
      <CartFooterSummaryLine
        label="cart.duties_info.duties_amount"
        amount={dutiesAmount}
        currency={currency}
      />
    </View>
  );
}

/** How much more makes the delivery free. */
export function FreeDelivery({ summary, currency, threshold }: Sums & { threshold?: number }) {
  // With a threshold of 200, a sum of 150 shows 50 to go and a sum of 210 shows nothing. A
  // threshold of 0 hides the hint as well.
  if (!threshold || summary > threshold) return null;
  return (
    <View style={styles.hint}>
      <OstrelText p4 style={styles.ownWidth}>
        cart.free_delivery
      </OstrelText>
      <WithCurrencySign
        price={subtractMoney(threshold, summary)}
        currency={currency}
        style={styles.ownWidth}
        textProps={{ p4: true, bold: true }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ownWidth: { width: 'auto', flexShrink: 1 },
  duties: { ...bottomLine(palette.ultra_light), paddingBottom: em(0.5) },
  hint: { ...look.freeDelivery, justifyContent: 'center', gap: em(0.4) },
});
