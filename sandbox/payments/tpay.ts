/*
 * Answers for Tpay: lists its payment channels and takes transactions. A transaction is matched to
 * an order by the session in `hiddenDescription`, checked against what is due, and settled. The
 * screenless route gives a fixed reply and touches no order.
 */
import type { WebApp } from '@sandbox/core/area';
import { findOrderOfSession } from '@sandbox/orders/store';
import type { TpayChannel, TpayResult } from '@/platform/tpay/types';
import { toMinor } from '@/utils/numbers/money';
import { checkCharge, inputOf, settle, type WebContext } from './settle';

/**
 * Without a maximum the key is undefined and drops out of the JSON, leaving a lower bound alone.
 */
const channel = (id: string, name: string, minimum: number, maximum?: number) => ({
  id,
  name,
  constraints: [{ type: 'amount', minimum, maximum }],
});

const channels: TpayChannel[] = [
  channel('53', 'Card', 0.01),
  channel('64', 'BLIK', 0.01, 50_000),
  channel('68', 'Google Pay', 0.01),
  channel('75', 'Apple Pay', 0.01),
  channel('77', 'Raty Pekao', 100, 20_000),
  channel('83', 'PayPo', 10, 3000),
];

/** Like the SDK, it tells the app only that the transaction exists. Only the store hears how it ends. */
function transact(c: WebContext): TpayResult {
  const input = inputOf(c);
  const order = findOrderOfSession(c.var.device, input.text('hiddenDescription', ''));
  // The amount arrives in whole units and checkCharge expects hundredths, so 129.99 is passed as
  // 12999.
  if (order) checkCharge(order, toMinor(input.number('amount')));
  settle(order, input.text('decision'));
  return { type: 'paymentCreated', transactionId: `TR-${order?.id ?? 'TEST'}` };
}

export function tpay(app: WebApp) {
  app.post('/tpay/channels', (c) => c.json({ channels }));
  app.post('/tpay/screenless', (c) => c.json({ type: 'paymentCreated', transactionId: 'TR-TEST' }));
  app.post('/tpay/transactions', (c) => c.json(transact(c)));
}
