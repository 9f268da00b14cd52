/*
 * Takes the app through what can come between a shopper and the shop: no network, an outdated
 * version, a server that is down, a country without a shop, an absence. The trouble is put in
 * place through the browser, `sandbox` or `window.phone` ahead of the start, restart or return
 * that should meet it, and the journey then waits for the screen that answers it. Where time away
 * matters, the page's clock is installed before the start, because `stayAway` moves that clock
 * instead of waiting.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../support/journey';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** Sends the app to the background and brings it back. */
async function stayAway(page: Page, duration: string, link?: string) {
  await page.evaluate(() => window.phone.appState.setStatus('background'));
  await page.clock.fastForward(duration);
  await page.evaluate((url) => {
    // The link is handed over while the app is still in the background, so it is already there
    // when the app learns that it is active.
    if (url) window.phone.appState.deliverLink(url);
    window.phone.appState.setStatus('active');
  }, link);
}

test('a first start without network opens, and catches up when it returns', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // An init script runs before the page's own scripts, so the flag is set by the time the app
  // first looks. Set after `start`, it would come too late for a first start offline.
  await page.addInitScript(() => sessionStorage.setItem('ostrel-flight-mode', 'on'));
  await app.start({ firstRun: true });
  await page.getByRole('button', { name: 'Women' }).click();
  await expect(heading(page, 'Network connection error')).toBeVisible();
  await capture('shell-offline');
  expect(await sandbox.requests()).toEqual([]);

  await page.evaluate(() => window.phone.network.setConnected(true));
  expect(await sandbox.waitForRequest('cart:get')).toMatchObject({ status: 200 });
  await expect.poll(() => page.evaluate(() => localStorage.getItem('persist:root'))).toContain('PLN');
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  await expect(heading(page, 'Network connection error')).toBeHidden();
});

test('an app that is too old leads to the app store', async ({ app, page, sandbox, capture }) => {
  await page.clock.install();
  await app.start();
  // The client ignores directives in its first two seconds, and a late start-up request could draw this one.
  await page.clock.fastForward(3000);
  await sandbox.directive('update_app', 'authToken:get');
  await stayAway(page, '00:11');

  await expect(heading(page, 'A new version is here')).toBeVisible();
  await capture('shell-update');
  await page.getByRole('button', { name: 'Update the app' }).click();
  // The addresses are joined into one string so that `toContain` can find a part of an address. On
  // the array itself it would ask for a whole equal element.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(window.phone.openedUrls)))
    .toContain('example.ostrel.android');

  await app.restart();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a server that is down shows the maintenance screen until it is back', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start();
  await sandbox.fault('*', { status: 503 });
  // The first start was healthy, so this is a returning shopper's restart. The wait for the tabs
  // is off because the maintenance screen is what should come.
  await app.restart({ waitForTabs: false });
  await expect(heading(page, 'Technical break')).toBeVisible();
  await capture('shell-maintenance');

  await sandbox.clearFaults();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test.describe('on a very first start', () => {
  // A request that leaves between the server's return and the retry has no token yet.
  test.use({ expectedErrors: [/status of 410/] });

  test('a server that is down is reported at once', async ({ app, page, sandbox }) => {
    await sandbox.fault('*', { status: 503 });
    // `firstRun` already turns the wait for the tabs off, so `start` ends once the page has
    // loaded. With no department stored, the retry below leads to the chooser and not to the tabs.
    await app.start({ firstRun: true });
    await expect(heading(page, 'Technical break')).toBeVisible();

    await sandbox.clearFaults();
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(heading(page, 'What would you like to see first?')).toBeVisible();
  });
});

test.describe('in a country that the shop does not serve', () => {
  test.use({ locale: 'en-AQ' });

  test('the shopper writes to the shop, chooses another one and gets in', async ({
    app,
    page,
    sandbox,
    capture,
  }) => {
    await app.start({ firstRun: true });
    await expect(heading(page, 'Country not found!')).toBeVisible();
    // A list asks for exactly these two buttons in this order, so a third way out of the screen
    // would fail here.
    await expect(page.getByRole('button')).toHaveText([/Select a country/i, /Contact us/i]);
    await capture('shell-country');

    await page.getByRole('button', { name: 'Contact us' }).click();
    await page.getByRole('textbox', { name: 'Your message' }).fill('Do you ship to Antarctica?');
    await page.getByRole('button', { name: 'Send' }).click();
    await expect(heading(page, 'Thank you for your message')).toBeVisible();
    expect(await sandbox.seed('feedbackSent')).toMatchObject([
      {
        user_feedback: 'Do you ship to Antarctica?',
        ostrel_user_id: '(użytkownik niezalogowany)',
        device_country: 'AQ',
        app_codepush_patch: '-',
      },
    ]);

    await page.getByRole('button', { name: 'Select a country' }).click();
    // Choosing a country reloads the page. The wait is set up before the click, or a quick reload
    // could be over before anyone listened for it.
    await Promise.all([
      page.waitForEvent('load'),
      page.getByRole('radio', { name: 'Austria - EUR' }).click(),
    ]);
    await page.getByRole('button', { name: 'Women' }).click();
    await app.untilTabs();
    await app.tab('user');
    await expect(page.getByRole('button', { name: 'Austria - EUR' })).toBeVisible();
  });
});

test('a return after six hours restarts the app, and a link that led back opens after it', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.start();
  // Leaves Home on purpose: finding Home selected after the return then shows a fresh start and
  // not the old screen.
  await app.tab('designers');
  await Promise.all([page.waitForEvent('load'), stayAway(page, '06:00:01')]);
  await expect(page.getByRole('tab', { name: 'Home' })).toHaveAttribute('aria-selected', 'true');

  // The absence begins here without being awaited, and the wait for the reload is set up in the
  // same turn, before the page can have answered.
  const returnByLink = stayAway(page, '06:00:01', 'ostrel://open/faq');
  await Promise.all([page.waitForEvent('load'), returnByLink]);
  await expect(page.getByTestId('screen-faq')).toBeVisible();
});

test('an update found on return restarts the app, but not over an open bag', async ({ app, page }) => {
  const updatesAhead = () => page.evaluate(() => window.phone.updates.statuses.length);
  async function returnToAnUpdate() {
    await page.evaluate(() => window.phone.updates.statuses.push('UPDATE_INSTALLED'));
    await stayAway(page, '00:11');
  }
  await page.clock.install();
  await app.start({ link: 'ostrel://open/cart' });
  await expect(heading(page, 'Your shopping bag is empty')).toBeVisible();

  await returnToAnUpdate();
  // The status must be taken while the bag is still open. Without this wait, Close could be
  // pressed first and the check would no longer happen over the bag.
  await expect.poll(updatesAhead).toBe(0);
  await page.getByRole('button', { name: 'Close' }).click();
  await app.tab('designers');

  // The first status has been used up, so a second one is queued for this return, which has no bag
  // open and must reload the page.
  await Promise.all([page.waitForEvent('load'), returnToAnUpdate()]);
  await app.untilTabs();
});
