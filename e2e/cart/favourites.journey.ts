/*
 * Journeys through the favourites tab: filtering, moving a product to the cart, removing, and
 * recovering from a failed load. Favourites are seeded in the sandbox, and the tab shows them
 * after it is opened or pressed again. Tiles are looked up within the open tab panel, so their
 * number follows the chosen tab and filter.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { test } from '../support/journey';

const coat = sampleProduct('coat', 'M');
const soldOut = sampleProduct('soldOut');
const preOwned = sampleProduct('preOwned');

test('favourites are filtered, moved to the cart and removed', async ({ app, page, sandbox, capture }) => {
  for (const { variantId } of [preOwned, soldOut, sampleProduct('bag'), coat])
    await sandbox.seed('inFavourites', variantId);
  await app.start();
  await app.tab('favs');
  const tiles = page.getByRole('tabpanel').getByTestId('product-tile');
  // Four products are seeded, but the pre-owned one is listed under a tab of its own, which leaves
  // three here.
  await expect(tiles).toHaveCount(3);
  await capture('favourites');

  async function filterBy(option: string) {
    await page.getByRole('button', { name: 'Filter' }).click();
    await page.getByRole('radio', { name: option }).click();
    await page.getByRole('button', { name: 'Show results' }).click();
  }
  await filterBy('only available');
  // The sold-out product drops out: two of three remain.
  await expect(page.getByText('2/3')).toBeVisible();
  await filterBy('only discounted');
  await page.getByRole('button', { name: 'Clear filters' }).click();
  await expect(tiles).toHaveCount(3);

  await tiles.filter({ hasText: coat.title }).getByRole('button', { name: 'Add to shopping bag' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Add to shopping bag' }).click();
  // Adding to the cart moves the product, so its tile leaves the favourites.
  await expect(tiles).toHaveCount(2);
  expect((await sandbox.requests('cart:post'))[0]?.params).toMatchObject({
    products: [{ towar_id: coat.variantId, count: 1 }],
  });

  await page.getByRole('tab', { name: 'Pre-owned' }).click();
  await tiles
    .filter({ hasText: preOwned.title })
    .getByRole('button', { name: 'Remove from favorites' })
    .click();
  // The pre-owned tab disappears with its only product, and the view falls back to the other two.
  await expect(page.getByRole('tab', { name: 'Pre-owned' })).toBeHidden();
  await expect(page.getByRole('tab', { name: 'Favorites, 2' })).toBeVisible();
});

test('a failed load is no empty list, and a second press on the tab reloads', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.fault('favProductNew:get', { status: 422 });
  await app.start();
  await app.tab('favs');
  const retry = page.getByRole('button', { name: /retry|try again/i });
  await expect(retry).toBeVisible();
  await sandbox.clearFaults();
  await retry.click();
  // The empty text may appear only after a load that succeeded; the failed one had to offer a
  // retry.
  await expect(page.getByText('You have no favorites yet')).toBeVisible();
  await capture('favourites-empty');

  await sandbox.seed('inFavourites', coat.variantId);
  // The tab is already open, so this second press is what fetches the product seeded just before.
  await app.tab('favs');
  await expect(page.getByRole('link', { name: coat.title })).toBeVisible();
});
