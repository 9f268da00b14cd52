/*
 * Shows a shopper's orders, their progress, returns and partner offers, and serves the documents
 * that go with them. Orders placed on the device are joined with the sample member's past ones,
 * and the routes look them up through that joined list. Status and dates are not stored as answers
 * but worked out from an order's steps at each call.
 */
import { accountState, accounts, requireLogin, sampleAccount } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import { variantOf } from '@sandbox/data/memberHistory';
import { memberOrders, pastOrder } from '@sandbox/orders/memberOrders';
import { deliveredAt, hoursAfter, statusOf, stepsOf, wireDate } from '@sandbox/orders/progress';
import { registerReturn, renewReturnCode, returnReasons } from '@sandbox/orders/returns';
import { placedOrders } from '@sandbox/orders/store';
import { wireOrder } from '@sandbox/orders/wire';
import { pdfOf } from '@sandbox/web/pdf';
import { webPage } from '@sandbox/web/webPage';
import { html } from 'hono/html';
import { type Id, sameId } from '@/utils/data/ids';

const ORDERS_PER_PAGE = 15;
/**
 * Ninety days, or 2160 hours.
 */
const OFFER_VALID_HOURS = 90 * 24;

const DOCUMENTS = {
  'return-form': [
    'OSTREL',
    'Return form',
    'Put this page in the parcel, with the products you are returning.',
  ],
  'return-label': ['OSTREL RETURNS', 'ul. Magazynowa 4', '05-500 Piaseczno, Poland', 'Postage paid'],
};

/**
 * One array per account. longOrderHistory adds to this same array, so its orders appear in later
 * answers.
 */
const pastOrdersOf = accountState(({ sample }) => (sample === 'member' ? memberOrders() : []));

/** Those of whoever is logged in, or of the guest; newest first. */
export function ordersOf(device: Device) {
  const { current } = accounts(device);
  // For a guest both sides are undefined, which selects the orders placed without an account. The
  // filter makes a new array, so the reverse below does not disturb the store.
  const placed = placedOrders(device).filter(({ accountId }) => accountId === current?.id);
  // Placed orders stand oldest first and need reversing; past orders are already newest first and
  // follow them.
  return [...placed.reverse(), ...(current ? pastOrdersOf(current) : [])];
}

/** An order placed as a guest stays open to its device after a login. */
const ownOrder = ({ device }: Call, id: Id) =>
  [...ordersOf(device), ...placedOrders(device).filter(({ accountId }) => !accountId)].find((order) =>
    sameId(order.id, id),
  ) ?? notFound('No such order');

export const orders = defineArea({
  routes: {
    'order:get': (call) => {
      requireLogin(call);
      // Resale orders are left out of both the page and the count.
      const all = ordersOf(call.device).filter(({ details }) => !details.is_psr);
      // The list starts newest first, so the sort flag asks for oldest first. It must be turned
      // round before the page is cut, or only the order within the page would change.
      if (call.input.flag('sort')) all.reverse();
      return {
        orders: call.input.page(all, ORDERS_PER_PAGE).map((order) => wireOrder(call, order)),
        count: all.length,
      };
    },

    'order:get:id': (call) => ({ order: wireOrder(call, ownOrder(call, call.id)) }),

    'orderStatus:get:id': (call) => {
      const order = ownOrder(call, call.id);
      // The last step with a time gives the moment the current status began. If no step has one
      // yet, the order's creation time stands in.
      const since = stepsOf(order).findLast(({ at }) => at)?.at ?? order.createdAt;
      return {
        order_status: { [call.t(statusOf(order))]: wireDate(since) },
        is_paid: order.payment === 'paid',
      };
    },

    'orderStatusHistory:get:id': (call) => {
      // Steps still to come are sent too, with null for a date. The translated names serve as
      // keys, so they must differ within each language.
      const steps = stepsOf(ownOrder(call, call.id));
      return {
        message: null,
        order_status: Object.fromEntries(
          steps.map(({ name, at }) => [call.t(name), at ? wireDate(at) : null]),
        ),
      };
    },

    'userOrderIds:get': ({ device }) => ({ ids: ordersOf(device).map(({ id }) => id) }),

    'lastMobileOrder:get': ({ device, input }) => {
      // With the realized flag, orders not yet delivered are passed over. The list is newest
      // first, so the first match is the latest.
      const order = ordersOf(device).find((one) => !input.flag('realized') || deliveredAt(one));
      if (!order) return { order: null };
      const delivered = deliveredAt(order);
      return {
        order: {
          id: order.id,
          created: wireDate(order.createdAt),
          realized: delivered ? wireDate(delivered) : null,
        },
      };
    },

    'orderReturnReason:get': ({ t }) => ({
      reasons: returnReasons.map((reason) => ({ ...reason, title: t(reason.title) })),
    }),

    'orderReturn:post': (call) => {
      requireLogin(call);
      return registerReturn(call, ownOrder(call, call.input.text('order_id')));
    },

    'order:post:id': (call) => {
      requireLogin(call);
      // The path names the operation after the id, and returnCode is the only one known here.
      if (call.suffix !== 'returnCode') notFound('An order has no such operation');
      return renewReturnCode(call, ownOrder(call, call.id));
    },

    'hotelPromoCode:get': (call) => {
      const { id, payment, createdAt } = ownOrder(call, call.input.text('order_id'));
      // A paid order 30000 gives "AURELIA-30000"; one that is not paid gets an empty code, though
      // the discount and date are still sent.
      const code = payment === 'paid' ? `AURELIA-${id}` : '';
      return { code, discount: 15, date: wireDate(hoursAfter(createdAt, OFFER_VALID_HOURS)) };
    },
  },

  scenarios: {
    /** Fills the member's history up to a count, with older orders numbered down from 30000. */
    longOrderHistory(device: Device, count: number) {
      const past = pastOrdersOf(sampleAccount(device, 'member'));
      // Counts as order:get does, without resale orders, so the total shown there matches. If the
      // history is already long enough the number is zero or negative, and nothing is added or
      // removed.
      const missing = count - past.filter(({ details }) => !details.is_psr).length;
      // Orders go on the end because the array is newest first: 30000, then 29999, then 29998.
      for (let nth = 0; nth < missing; nth++)
        past.push(pastOrder(30_000 - nth, 100 + 7 * nth, [[variantOf('bag')]], { stage: 'delivered' }));
    },
  },

  web(app) {
    for (const [name, lines] of Object.entries(DOCUMENTS))
      app.get(`/documents/${name}.pdf`, (c) =>
        c.body(pdfOf(lines), 200, { 'Content-Type': 'application/pdf' }),
      );
    // Any number gets a page; it is not looked up among the orders. The html tag escapes it before
    // it is shown.
    app.get('/carrier/track/:number', (c) =>
      c.html(
        webPage(
          'Tracking',
          html`<h1>Parcel ${c.req.param('number')}</h1><p>Collected from Ostrel, Piaseczno.</p>`,
        ),
      ),
    );
    app.get('/partner-hotel', (c) =>
      c.html(
        webPage('Aurelia Hotels', html`<h1>Aurelia Hotels</h1><p>Enter your Ostrel code when you book.</p>`),
      ),
    );
  },
});
