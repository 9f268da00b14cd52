/*
 * Draws the icon scene in a tall window and asks document.fonts whether both icon families reached
 * the loaded state, whatever other fonts were loaded too.
 */
import { expect } from '@playwright/test';
import { test } from '../support/journey';

test.use({ viewport: { width: 390, height: 1900 } });

test('the browser accepts both icon fonts', async ({ page, openScene, capture }) => {
  await openScene('icons');
  await expect(page.getByText('tooltip')).toBeVisible();
  const loaded = await page.evaluate(() =>
    [...document.fonts].filter((face) => face.status === 'loaded').map((face) => face.family),
  );
  expect(loaded).toEqual(expect.arrayContaining(['ostrelIcon', 'ostrel-app-font']));
  await capture('icons');
});
