/*
 * Shows the returned part of an order: its lines with their reasons, the refund, and the code for
 * sending them. Lines are picked by `is_return`, while the code block depends on the order alone,
 * so either can appear without the other; with neither, nothing is drawn. The refund is added up
 * from the lines rather than read from the order. The date in the heading and the preferred
 * currency come from the first returned line.
 */
import { View } from 'react-native';
import type { OrderItemRecord, OrderRecord } from '@/api/records/order';
import { OstrelItemHeader } from '@/components/brand/cards/OstrelItemHeader';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OrderItem } from '@/components/order/item/OrderItem';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { LinePrices } from '@/screens/orders/card/LinePrices';
import { css } from '@/styles/css';
import { addMoney } from '@/utils/numbers/money';
import { ReturnCodeBlock } from './ReturnCodeBlock';

const look = css.order.details.returned;

function ReturnedLine({ line, currency }: { line: OrderItemRecord; currency?: string }) {
  // The count is `return_qty`, the pieces going back, not the number ordered. A line with a
  // `sum_price` but no `return_sum_price` shows a total of 0, while one without a `sum_price` gets
  // no total. The footer's label is translated before the reason is joined to it, as the joined
  // text is no longer a translation key.
  return (
    <OrderItem
      exists
      bordered
      withoutPrice
      disabled
      navigationEnabled
      footerOutsideTouch
      prod={line}
      extraLine={
        <LinePrices
          grey
          count={line.return_qty}
          price={line.price}
          total={line.sum_price ? (line.return_sum_price ?? 0) : undefined}
          currency={line.currency ?? currency}
        />
      }
      footer={
        <OstrelTextTranslated p4 left mb1>
          {`${_('order.details.returned.inpost.reason_to_return')}: ${line.return_reason ?? ''}`}
        </OstrelTextTranslated>
      }
    />
  );
}

/** What of an order goes back, the refund, and the code to send it with. */
export function OrderDetailsReturned({ order }: { order: OrderRecord }) {
  const { return_code: code, return_code_expiration_date: expiringDate } = order;
  // Missing items count as none, so such an order can still show its code.
  const lines = order.items?.filter(({ is_return }) => is_return) ?? [];
  // Undefined when no line is returned, which makes it the test for the whole products section.
  const [first] = lines;
  const refund = addMoney(...lines.map(({ return_sum_price }) => return_sum_price));
  // Needs both the code and its expiry date. The chain can also end in undefined or an empty
  // string, which `|| null` turns into null below, since React Native takes no bare text inside a
  // View.
  const codeBlock = code && expiringDate && (
    <ReturnCodeBlock code={code} expiringDate={expiringDate} address={order.address} />
  );
  // Called above the early return, so that the hook runs on each render.
  useDebugName('returned', order);
  if (!first && !codeBlock) return null;

  // The refund row takes the `no_border` style when no code block follows it.
  return (
    <View style={look.container}>
      <OstrelItemHeader
        title="order.details.returned.title"
        titleProps={{ upper: true, role: 'heading' }}
        date={first?.return_date}
      />
      {first && (
        <>
          <OstrelText p2 bold left mt1>
            order.details.returned.products_title
          </OstrelText>
          {lines.map((line) => (
            <ReturnedLine key={line.id} line={line} currency={order.currency} />
          ))}
          <View style={[look.line, !codeBlock && css.summary.no_border]}>
            <OstrelText p3 book>
              order.details.returned.inpost.overall_to_return
            </OstrelText>
            <OstrelTextTranslated p3 bold>
              {getFormattedPrice(refund, first.currency ?? order.currency)}
            </OstrelTextTranslated>
          </View>
        </>
      )}
      {codeBlock || null}
    </View>
  );
}
