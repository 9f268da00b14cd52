import { type Text, text } from '@sandbox/core/call';
import type { Order } from './store';

type Step = { name: Text; at?: Date };

const HOUR_MS = 3_600_000;

/** How long after it was placed an order reaches each stage. */
const STAGES = [
  { stage: 'preparing', name: text('In preparation', 'W przygotowaniu'), hours: 2 },
  { stage: 'shipped', name: text('Shipped', 'Wysłane'), hours: 22 },
  { stage: 'delivered', name: text('Delivered', 'Dostarczone'), hours: 46 },
] as const;

export const hoursAfter = (date: Date, hours: number) => new Date(date.getTime() + hours * HOUR_MS);

/** In local time, as the app reads it. */
export const wireDate = (date: Date) =>
  hoursAfter(date, -date.getTimezoneOffset() / 60)
    .toISOString()
    .slice(0, 19)
    .replace('T', ' ');

/** The way of an order. The steps still ahead have no date. */
export function stepsOf({ createdAt, payment, method, stage, returned }: Order): Step[] {
  const placed = { name: text('Order placed', 'Zamówienie złożone'), at: createdAt };
  if (stage === 'cancelled')
    return [placed, { name: text('Cancelled', 'Anulowane'), at: hoursAfter(createdAt, 1) }];

  const paid = { name: text('Paid', 'Opłacone'), at: payment === 'paid' ? createdAt : undefined };
  const reached = STAGES.findIndex((known) => known.stage === stage);
  return [
    placed,
    ...(method === 'cod' ? [] : [paid]),
    ...STAGES.map(({ name, hours }, index) => ({
      name,
      at: index <= reached ? hoursAfter(createdAt, hours) : undefined,
    })),
    ...(returned ? [{ name: text('Return registered', 'Zwrot zgłoszony'), at: returned.at }] : []),
  ];
}

export const deliveredAt = (order: Order) =>
  order.stage === 'delivered' ? hoursAfter(order.createdAt, STAGES[2].hours) : undefined;

const isDeclined = ({ payment, stage }: Order) => payment === 'failed' && !stage;

/** A declined order can be paid again for an hour. Then the store gives it up. */
export const isRejected = (order: Order) => isDeclined(order) && hoursAfter(order.createdAt, 1) < new Date();

export function statusOf(order: Order): Text {
  if (isDeclined(order)) return text('Payment declined', 'Płatność odrzucona');
  return stepsOf(order).findLast(({ at }) => at)?.name ?? text('New', 'Nowe');
}
