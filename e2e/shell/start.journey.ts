/*
 * Follows a shopper into the app by three ways: a first start that asks for a department, a login
 * from that question, and a return with a stored account and language. The first two begin with
 * empty storage, so they have to pass the chooser before the tabs appear, while the third has its
 * visit arranged in advance.
 */
import { expect } from '@playwright/test';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { logIn } from '../account/steps';
import { test } from '../support/journey';

test('a first start asks for the department, and a restart does not', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ firstRun: true });
  await expect(page.getByRole('heading', { name: 'What would you like to see first?' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Log in' })).toBeVisible();
  await page.getByRole('button', { name: 'Women' }).hover();
  await capture('shell-chooser');
  // The pattern is anchored because a plain `Men` matches any part of a name in any case, and
  // would find Women too.
  await page.getByRole('button', { name: /^Men/ }).click();

  await expect(page.getByRole('tablist').last().getByRole('tab')).toHaveText([
    /Home/,
    /Shop/,
    /Designers/,
    /Favorites/,
    /Me/,
  ]);
  await capture('shell-tabs');
  // The choice may be sent more than once during a start, so the last request is the one that
  // counts.
  expect((await sandbox.requests('country:post')).at(-1)?.params).toMatchObject({ country_id: 'PL' });

  await app.restart();
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');
});

test('a member logs in from the first start’s question', async ({ app, page }) => {
  await app.start({ firstRun: true });
  await page.getByRole('button', { name: 'Log in' }).click();
  await logIn(page, sampleAccounts.member);

  // Her account names her department, so the question is not asked again.
  await app.untilTabs();
  await app.tab('user');
  await expect(page.getByRole('heading', { name: 'Anna Wilk' })).toBeVisible();
});

test('a returning member finds her language and her account', async ({ app, page, sandbox, capture }) => {
  await app.start({ loggedIn: true, language: 'pl', platform: 'ios' });
  await app.tab('user');
  await expect(page.getByRole('tab', { name: /^Ja/ })).toHaveAttribute('aria-selected', 'true');
  await app.tab('favs');
  await capture('shell-member');
  expect(await sandbox.waitForRequest('userData:get')).toMatchObject({ status: 200 });
});
