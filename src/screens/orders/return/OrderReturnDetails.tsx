/*
 * Draws the summary card of an order that is being returned, with number and status in one row,
 * date and amount in the next, and the address below. The component keeps no state: it formats
 * what the order record holds and passes it to OrderDetail cells. A locker entry follows only when
 * the address has a `paczkomat` and goesToLocker agrees.
 */
import { StyleSheet, View } from 'react-native';
import type { OrderRecord } from '@/api/records/order';
import { OstrelAddressBlock } from '@/components/order/address/OstrelAddressBlock';
import { getFormattedDate } from '@/i18n/dateFormats';
import { getFormattedPrice } from '@/i18n/prices';
import { goesToLocker, lockerLines } from '@/screens/orders/card/locker';
import { OrderDetail } from '@/screens/orders/card/OrderDetail';
import { css } from '@/styles/css';
import { frame, row } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { getOrderAmount } from './returnTexts';

/**
 * Made once outside the component, so both bold cells get the same props object on each render.
 */
const BOLD = { bold: true };

export function OrderReturnDetails({ order }: { order: OrderRecord }) {
  // Falls back from the order's amount to its summary and then to the sum of its lines, so a
  // record without a total still shows a figure.
  const amount = getFormattedPrice(getOrderAmount(order), order.currency);
  return (
    <View style={styles.card}>
      <View style={row}>
        <OrderDetail
          label="order.return.details.number"
          value={order.id}
          textProps={BOLD}
          style={css.flex1}
        />
        <OrderDetail label="order.return.details.status" value={order.status_text} style={css.flex1} />
      </View>
      <View style={row}>
        <OrderDetail
          label="order.return.details.date"
          value={order.date && getFormattedDate(order.date)}
          style={css.flex1}
        />
        <OrderDetail label="order.return.details.amount" value={amount} textProps={BOLD} style={css.flex1} />
      </View>
      <OrderDetail
        label="order.return.details.address"
        value={<OstrelAddressBlock small address={order.address} />}
      />
      {order.address.paczkomat && goesToLocker(order) ? (
        <OrderDetail label="order.labels.inpost.point" value={lockerLines(order)} />
      ) : null}
    </View>
  );
}

/**
 * The keys after the spread win over any of the same name from `frame`.
 */
const styles = StyleSheet.create({
  card: { ...frame(palette.light), backgroundColor: palette.white, padding: em(1), paddingTop: 0 },
});
