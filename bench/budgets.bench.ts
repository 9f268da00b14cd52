import { readdirSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { expect, type Page } from '@playwright/test';
import { allProducts } from '@sandbox/catalogue/catalogue';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { test } from '../e2e/support/journey';
import { percentile, report } from './report';

const WOMEN = 'ostrel://open/products/categories:378';
const ANDROID_BUNDLES = 'dist/devices/_expo/static/js/android';

const tiles = (page: Page) => page.getByTestId('product-tile').filter({ visible: true });
/** Only a loaded product page has it, sold out or not. */
const assistance = (page: Page) => page.getByRole('heading', { name: 'Need assistance?' });
const devTools = (page: Page) => page.context().newCDPSession(page);

test('sizes', async ({ app, page }) => {
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.body()));
  await app.start();
  await expect(tiles(page).first()).toBeAttached();
  const zipped = (await Promise.all(scripts)).reduce((sum, script) => sum + gzipSync(script).length, 0);
  report('JavaScript loaded up to the home tab, gzipped', zipped / 1024, 850, 'KB');

  const bundle = readdirSync(ANDROID_BUNDLES).find((file) => file.endsWith('.hbc'));
  report('Android bytecode bundle', statSync(`${ANDROID_BUNDLES}/${bundle}`).size / 1024 ** 2, 9, 'MB');
});

test('first home picture', async ({ app, page }) => {
  await app.start();
  // Without "intro=skip" the loading animation plays, and start-up has its time.
  await page.goto('/');
  const wait = await page.evaluate(async () => {
    const until = async (holds: () => unknown) => {
      while (!holds()) await new Promise(requestAnimationFrame);
      return performance.now();
    };
    const tabsShown = await until(() => document.querySelector('[role=tablist]'));
    const isDrawn = (image: HTMLImageElement) => image.src.includes('/media/') && image.naturalWidth > 0;
    return (await until(() => [...document.images].some(isDrawn))) - tabsShown;
  });
  report('Loading screen gone to first home picture', wait, 300, 'ms');
});

test('tap to paint', async ({ app, page }) => {
  await app.start();
  await page.evaluate(() => {
    const waits: number[] = [];
    Object.assign(window, { waits });
    // The app runs a press on the next frame, so its result is painted with the frame after that.
    const afterPaint = (done: () => void) =>
      requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(done)));
    addEventListener(
      'click',
      ({ timeStamp }) => afterPaint(() => waits.push(performance.now() - timeStamp)),
      true,
    );
  });
  await (await devTools(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
  for (const tab of ['shop', 'designers', 'favs', 'user', 'home'] as const) await app.tab(tab);
  await app.open(WOMEN);
  for (const index of [0, 1, 2, 3]) {
    await tiles(page).nth(index).getByRole('link').click();
    await assistance(page).waitFor();
    await page.getByRole('button', { name: 'Back' }).click();
  }
  const waits: number[] = await page.evaluate(() => Reflect.get(window, 'waits'));
  report('Tap to next paint, 75th percentile, CPU slowed 4 times', percentile(waits, 0.75), 200, 'ms');
});

test('scrolling', async ({ app, page, sandbox }) => {
  await app.start({ link: WOMEN });
  await expect(page.getByRole('button', { name: 'Filter' })).toBeVisible();
  const { frames, mostTiles } = await tiles(page)
    .first()
    .evaluate(async (tile) => {
      let list = tile.parentElement;
      while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      const measured = { frames: [] as number[], mostTiles: 0 };
      let [last, framesAtEnd] = [await new Promise(requestAnimationFrame), 0];
      while (list && framesAtEnd < 120) {
        const before = list.scrollTop;
        // A fast flick: 12,000 points a second.
        list.scrollTop += 200;
        framesAtEnd = list.scrollTop === before ? framesAtEnd + 1 : 0;
        const now = await new Promise(requestAnimationFrame);
        if (framesAtEnd === 0) measured.frames.push(now - last);
        measured.mostTiles = Math.max(
          measured.mostTiles,
          list.querySelectorAll('[data-testid=product-tile]').length,
        );
        last = now;
      }
      return measured;
    });
  const count = (await sandbox.requests('product:get')).length * 30;
  report(`Tiles mounted while scrolling ${count} products`, mostTiles, 80);
  report('Frame time while scrolling, 95th percentile', percentile(frames, 0.95), 17, 'ms');
});

test('toggling a favourite', async ({ app, page, sandbox }) => {
  const favourite = page.getByRole('button', { name: 'Remove from favorites' }).first();
  await sandbox.seed('inFavourites', sampleProduct('bag').variantId);
  await app.start({ link: WOMEN });
  await tiles(page).filter({ hasText: 'Odette' }).getByRole('link').click();
  await favourite.waitFor();
  await page.waitForLoadState('networkidle');
  // React hands an element new props whenever its component renders, in a production build too.
  const watched = await page
    .getByTestId('product-tile')
    .filter({ hasNotText: 'Odette' })
    .evaluateAll((all) => {
      const propsOf = (tile: Element) =>
        Object.entries(tile).find(([key]) => key.startsWith('__reactProps'))?.[1];
      const before = all.map((tile) => [tile, propsOf(tile)] as const);
      Object.assign(window, {
        changedTiles: () => before.filter(([tile, props]) => propsOf(tile) !== props).length,
      });
      return before.filter(([, props]) => props).length;
    });
  expect(watched).toBeGreaterThan(0);
  await favourite.click();
  await expect(favourite).toHaveCount(0);
  report(
    'Other tiles rendered by toggling a favourite',
    await page.evaluate(() => Reflect.get(window, 'changedTiles')()),
    0,
  );
});

test('product pages leave nothing behind', async ({ app, page }) => {
  const products = allProducts().filter(({ isPreOwned, isPartnerBrand }) => !isPreOwned && !isPartnerBrand);
  const tools = await devTools(page);
  await tools.send('Performance.enable');
  async function measure() {
    // The last page is still sliding out, and its late requests have yet to end.
    await page.waitForTimeout(3000);
    await tools.send('HeapProfiler.collectGarbage');
    const { metrics } = await tools.send('Performance.getMetrics');
    const metric = (name: string) => metrics.find((entry) => entry.name === name)?.value ?? Number.NaN;
    return { heap: metric('JSHeapUsedSize'), listeners: metric('JSEventListeners') };
  }
  async function visit(from: number, count: number) {
    for (const { id } of products.slice(from, from + count)) {
      await app.open(`ostrel://open/product/${id}`);
      await assistance(page).waitFor();
      await page.getByRole('button', { name: 'Back' }).click();
      await assistance(page).waitFor({ state: 'detached' });
    }
  }

  await app.start();
  await visit(100, 10);
  const before = await measure();
  await visit(110, 50);
  const after = await measure();
  report('Heap growth over 50 product pages', (after.heap / before.heap - 1) * 100, 10, '%');
  report('Listeners left by 50 product pages', after.listeners - before.listeners, 0);
});
