/*
 * Follows a member who sells pre-owned goods: joining the programme, filling in the form with its
 * pictures, answering price proposals, and looking through orders. The form is submitted through
 * refusals by its own checks and by the server before it is accepted, and the review that would
 * follow is played by seeding its result. Faults limited to one use let the next attempt succeed,
 * while the others last until they are cleared. Form and alert steps are borrowed from the account
 * journeys.
 */
import { readFileSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import { answerAlert, button, fillIn, heading } from '../account/steps';
import { test } from '../support/journey';

const NAME = 'Burgundy leather shoulder bag';
/**
 * The path is relative to the working directory of the run. The same bytes are used for every
 * picture, so uploads differ by name alone and their size can be compared with `PHOTO.length`.
 */
const PHOTO = readFileSync('assets/pictures/pre-owned.png');

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

async function addPhotos(page: Page, trigger: string | RegExp, names: string[]) {
  // Listening starts before the click and is awaited after it. Awaiting it first would block,
  // since nothing would have opened the chooser, and listening later could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await button(page, trigger).click();
  await (await chooser).setFiles(names.map((name) => ({ name, mimeType: 'image/png', buffer: PHOTO })));
}

test('a member sells an item with four pictures, and changes its price once it is listed', async ({
  app,
  capture,
  page,
  sandbox,
}) => {
  await app.start({ loggedIn: 'member', link: 'ostrel://navigate/psr_sell_item' });
  await expect(button(page, 'Submit product')).toBeDisabled();
  await capture('resale-sell-empty');
  await addPhotos(page, 'Add photos', ['front.png', 'back.png']);
  // Half a unit is too low: the field raises an alert and the form cannot be submitted.
  await fillIn(page, { 'Gross price': '0.5' });
  await expect(page.getByRole('alert')).toContainText('Your price');
  await expect(button(page, 'Submit product')).toBeDisabled();
  await fillIn(page, { 'Product name': NAME, Size: 'One size', 'Gross price': '1000' });
  // Nothing was typed here; the form works the figure out from the gross price of 1000. The
  // placeholder is matched exactly because a loose '0' would also fit longer ones.
  await expect(page.getByPlaceholder('0', { exact: true })).toHaveValue('731.71');

  // Leaving the short text would show a message that moves the rows below.
  await fillIn(page, { Description: 'Worn' });
  await button(page, 'Category').click();
  await button(page, /^Women/).click();
  await button(page, /^Bags/).click();
  await expect(button(page, 'Select')).toBeVisible();
  // Bags is taken as a whole with Select, while Clothing below goes one level deeper to a radio.
  // The second visit must replace the first choice.
  await button(page, 'Select').click();
  await fillIn(page, { Description: '' });
  await button(page, /^Category.*Bags/).click();
  await button(page, /^Women/).click();
  await button(page, /^Clothing/).click();
  await page.getByRole('radio', { name: 'Coats' }).click();
  await expect(button(page, /^Category.*Coats/)).toBeVisible();
  await button(page, 'Color').click();
  await page.getByRole('radio', { name: 'Burgundy' }).click();
  await capture('resale-colours');
  await button(page, 'Designer').click();
  await page.getByRole('checkbox', { name: 'Arvenne' }).click();
  await capture('resale-designers');
  await expect(button(page, /^Designer.*Arvenne/)).toBeVisible();

  await button(page, 'Submit product').scrollIntoViewIfNeeded();
  await capture('resale-sell-lower');
  // Two pictures have been added so far and four are required, so the form is refused; the next
  // two bring it to the minimum.
  await button(page, 'Submit product').click();
  await expect(page.getByRole('alertdialog')).toContainText('Photos is required (min: 4, max: 8)');
  await answerAlert(page, 'OK');
  await addPhotos(page, /^Add\b/i, ['label.png', 'lining.png']);
  await expect(page.getByRole('img', { name: 'Picture 4 of 4' })).toBeVisible();
  await capture('resale-sell');

  // The error is given once, so the first attempt shows the server's text in an alert and the
  // second goes through without the faults being cleared.
  await sandbox.fault('psrSellProduct:post', { body: { error: 'The review desk is closed' }, times: 1 });
  await button(page, 'Submit product').click();
  await expect(page.getByRole('alertdialog')).toContainText('The review desk is closed');
  await answerAlert(page, 'OK');
  await button(page, 'Submit product').click();
  await expect(heading(page, /Thank you/)).toBeVisible();
  await capture('resale-success');

  // The refused attempt was recorded too, so it is the second request that counts.
  const { params } = await sandbox.waitForRequest('psrSellProduct:post', 2);
  expect(params).toMatchObject({ name: NAME, size: 'One size', 'color[id]': '227', 'price[amount]': '1000' });
  // Called without a value, the seed reads back what the server received. The order matters: the
  // pictures must arrive as they were added, over both uploads.
  expect(await sandbox.seed('resalePhotos')).toEqual(
    ['front', 'back', 'label', 'lining'].map((view) => ({
      name: `${view}.png`,
      type: 'image/png',
      size: PHOTO.length,
    })),
  );

  // The review is settled on the server before the list is opened, so the item is found under
  // Listed.
  await sandbox.seed('resaleReview', 1005, 'listed');
  await button(page, 'Continue shopping').click();
  await page.getByRole('tab', { name: 'Listed' }).click();
  await expect(page.getByRole('tabpanel')).toContainText(NAME);
  await page.getByRole('tabpanel').getByRole('button', { name: 'Submission details' }).first().click();
  await button(page, /listed for/).click();
  await fillIn(page, { 'New price': '0' });
  await button(page, 'Save').click();
  await expect(page.getByRole('alert')).toContainText('Your price must be at least 1');
  await capture('resale-edit');
  await fillIn(page, { 'New price': '2500' });
  await button(page, 'Save').click();
  await expect(shown(page, 'Your changes have been saved')).toBeVisible();
  await expect(button(page, /listed for.*2.?500/)).toBeVisible();
  // A single request is expected, which proves that the price of 0 was stopped in the form and
  // never sent.
  expect((await sandbox.requests('product:patch:id')).map((request) => request.params)).toEqual([
    { new_price: 2500, accepted_recommended: false, declined_recommended: false },
  ]);
  await capture('resale-details-changed');

  await button(page, 'Back').click();
  await expect(page.getByRole('tabpanel')).toContainText('Price under review');
});

test('a customer joins the programme after a refusal, and is led on to the form', async ({
  app,
  capture,
  page,
  sandbox,
}) => {
  // The refusal is in the body of the answer, not in an error status. It is given once, so
  // pressing the same button again succeeds.
  await sandbox.fault('psrParticipate:post', { body: { isParticipated: false }, times: 1 });
  await app.start({ loggedIn: 'customer', link: 'ostrel://navigate/psr_sell_item' });
  await page.getByRole('switch', { name: 'Accept the terms' }).click();
  await capture('resale-join');
  await button(page, 'Start selling').click();
  await expect(shown(page, 'Something went wrong')).toBeVisible();
  await button(page, 'Start selling').click();
  await expect(button(page, 'Submit product')).toBeVisible();
  await button(page, 'Photo tips').click();
  await expect(button(page, 'Submit product')).toBeHidden();
});

test('a customer who joins from the shop tab is led back to it', async ({ app, page }) => {
  await app.start({ loggedIn: 'customer' });
  await app.tab('shop');
  await button(page, 'Pre-owned').click();
  await button(page, 'Sell your product').click();
  await page.getByRole('switch', { name: 'Accept the terms' }).click();
  await button(page, 'Start selling').click();
  // The joining screen must be gone entirely, not merely covered, before the shop tab is checked.
  await expect(button(page, 'Start selling')).toHaveCount(0);
  await expect(button(page, 'Pre-owned')).toBeVisible();
});

test('the list recovers from a failed load, and a recommended price is accepted', async ({
  app,
  capture,
  page,
  sandbox,
}) => {
  // The proposal of 990 is what produces the Recommended price row, and it is the figure the list
  // must show once it is accepted.
  await sandbox.seed('resaleReview', 901, { proposed: 990 });
  await sandbox.fault('psrItems:get', { status: 500 });
  await app.start({ loggedIn: 'member', link: 'ostrel://navigate/psr_items' });
  await expect(page.getByRole('alert')).toBeVisible();
  await sandbox.clearFaults();
  await button(page, /Try again|Retry|Refresh/i).click();
  await expect(shown(page, 'Recommended price')).toBeVisible();
  await capture('resale-items');

  await button(page, 'Submission details').click();
  await expect(button(page, 'Picture 4 of 4')).toBeVisible();
  await capture('resale-details');
  await button(page, /Your price/).click();
  // An element with zero opacity still counts as visible, so the style itself is awaited to
  // capture the tooltip fully faded in.
  await expect(page.getByRole('tooltip', { name: /once the product is on sale/ })).toHaveCSS('opacity', '1');
  await capture('resale-details-lower');
  // A click elsewhere on the page puts the tooltip away before going back.
  await page.mouse.click(200, 100);
  await button(page, 'Back').click();

  await button(page, 'Accept').click();
  await expect(shown(page, 'The price has been changed')).toBeVisible();
  await expect(shown(page, 'Recommended price')).toBeHidden();
  await expect(page.getByRole('tabpanel')).toContainText('990');
  await page.getByRole('tab', { name: 'Completed' }).click();
  await expect(page.getByRole('tabpanel')).toContainText('Not accepted');
});

test('pre-owned orders are searched and opened', async ({ app, capture, page, sandbox }) => {
  // Two pieces at 100 each, so the row of this order has to show 200.
  const line = { designer: { name: 'Arvenne' }, title: 'Silk scarf', count: 2, price: 100, currency: 'PLN' };
  await app.start({ loggedIn: 'member', link: 'ostrel://navigate/psr_orders' });
  await expect(shown(page, /Maison Averel - Pre-Owned/i)).toBeVisible();
  await capture('resale-orders');
  await page.getByRole('searchbox').fill('999');
  await expect(button(page, /#47305/)).toBeHidden();
  await page.getByRole('searchbox').fill('colette');
  await button(page, 'Order details').click();
  expect((await sandbox.waitForRequest('order:get:id')).id).toBe('47305');

  // Here the fault replaces the answer with a list of its own rather than failing. The restart
  // makes the app ask for the orders again instead of showing those already loaded.
  await sandbox.fault('psrOrders:get', {
    body: { orders: [{ orderId: 1, date: '2026-01-05 10:00:00', items: [line] }] },
  });
  await app.restart();
  await app.open('ostrel://navigate/psr_orders');
  await expect(shown(page, /2x 100.00/).locator('..')).toContainText('200');
});

test('the empty order list and the photo tips read in Polish', async ({ app, capture, page }) => {
  await app.start({ loggedIn: 'customer', language: 'pl', link: 'ostrel://navigate/psr_orders' });
  await expect(button(page, 'Kobiety')).toBeVisible();
  await capture('resale-no-orders');
  await app.open('ostrel://navigate/psr_sell_item_tips');
  await expect(shown(page, 'Perspektywa')).toBeVisible();
  await capture('resale-tips');
});
