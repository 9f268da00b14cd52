/*
 * Checks that a guest who follows a link to the orders is refused and offered the login, and that
 * no order request was sent meanwhile.
 */
import { expect } from '@playwright/test';
import { test } from '../support/journey';

test('a guest is refused on orders, and is offered the login', async ({ app, page, sandbox }) => {
  await app.start({ link: 'ostrel://navigate/orders' });
  await expect(page.getByRole('heading', { name: 'User not authorized' })).toBeVisible();

  await page.getByRole('button', { name: /log in/i }).click();
  await expect(page.getByRole('textbox', { name: 'Email address' })).toBeVisible();
  expect(await sandbox.requests('order:get')).toEqual([]);
});
