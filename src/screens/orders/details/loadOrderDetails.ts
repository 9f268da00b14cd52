/*
 * Collects what the details screen shows, one request after another through the store. Any failure
 * rejects the whole load, except one in the locker lookup.
 */
import { lockerPoints } from '@/api/places/lockerPoints';
import type { OrderRecord } from '@/api/records/order';
import { mainActions } from '@/store/main/actions';
import { orderActions } from '@/store/order/actions';
import { getStore } from '@/store/store';
import type { Id } from '@/utils/data/ids';

/** It only adds a line to the delivery card, so a failure at the operator does not hide the order. */
async function loadPoint({ address }: OrderRecord) {
  // Without a locker nothing is requested; a failed lookup gives an empty list and so an undefined
  // point.
  const [point] = address.paczkomat ? await lockerPoints.named(address.paczkomat).catch(() => []) : [];
  return point;
}

export async function loadOrderDetails(id: Id, is_psr?: boolean) {
  const { dispatch, getState } = getStore();
  if (getState().main.countries.length === 0) await dispatch(mainActions.getCountries());
  // Flushed before the requests, so that a reload after a return does not repeat old answers.
  orderActions.flushCache(['order:get', 'orderStatusHistory:get', 'orderStatus:get', 'order.*']);

  const order = await dispatch(orderActions.getOrder({ id, is_psr }, true));
  const pointDetails = await loadPoint(order);
  const { is_paid } = await dispatch(orderActions.getStatus(id, true));
  const history = await dispatch(orderActions.getStatusTimeline(id, true));

  // With dates on the first two of four statuses this is 1; without dates it is -1 and no status
  // is coloured.
  const activeItem = history.statuses.findLastIndex(({ date }) => date);
  const color = order.status_text_color ?? undefined;
  const statuses = history.statuses.map((status, index) =>
    index === activeItem ? { ...status, color } : status,
  );
  return { order, pointDetails, isPaid: Boolean(is_paid), statuses, activeItem, message: history.message };
}

export type OrderDetails = Awaited<ReturnType<typeof loadOrderDetails>>;
