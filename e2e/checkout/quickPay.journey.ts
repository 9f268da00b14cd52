/*
 * Buys straight from a product page with a wallet button, without the order form, and checks what
 * reaches the shop. A journey opens a product by its group id, presses the wallet button on the
 * page or in the size sheet, and decides on the payment sheet. The recorded orders are then
 * matched by variant id, which is more exact than the group id in the link. The last two journeys
 * cover a wallet limit and a lost connection.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { button, heading } from '../account/steps';
import { test } from '../support/journey';
import { decideOnSheet } from './orderSteps';

test('a double tap buys one bag, and leaves the cart alone', async ({ app, page, sandbox, capture }) => {
  const bag = sampleProduct('bag');
  await sandbox.seed('loggedIn', 'member');
  // The same bag is already in the cart, so a purchase that also cleared the cart would show up as
  // a cart:delete request at the end.
  await sandbox.seed('inCart', bag.variantId, 1);
  await app.start({ loggedIn: true, link: `ostrel://open/product/${bag.groupId}` });
  const quickPay = button(page, 'Buy with Google Pay');
  await expect(quickPay).toBeVisible();
  await capture('quick-pay');
  // Both clicks run in one synchronous script, with nothing in between. Two Playwright clicks
  // would each wait for the button to be ready, and the second could find it already covered or
  // disabled.
  await quickPay.evaluate((control: HTMLElement) => {
    control.click();
    control.click();
  });
  await expect(page.getByRole('alertdialog')).toBeVisible();
  // The second half of a slower double tap falls beside the payment sheet.
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
  await decideOnSheet(page, 'Approve');

  await expect(heading(page, 'Payment was successful')).toBeVisible();
  await capture('payment-success');
  expect(await sandbox.requests('order:post')).toMatchObject([
    { params: { cart: { [bag.variantId]: 1 }, delivery_address_id: 501, quick_order: 1 } },
  ]);
  await button(page, 'Order details').click();
  await sandbox.waitForRequest('order:get:id');
  // An empty list read too early would prove nothing, so it is read once the order's details have
  // been requested.
  expect(await sandbox.requests('cart:delete')).toEqual([]);
});

test('a coat is bought from its size sheet, where a cancel opens nothing and asks nothing', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const coat = sampleProduct('coat', 'M');
  await app.start({ loggedIn: true, platform: 'ios', link: `ostrel://open/product/${coat.groupId}` });
  const sheet = page.getByTestId('modal');

  // Cancel comes first, so the second round also shows that the product page is usable again and
  // that no question blocks the new purchase. The const assertion keeps the two words as the
  // literal types that decideOnSheet accepts.
  for (const decision of ['Cancel', 'Approve'] as const) {
    await button(page, 'Buy with Apple Pay').click();
    await sheet.getByRole('radio', { name: /^M\b/ }).click();
    await capture('quick-pay-sheet');
    await sheet.getByRole('button', { name: 'Buy with Apple Pay' }).click();
    await decideOnSheet(page, decision);
    await expect(sheet).toBeHidden();
  }
  await expect(heading(page, 'Payment was successful')).toBeVisible();
  // The cancelled purchase stays behind as an awaiting order, and the approved one is a second
  // order.
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'awaiting' }, { payment: 'paid' }]);
  expect((await sandbox.waitForRequest('order:post')).params.cart).toEqual({ [coat.variantId]: 1 });
});

test('a coat above the wallet’s limit is for the bag alone, on its page and in its sheet', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.fault('paymentMethod:get:id', { body: { id: 1001, name: 'Apple Pay', max_pln: 100 } });
  await app.start({
    loggedIn: true,
    platform: 'ios',
    link: `ostrel://open/product/${sampleProduct('coat').groupId}`,
  });
  // Until the limit has been requested, a missing wallet button could just mean that the app does
  // not know yet whether to offer one.
  await sandbox.waitForRequest('paymentMethod:get:id');
  await button(page, 'Add to shopping bag').last().click();
  const sheet = page.getByTestId('modal');
  await sheet.getByRole('radio', { name: /^M\b/ }).click();
  await expect(sheet.getByRole('button', { name: 'Add to shopping bag' })).toBeEnabled();
  await capture('quick-pay-limit');
  // The search covers the whole page, so it counts buttons both behind the sheet and in it. The
  // enabled bag button shows that the size has been taken in by then.
  await expect(page.getByRole('button', { name: /^Buy with/ })).toHaveCount(0);
});

test('a purchase that cannot reach the shop says so in words', async ({ app, page, sandbox }) => {
  await app.start({ loggedIn: true, link: `ostrel://open/product/${sampleProduct('bag').groupId}` });
  const quickPay = button(page, 'Buy with Google Pay');
  await expect(quickPay).toBeVisible();
  // The connection is cut only once the button is visible, because the product page itself needs
  // the shop to load.
  await sandbox.fault('*', { drop: true });
  await quickPay.click();
  await expect(page.getByRole('alertdialog')).toContainText('We couldn’t reach the store');
});
