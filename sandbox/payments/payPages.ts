/*
 * Serves the web pages on which a tester approves or declines a payment. The three providers work
 * alike: a GET shows the order with two buttons, the POST settles it and redirects, and the final
 * page tells the outcome. The last two routes show the same final pages for payments made inside
 * the app.
 */
import type { WebApp } from '@sandbox/core/area';
import { type Order, orderOfSession } from '@sandbox/orders/store';
import { webPage } from '@sandbox/web/webPage';
import { html } from 'hono/html';
import { moneyText } from '@/utils/numbers/money';
import { inputOf, settle } from './settle';

type PayPage = { provider: string; path: string; finalPath: string };

const PAY_PAGES: PayPage[] = [
  { provider: 'PayPal', path: '/paypal/pay', finalPath: '/paypal/payment_complete' },
  { provider: 'Saferpay', path: '/saferpay/pay', finalPath: '/saferpay/final' },
  { provider: '3-D Secure', path: '/przelewy24/3ds', finalPath: '/p24/card_return' },
];

/**
 * The form has no action, so the browser posts it to the page's own address and the session in `s`
 * goes along with the decision.
 */
const decisionPage = (provider: string, { id, due, currency }: Order) =>
  webPage(
    provider,
    html`<h1>${provider}</h1>
      <p>Test payment. No money will be taken.</p>
      <h3>Order ${id}: ${moneyText(due)} ${currency}</h3>
      <form method="post">
        <button name="decision" value="approve">Approve</button>
        <button name="decision" value="decline" style="background: #fff; color: #111; border: 1px solid">Decline</button>
      </form>`,
  );

const finalPage = (isPaid: boolean) =>
  isPaid
    ? webPage('Ostrel', html`<h1>Thank you</h1><p>Your payment has been received.</p>`)
    : webPage('Ostrel', html`<h1>Payment declined</h1><p>You have not been charged.</p>`);

export function payPages(app: WebApp) {
  for (const { provider, path, finalPath } of PAY_PAGES) {
    app.get(path, (c) => c.html(decisionPage(provider, orderOfSession(c.var.device, inputOf(c).text('s')))));
    app.post(path, (c) => {
      const input = inputOf(c);
      const isPaid = settle(orderOfSession(c.var.device, input.text('s')), input.text('decision'));
      // Status 303 makes the browser fetch the final page with GET, so reloading it does not send
      // the decision again.
      return c.redirect(isPaid ? finalPath : `${finalPath}?error=declined`, 303);
    });
    // The outcome is read from the address alone: any `error` parameter shows the declined page,
    // and the order is not looked at.
    app.get(finalPath, (c) => c.html(finalPage(!inputOf(c).has('error'))));
  }
  app.get('/p24/payment_app_success', (c) => c.html(finalPage(true)));
  app.get('/p24/payment_app_failed', (c) => c.html(finalPage(false)));
}
