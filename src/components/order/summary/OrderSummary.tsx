import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Summary } from '@/components/brand/summary/Summary';
import { SummaryRow } from '@/components/brand/summary/SummaryRow';
import { css } from '@/styles/css';
import { Loading } from '@/ui/loading/Loading';
import { type Amount, subtractMoney } from '@/utils/numbers/money';

export type OrderSummaryProps = {
  price?: Amount;
  /** An amount, or the key of a text in its place. */
  delivery?: Amount;
  giftPrice?: Amount;
  discount?: Amount;
  codeDiscount?: Amount;
  ocDiscount?: Amount;
  /** What gift cards pay. */
  wkuUsed?: Amount;
  duties?: Amount;
  totalPrice?: Amount;
  currency?: string | null;
  /** A delivery of 0 is shown as that amount, and not as "free". */
  deliveryNotFree?: boolean;
  hideDelivery?: boolean;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A row leaves out the number 0, but shows this text as a price. */
const ZERO = '0';

function Amounts({ delivery, deliveryNotFree, totalPrice, wkuUsed, ...props }: OrderSummaryProps) {
  const noCharge = deliveryNotFree ? ZERO : 'order.summary.free';
  const deductions = {
    discount: props.discount,
    code_discount: props.codeDiscount,
    oc_discount: props.ocDiscount,
    wku_used: wkuUsed,
  };
  return (
    <>
      <SummaryRow label="value" value={Number(props.price)} />
      {!props.hideDelivery && (
        <SummaryRow label="delivery" value={Number(delivery ?? 0) === 0 ? noCharge : delivery} />
      )}
      <SummaryRow label="gift" value={Number(props.giftPrice)} />
      {Object.entries(deductions).map(([label, value]) => (
        <SummaryRow key={label} label={label} value={Number(value)} negative sale />
      ))}
      <SummaryRow label="duties" value={Number(props.duties)} />
      {Number(totalPrice) ? (
        <SummaryRow label="total" value={subtractMoney(totalPrice, wkuUsed) || ZERO} bold upper noBorder />
      ) : null}
    </>
  );
}

/** The amounts at the foot of an order. */
export function OrderSummary(props: OrderSummaryProps) {
  return (
    <Summary prefix="order.summary" currency={props.currency} style={props.style}>
      <SummaryRow label="label" title bold />
      {props.loading ? (
        <View style={css.custom.pad_em}>
          <Loading />
        </View>
      ) : (
        <Amounts {...props} />
      )}
    </Summary>
  );
}
