import type { SandboxEnv } from '@sandbox/core/area';
import { badRequest } from '@sandbox/core/errors';
import { Input } from '@sandbox/core/input';
import { markFailed, markPaid, type Order } from '@sandbox/orders/store';
import type { Context } from 'hono';
import { toMinor } from '@/utils/numbers/money';

export type WebContext = Context<SandboxEnv>;

export const inputOf = (c: WebContext) => new Input(c.var.params);

/** Where the client believes the sandbox to be. */
export const originOfRequest = (c: WebContext) =>
  `http://${c.req.header('X-Forwarded-Host') ?? c.req.header('Host')}`;

/** A provider takes exactly what is due, or the app has made a mistake. */
export function checkCharge(order: Order, minorAmount: number, currency = order.currency) {
  if (minorAmount !== toMinor(order.due) || currency !== order.currency) {
    badRequest(`${order.due} ${order.currency} is due, not ${minorAmount} hundredths of ${currency}`);
  }
}

/** Carries out what was chosen on a test sheet or page. A developer's trial has no order to mark. */
export function settle(order: Order | undefined, decision: string) {
  const isApproved = decision === 'approve';
  if (order) (isApproved ? markPaid : markFailed)(order);
  return isApproved;
}
