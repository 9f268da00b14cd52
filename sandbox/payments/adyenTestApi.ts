/*
 * Serves the calls that the checkout demo and the SDK make to Adyen directly. `answer` first picks
 * out the demo's requests by the fields they carry, then handles sessions and split orders, and
 * passes the rest to answerAdyen. What the demo builds up, such as stored cards, open sessions and
 * unpaid remainders, is kept per device in `account` and has nothing to do with the shop's own
 * orders.
 */
import { readFileSync } from 'node:fs';
import type { WebApp } from '@sandbox/core/area';
import { deviceState } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import { answerAdyen, paymentMethods, type Request } from './adyen';
import { inputOf, type WebContext } from './settle';
import { testCards } from './testCards';

/* Adyen's own test address. It answers the shop's test methods, and all that the checkout demo asks beyond them. */

const TEST_API = '/adyen/v68/';
/**
 * In minor units, as Adyen counts amounts. The reply is the same for any card, and its currency is
 * taken from the request.
 */
const GIFT_CARD_BALANCE = 400;

const LOGOS: Record<string, string> = { card: 'visa', blik: 'blik', paywithgoogle: 'google-pay' };

/**
 * The initial state comes from a function, so devices do not share one set or map. Sessions and
 * orders draw on the same `lastId`: after CS1 the next order is ORDER2.
 */
const account = deviceState(() => ({
  storedCards: [
    { id: 'stored-1', type: 'scheme', name: 'VISA', lastFour: '1111', expiryMonth: '03', expiryYear: '30' },
  ],
  sessions: new Set<string>(),
  /** What is left to pay of each order, in minor units. */
  orders: new Map<string, number>(),
  lastId: 0,
}));

/**
 * Anything but 'approve' is refused. Unlike `settle`, this marks no order.
 */
const resultOf = (decision: string) => ({ resultCode: decision === 'approve' ? 'Authorised' : 'Refused' });

const shoppersMethods = ({ device }: Request) => ({
  paymentMethods: [...paymentMethods, { type: 'giftcard', name: 'Gift card' }],
  storedPaymentMethods: account(device).storedCards,
});

/**
 * `??` lets a remainder of 0 through, so an order that is fully paid can still be read. Only a
 * missing one is reported as not found.
 */
function orderOf({ device, input }: Request, pspReference: string) {
  const value = account(device).orders.get(pspReference) ?? notFound('No such order');
  const remainingAmount = { value, currency: input.record('amount').text('currency') };
  return { pspReference, orderData: `data-${pspReference}`, remainingAmount };
}

/**
 * Reads the order before writing, so an unknown reference fails without creating an entry, and
 * reads it again for the reply to show the new remainder. Of 10000, an approved part of 400 leaves
 * 9600, and a declined part leaves 10000.
 */
function payPart(request: Request) {
  const { device, input } = request;
  const decision = input.record('paymentMethod').text('decision');
  const { pspReference, remainingAmount } = orderOf(request, input.record('order').text('pspReference'));
  const paid = decision === 'approve' ? input.record('amount').number('value') : 0;
  account(device).orders.set(pspReference, remainingAmount.value - paid);
  return { ...resultOf(decision), order: orderOf(request, pspReference) };
}

/**
 * The number is stripped to its digits, so spaces in it do not matter. A stored card needs no
 * number, while an empty number without a stored card is declined.
 */
function payByCard({ device, input }: Request) {
  const card = input.record('paymentMethod');
  const number = card.text('encryptedCardNumber', '').replace(/\D/g, '');
  const isStored = account(device).storedCards.some(({ id }) => id === card.raw.storedPaymentMethodId);
  if (number === testCards.needs3DS)
    return { resultCode: 'ChallengeShopper', action: { type: 'threeDS2', paymentMethodType: 'scheme' } };
  return resultOf(isStored || (number && number !== testCards.declined) ? 'approve' : 'decline');
}

function answer(name: string, request: Request) {
  const { device, input } = request;
  const state = account(device);

  // These checks must stay ahead of the switch, whose default would send the same names to
  // answerAdyen. `order` is tested before the card's security code, so a part payment made by card
  // still lowers the remainder.
  if (name === 'paymentMethods' && input.has('shopperReference')) return shoppersMethods(request);
  if (name === 'payments' && input.has('order')) return payPart(request);
  if (name === 'payments' && input.record('paymentMethod').has('encryptedSecurityCode'))
    return payByCard(request);
  if (name === 'payments/details' && !input.has('reference'))
    return resultOf(input.record('details').text('redirectResult'));

  switch (name) {
    case 'sessions': {
      const id = `CS${++state.lastId}`;
      state.sessions.add(id);
      return { id, sessionData: `data-${id}` };
    }
    case 'paymentMethods/balance':
      return { balance: { value: GIFT_CARD_BALANCE, currency: input.record('amount').text('currency') } };
    case 'orders': {
      const pspReference = `ORDER${++state.lastId}`;
      state.orders.set(pspReference, input.record('amount').number('value'));
      return orderOf(request, pspReference);
    }
    case 'orders/cancel':
      // Cancelling an order that is unknown or already gone gets the same answer.
      state.orders.delete(input.record('order').text('pspReference'));
      return { resultCode: 'Received' };
    default:
      return answerAdyen(name, request);
  }
}

const requestOf = (c: WebContext): Request => ({ device: c.var.device, input: inputOf(c) });

export function adyenTestApi(app: WebApp) {
  // The wildcard can span slashes, so `/adyen/v68/payments/details` arrives in `answer` as
  // `payments/details`.
  app.post(`${TEST_API}*`, (c) => c.json(answer(c.req.path.slice(TEST_API.length), requestOf(c))));
  app.delete(`${TEST_API}storedPaymentMethods/:id`, (c) => {
    const { storedCards } = account(c.var.device);
    const place = storedCards.findIndex(({ id }) => id === c.req.param('id'));
    // Must come before the splice: with a place of -1, `splice` would remove the last card
    // instead.
    if (place < 0) notFound('No such stored method');
    storedCards.splice(place, 1);
    return c.body(null, 204);
  });

  // What the SDK asks by itself during a session.
  app.post('/adyen/sessions/setup', (c) => c.json(shoppersMethods(requestOf(c))));
  app.post('/adyen/sessions/payments', (c) => {
    const { device, input } = requestOf(c);
    // `delete` both tests and uses up the session, so a second payment with the same id is not
    // found, even if the first was refused.
    if (!account(device).sessions.delete(input.text('id'))) notFound('No such session');
    return c.json(resultOf(input.record('paymentMethod').text('decision')));
  });

  app.get('/checkoutshopper/images/logos/small/:file', (c) => {
    const logo = LOGOS[c.req.param('file').replace('@3x.png', '')] ?? 'adyen';
    return c.body(readFileSync(`assets/pictures/payments/${logo}.png`), 200, { 'Content-Type': 'image/png' });
  });
}
