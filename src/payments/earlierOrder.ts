import { isEqual } from 'es-toolkit';
import type { OrderRecord } from '@/api/records/order';
import type { CreatedOrder } from '@/api/records/payment';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { flushCache } from '@/store/call/flushCache';
import { orderActions } from '@/store/order/actions';
import type { AppDispatch } from '@/store/thunk';
import { noop } from '@/utils/callbacks';
import { type Id, sameId } from '@/utils/ids';
import { subtractMoney } from '@/utils/money';

/** An order request that went out, and whose order, if there is one, is not known to be paid. */
export type SentOrder = {
  request: OrderCreateRequest;
  sentAt: number;
  /** The shopper's latest order before it: null for none, undefined when the server did not say. */
  previousId: Id | null | undefined;
  /** No readable answer came back, so the request cannot be taken as refused. */
  isUnanswered?: boolean;
  placed?: PlacedOrder;
};

/** The providers know an order by what only the answer to its request holds: without it the app cannot pay. */
export type PlacedOrder = { order: CreatedOrder; isPayable: boolean };

/** In memory only: a request holds an address and the PINs of gift cards. */
let sentOrders: SentOrder[] = [];

const goodsOf = ({ cart, prepaid_card_buy = [] }: OrderCreateRequest) => [cart, prepaid_card_buy];

export const earlierOrderOf = (request: OrderCreateRequest) =>
  sentOrders.find((sent) => isEqual(goodsOf(sent.request), goodsOf(request)));

export function rememberOrder(sent: SentOrder) {
  const replaced = earlierOrderOf(sent.request);
  sentOrders = [...sentOrders.filter((other) => other !== replaced), sent];
}

/** Once an order is settled, the same goods ordered again are a new purchase. */
export function forgetOrder(id: Id | undefined) {
  sentOrders = sentOrders.filter(({ placed }) => !placed || !sameId(placed.order.id, id));
}

/** Null when the shopper has none, undefined when the server does not say. */
export async function latestOrderId(dispatch: AppDispatch) {
  flushCache('lastMobileOrder');
  const latest = await dispatch(orderActions.getLastMobileOrder(false, noop));
  return latest === null ? null : latest?.id;
}

const asCreated = ({ id, summary, currency, wku_used }: OrderRecord): CreatedOrder => ({
  id,
  summary,
  currency,
  total: summary,
  total_with_prepaid: subtractMoney(summary, wku_used ?? 0),
});

/** Learns from the shopper's latest order whether a failed request has placed one. */
export async function findLostOrder(
  dispatch: AppDispatch,
  { request, previousId }: SentOrder,
): Promise<PlacedOrder | 'none' | 'unknown'> {
  const id = await latestOrderId(dispatch);
  if (id === undefined) return 'unknown';
  if (id === null || sameId(id, previousId)) return 'none';

  const order = await dispatch(orderActions.getOrder({ id, is_psr: request.is_psr }, noop));
  if (!order?.items) return 'unknown';
  const ordered = order.items.map(({ towar_id }) => String(towar_id));
  if (!Object.keys(request.cart).every((variant) => ordered.includes(variant))) return 'none';
  // It may as well be an older order of the same goods.
  return previousId === undefined ? 'unknown' : { order: asCreated(order), isPayable: false };
}
