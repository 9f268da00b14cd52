/*
 * Draws the shipping card in one of two forms. A locker order lists the locker and gives the
 * parcel number an entry of its own; other orders show the postal address, with the number under
 * the delivery method. WithCopy adds the copy icon in both, and a tracking button follows when the
 * order holds a web address.
 */
import { noop } from 'es-toolkit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DeliveryPoint } from '@/api/records/delivery';
import type { OrderRecord } from '@/api/records/order';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelAddressBlock } from '@/components/order/address/OstrelAddressBlock';
import { _ } from '@/i18n/translate';
import { opener } from '@/platform/opener/opener';
import { copyWithToast } from '@/runtime/copyWithToast';
import { Card, CardButton } from '@/screens/orders/card/Card';
import { goesToLocker, lockerLines } from '@/screens/orders/card/locker';
import { OrderDetail } from '@/screens/orders/card/OrderDetail';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { icos } from '@/styles/units';
import { isWebAddress } from '@/utils/web/origin';

type Props = { order: OrderRecord; pointDetails?: DeliveryPoint };

/**
 * Without a number only the icon is left out and the children stay, which ToAddress relies on to
 * keep showing the delivery method.
 */
function WithCopy({ number, children }: { number?: string | null; children: ReactNode }) {
  return (
    <View style={styles.withCopy}>
      <View style={css.flex1}>{children}</View>
      {number ? (
        <Icon
          icon="copy"
          size={icos.normal}
          aria-label={_('order.labels.copy_number')}
          containerStyle={css.new_orders.details.icon}
          onPress={() => copyWithToast(String(number), { position: 'bottom' })}
        />
      ) : null}
    </View>
  );
}

function ToLocker({ order, pointDetails }: Props) {
  // The whole entry depends on the number, as its label would otherwise stand over nothing.
  const number = order.delivery_number;
  return (
    <>
      <OrderDetail label="order.labels.delivery_method" value={order.delivery_method} />
      <OrderDetail
        label="order.labels.inpost.point"
        value={[...lockerLines(order), pointDetails?.location_description]}
      />
      {number ? (
        <WithCopy number={number}>
          <OrderDetail label="order.labels.inpost.number" value={number} />
        </WithCopy>
      ) : null}
    </>
  );
}

/**
 * The address goes in as an element, so OrderDetail does not wrap it in a text. A missing delivery
 * number adds no line.
 */
function ToAddress({ order }: Props) {
  return (
    <>
      <OrderDetail
        label="order.labels.delivery_address"
        value={<OstrelAddressBlock small address={order.address} />}
      />
      <WithCopy number={order.delivery_number}>
        <OrderDetail
          label="order.labels.delivery_method"
          value={[order.delivery_method, order.delivery_number]}
        />
      </WithCopy>
    </>
  );
}

/**
 * If the tracking page fails to open, the error is swallowed and the card stays as it is.
 */
export function OrderDetailsDelivery(props: Props) {
  const trackingUrl = props.order.track_package_url;
  return (
    <Card title="order.labels.shipping">
      {goesToLocker(props.order) ? <ToLocker {...props} /> : <ToAddress {...props} />}
      {isWebAddress(trackingUrl) && (
        <CardButton title="order.track_package" onPress={() => opener.open(trackingUrl).catch(noop)} />
      )}
    </Card>
  );
}

/**
 * Aligned to the bottom, the icon sits beside the last line, where the number stands.
 */
const styles = StyleSheet.create({ withCopy: { ...row, alignItems: 'flex-end' } });
