/*
 * Checks which settings and texts the app goes by when the server changes them, withholds them or
 * sends nonsense. Each journey that needs an unusual answer seeds or faults it before the start
 * that should meet it, then reads the outcome from the tab titles or from the requests that the
 * sandbox has recorded. A restart reloads the page but keeps its storage, which is how kept
 * settings are told from freshly fetched ones.
 */
import { expect, type Page } from '@playwright/test';
import type { SandboxControl } from '@sandbox/control/client';
import { translations } from '@/i18n/tables/translations';
import { test } from '../support/journey';

const tabs = (page: Page) => page.getByRole('tablist').last().getByRole('tab');
/**
 * Patterns match a part of a tab's text, whereas plain strings would have to match all of it.
 * Number and order of the tabs still count.
 */
const titled = (...titles: string[]) => titles.map((title) => new RegExp(title));

/** The pre-owned cart is loaded only in the countries that the configuration lists. */
const preOwnedCartLoads = async (sandbox: SandboxControl) =>
  (await sandbox.requests('cart:get')).filter(({ params }) => params.is_psr).length;

test("the server's configuration takes effect, and is kept when the server stops giving it", async ({
  app,
  sandbox,
}) => {
  await sandbox.seed('mainConfig', { CONSTANTS: { COUNTRIES_WITH: { PSR: ['DE'] } } });
  await app.start({ country: 'DE' });
  await expect.poll(() => preOwnedCartLoads(sandbox)).toBe(1);

  await sandbox.fault('appMainConfig:get', { drop: true });
  await app.restart();
  // The sandbox's record runs on across the restart, so the second load makes 2. Had the app
  // forgotten the list with DE in it, the count would stay at 1.
  await expect.poll(() => preOwnedCartLoads(sandbox)).toBe(2);
});

test.describe('a language that only the server offers', () => {
  // Its texts arrive after it is chosen.
  test.use({ expectedErrors: [/missing key/] });
  test('what the server offers beyond the app is in force from the next start on, before the server answers', async ({
    app,
    page,
    sandbox,
  }) => {
    const changes = { langs: ['en', 'pl', 'fr'], push_notifications_providers: ['exponea'] };
    await sandbox.seed('mainConfig', { app: changes });
    // French is the English table with one title changed, so Boutique on the second tab is what
    // tells the two apart.
    await sandbox.seed('translations', { fr: { ...translations.en, 'nav.shop': 'Boutique' } });
    await app.start();
    await app.tab('user');
    await page.getByRole('radio', { name: 'FR' }).click();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(tabs(page).nth(1)).toHaveText(/Boutique/);

    const languages = async () =>
      (await sandbox.requests('appConfig:get')).map(({ headers }) => headers['x-user-lang']);
    const before = await languages();
    // With this answer held back, the `fr` in the next request's header can't come from the
    // server's new reply. It has to come from what the device kept.
    await sandbox.hold('appMainConfig:get');
    await app.restart({ waitForTabs: false });
    // The list must be the old one plus a single `fr`: a request sent in another language first
    // would break the match.
    await expect.poll(languages).toEqual([...before, 'fr']);
    await sandbox.release('appMainConfig:get');
    await app.untilTabs();
    await expect(tabs(page).nth(1)).toHaveText(/Boutique/);

    // This tap comes first, so a report of it would go out ahead of the one titled Sale that is
    // expected below.
    await page.evaluate(() => window.phone.push.tap({ notification: { title: 'Of a provider left out' } }));
    await page.evaluate(() => window.phone.marketing.tapPush({ title: 'Sale' }));
    const { params } = await sandbox.waitForRequest('notificationStatus:post');
    expect(params).toMatchObject({ notification_data: { aps: { alert: { title: 'Sale' } } } });
  });

  test('is spoken in the start that brings it back', async ({ app, page, sandbox }) => {
    await sandbox.seed('mainConfig', { app: { langs: ['en', 'pl', 'fr'] } });
    await sandbox.seed('translations', { fr: { ...translations.en, 'nav.shop': 'Boutique' } });
    // The earlier visit stores the language but no configuration, so French is on offer only once
    // this start has heard from the server.
    await app.start({ language: 'fr' });
    await expect(tabs(page).nth(1)).toHaveText(/Boutique/);
  });
});

test('a malformed configuration leaves the built-in values, and the app opens', async ({
  app,
  page,
  sandbox,
}) => {
  // The status is 200, so the request itself succeeds and the content has to be turned down: a
  // number and an object stand where lists belong.
  await sandbox.fault('appMainConfig:get', {
    status: 200,
    body: { app: { langs: 7 }, CONSTANTS: { COUNTRIES_WITH: { PSR: { nowhere: true } } } },
  });
  await app.start({ language: 'pl' });
  // Polish is on offer only while the built-in list of languages holds.
  await expect(tabs(page).nth(1)).toHaveText(/Sklep/);
  expect(await sandbox.waitForRequest('cart:get')).toMatchObject({
    status: 200,
    headers: { 'x-user-lang': 'pl' },
  });
});

test('a text changed on the server appears, and is still there after a restart offline', async ({
  app,
  page,
  sandbox,
}) => {
  // The key is nested here and written as `nav.shop` in other journeys. Both forms have to reach
  // the second tab.
  await sandbox.seed('translations', { pl: { nav: { shop: 'Butik' } } });
  await app.start({ language: 'pl' });
  const expected = titled('Start', 'Butik', 'Projektanci', 'Ulubione', 'Ja');
  await expect(tabs(page)).toHaveText(expected);

  await page.evaluate(() => window.phone.network.setConnected(false));
  await app.restart();
  await expect(tabs(page)).toHaveText(expected);
});

test('texts that arrive after the tabs are drawn are shown, and what was typed stays', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.seed('translations', {
    en: { 'nav.shop': 'Boutique', 'login.content_unlogged.title': 'Come in', 'login.submit': 'Enter' },
  });
  await sandbox.fault('translation:get', { drop: true });
  await app.start();
  await app.tab('user');
  await page.getByRole('button', { name: 'Log in' }).click();
  const email = page.getByRole('textbox', { name: 'Email address' });
  await email.fill('maja@');

  // A load that failed runs again when the connection returns.
  await sandbox.clearFaults();
  // The connection is dropped first because the retry hangs on its return, and setting `true` on a
  // connected phone would change nothing.
  for (const isConnected of [false, true])
    await page.evaluate((is) => window.phone.network.setConnected(is), isConnected);
  // The new label proves that the texts have arrived. Checking the typed address before that would
  // pass without testing anything.
  await expect(page.getByRole('button', { name: 'Enter' })).toBeVisible();
  await expect(email).toHaveValue('maja@');
  await page.getByRole('button', { name: /^(Back|Close)$/ }).click();
  await expect(page.getByRole('heading', { name: 'Come in' })).toBeVisible();
  await expect(tabs(page).nth(1)).toHaveText(/Boutique/);
});

test('a change of language retitles the tabs, and what German lacks is in English', async ({ app, page }) => {
  // `developer` puts `device=dev` in the address, which also switches off the proofreading of
  // texts for this journey.
  await app.start({ developer: true });
  await page.waitForFunction('globalThis.debugRegistry');
  await page.evaluate(
    "debugRegistry.store().dispatch({ type: 'PREFERENCES/APP_LANG', payload: { lang: 'de' } })",
  );
  await expect(tabs(page)).toHaveText(titled('Startseite', 'Shop', 'Designer', 'Favoriten', 'Ich'));

  await app.open('ostrel://open/site/regulations');
  // The app is in German by now, so an English name on this button shows the fallback at work.
  await expect(page.getByRole('button', { name: /^(Back|Close)$/ })).toBeVisible();
});
