/*
 * Puts the order's header above its timeline and settles how the timeline behaves in this place.
 * The statuses are treated as ready texts, the items cannot be tapped, and the latest dated one is
 * open.
 */
import { View } from 'react-native';
import type { OrderStatusEntry } from '@/api/records/order';
import { useDebugName } from '@/runtime/useDebugName';
import { OrderStatusHeader, type OrderWithStatus } from './OrderStatusHeader';
import { OrderStatusTimeLine, type OrderStatusTimeLineProps } from './OrderStatusTimeLine';

type Props = Omit<OrderStatusTimeLineProps, 'timeline'> & {
  order?: OrderWithStatus | null;
  timeline?: { statuses?: readonly OrderStatusEntry[] | null } | null;
};

/** The order's number and status, over the statuses that it has reached. */
export function OrderStatus({ order, timeline, ...timelineProps }: Props) {
  // A missing timeline or list becomes an empty one, for which just the header is drawn.
  const statuses = timeline?.statuses ?? [];
  useDebugName('op_status', { order, timeline });

  // The active index is the number of dated statuses less one, so two dated of three give 1. The
  // fixed props follow the spread and win over the caller's.
  return (
    <View>
      <OrderStatusHeader order={order} />
      <OrderStatusTimeLine
        {...timelineProps}
        timeline={statuses}
        activeItem={statuses.filter(({ date }) => date).length - 1}
        translated
        uppercaseItem={false}
        notClickable
      />
    </View>
  );
}
