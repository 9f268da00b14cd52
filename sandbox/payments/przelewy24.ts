/*
 * Stands in for Przelewy24 in its several forms: transactions settled by a decision, a card API, a
 * redirect to a registered transaction, and Apple Pay. The order is found by its session, which is
 * used as the token too. All of them mark the order at once except the redirect, which marks
 * nothing, and a card that needs 3-D Secure, which is settled on the page it is sent to.
 */
import { shopUrl } from '@sandbox/core/addresses';
import type { WebApp } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { badRequest } from '@sandbox/core/errors';
import { findOrderOfSession, markFailed, markPaid, orderOfSession } from '@sandbox/orders/store';
import type { WireApplePayVerdict } from '@/api/wire/checkout';
import type { P24Result } from '@/platform/przelewy24/types';
import { urlWithParams } from '@/utils/web/url';
import { checkCharge, inputOf, originOfRequest, settle, type WebContext } from './settle';
import { testCards } from './testCards';

/**
 * Basic authentication joins user and key with a colon before encoding. chargeCard compares the
 * whole header, so the word `Basic` must match in case as well.
 */
const CARD_API_AUTHORIZATION = `Basic ${btoa('10001:sandbox-card-key')}`;

// An order's session doubles as its transaction token.

function transact(c: WebContext): P24Result {
  // A transaction comes with a `sessionId` or with a `token` alone. The CRC and the amount are
  // checked just for the first, and before `settle`, so that a failed check leaves the order
  // unmarked.
  const input = inputOf(c);
  const order = findOrderOfSession(c.var.device, input.text('sessionId', input.text('token', '')));
  if (order && input.has('sessionId')) {
    if (input.text('crc') !== 'sandbox-crc') badRequest('Wrong CRC key');
    checkCharge(order, input.number('amount'), input.text('currency'));
  }
  const isSuccess = settle(order, input.text('decision'));
  return { isSuccess, isCanceled: false, errorCode: isSuccess ? undefined : 'err161' };
}

function chargeCard(c: WebContext) {
  if (c.req.header('Authorization') !== CARD_API_AUTHORIZATION)
    return c.json({ error: 'Incorrect authentication' }, 401);
  const input = inputOf(c);
  const order = orderOfSession(c.var.device, input.text('transactionToken'));
  // The date must be exactly six digits: '122030' passes and '12/30' does not.
  if (!/^\d{6}$/.test(input.text('cardDate')) || !input.has('cvv')) badRequest('Incomplete card data');

  switch (input.text('cardNumber')) {
    case testCards.declined:
      markFailed(order);
      return c.json({ error: 'Card declined' }, 422);
    // The order is neither paid nor failed yet. The 3-D Secure page finds it again by the session
    // in `s` and settles it there.
    case testCards.needs3DS: {
      const redirectUrl = urlWithParams(`${originOfRequest(c)}/przelewy24/3ds`, { s: order.session });
      return c.json({ data: { orderId: order.id, redirectUrl } }, 201);
    }
    default:
      markPaid(order);
      return c.json({ data: { orderId: order.id } });
  }
}

export function przelewy24(app: WebApp) {
  app.post('/przelewy24/transactions', (c) => c.json(transact(c)));
  app.post('/przelewy24/api/v1/card/pay', chargeCard);
  app.get('/przelewy24/registered', (c) => c.text('The transaction is registered'));
  app.get('/p24/pay', (c) => {
    const token = orderOfSession(c.var.device, inputOf(c).text('s')).session;
    return c.redirect(urlWithParams('/przelewy24/registered', { token }));
  });
}

/** The test sheet's payment data is its decision, which one of the two methods sends in Base64. */
export function registerApplePayment({ device, input }: Call): WireApplePayVerdict {
  // The comparison encodes 'approve' instead of decoding the data, so both spellings of approval
  // match. Anything else passes through unchanged and fails in `settle`, which gives a decision
  // even when the session has no order.
  const session = input.record('order').text('session');
  const paymentData = input.record('payment').text('paymentData');
  const decision = paymentData === btoa('approve') ? 'approve' : paymentData;
  if (!settle(findOrderOfSession(device, session), decision)) return { status: 'failure' };
  return { status: 'success', data: { token: session, payUrl: shopUrl('/p24/payment_app_success') } };
}
