import { isEqual } from 'es-toolkit';
import type { OrderRecord } from '@/api/records/order';
import type { CreatedOrder } from '@/api/records/payment';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import type { Numeric } from '@/api/wire/common';
import { flushCache } from '@/store/call/flushCache';
import { orderActions } from '@/store/order/actions';
import type { AppDispatch } from '@/store/thunk';
import { noop } from '@/utils/callbacks';
import { type Id, sameId } from '@/utils/ids';
import { subtractMoney } from '@/utils/money';

/** What the shopper has agreed to and the request does not hold: it has no prices, and a saved address only by id. */
export type OrderTerms = { address: object; total: Numeric | undefined };

export type Purchase = {
  request: OrderCreateRequest;
  terms: OrderTerms;
  /** Null for a guest. */
  buyerId: Id | null;
  currency: string | null | undefined;
};

/** An order request that went out, and whose order, if there is one, is not known to be paid. */
export type SentOrder = {
  purchase: Purchase;
  sentAt: number;
  /** The shopper's latest order before it: null for none, undefined when the server did not say. */
  previousId: Id | null | undefined;
  /** No readable answer came back, so the request cannot be taken as refused. */
  isUnanswered?: boolean;
  /** Another request has gone out since, so the shopper's latest order may be that one's. */
  isOvertaken?: boolean;
  placed?: PlacedOrder;
};

/** The providers know an order by what only the answer to its request holds: without it the app cannot pay. */
export type PlacedOrder = { order: CreatedOrder; isPayable: boolean };

/** In memory only: a request holds an address and the PINs of gift cards. */
let sentOrders: SentOrder[] = [];

const keyOf = ({ buyerId, request }: Purchase) => [
  String(buyerId),
  request.cart,
  request.prepaid_card_buy ?? [],
];

/** The same shopper's order of the same goods. */
export const earlierOrderOf = (purchase: Purchase) =>
  sentOrders.find((sent) => isEqual(keyOf(sent.purchase), keyOf(purchase)));

export function rememberOrder(sent: SentOrder) {
  const replaced = earlierOrderOf(sent.purchase);
  for (const other of sentOrders) other.isOvertaken = true;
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
  { purchase: { request }, previousId, isOvertaken }: SentOrder,
): Promise<PlacedOrder | 'none' | 'unknown'> {
  const id = await latestOrderId(dispatch);
  if (id === undefined) return 'unknown';
  if (id === null || sameId(id, previousId)) return 'none';
  if (isOvertaken) return 'unknown';

  const order = await dispatch(orderActions.getOrder({ id, is_psr: request.is_psr }, noop));
  if (!order?.items) return 'unknown';
  const ordered = order.items.map(({ towar_id }) => String(towar_id));
  if (!Object.keys(request.cart).every((variant) => ordered.includes(variant))) return 'none';
  // It may as well be an older order of the same goods.
  return previousId === undefined ? 'unknown' : { order: asCreated(order), isPayable: false };
}
