/*
 * Goes through the home page block by block, then checks the Home tab's behaviour and recovery
 * from a failing server. Many blocks lead to a product list, so the first test judges them by the
 * parameters of the latest product request and returns home after each. The other two count on the
 * order of page requests and on which department is shown.
 */
import { expect, type Page } from '@playwright/test';
import { drag, openTab } from '../support/gestures';
import { test } from '../support/journey';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const button = (page: Page, name: string) => page.getByRole('button', { name });

test('each kind of block opens its target', async ({ app, page, sandbox, capture }) => {
  // The blocks' sizes follow the screen's, which is 390 wide in the other journeys.
  await page.setViewportSize({ width: 360, height: 800 });
  await app.start();
  const banners = page.getByRole('link', { name: 'See all' });

  // Looks at the latest product request, polling because it follows the click, and compares only
  // the given parameters. It ends by going back, so the caller stands on the home page again. Two
  // calls in a row should expect different parameters, or the second could pass on the first one's
  // request.
  async function expectList(params: Record<string, unknown>) {
    await expect
      .poll(async () => (await sandbox.requests('product:get')).at(-1)?.params)
      .toMatchObject(params);
    await button(page, 'Back').click();
  }

  await expect(heading(page, 'The art of the coat')).toBeVisible();
  await drag(banners.first(), { x: -250, from: 0.8 });
  await expect(page.getByRole('img', { name: 'Page 2 of 3' })).toBeVisible();
  await capture('home');
  // Clicked after the swipe, so the list must be that of the banner's second page.
  await banners.first().click();
  await expectList({ category: ['37803'] });

  await button(page, 'Discover').click();
  await expectList({ category: ['37800'] });
  await button(page, 'See all').click();
  // Array patterns also compare length, so exactly 16 ids are required while their values stay
  // open.
  await expectList({ tgId: Array(16).fill(expect.any(String)) });
  await button(page, 'See the selection').click();
  await expectList({ tgId: Array(12).fill(expect.any(String)) });

  const dots = page.getByTestId('pagination-dot');
  // The wide dot marks the current page: the second at first, the last after the drag.
  await expect(dots.nth(1)).toHaveCSS('width', '24px');
  await drag(button(page, 'Dresses'), { x: -120 });
  await expect(dots.last()).toHaveCSS('width', '24px');
  await capture('home-sale');
  await button(page, 'Totes').click();
  await expectList({ category: ['37818'], isSale: '1' });
  await expect(page.getByRole('timer')).toBeVisible();

  await page.getByTestId('product-tile').first().getByRole('link').click();
  // The product must have been asked for before Escape, or the key could be pressed while the home
  // page is still in front.
  await sandbox.waitForRequest('product:get:id');
  await page.keyboard.press('Escape');

  await page.getByRole('link', { name: 'After dark' }).click();
  await expect(page.getByRole('img', { name: 'Page 1 of 4' })).toBeVisible();
  await button(page, 'Close').click();

  await openTab(page, 'Gifts');
  await page.getByRole('tabpanel').getByRole('link').click();
  await expect(heading(page, 'The gift of choice')).toBeVisible();
  await button(page, 'Back').click();

  const video = page.locator('video');
  await video.scrollIntoViewIfNeeded();
  // A position beyond zero shows that the video is really playing, not merely present.
  await expect
    .poll(() => video.evaluate((player: HTMLVideoElement) => player.currentTime))
    .toBeGreaterThan(0);
  await banners.filter({ has: video }).click();
  await expect(heading(page, 'Made slowly')).toBeVisible();
});

test('a banner switches the category, and the tab scrolls to the top and then refreshes', async ({
  app,
  page,
  sandbox,
}) => {
  await app.start();
  await page.getByRole('link', { name: 'Men', exact: true }).click();
  await expect(heading(page, 'Soft tailoring')).toBeInViewport();

  await page.getByRole('link', { name: 'Women' }).scrollIntoViewIfNeeded();
  await expect(page.getByRole('link', { name: 'Women' })).toBeInViewport();
  await app.tab('home');
  await expect(page.getByRole('link', { name: 'See all' }).first()).toBeInViewport({ ratio: 1 });
  // The list must hold exactly these two loads, in this order. A third would mean that the first
  // press of the tab had refreshed the page instead of just scrolling it.
  expect(await sandbox.requests('homepageV2:get')).toMatchObject([
    { params: { category: 'women' } },
    { params: { category: 'men' } },
  ]);

  await sandbox.seed('homePage', 'men', [{ type: 'text', title: 'Fresh from the press' }]);
  // A press may only scroll to the top, so it is repeated until one refreshes. The short timeout
  // lets the next press come after a second rather than after the full default wait.
  await expect(async () => {
    await app.tab('home');
    await expect(heading(page, 'Fresh from the press')).toBeVisible({ timeout: 1000 });
  }).toPass();
});

test('with the server failing, the women’s page is tried and then offered again', async ({
  app,
  page,
  sandbox,
}) => {
  // Has no count, so both the children's page and the women's page tried in its place fail, which
  // leaves the alert.
  await sandbox.fault('homepageV2:get', { status: 500 });
  await app.start({ department: 'kids' });
  await expect(page.getByRole('alert')).toBeVisible();

  await sandbox.clearFaults();
  await page.getByRole('button', { name: /again|retry|refresh/i }).click();
  // The app was started for kids, yet the retry is expected to show the women's page.
  await expect(heading(page, 'The art of the coat')).toBeVisible();
});
