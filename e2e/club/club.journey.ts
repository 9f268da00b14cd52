/*
 * Walks the club's screens as a customer, a member and a guest would, against a sandbox server.
 * Where a test needs a certain state, it seeds data or sets a fault before the app starts, so that
 * the first load already meets it. It then acts through roles and labels, and checks the screen,
 * the requests the sandbox recorded, or what window.phone remembers of toasts, copied text and
 * opened URLs. Joining depends on accepting the terms, so several tests also check that no
 * participation request leaves too early.
 */
import { expect } from '@playwright/test';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { answerAlert, button, heading, logIn } from '../account/steps';
import { test } from '../support/journey';

const CLUB = 'ostrel://navigate/ostrel_club';

test('a customer joins the club and copies a benefit code', async ({ app, page, sandbox, capture }) => {
  await sandbox.seed('clubWallet', 'customer', { spent: 12_500 });
  await app.start({ loggedIn: 'customer', link: CLUB });
  await button(page, 'Join the club').click();
  // The toast is read from the phone's own record rather than from the page. Turning the list into
  // one JSON string lets a part of the message be found whatever the shape of its entries, and
  // polling allows for the toast coming after the click.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(window.phone.shownToasts)))
    .toContain('You must accept');
  await capture('club-join');
  // Checked after the toast has appeared, which shows that the press was handled. Checked straight
  // after the click, an empty list would prove nothing.
  expect(await sandbox.requests('partnerProgramParticipate:post')).toEqual([]);

  await page.getByRole('switch').click();
  await button(page, 'Join the club').click();
  await expect(button(page, 'Silver')).toBeVisible();

  await app.open('ostrel://navigate/oc_benefits');
  const stay = page.getByRole('group', { name: 'A weekend by the sea' });
  await stay.getByRole('button', { name: 'Show code' }).click();
  await stay.getByRole('button', { name: /STAY-/ }).click();
  // The code differs from run to run as far as this test knows, so its form is matched: STAY- and
  // exactly six word characters. STAY-AB12CD would pass, STAY-AB12 would not.
  await expect.poll(() => page.evaluate(() => window.phone.lastCopied())).toMatch(/^STAY-\w{6}$/);
  await capture('club-benefits');
  await stay.getByRole('button', { name: 'Discover the hotel' }).click();
  await expect.poll(() => page.evaluate(() => window.phone.openedUrls.join())).toContain('/partner-hotel');
});

test('a member recovers from failed loads, reads her level and points, and leaves', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // Without a count this fault lasts until clearFaults, however often the app asks for the wallet
  // before it offers a retry.
  await sandbox.fault('partnerProgramWallet:get', { malformed: 'html' });
  await app.start({ loggedIn: true, link: CLUB });
  // A locator is looked up anew at each use, so this one constant serves both the failed club page
  // and, later, the failed points tab.
  const retry = button(page, /try again|retry|refresh/i);
  await expect(retry).toBeVisible();
  await sandbox.clearFaults();
  // Set after clearFaults, which would otherwise remove it, and before the retry, so that it is in
  // place whenever the events are first requested. It fails one load, so a single retry on the
  // points tab is enough.
  await sandbox.fault('partnerProgramEvents:get', { malformed: 'html', times: 1 });
  await retry.click();

  await button(page, 'Gold').click();
  // In the viewport, not merely visible: choosing Gold has to bring its benefits onto the screen.
  await expect(page.getByText('Complimentary alterations')).toBeInViewport();
  await capture('club-levels');

  await page.getByRole('tab', { name: 'Points and discounts' }).click();
  await retry.click();
  await expect(button(page, /Points activated - 28405/)).toBeAttached();
  await capture('club-points');
  await button(page, /Points redeemed - 45102\s*-200/).click();
  await button(page, /Order returned/).click();
  // An array of one pattern demands exactly one match, so opening the second entry must have
  // closed the first.
  await expect(page.getByRole('button', { expanded: true })).toHaveText([/Order returned/]);
  await capture('club-events');

  await page.getByRole('tab', { name: 'Club levels' }).click();
  await button(page, 'Leave Ostrel Club').click();
  await answerAlert(page, 'Yes, leave the club');
  await expect(button(page, 'Join the club')).toBeVisible();
});

test('the invitation joins only once the terms are confirmed', async ({ app, page, sandbox, capture }) => {
  await sandbox.seed('clubWallet', 'customer', { spent: 1250 });
  await app.start({ loggedIn: 'customer' });
  await app.tab('user');
  await answerAlert(page, 'Join');
  await expect(page.getByRole('alertdialog')).toContainText('I have read and accept the Terms');
  await expect(button(page, 'Cancel')).toBeInViewport({ ratio: 1 });
  await capture('club-confirm');
  // Pressing Join in the invitation must only bring up the question about the terms; nothing may
  // be sent before that is answered.
  expect(await sandbox.requests('partnerProgramParticipate:post')).toEqual([]);

  // A link meanwhile opens its page between the question and the club's own page.
  await app.open('ostrel://navigate/orders');
  await expect(page.getByTestId('screen-orders')).toBeVisible();
  // Answered once the orders screen is up, so that the club's page is opened on top of an
  // unrelated one.
  await answerAlert(page, 'Join the club');
  await expect(heading(page, 'Available levels')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Points and discounts' })).toBeHidden();
  await capture('club-paper');
  // Going back must skip the orders page that came in between and land on the screen where the
  // invitation was accepted.
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('screen-user')).toBeVisible();
});

test('the terms open without the question, and the choice waits for the way back', async ({ app, page }) => {
  await app.start({ loggedIn: 'customer' });
  await app.tab('user');
  await answerAlert(page, 'Join');
  await page.getByRole('alertdialog').getByRole('link', { name: 'Terms' }).click();
  await expect(heading(page, 'Ostrel Club regulations')).toBeVisible();
  // The question has to give way to the regulations, or it would cover the page its own link
  // opened.
  await expect(page.getByRole('alertdialog')).toBeHidden();

  await page.keyboard.press('Escape');
  // The switch and the button are used without pressing Join in the invitation again, so the
  // question must have returned by itself after Escape.
  await page.getByRole('switch').click();
  await button(page, 'Join the club').click();
  await expect(heading(page, 'Available levels')).toBeVisible();
});

test('a declined invitation sends nothing', async ({ app, page, sandbox }) => {
  await app.start({ loggedIn: 'customer' });
  await app.tab('user');
  await answerAlert(page, 'Join');
  await expect(page.getByRole('alertdialog')).toContainText('I have read and accept the Terms');
  await answerAlert(page, 'Cancel');
  await expect(page.getByRole('switch')).not.toBeChecked();
  expect(await sandbox.requests('partnerProgramParticipate:post')).toEqual([]);
});

test('a guest reads how the club works, logs in and joins', async ({ app, page, capture }) => {
  await app.start({ link: 'ostrel://navigate/oc_lp' });
  await expect(button(page, 'Platinum')).toBeAttached();
  await capture('club-landing');
  await button(page, 'Platinum').click();
  await capture('club-landing-levels');
  await page.getByText(/880/).scrollIntoViewIfNeeded();
  await capture('club-landing-figures');

  await button(page, 'Log in').last().click();
  await logIn(page, sampleAccounts.customer);
  // No link is opened again after the login, so logging in has to lead back to a page with the
  // switch and the join button.
  await page.getByRole('switch').first().click();
  await button(page, 'Join the club').last().click();
  await expect(heading(page, 'Available levels')).toBeVisible();
});
