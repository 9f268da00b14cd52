/*
 * Playwright journeys through registration, login, password change and reset, and the login gate
 * before checkout. Each test starts the app itself, by a tab or a deep link, with cart lines
 * seeded before the start so that the first screen already has them. Screens are driven through
 * the shared helpers of `./steps`, and results are read from two sides: what the page shows, and
 * what the sandbox recorded of the app's requests. The tests share only constants, so they can run
 * in any order.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { summaryRow } from '../checkout/orderSteps';
import { test } from '../support/journey';
import { answerAlert, button, fillIn, heading, logIn } from './steps';

const { member } = sampleAccounts;
/**
 * The reset journey types just the first part, `Cashmere`, as a repeat that differs. It holds no
 * quote or backslash, so it would appear unchanged inside JSON text, which the search for readable
 * passwords relies on.
 */
const NEW_PASSWORD = 'Cashmere#2040';

test('a guest registers, logs in and is invited to the club once', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const shopper = { email: 'maja@ostrel.example', password: NEW_PASSWORD };
  await app.start();
  await app.tab('user');
  await expect(heading(page, 'Welcome to Ostrel')).toBeVisible();
  await capture('account-guest');
  await button(page, 'Log in').click();
  await expect(heading(page, 'New to Ostrel?')).toBeVisible();
  await capture('account-login');
  await button(page, 'Create an account').click();

  await fillIn(page, {
    Name: 'Maja',
    Surname: 'Lis',
    'Email address': shopper.email,
    Password: shopper.password,
  });
  // Only one of the two switches is set, so the first submit is stopped by the promotion terms.
  // The form keeps its values, and the second submit needs nothing but the other switch.
  await page.getByRole('switch', { name: 'Terms of Service' }).click();
  await button(page, 'Create an account').click();
  await expect(page.getByRole('alert')).toContainText('Terms of the promotion');
  await capture('account-register');
  await page.getByRole('switch', { name: 'Promotion Rules' }).click();
  await button(page, 'Create an account').click();
  await button(page, 'Done').click();
  // An array in `toMatchObject` must match in length too, so this also proves that the refused
  // submit sent no request. The phone field was never filled and goes out as an empty string.
  expect(await sandbox.requests('userData:post')).toMatchObject([
    {
      params: {
        email_address: shopper.email,
        phone: '',
        sex_id: '2',
        newsletter_confirm: 0,
        discount_rules: 1,
      },
    },
  ]);

  // The spread keeps the registered address and replaces the password alone. The form stays open
  // after the refusal, and `fill` overwrites the old text, so the right login can follow at once.
  await logIn(page, { ...shopper, password: 'mistyped' });
  await expect(page.getByRole('alert')).toContainText('incorrect');
  await logIn(page, shopper);
  await answerAlert(page, 'Not now');
  await expect(heading(page, 'Maja Lis')).toBeVisible();
  // Polled, because the tag may be set a little after the heading appears. Only the presence of
  // the key is checked, not its value.
  await expect
    .poll(() => page.evaluate(() => window.phone.push.getTags()))
    .toHaveProperty('join_oc_inapp_shown');
});

test('quick login follows a change of password, and no password is left readable', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ loggedIn: true, platform: 'ios' });
  await app.tab('user');
  // Quick login is switched on while the old password is still valid, so what it keeps has to be
  // renewed by the change below.
  await page.getByRole('switch', { name: 'Log in with Face ID' }).click();
  await button(page, 'Edit').click();
  await button(page, 'Change password').click();
  await fillIn(page, {
    'Current password': member.password,
    'New password': NEW_PASSWORD,
    'Repeat new password': NEW_PASSWORD,
  });
  await capture('account-change-password');
  await button(page, 'Change password').click();
  await answerAlert(page, 'OK');
  await button(page, 'Cancel').click();

  await button(page, 'Log out').click();
  await button(page, 'Log in').click();
  await expect(page.getByRole('alertdialog', { name: 'Log in with Face ID' })).toBeVisible();
  await answerAlert(page, 'Recognise me');
  await expect(heading(page, 'Anna Wilk')).toBeVisible();
  // One entry exactly: starting with `loggedIn` records no login request, and the quick login must
  // have sent the new password, since no field was filled in.
  expect(await sandbox.requests('authLogin:post')).toMatchObject([
    { status: 200, params: { password: NEW_PASSWORD } },
  ]);

  // The storage state covers local storage and, on request, IndexedDB, but not session storage,
  // which is therefore copied inside the page together with the logs the app has written.
  const { origins } = await page.context().storageState({ indexedDB: true });
  const traces = await page.evaluate(() => [
    { ...sessionStorage },
    window.phone.crashLog,
    window.phone.analyticsEvents,
    window.phone.marketing.events,
  ]);
  const kept = JSON.stringify([origins, traces, await sandbox.requests('reportAppError:post')]);
  // Finding the address proves that the dump has content; on an empty one the two checks below
  // would pass for nothing.
  expect(kept).toContain(member.email);
  expect(kept).not.toContain(NEW_PASSWORD);
  expect(kept).not.toContain(member.password);
});

test('a forgotten password is replaced through the e-mailed link', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ link: 'ostrel://navigate/login' });
  await button(page, 'Forgot your password?').click();
  await expect(button(page, 'Reset password')).toBeVisible();
  await fillIn(page, { 'Email address': member.email });
  await capture('account-restore');
  await button(page, 'Reset password').click();
  await expect(heading(page, 'Check your mailbox')).toBeVisible();

  // The seed returns the path of the link, which is joined to the host and opened in the app that
  // is already running.
  await app.open(`https://www.ostrel.example${await sandbox.seed('resetPasswordLink')}`);
  await expect(heading(page, 'Welcome Anna Wilk!')).toBeVisible();
  await fillIn(page, { 'New password': NEW_PASSWORD, 'Repeat new password': 'Cashmere' });
  await button(page, 'Change password').click();
  await expect(page.getByRole('alert')).toContainText('passwords differ');
  await capture('account-reset');
  // Only the repeat is typed again, so the first field must have kept its value through the
  // refusal.
  await fillIn(page, { 'Repeat new password': NEW_PASSWORD });
  await button(page, 'Change password').click();
  await button(page, 'Log in').click();

  // Wait for the login form, so that `logIn` doesn't act on the screen before it.
  await expect(heading(page, 'New to Ostrel?')).toBeVisible();
  await logIn(page, { email: member.email, password: NEW_PASSWORD });
  await expect(heading(page, 'Anna Wilk')).toBeVisible();
});

test('a guest who logs in at the checkout gate is back in the cart', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const bag = sampleProduct('bag');
  await sandbox.seed('inCart', bag.variantId);
  await app.start({ link: 'ostrel://navigate/cart' });
  await button(page, 'Proceed to checkout').click();
  await expect(page.getByText('Log in to complete your order')).toBeVisible();
  await capture('account-gate');
  await button(page, /^Log in/i).click();
  await logIn(page, member);

  // The bag and the checkout button show that the cart is open again, and the hidden Back button
  // that it isn't stacked on top of the gate.
  await expect(page.getByRole('group', { name: bag.title })).toBeVisible();
  await expect(button(page, 'Proceed to checkout')).toBeVisible();
  await expect(button(page, 'Back')).toBeHidden();
});

test('a guest who goes on without an account orders what the cart handed to the gate', async ({
  app,
  page,
  sandbox,
}) => {
  const bag = sampleProduct('bag');
  await sandbox.seed('inCart', bag.variantId);
  await app.start({ link: 'ostrel://navigate/cart' });
  await button(page, 'Proceed to checkout').click();
  await button(page, 'Continue as a guest').click();

  await expect(page.getByRole('textbox', { name: 'Surname' })).toBeVisible();
  // The English format groups thousands with a comma: a price of 6800 is looked for as 6,800.
  await expect(summaryRow(page, 'Total')).toContainText(bag.price.toLocaleString('en'));
});

// The group has no title and exists to limit the small viewport to this test; on a tall screen an
// alert would be in view without any scrolling.
test.describe(() => {
  test.use({ viewport: { width: 320, height: 640 } });

  test('a registration with a pasted number and a taken address shows why, each time', async ({
    app,
    page,
    sandbox,
    capture,
  }) => {
    await app.start({ link: 'ostrel://navigate/register' });
    await fillIn(page, {
      Name: 'Maja',
      Surname: 'Lis',
      'Email address': sampleAccounts.member.email,
      Password: NEW_PASSWORD,
      'Phone number': '+48 600 700 800',
    });
    // Round one submits with neither switch set, round two with the first alone. Each must bring
    // at least 90% of the alert into view before the missing switch is set.
    for (const name of ['Terms of Service', 'Promotion Rules']) {
      await button(page, 'Create an account').click();
      await expect(page.getByRole('alert')).toBeInViewport({ ratio: 0.9 });
      await page.getByRole('switch', { name }).click({ position: { x: 10, y: 10 } });
    }
    await button(page, 'Create an account').click();
    // The third submit is the first to reach the server, and the spaces of the pasted number are
    // gone by then.
    expect(await sandbox.waitForRequest('userData:post')).toMatchObject({
      params: { phone: '+48600700800' },
    });
    // Both switches are set now, so this alert comes from the server's refusal of an address that
    // belongs to the sample member.
    await expect(page.getByRole('alert')).toBeInViewport({ ratio: 0.9 });
    await capture('account-register-refused');
  });
});
