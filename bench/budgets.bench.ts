/*
 * Takes the app's measurements in a browser, and the size of its Android bundle from disk, and
 * prints each figure beside its budget. A missed budget is only printed: the assertions fail a
 * test when a measurement would mean nothing, not when it is slow. The watchers add scripts that
 * run in a page before the app, so they must be set up ahead of `app.start`, and the functions
 * they answer are called afterwards.
 */
import { readdirSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { expect, type Page } from '@playwright/test';
import { allProducts } from '@sandbox/catalogue/catalogue';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { test } from '../e2e/support/journey';
import { servePhotographs } from './photographs';
import { median, percentile, ROUNDS, report } from './report';
import { flickToEnd } from './scrolling';
import { watchTimers } from './timers';
import { watchStarts, watchTaps } from './watch';

const WOMEN = 'ostrel://open/products/categories:378';
/**
 * Relative to the working directory. The Android export must have been made before, or
 * `readdirSync` throws.
 */
const ANDROID_BUNDLES = 'dist/devices/_expo/static/js/android';
/** Time for a screen to end its transition, its late requests and its pictures. */
const SETTLE_MS = 3000;

test.use({ proofreads: false });

const tiles = (page: Page) => page.getByTestId('product-tile').filter({ visible: true });
/** Only a loaded product page has it, sold out or not. */
const assistance = (page: Page) => page.getByRole('heading', { name: 'Need assistance?' });
const devTools = (page: Page) => page.context().newCDPSession(page);

/** Waits for the page to slide in: Playwright scrolls about to reach a moving button, and may then miss it. */
async function closeProduct(page: Page, afterTap?: () => Promise<unknown>) {
  await assistance(page).waitFor();
  // An endless animation, whose end time is `Infinity`, may go on. A finite one must have dropped
  // out of the list.
  await page.waitForFunction(() =>
    document.getAnimations().every(({ effect }) => effect?.getComputedTiming().endTime === Infinity),
  );
  await page.getByRole('button', { name: 'Back' }).click();
  // Comes before the next locator, whose search on the page's thread would delay the paint being
  // timed.
  await afterTap?.();
  // Two product pages in the document at once would give the heading's locator two matches, and
  // Playwright refuses to wait on those.
  await assistance(page).waitFor({ state: 'detached' });
}

test('size of the JavaScript', async ({ app, page }) => {
  // Bodies arrive already decompressed, so each script is zipped here by itself. At 1024 bytes to
  // the KB, the budget is 870,400 bytes.
  const scripts: Promise<Buffer>[] = [];
  page.on('response', (response) => response.url().endsWith('.js') && scripts.push(response.body()));
  await app.start();
  await expect(tiles(page).first()).toBeAttached();
  const zipped = (await Promise.all(scripts)).reduce((sum, script) => sum + gzipSync(script).length, 0);
  report('JavaScript loaded up to the home tab, gzipped', zipped / 1024, 850, 'KB');
});

test('size of the bytecode', () => {
  const bundle = readdirSync(ANDROID_BUNDLES).find((file) => file.endsWith('.hbc'));
  report('Android bytecode bundle', statSync(`${ANDROID_BUNDLES}/${bundle}`).size / 1024 ** 2, 9, 'MB');
});

test('first home picture', async ({ app, page }) => {
  const startMoments = await watchStarts(page);
  // The slowest start: no home page is stored and no picture cached.
  await app.start({ intro: true });
  // Both moments come from the page's own clock: tabs at 1,200 and a picture at 1,450 give 250 ms.
  const { tabs, picture } = await startMoments();
  report('Loading screen gone to first home picture', picture - tabs, 300, 'ms');
});

for (const pictures of ['JPEG', 'SVG']) {
  test(`tap to paint among ${pictures} pictures`, async ({ app, page }) => {
    if (pictures === 'JPEG') await servePhotographs(page);
    const tapWaits = await watchTaps(page);
    await (await devTools(page)).send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const rounds: number[] = [];
    for (let round = 0; round < ROUNDS; round++) {
      // Each start begins a new list of taps, so a round's percentile holds none of an earlier
      // round's.
      await app.start();
      for (const tab of ['shop', 'designers', 'favs', 'user', 'home'] as const) {
        await app.tab(tab);
        await tapWaits();
      }
      await app.open(WOMEN);
      for (const index of [0, 1, 2, 3]) {
        await tiles(page).nth(index).getByRole('link').click();
        await tapWaits();
        await closeProduct(page, tapWaits);
      }
      // Of 13 waits the tenth shortest counts, as 13 × 0.75 is rounded up to 10. The median of the
      // rounds is then reported.
      rounds.push(percentile(await tapWaits(), 0.75));
    }
    report(`Tap to paint among ${pictures} pictures, 75th percentile, CPU / 4`, median(rounds), 200, 'ms');
  });

  test(`scrolling past ${pictures} pictures`, async ({ app, page }) => {
    // Triples the configured timeout, from 10 minutes to 30.
    test.slow();
    // A product's first picture counts once, however often its tile is mounted again. The pattern
    // holds for JPEG too, since only the answer is replaced and not the address.
    const products = new Set<string>();
    page.on(
      'request',
      (request) => /\/media\/products\/.*-0\.svg/.test(request.url()) && products.add(request.url()),
    );
    if (pictures === 'JPEG') await servePhotographs(page);
    await app.start({ link: WOMEN });
    await expect(page.getByRole('button', { name: 'Filter' })).toBeVisible();
    const { frames, mostTiles } = await flickToEnd(tiles(page).first());

    // A list that ended early, or drew no pictures, would be quick for nothing.
    expect(products.size).toBeGreaterThanOrEqual(3000);
    report(`Tiles mounted while scrolling ${products.size} products`, mostTiles, 80);
    // Of 1,000 frames the 950th shortest decides, so 50 longer ones do not show in the figure.
    report(`Frame time past ${pictures} pictures, 95th percentile`, percentile(frames, 0.95), 17, 'ms');
  });
}

test('toggling a favourite', async ({ app, page, sandbox }) => {
  const favourite = page.getByRole('button', { name: 'Remove from favorites' }).first();
  await sandbox.seed('inFavourites', sampleProduct('bag').variantId);
  await app.start({ link: WOMEN });
  await tiles(page).filter({ hasText: 'Odette' }).getByRole('link').click();
  await favourite.waitFor();
  // Renders still due from opening the page must be over before the props are noted, or they would
  // count as the toggle's.
  await page.waitForTimeout(SETTLE_MS);
  // React hands an element new props whenever its component renders, in a production build too.
  const watched = await page
    .getByTestId('product-tile')
    .filter({ hasNotText: 'Odette' })
    .evaluateAll((all) => {
      // React ends this key with a random suffix, so it is found by its beginning.
      const propsOf = (element: Element) =>
        Object.entries(element).find(([key]) => key.startsWith('__reactProps'))?.[1];
      const before = all.map((tile) =>
        [tile, ...tile.querySelectorAll('*')].map((element) => [element, propsOf(element)] as const),
      );
      // Kept in the page, because elements and the identity of their props cannot be handed over
      // to the test. A tile counts once, whether one of its parts changed or all of them.
      Object.assign(window, {
        changedTiles: () =>
          before.filter((parts) =>
            parts.some(([part, props]) => !part.isConnected || propsOf(part) !== props),
          ).length,
      });
      return all.filter(propsOf).length;
    });
  // Were React's key not found, the props would be undefined before and after, and the figure a
  // meaningless 0.
  expect(watched).toBeGreaterThan(0);
  await favourite.click();
  await expect(favourite).toHaveCount(0);
  await page.waitForTimeout(SETTLE_MS);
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
  const countTimers = await watchTimers(page);
  async function measure() {
    await page.waitForTimeout(SETTLE_MS);
    const timers = await countTimers();
    // Without a collection the heap would include garbage that merely awaits its turn. The timers
    // are counted first, so what that leaves is collected too.
    await tools.send('HeapProfiler.collectGarbage');
    const { metrics } = await tools.send('Performance.getMetrics');
    // A missing metric becomes `NaN`, which no comparison passes, so its figure is printed as
    // missed.
    const metric = (name: string) => metrics.find((entry) => entry.name === name)?.value ?? Number.NaN;
    return { heap: metric('JSHeapUsedSize'), listeners: metric('JSEventListeners'), timers };
  }
  async function visit(from: number, count: number) {
    for (const { id } of products.slice(from, from + count)) {
      await app.open(`ostrel://open/product/${id}`);
      await closeProduct(page);
    }
  }

  await app.start();
  const atStart = await measure();
  // The first pages bring their code, which stays.
  await visit(100, 10);
  // Products 100 to 109 warm up and 110 to 159 are measured, so no page is visited twice.
  const before = await measure();
  await visit(110, 50);
  const after = await measure();
  report('Heap growth over 50 product pages', (after.heap / before.heap - 1) * 100, 10, '%');
  report('Listeners left by 50 product pages', after.listeners - before.listeners, 0);
  // The lower count is the base, so that a timer left by the first ten pages still shows: with 2
  // at the start, 3 before and 3 after, 1 is reported.
  report(
    'Timers and animation frames left by them',
    after.timers - Math.min(atStart.timers, before.timers),
    0,
  );
});
