/*
 * Provides the smaller cards of the order details screen. StatusCard and PaymentCard take the
 * result of loadOrderDetails spread as props and pick what they need, while ReturnCard only
 * reports its press to the screen.
 */
import { ContactSection } from '@/components/brand/contact/ContactSection';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OrderStatusTimeLine } from '@/components/order/status/OrderStatusTimeLine';
import { _ } from '@/i18n/translate';
import { Card, CardButton } from '@/screens/orders/card/Card';
import { OrderDetail } from '@/screens/orders/card/OrderDetail';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import type { OrderDetails } from './loadOrderDetails';

/**
 * A message takes the place of the timeline, and with neither there is no card. activeItem is an
 * index into statuses, or -1 when none of them has a date.
 */
export function StatusCard({ message, statuses, activeItem }: OrderDetails) {
  if (!message && statuses.length === 0) return null;
  return (
    <Card title="order.status.status">
      {message ? (
        <OstrelTextTranslated p3 left mt1>
          {message}
        </OstrelTextTranslated>
      ) : (
        <OrderStatusTimeLine
          timeline={statuses}
          activeItem={activeItem}
          uppercaseItem={false}
          noTime
          notClickable
          translated
          showWithoutDate
        />
      )}
    </Card>
  );
}

/**
 * OrderDetail shows values as given, so the payment status is translated here. An unpaid order has
 * it in the error colour.
 */
export function PaymentCard({ order, isPaid }: OrderDetails) {
  return (
    <Card title="order.labels.payment">
      <OrderDetail label="order.labels.payment_method" value={order.payment_method} />
      <OrderDetail
        label="order.labels.payment_status"
        value={_(isPaid ? 'order.labels.pay_status.paid' : 'order.labels.pay_status.not_paid')}
        textProps={isPaid ? undefined : { color: palette.error }}
      />
    </Card>
  );
}

/**
 * The screen handles the press because it must mark its order as stale before leaving.
 */
export function ReturnCard({ onPress }: { onPress: () => void }) {
  return (
    <Card title="order.labels.return_order">
      <OstrelText p3 left mt1>
        order.return_info
      </OstrelText>
      <CardButton title="actions.make_refund" onPress={onPress} />
    </Card>
  );
}

export const ContactFooter = () => (
  <ContactSection bare borderColor={palette.light3} style={{ margin: em(1) }} />
);
