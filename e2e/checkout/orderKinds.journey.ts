/*
 * Drives three kinds of checkout against a sandbox shop and compares what the screen shows with
 * the requests the sandbox recorded. A journey starts the app through a link with a stored or
 * seeded cart, goes through the order form and ends on a check of the outcome. The first two pay
 * through payByBlik, which needs the order form open and any shipping method already chosen.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleCards } from '@sandbox/checkout/prepaidCards';
import { button, fillIn, heading } from '../account/steps';
import { openTab } from '../support/gestures';
import { test } from '../support/journey';
import { agree, approvePayment, choose, ORDER, placeOrder, summary } from './orderSteps';

const CART = 'ostrel://navigate/cart';

async function payByBlik(page: Page) {
  await choose(page, 'BLIK');
  await agree(page);
  await placeOrder(page);
  await approvePayment(page);
  await expect(heading(page, 'Payment was successful')).toBeVisible();
}

test('a gift card alone needs no shipping, and leaves the cart once paid', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // The gift card comes from the app's stored state, not from sandbox.seed. Its 1000 shows as
  // 1,000.00 in the summary and is sent as amount 1000.
  const wku = { cards_in_cart: [{ amount: 1000, wku_id: 'wku_1.wku' }], last_card_info: {} };
  await app.start({ link: CART, loggedIn: 'member', stored: { wku } });
  await button(page, 'Proceed to checkout').click();
  await expect(summary(page)).toContainText('1,000.00');
  // The summary is awaited first, because a count of zero would also pass on a page that has not
  // been drawn yet.
  await expect(heading(page, /Shipping method|Your discounts/)).toHaveCount(0);
  await capture('order-gift-card');
  await payByBlik(page);

  expect(await sandbox.requests('order:post')).toMatchObject([
    { params: { delivery_type_id: 9, prepaid_card_buy: [{ amount: 1000 }] } },
  ]);
  await button(page, 'Close').click();
  await app.open(CART);
  await expect(page.getByText(/bag is empty/)).toBeVisible();
});

test('a pre-owned order takes no code, and cleans only its own cart', async ({ app, page, sandbox }) => {
  const preOwned = sampleProduct('preOwned');
  for (const { variantId } of [sampleProduct('cheap'), preOwned]) await sandbox.seed('inCart', variantId);
  await app.start({ link: CART, loggedIn: 'member' });
  await openTab(page, 'Pre-Owned');
  await button(page, 'Proceed to checkout').click();
  await choose(page, /^Courier/);
  await expect(heading(page, 'Your discounts')).toBeHidden();
  await payByBlik(page);

  const { params } = await sandbox.waitForRequest('order:post');
  expect(params).toMatchObject({ is_psr: 1, cart: { [preOwned.variantId]: 1 } });
  // The cart also holds the cheap product. toMatchObject ignores extra object keys but compares
  // array lengths, so towar_ids with one entry shows that the cheap line was not deleted.
  expect((await sandbox.waitForRequest('cart:delete')).params).toMatchObject({
    is_psr: 1,
    towar_ids: [preOwned.variantId],
  });
});

test('a developer sees the state without a PIN, and tries a payment without an order', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const { number, pin } = sampleCards.small;
  await sandbox.seed('inCart', sampleProduct('cheap').variantId);
  await app.start({ link: ORDER, loggedIn: 'member', developer: true });
  await fillIn(page, { 'Card number': number });
  await page.getByLabel('PIN', { exact: true }).fill(pin);
  await page.keyboard.press('Enter');
  await button(page, 'Debug: state').click();
  // A card and its PIN were entered just before, so the state has a real value to hide.
  await expect(page.getByText(/"prepaid_cards"/)).toContainText('"pin": "[redacted]"');
  await button(page, 'Debug: state').click();

  await button(page, 'Debug: test payments').click();
  await button(page, 'Test tpay_blik').scrollIntoViewIfNeeded();
  await capture('order-developer');
  await button(page, 'Test tpay_blik').click();
  await expect(page.getByRole('alertdialog', { name: /Test payment/ })).toContainText('0.20');
  // The payment sheet is already open here, so the empty list shows that the test payment started
  // without an order.
  expect(await sandbox.requests('order:post')).toEqual([]);
});
