import { type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { getFormattedPrice } from '@/i18n/prices';
import { css } from '@/styles/css';
import { SummaryContext, type SummaryScope } from './Summary';

type Props = SummaryScope & {
  /** The end of the label's key, or the label itself with `translated`. */
  label?: string;
  translated?: boolean;
  customLabel?: ReactNode;
  /** A number or a decimal text is a price. Without a value the row is left out. */
  value?: number | string | null;
  negative?: boolean;
  sale?: boolean;
  /** A heading, shown without a value too. */
  title?: boolean;
  noBorder?: boolean;
  bold?: boolean;
  book?: boolean;
  /** Of the label alone: the currency in a price has its own case. */
  upper?: boolean;
  valueBold?: boolean;
  valueBook?: boolean;
  textProps?: OstrelTextProps;
  labelProps?: OstrelTextProps;
  priceTextProps?: OstrelTextProps;
  style?: StyleProp<ViewStyle>;
};

const DECIMAL = /^-?\d+(\.\d+)?$/;
const namedStyles = new Map<string, ViewStyle>(Object.entries(css.summary));

function Amount({
  value,
  currency,
  negative,
  sale,
  bold,
  book,
  valueBold,
  valueBook,
  textProps,
  priceTextProps,
}: Props) {
  const isPrice = typeof value === 'number' || DECIMAL.test(value ?? '');
  // Subtracted, because a negated zero would be written with its sign.
  const amount = negative ? 0 - Number(value) : Number(value);
  const text = isPrice ? currency && getFormattedPrice(amount, currency) : value;
  const isBook = valueBook || book;
  const isBold = !valueBook && (valueBold || (bold && !book));

  return (
    <OstrelText
      p1
      right
      translated={isPrice}
      sale={sale}
      book={isBook}
      bold={isBold || undefined}
      {...textProps}
      {...priceTextProps}
    >
      {text ?? ''}
    </OstrelText>
  );
}

export function SummaryRow(props: Props) {
  const summary = useContext(SummaryContext);
  const { label = '', translated, customLabel, value, title, noBorder, bold, book, upper, style } = props;
  if (!value && !title) return null;
  const prefix = summary.prefix ?? props.prefix;

  return (
    <View
      style={[css.summary.row, namedStyles.get(label), (noBorder || title) && css.summary.no_border, style]}
    >
      {customLabel ?? (
        <OstrelText
          p1
          left
          translated={translated}
          upper={upper}
          book={book}
          bold={book ? undefined : bold}
          style={{ flexShrink: 1 }}
          {...props.textProps}
          {...props.labelProps}
        >
          {translated || !prefix ? label : `${prefix}.${label}`}
        </OstrelText>
      )}
      <View style={customLabel ? undefined : { flexGrow: 1, flexShrink: 1 }}>
        <Amount {...props} currency={props.currency ?? summary.currency} />
      </View>
    </View>
  );
}
