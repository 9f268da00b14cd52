/*
 * Takes orders through the return form, from ticking a line to the registered return with its QR
 * code or label. `lineOf` finds a product's part of the form, `choose` answers one of its pickers
 * and `confirm` sends the form. The sandbox supplies the failures and the record of what was sent,
 * while `window.phone` tells of effects outside the page, such as brightness and toasts.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import jsQR from 'jsqr';
import { PNG } from 'pngjs';
import { test } from '../support/journey';

const lineOf = (page: Page, sample: 'cheap' | 'preOwned' | 'coat') =>
  page.getByRole('group', { name: sampleProduct(sample).title });

const confirm = (page: Page) => page.getByRole('button', { name: /confirm return/i }).click();

/**
 * The picker opens from the line, but its options are looked up on the whole page. Waiting for the
 * dialog to go keeps it from covering the next click.
 */
async function choose(line: Locator, row: RegExp, option: string) {
  await line.getByRole('button', { name: row }).click();
  await line.page().getByRole('radio', { name: option }).click();
  await expect(line.page().getByRole('dialog')).toHaveCount(0);
}

/**
 * Decodes the screenshot to RGBA pixels, the form that jsQR reads. When no code is found the
 * result is undefined, so a poll can simply try again.
 */
async function scan(page: Page) {
  const { data, width, height } = PNG.sync.read(await page.screenshot());
  return jsQR(new Uint8ClampedArray(data), width, height)?.data;
}

test('two of three pieces are returned, and the code scans on a bright screen', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ loggedIn: true, link: 'ostrel://open/order/48102' });
  await page.getByRole('button', { name: /Make a return/i }).click();
  const caps = lineOf(page, 'cheap');
  await expect(caps).toContainText(/3 x\s*340\.00/);
  await capture('return-top');
  await caps.getByRole('checkbox').click();
  await expect(lineOf(page, 'preOwned').getByRole('checkbox')).toHaveCount(0);

  await confirm(page);
  await expect(page.getByRole('alertdialog')).toContainText('Select the quantity');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await choose(caps, /select the quantity/i, '2');
  await choose(caps, /select a reason/i, 'Another reason');
  await caps.getByRole('textbox').fill('One cap is enough');
  await capture('return-form');
  // `fill` replaces the earlier comment, and the outer spaces must be gone from the request below.
  await caps.getByRole('textbox').fill(' One is enough ');
  await confirm(page);

  await expect(page.getByText(/QR code in the order details/)).toBeVisible();
  // Two caps at 340 make the 680. Other fields may be present, but `items` must hold exactly this
  // one line.
  expect((await sandbox.waitForRequest('orderReturn:post')).params).toMatchObject({
    order_id: 48_102,
    items: [{ return_qty: 2, sum_price: 680, return_comment: 'One is enough' }],
  });

  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Reason for return: One is enough')).toBeVisible();
  await expect(page.getByRole('button', { name: /Make a return/i })).toHaveCount(0);
  await capture('order-returned');

  const brightness = () => page.evaluate(() => window.phone.screen.brightness);
  // Read before the code opens, so that closing it can be checked against the screen's own
  // starting value.
  const before = await brightness();
  await page.getByRole('button', { name: 'QR code' }).click();
  await expect.poll(() => scan(page)).toBe('730448102');
  await expect.poll(brightness).toBe(1);
  await capture('return-qr');
  await page.keyboard.press('Escape');
  await expect.poll(brightness).toBe(before);

  await page.getByRole('button', { name: /nearest parcel locker/i }).click();
  // 52.23,21.01 would match: latitude 52, longitude 20 or 21.
  await expect
    .poll(async () => (await sandbox.requests('/v1/points')).at(-1)?.params.relative_point)
    .toMatch(/^52\.\d+,2[01]\./);
});

test('a failed return keeps the form; a registered one is done even if the order cannot be read again', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ loggedIn: true, link: 'ostrel://open/order/return:47950' });
  const coat = lineOf(page, 'coat');
  await coat.getByRole('checkbox').click();
  await choose(coat, /select a reason/i, 'Too small');

  // Only the first attempt fails, so the second `confirm` can succeed with the form as it was
  // left.
  await sandbox.fault('orderReturn:post', { status: 500, times: 1 });
  await confirm(page);
  await expect.poll(() => page.evaluate(() => window.phone.shownToasts.length)).toBe(1);
  await expect(coat.getByRole('checkbox')).toBeChecked();

  // Set after the form has loaded, so that the reading which follows the return fails.
  await sandbox.fault('order:get:id', { status: 500 });
  await confirm(page);
  await expect.poll(async () => (await sandbox.requests('order:get:id')).at(-1)?.status).toBe(500);
  await page.getByRole('button', { name: /return label/i }).click();
  await expect
    .poll(() => page.evaluate(() => window.phone.openedUrls))
    .toEqual([expect.stringContaining('/documents/return-label.pdf')]);
  await capture('return-done');
});

test('the return of an order that is still on its way closes by itself', async ({ app, page, sandbox }) => {
  await app.start({ loggedIn: true, link: 'ostrel://open/order/return:48213' });
  // Before the order is asked for, a missing Back button would prove nothing, as the form might
  // not have opened yet.
  await sandbox.waitForRequest('order:get:id');
  await expect(page.getByRole('button', { name: 'Back' })).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
