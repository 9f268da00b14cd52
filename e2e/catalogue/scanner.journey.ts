/*
 * Looks up products by a code typed into the scanner screen. One journey checks that a found
 * product enters a history that outlives a restart and can be removed from it, the other that
 * input shaped like a path is sent as a plain identifier.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { test } from '../support/journey';

const SCANNER = 'ostrel://navigate/code_scanner';
const coat = sampleProduct('coat');

test('a scanned code opens its product and stays in the history', async ({ app, page, capture }) => {
  await app.start({ link: SCANNER });
  await page.getByRole('textbox', { name: 'Barcode' }).fill(coat.ean);
  await page.keyboard.press('Enter');
  await expect(page.getByText(coat.title).filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /add to shopping bag/i }).first()).toBeVisible();
  // The product can be on screen before the history is stored, so the restart waits until the code
  // is in localStorage.
  await expect.poll(() => page.evaluate(() => localStorage.getItem('persist:root'))).toContain(coat.ean);

  await app.restart();
  await app.open(SCANNER);
  await expect(page.getByRole('button', { name: coat.title, exact: true })).toBeVisible();
  await capture('scanner');
  await page.getByRole('button', { name: `Remove: ${coat.title}` }).click();
  await expect(page.getByText('Recent scans')).toBeHidden();
});

test('a code that looks like a path reaches no other endpoint', async ({
  app,
  page,
  sandbox,
  expectedErrors,
}) => {
  expectedErrors.push(/404/);
  await app.start({ link: SCANNER });
  await page.getByRole('textbox', { name: 'Barcode' }).fill('../userData');
  await page.keyboard.press('Enter');

  const request = await sandbox.waitForRequest('product:get:id');
  // With its slash encoded as %2F, the input stays a single path segment, so it is recorded as a
  // product lookup and not as userData:get.
  expect(request).toMatchObject({ id: '..%2FuserData', params: { type: 'ean' } });
  expect(await sandbox.requests('userData:get')).toEqual([]);
});
