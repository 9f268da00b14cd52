import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Flag } from '@/api/wire/common';
import { number } from '@/api/wire/readers';
import type { OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { centeredRow, row } from '@/styles/fragments';
import { em } from '@/styles/units';
import { multiplyMoney } from '@/utils/numbers/money';
import { WithCurrencySign } from './WithCurrencySign';

export type PricedProduct = {
  price?: number | string | null;
  old_price?: number | string | null;
  currency?: string;
  is_sale?: Flag;
};

export type PriceProps = {
  prod: PricedProduct;
  count?: number;
  prefix?: string;
  fontSize?: number;
  left?: boolean;
  right?: boolean;
  center?: boolean;
  flexDirection?: 'row' | 'column';
  /** Takes the room that its parent leaves. */
  flexy?: boolean;
  /** The new price before the old one. */
  reversed?: boolean;
  /** Spreads the two prices of a sale over the full width. */
  isGrid?: boolean;
  footer?: ReactNode;
  textProps?: OstrelTextProps;
  oldPriceStyle?: StyleProp<TextStyle>;
  innerStyle?: StyleProp<ViewStyle>;
};

const OWN_WIDTH = { width: 'auto' } as const;
/** The least room between two prices on a line. */
const GAP = em(0.4);

/** A product's price, or its old and its new price when it is on sale. */
export function Price(props: PriceProps) {
  const { prod, count = 1, fontSize, textProps, flexDirection = 'row', flexy = true } = props;

  function amount(kind: 'normal' | 'old' | 'new', value: PricedProduct['price']) {
    const price = number(value);
    if (price === undefined) return null;
    const style = [textProps?.style, kind === 'old' && props.oldPriceStyle, kind !== 'normal' && OWN_WIDTH];
    return (
      <WithCurrencySign
        key={kind}
        price={multiplyMoney(price, count)}
        currency={prod.currency}
        prefix={props.prefix}
        style={[css.price.NON, css.price[kind], fontSize ? { fontSize } : null]}
        textProps={{ ...textProps, style }}
      />
    );
  }

  const amounts = prod.is_sale
    ? [amount('old', prod.old_price), amount('new', prod.price)]
    : [amount('normal', prod.price)];
  if (props.reversed) amounts.reverse();

  const side = props.center ? 'center' : props.left ? 'flex-start' : 'flex-end';
  const placement: ViewStyle =
    flexDirection === 'row'
      ? { justifyContent: side, alignItems: 'baseline', columnGap: em(0.5) }
      : { alignItems: side };

  return (
    <View style={[css.price.row, flexy && styles.flexible, { flexDirection }, placement, props.innerStyle]}>
      {prod.is_sale && props.isGrid ? (
        <View style={styles.spread}>
          <View style={styles.end} />
          <View style={styles.sale}>{amounts}</View>
          <View style={styles.end} />
        </View>
      ) : (
        amounts
      )}
      {props.footer}
    </View>
  );
}

const styles = StyleSheet.create({
  flexible: { flexGrow: 1, flexShrink: 1 },
  spread: { ...row, width: '100%' },
  // The room left over goes in five equal parts: two to each end and one between the prices.
  end: { flexGrow: 1, flexShrink: 1, flexBasis: 2 * GAP },
  sale: {
    ...centeredRow,
    flexGrow: 3,
    maxWidth: '100%',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: GAP,
  },
});
