/*
 * Lists what an order comes to, with more rows the closer the shopper looks. The history list gets
 * the total alone, a card without an origin adds a title and delivery, and the details screen adds
 * the discounts too.
 */
import { StyleSheet } from 'react-native';
import type { OrderRecord } from '@/api/records/order';
import { Summary } from '@/components/brand/summary/Summary';
import { SummaryRow } from '@/components/brand/summary/SummaryRow';

export type CardOrigin = 'ordersList' | 'orderDetails';

type Props = { order: OrderRecord; from?: CardOrigin; book?: boolean };

const DETAILED = { valueBook: true, textProps: { p1: false, p3: true } };

export function UserOrderedItemSummary({ order, from, book }: Props) {
  // Spreading false adds no keys, so outside the details screen the rows get "book" alone.
  const look = { book, ...(from === 'orderDetails' && DETAILED) };
  // As a text, a zero total is still shown.
  const total = from === 'ordersList' ? order.summary || '0' : order.summary;

  // A delivery price of "0.00" becomes 0 and an absent one NaN; both are falsy, so the row shows
  // the wording for free delivery.
  return (
    <Summary prefix="order.summary" currency={order.currency} style={styles.plain}>
      {from !== 'ordersList' && <SummaryRow title label="label" bold book={book} />}
      {from === 'orderDetails' && (
        <>
          <SummaryRow {...look} sale label="wku_used" value={Number(order.wku_used)} />
          <SummaryRow {...look} sale label="ostrel_club" value={Number(order.oc_discount)} />
          <SummaryRow {...look} sale label="discount_value" value={Number(order.discount)} />
        </>
      )}
      {from !== 'ordersList' && (
        <SummaryRow {...look} label="delivery" value={Number(order.delivery_price) || 'order.summary.free'} />
      )}
      <SummaryRow {...look} noBorder valueBold label="summary_with_delivery" value={total} />
    </Summary>
  );
}

const styles = StyleSheet.create({
  plain: { backgroundColor: 'transparent', marginVertical: 0, paddingHorizontal: 0 },
});
