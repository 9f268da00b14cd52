/*
 * A journey through the designers tab with one designer, who is favourited in the full list and
 * then followed to the designer's page, the tab's start screen and the list of favourites. The
 * button's label carries the state: `add` and `remove` name the same designer, and the one that is
 * visible tells whether the favourite is set.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { test } from '../support/journey';

const { designer } = sampleProduct('coat');

test('a designer is found from A to Z, favourited, and shown among the favourites', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const link = (name: string) => page.getByRole('link', { name });
  const button = (name: string) => page.getByRole('button', { name });
  const [add, remove] = [
    button(`Add to favorites: ${designer}`),
    button(`Remove from favorites: ${designer}`),
  ];
  await app.start({ loggedIn: true });
  await app.tab('designers');
  await expect(link('All designers')).toBeVisible();
  await expect(link('Favorite designers')).toBeHidden();

  await link('Search').click();
  await expect(page.getByRole('searchbox')).toBeFocused();
  // A search without a match; going back must restore the list, or the designer's button below
  // couldn't be pressed.
  await page.keyboard.type('zzzz');
  await page.getByRole('tabpanel').getByRole('button', { name: 'Back' }).click();
  await page.getByRole('searchbox').blur();
  await add.click();
  await expect(remove).toBeVisible();
  await capture('designers-list');
  await link(designer).click();
  await expect(page.getByRole('heading', { name: designer })).toBeVisible();
  await button('Back').click();
  await expect(remove).toBeVisible();
  await button('Back').click();

  await expect(link('Favorite designers')).toBeVisible();
  // The first removal is refused and uses up the fault. After the toast the designer must still be
  // a favourite, and the next press succeeds.
  await sandbox.fault('favDesigner:delete:id', { status: 422, times: 1 });
  await remove.click();
  await expect.poll(() => page.evaluate(() => window.phone.shownToasts.length)).toBe(1);
  await expect(remove).toBeVisible();
  await capture('designers');
  await remove.click();
  await add.click();
  await expect(remove).toBeVisible();

  await link('Favorite designers').click();
  await expect(page.getByRole('heading', { name: 'Favorite designers' })).toBeVisible();
  // An array of one pattern demands exactly one link, so no other designer may be listed.
  await expect(page.getByRole('tabpanel').getByRole('link')).toHaveText([new RegExp(designer)]);
  await remove.click();
  // With the last favourite gone, the search field goes too.
  await expect(page.getByRole('searchbox')).toBeHidden();
  await capture('designers-no-favourites');
  await page.getByRole('tabpanel').getByRole('button', { name: 'Back' }).click();
  await expect(add).toBeVisible();
});
