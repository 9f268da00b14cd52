/*
 * Walks through tabs, pushed screens, modals and sheets, telling by the heading which one is on
 * top. Every test starts from a freshly opened navigator scene. Leaving a screen by any route has
 * to bring back the one directly beneath it, with its scroll position and state as they were.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../support/journey';

/**
 * Exact names matter in a numbered list: 'Item 1' would otherwise match 'Item 10' too.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test.beforeEach(({ openScene }) => openScene('navigator'));

test('a covered list and a visited tab keep their place, and a function prop reaches back', async ({
  page,
  capture,
}) => {
  const item = button(page, 'Item 40');
  await item.scrollIntoViewIfNeeded();
  // The position is remembered and compared twice, after the pushed screen is closed and after the
  // visit to another tab.
  const place = await item.boundingBox();
  await capture('navigator-tabs');

  await item.click();
  await expect(page.getByRole('heading')).toHaveText('Item 40');
  // Role queries skip hidden elements, so a count of 0 says that the item is covered, not that it
  // was removed.
  await expect(item).toHaveCount(0);
  await button(page, 'Choose').click();
  await capture('navigator-pushed');
  await button(page, 'Back').click();
  await expect(page.getByRole('status')).toHaveText('Chosen: Item 40');
  expect(await item.boundingBox()).toEqual(place);

  await page.getByRole('tab', { name: 'Shop' }).click();
  await expect(page.getByRole('status')).toHaveText('Chosen: nothing');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('tab', { selected: true })).toHaveText('Home');
  expect(await item.boundingBox()).toEqual(place);
});

test('modals stack and close one by one, under an overlay that lets touches through', async ({
  page,
  capture,
}) => {
  const title = page.getByRole('heading');
  await button(page, 'Item 1').click();
  await button(page, 'Show a notice').click();
  await button(page, 'Open a modal').click();
  await expect(title).toHaveText('Modal');
  await expect(page.getByRole('tab')).toHaveCount(0);
  await button(page, 'Open a sheet').click();
  await expect(title).toHaveText('Sheet');
  await capture('navigator-sheet');

  // The notice has been up since before the modal opened, and the buttons beneath it could still
  // be pressed.
  await button(page, 'Hide the notice').click();
  await button(page, 'Close').click();
  await expect(title).toHaveText('Modal');

  await button(page, 'Open a sheet').click();
  // The sheet is opened a second time to be closed by its handle instead of its button.
  await page.getByTestId('sheet-handle').hover();
  await page.mouse.down();
  await page.mouse.move(195, 400, { steps: 4 });
  await page.mouse.up();
  await expect(title).toHaveText('Modal');

  // The browser's back closes the modal only; the pushed screen under it remains.
  await page.goBack();
  await expect(title).toHaveText('Item 1');
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(title).toHaveText('Home');
});
