/*
 * Samples from the order screens: a size table, payment statuses, price summaries and order
 * statuses. One summary demo serves two layouts, the shop's order summary worked out from three
 * amounts and a summary composed of custom rows. The order statuses come from fake data, taken at
 * four successive points.
 */
import { Fragment, type ReactNode } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Summary } from '@/components/brand/summary/Summary';
import { SummaryRow } from '@/components/brand/summary/SummaryRow';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { openAlert } from '@/components/modals/modalApi';
import { OrderStatus } from '@/components/order/status/OrderStatus';
import { OrderPayStatus } from '@/components/order/summary/OrderPayStatus';
import { OrderSummary } from '@/components/order/summary/OrderSummary';
import { DemoSection } from '@/dev/catalogue/DemoSection';
import { fakeOrderData } from '@/dev/catalogue/data/fakeOrderData';
import { sizeTableSample } from '@/dev/catalogue/data/sizeTableSample';
import { Column } from '@/dev/catalogue/parts';
import { DevItem } from '@/dev/controls';
import { getFormattedDate, getPHPLikeFormattedDate } from '@/i18n/dateFormats';
import { SizeTable } from '@/screens/product/size-guide/SizeTable';
import { addMoney } from '@/utils/numbers/money';
import { randomElement } from '@/utils/numbers/random';

export const Sizes = () => (
  <>
    <OstrelTextTranslated h3>{sizeTableSample.title}</OstrelTextTranslated>
    <SizeTable data={sizeTableSample.table} />
  </>
);

/**
 * The last row sets neither success nor error, which is the case of a payment still in progress.
 */
export const PayStatuses = () => (
  <Column>
    <OrderPayStatus text="order.payment_status.success" success />
    <OrderPayStatus text="order.payment_status.failed" error />
    <OrderPayStatus text="order.payment_status.in_progress" />
  </Column>
);

/**
 * The fields go in separate groups: customLabel has an effect only with custom, and d only without
 * it.
 */
type SummaryProps = {
  custom?: boolean;
  customLabel?: ReactNode;
  /** The price, the discount and the delivery. */
  d?: number[];
};

function SummaryDemo({ custom, customLabel, d = [] }: SummaryProps) {
  // Drawn on each render, so summaries side by side may differ in currency and change when they
  // render again.
  const currency = randomElement(['USD', 'GBP', 'EUR', 'PLN']);
  // Missing amounts count as 0: [4450, 500] has no delivery, and no list at all gives three zeros.
  const [price = 0, discount = 0, delivery = 0] = d;
  // The discount is passed as a positive amount and negated for the total: [2450, 333.33, 20]
  // gives 2450 - 333.33 + 20 = 2136.67, and [4450, 500] gives 3950.
  if (!custom)
    return (
      <OrderSummary
        {...{ price, discount, delivery, currency }}
        totalPrice={addMoney(price, -discount, delivery)}
      />
    );

  // Shared by both date rows, so they format the same day in two ways.
  const today = new Date();
  // The rows mix value types: a number for the amount, and strings for the formatted dates. In the
  // title row customLabel is undefined unless the caller gives one.
  return (
    <Summary prefix="dev.demo_summary" currency={currency}>
      <SummaryRow
        title
        label="123456789"
        translated
        customLabel={customLabel}
        labelProps={{ fs24: true, book: true, spacing: 8 }}
      />
      <SummaryRow label="first_custom_label" value={420} valueBook />
      <SummaryRow label="second_custom_label" value={getFormattedDate(today)} />
      <SummaryRow label="custom_date" value={getPHPLikeFormattedDate(today, 'Y-m-d')} />
    </Summary>
  );
}

/**
 * The amounts cover a discount with delivery, delivery without a discount, and a discount without
 * delivery.
 */
export const Summaries = () => (
  <Column>
    <SummaryDemo custom />
    <SummaryDemo
      custom
      customLabel={<DevItem title="1234567890" arrowIcon="copy" onPress={() => openAlert('')} />}
    />
    <DemoSection label="OrderSummary">
      <Column>
        <SummaryDemo d={[2450, 333.33, 20]} />
        <SummaryDemo d={[3450, 0, 19.9]} />
        <SummaryDemo d={[4450, 500]} />
        <OstrelButton title="order.summary.go" route="cart" fullWidth rounded={false} />
      </Column>
    </DemoSection>
  </Column>
);

/**
 * A divider precedes every status but the first, so four statuses have three dividers between them
 * and none at the edges.
 */
export const OrderStatuses = () =>
  [0, 1, 2, 3].map((point) => {
    // The timeline may come as an array, which is passed on as null; anything else goes through
    // unchanged.
    const { order, timeline } = fakeOrderData.orderAtPoint(point);
    return (
      <Fragment key={point}>
        {point > 0 && <OstrelTextDivider withoutLabel />}
        <OrderStatus order={order} timeline={Array.isArray(timeline) ? null : timeline} />
      </Fragment>
    );
  });
