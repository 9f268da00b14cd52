/*
 * Drags, zooms and closes the picture gallery with each kind of pointer, since mouse and touch
 * reach it through different events. The pager on the page and the enlarged viewer share one
 * position, so paging in the viewer must show on the page once it closes. The last test covers the
 * title bar over the same scene.
 */
import { expect } from '@playwright/test';
import { drag, POINTERS, pinch } from '../support/gestures';
import { test } from '../support/journey';

const PICTURE = { name: 'Enlarge the picture' };

for (const pointer of POINTERS) {
  for (const platform of ['android', 'ios']) {
    test(`the ${platform} gallery pages endlessly by ${pointer}, in step with its zoom`, async ({
      page,
      openScene,
      capture,
    }) => {
      await openScene('gallery', { platform });
      const picture = page.getByRole('button', PICTURE);
      await expect(picture).toBeInViewport({ ratio: 0.99 });
      // A drag to the right goes back one page. From page 1 that gives 3, 2, 1 and 3 again, so the
      // loop is crossed twice.
      for (const number of [3, 2, 1, 3]) {
        await drag(picture, { x: 260, from: 0.1 }, pointer);
        await expect(page.getByRole('img', { name: `Page ${number} of 3` })).toBeVisible();
      }
      await capture(`gallery-${platform}`);

      await picture.click();
      // This drag to the left passes the end, from picture 3 to 1. The downward drag then closes
      // the viewer, and the page beneath must stand on 1 as well.
      await drag(page.getByRole('img', { name: 'Picture 3 of 3' }), { x: -280, from: 0.9 }, pointer);
      await drag(page.getByRole('img', { name: 'Picture 1 of 3' }), { y: 360 }, pointer);
      await expect(page.getByRole('dialog')).toBeHidden();
      await expect(page.getByRole('img', { name: 'Page 1 of 3' })).toBeVisible();
      await expect(picture).toBeInViewport({ ratio: 0.99 });
    });
  }

  test(`an enlarged picture is moved by ${pointer}, not paged or closed`, async ({
    page,
    openScene,
    capture,
  }) => {
    await openScene('gallery');
    await page.getByRole('button', PICTURE).click();
    const viewer = page.getByRole('img', { name: 'Picture 1 of 3' });
    const box = () => viewer.locator('img[src*=coat]').boundingBox();
    // Each pointer has its own way to zoom: a double click for the mouse, a pinch for touch.
    await (pointer === 'mouse' ? viewer.dblclick() : pinch(viewer, 4.5));
    await expect.poll(async () => (await box())?.width).toBeGreaterThan(970);

    await drag(viewer, { x: 380, from: 0.01 }, pointer);
    await drag(viewer, { y: 360 }, pointer);
    // An x above -100 means that the left edge of the wide picture was pulled towards the screen,
    // so the drag moved the picture instead of turning the page.
    await expect.poll(async () => (await box())?.x).toBeGreaterThan(-100);
    await capture('gallery-zoom');
    await page.keyboard.press('Escape');
    await expect(page.getByRole('dialog')).toBeHidden();
  });

  test(`the title bar appears as the content is dragged over the picture by ${pointer}`, async ({
    page,
    openScene,
    capture,
  }) => {
    await openScene('gallery');
    await expect(page.getByRole('button', PICTURE)).toBeVisible();
    // Checked before the drag, so that the button's later appearance can be put down to the drag.
    await expect(page.getByRole('button', { name: 'Back' })).toBeHidden();
    await drag(page.getByText('Detail 2', { exact: true }), { y: -420 }, pointer);
    await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
    await capture('header-image');
  });
}
