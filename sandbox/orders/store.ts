import { randomUUID } from 'node:crypto';
import { accounts } from '@sandbox/core/accounts';
import { shopUrl } from '@sandbox/core/addresses';
import type { Text } from '@sandbox/core/call';
import { type Device, deviceState } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import type { WireCreatedOrder } from '@/api/wire/checkout';
import type { WireOrder } from '@/api/wire/order';
import { type Id, sameId } from '@/utils/data/ids';
import { urlWithParams } from '@/utils/web/url';

export type ReturnedLine = { itemId: Id; count: number; reason: Text };

export type Order = {
  id: number;
  /** Absent for a guest's order. */
  accountId?: number;
  createdAt: Date;
  /** By which the payment providers know the order. */
  session: string;
  /** The payment method's key. */
  method: string;
  currency: string;
  /** What is left to pay after gift cards. */
  due: number;
  /** The promo code that it used up. */
  code?: string;
  /** The club points that it earns. */
  points?: number;
  payment: 'awaiting' | 'paid' | 'failed';
  /** What the history shows of it: lines, address, delivery and amounts. */
  details: Partial<WireOrder>;
  /** Absent until the warehouse takes it up. */
  stage?: 'preparing' | 'shipped' | 'delivered' | 'cancelled';
  returned?: { at: Date; lines: ReturnedLine[]; codeRenewedAt?: Date };
};

type NewOrder = Pick<Order, 'method' | 'currency' | 'due'> & Partial<Order>;

const FIRST_ID = 50_001;

const PAY_PAGES: Record<string, string> = { paypal: '/paypal/pay', p24_cards: '/p24/pay' };

/** The orders placed on a device, oldest first. */
export const placedOrders = deviceState((): Order[] => []);

/** The order belongs to whoever is logged in. One with nothing due is paid. */
export function addOrder(device: Device, fields: NewOrder): Order {
  const order: Order = {
    id: FIRST_ID + placedOrders(device).length,
    accountId: accounts(device).current?.id,
    createdAt: new Date(),
    session: randomUUID(),
    payment: fields.due > 0 ? 'awaiting' : 'paid',
    details: {},
    ...fields,
  };
  placedOrders(device).push(order);
  return order;
}

export const findOrder = (device: Device, id: Id) =>
  placedOrders(device).find((order) => sameId(order.id, id));

export const requireOrder = (device: Device, id: Id) => findOrder(device, id) ?? notFound('No such order');

export const findOrderOfSession = (device: Device, session: string) =>
  placedOrders(device).find((order) => order.session === session);

export const orderOfSession = (device: Device, session: string) =>
  findOrderOfSession(device, session) ?? notFound('No such payment');

export function markPaid(order: Order) {
  order.payment = 'paid';
}

/** A failed order can be paid again; a paid one stays paid. */
export function markFailed(order: Order) {
  if (order.payment !== 'paid') order.payment = 'failed';
}

/** The answer to placing an order. */
export const wireCreatedOrder = ({ id, session, method, currency, due, createdAt, details }: Order) =>
  ({
    id,
    session,
    currency,
    summary: details.summary ?? due,
    delivery: details.delivery_price ?? 0,
    total: details.amount ?? due,
    total_with_prepaid: due,
    payment: details.payment_method ?? method,
    payUrl: urlWithParams(shopUrl(PAY_PAGES[method] ?? '/saferpay/pay'), { order_id: id, s: session }),
    createdAt: createdAt.toISOString(),
  }) satisfies WireCreatedOrder;
