/*
 * Works the paged parts of one scene: a looping swiper, two list engines held to the same
 * expectations, and a picture picker. The scene is opened before each test, and the lists are
 * reached through their tabs.
 */
import { expect } from '@playwright/test';
import { drag, openTab, POINTERS } from '../support/gestures';
import { test } from '../support/journey';

test.beforeEach(({ openScene }) => openScene('pages'));

for (const pointer of POINTERS) {
  test(`a looping swiper passes both ends by ${pointer}`, async ({ page }) => {
    const banner = page.getByRole('heading');
    // To the right, the swiper goes from banner 1 over the start to 20; the opposite drag brings
    // it back to 1.
    await drag(banner, { x: 260, from: 0.1 }, pointer);
    await expect(banner).toHaveText('Banner 20');
    await drag(banner, { x: -260, from: 0.9 }, pointer);
    await expect(banner).toHaveText('Banner 1');
    await expect(banner).toBeInViewport({ ratio: 1 });
    await expect(page.getByRole('img', { name: 'Page 1 of 20' }).locator('div')).toHaveCount(11);
  });

  for (const engine of ['RecyclingList', 'PlainList']) {
    test(`${engine} refreshes by ${pointer} and draws only the rows near the screen`, async ({
      page,
      capture,
    }) => {
      await openTab(page, engine);
      const list = page.getByRole('tabpanel');
      await expect(list).toBeInViewport({ ratio: 1 });
      await drag(list, { y: 200 }, pointer);
      await expect(list.getByText('Refreshed 1 times')).toBeVisible();
      await capture(engine);
      await page.mouse.wheel(0, 100_000);
      await expect(list.getByText('Product 1002', { exact: true })).toBeInViewport();
      // The row in view is Product 1002, yet fewer than 250 rows may exist, so those far from the
      // screen are not in the document.
      expect(await list.getByRole('listitem').count()).toBeLessThan(250);
    });
  }
}

test('pictures are picked from files and removed again', async ({ page, capture }) => {
  // The wait begins before the press, because an event fired earlier than its waiter would be
  // missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Add' }).click();
  await (await chooser).setFiles(['assets/pictures/store.png', 'assets/pictures/gift.png']);
  await expect(page.getByRole('img', { name: 'Picture 2 of 2' })).toBeVisible();
  await page.getByRole('button', { name: 'Remove picture 1' }).click();
  // The label would fit either file. The natural width of 228 tells which of the two pictures is
  // left.
  await expect(page.getByRole('img', { name: 'Picture 1 of 1' }).locator('img')).toHaveJSProperty(
    'naturalWidth',
    228,
  );
  await capture('image-picker');
});
