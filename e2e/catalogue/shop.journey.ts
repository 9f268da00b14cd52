/*
 * Exercises the shop tab: banners that unfold into categories, the search field with its
 * suggestions and history, keyboard focus, and a link that chooses the department. After pressing
 * through the screen, several journeys compare the last recorded request with what was chosen, so
 * a department or a flag lost on the way shows up.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { openTab } from '../support/gestures';
import { test } from '../support/journey';

const coat = sampleProduct('coat');
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const firstTile = (page: Page) => page.getByTestId('product-tile').filter({ visible: true }).first();

test('banners unfold into the category tree and pass their flag to the list', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // Gives undefined until a product request has been recorded, which a poll simply waits out.
  const lastQuery = async () => (await sandbox.requests('product:get')).at(-1)?.params;
  await app.start();
  await app.tab('shop');
  await expect(page.getByRole('link', { name: /Quiet luxury/ })).toBeVisible();
  await capture('shop');

  await button(page, 'New in').click();
  await button(page, 'Clothing').click();
  await capture('shop-unfolded');
  await button(page, 'Coats').click();
  await expect(firstTile(page)).toContainText(coat.title);
  // No poll is needed: the coat's tile has been seen, so the request behind it is already
  // recorded.
  expect(await lastQuery()).toMatchObject({ category: [String(coat.categoryId)], isNew: '1', isSale: '0' });
  await button(page, 'Back').click();

  await openTab(page, /^Men/);
  await button(page, 'Categories').click();
  await button(page, 'Sale').click();
  // Opening Sale folds Categories again. The press on "See all" relies on this, as a click fails
  // when a locator matches more than one button.
  await expect(button(page, 'Categories')).toHaveAttribute('aria-expanded', 'false');
  await button(page, 'See all').click();
  // Nothing on the screen has been awaited since the press, so the request is polled.
  await expect.poll(lastQuery).toMatchObject({ category: ['277'], isSale: '1' });
  await button(page, 'Back').click();

  await button(page, 'Designers').last().click();
  await expect(page.getByRole('heading', { name: 'Designers on sale' })).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Men', exact: true })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tabpanel').getByRole('link').first().click();
  // The first link may be of whichever designer, so any string will do. The department and the
  // sale flag chosen in the shop must still come along.
  await expect
    .poll(lastQuery)
    .toMatchObject({ category: ['277'], isSale: '1', designer: [expect.any(String)] });
});

test('a suggestion is found in the history after a restart', async ({ app, page, sandbox, capture }) => {
  await app.start();
  await app.tab('shop');
  await page.getByRole('searchbox').fill('coat');
  await expect(button(page, /Coats/)).toBeVisible();
  await expect(button(page, 'New in')).toBeHidden();
  await capture('shop-suggestions');
  await button(page, /Coats/).click();
  await expect(firstTile(page)).toContainText(coat.title);

  await app.restart();
  await app.tab('shop');
  await expect(button(page, 'New in')).toBeVisible();
  // A second tap on the tab that is already open puts the focus into the search field, and the
  // history appears with it.
  await app.tab('shop');
  await expect(page.getByRole('searchbox')).toBeFocused();
  const entry = button(page, /^Women ❯ Clothing » Coats/);
  await expect(entry).toBeVisible();
  await capture('shop-history');
  await entry.click();
  await expect(firstTile(page)).toContainText(coat.title);
  await button(page, 'Back').click();

  await page.getByRole('searchbox').fill('silk');
  await page.keyboard.press('Enter');
  // Arrays are compared whole, so the search must run in category 378 alone and not in the coats
  // opened just before.
  await expect
    .poll(async () => (await sandbox.requests('product:get')).at(-1)?.params)
    .toMatchObject({ string: 'silk', category: ['378'] });
});

test('the tabs and the buttons around a focused search field answer to the first press', async ({
  app,
  page,
  sandbox,
}) => {
  const field = page.getByRole('searchbox');
  const title = page.getByRole('heading', { name: 'Shop', exact: true });
  // Brings the screen into the state from which each press below starts: text in the field,
  // suggestions shown and the heading gone.
  async function search() {
    await field.fill('coat');
    await expect(button(page, /Coats/)).toBeVisible();
    await expect(title).toBeHidden();
  }
  await app.start();
  await app.tab('shop');

  await search();
  // A press that merely took the focus from the field would leave the last suggestion request as
  // it was. One press has to switch the department and ask again with the same text.
  await page.getByRole('tab', { name: 'Men', exact: true }).click();
  await expect
    .poll(async () => (await sandbox.requests('searchSuggestion:get')).at(-1)?.params)
    .toMatchObject({ q: 'coat', sex: 'men' });
  await button(page, 'Clear').click();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();

  await search();
  // Clear emptied the field and kept the focus there, while Cancel leaves the search altogether
  // and brings the heading back.
  await button(page, 'Cancel').click();
  await expect(field).toHaveValue('');
  await expect(title).toBeVisible();

  await search();
  await button(page, /scan/i).click();
  await expect(page.getByRole('textbox', { name: 'Barcode' })).toBeVisible();
  await button(page, 'Back').click();
  await expect(title).toBeVisible();
});

test('the Tab key leaves a department for the tabs below, and nothing slides away', async ({ app, page }) => {
  // Locators are resolved at use, so both entries of the loop look into the panel of the tab that
  // is open at that moment.
  const links = page.getByRole('tabpanel').getByRole('link');
  await app.start();
  for (const [name, lastLink] of [
    ['shop', links.filter({ hasText: 'The gift edit' })],
    ['designers', links.last()],
  ] as const) {
    await app.tab(name);
    // press focuses the link and then sends a single Tab, so "Home" must be the very next stop
    // after the last link.
    await lastLink.press('Tab');
    await expect(page.getByRole('tab', { name: 'Home' })).toBeFocused();
    // A browser scrolls to what gets the focus. The department tab still in view shows that the
    // screen has not been pushed aside.
    await expect(page.getByRole('tab', { name: 'Women' })).toBeInViewport();
  }
});

test('a link picks the department, which the designers banner carries on, in Polish', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // Without a limit the fault lasts until clearFaults, however often the designers are loaded. The
  // chosen department must outlive both the error and the retry.
  await sandbox.fault('chosenDesigner:get', { status: 422 });
  await app.start({ link: 'ostrel://navigate/shop/slug:KIDS', language: 'pl' });
  const kids = page.getByRole('tab', { name: 'Dzieci' });
  await expect(kids).toHaveAttribute('aria-selected', 'true');
  await capture('shop-pl');
  await button(page, 'Projektanci').click();

  await expect(page.getByRole('alert')).toBeVisible();
  await sandbox.clearFaults();
  await button(page, /ponów|ponownie/i).click();
  await expect(page.getByRole('link', { name: /Wszyscy projektanci/ })).toBeVisible();
  await expect(kids).toHaveAttribute('aria-selected', 'true');
  await capture('designers-pl');
});
