/*
 * Walks through product lists: paging to the end, a late answer, a change of layout, long texts,
 * prices on a narrow screen, the cart button of a tile, and failed or empty lists. Tiles are found
 * by test id, and two helpers climb from a tile to the element that scrolls, to move it or to
 * measure rows within it. Where a journey delays, rewrites or fails an answer, it arranges that
 * before the app starts, because the first list request goes out during the start.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { drag } from '../support/gestures';
import { test } from '../support/journey';

const coat = sampleProduct('coat');
const listOf = (query: string) => `ostrel://open/products/${query}`;
/**
 * Hidden tiles are left out, so first(), nth() and the counts speak of the list in view.
 */
const tiles = (page: Page) => page.getByTestId('product-tile').filter({ visible: true });

const scrollTo = (page: Page, top: number) =>
  tiles(page)
    .first()
    .evaluate((tile, y) => {
      // Climbs to the nearest ancestor whose vertical overflow is auto. The browser clamps
      // scrollTop, so 1e7 simply means the bottom. If no ancestor matches, nothing scrolls and no
      // error is raised.
      let scroller = tile.parentElement;
      while (scroller && getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement;
      if (scroller) scroller.scrollTop = y;
    }, top);

/** The texts of the tile that stands a little under the top bar. */
const tileAtTop = (page: Page) =>
  page.evaluate(
    () => document.elementFromPoint(120, 260)?.closest('[data-testid=product-tile]')?.textContent,
  );

/** The tops of the mounted rows within the whole list, in order. */
const rowTops = (page: Page) =>
  tiles(page).evaluateAll((mounted) => {
    let scroller = mounted[0]?.parentElement;
    while (scroller && getComputedStyle(scroller).overflowY !== 'auto') scroller = scroller.parentElement;
    // A tile's top is measured from the viewport and shrinks as the list scrolls. Adding scrollTop
    // undoes that, so tops read at different scroll positions can be compared.
    const tops = mounted.map((tile) =>
      Math.round(tile.getBoundingClientRect().top + (scroller?.scrollTop ?? 0)),
    );
    // Tiles side by side share one top, so the set keeps a single entry for each row.
    return [...new Set(tops)].sort((a, b) => a - b);
  });

/**
 * The count is found by its place, before the word "Products" under the same parent. This can
 * match more than one element, and reading the text of several at once throws, hence first() in
 * some callers.
 */
const shownCount = (page: Page) =>
  page.getByText('Products', { exact: true }).locator('xpath=preceding-sibling::*');

test('a subcategory of the shop tab is paged to its end, each page once, with few tiles mounted', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start();
  await app.tab('shop');
  for (const name of ['New in', 'Clothing']) await page.getByRole('button', { name }).click();
  await page.getByRole('button', { name: 'See all' }).first().click();
  await expect(tiles(page).first()).toContainText(coat.title);
  await capture('product-list');
  const count = Number(await shownCount(page).innerText());
  // Measured before any scrolling, while the first two rows are mounted. The distance between them
  // later serves as the height of a row.
  const [firstRow = 0, secondRow = 0] = await rowTops(page);
  // Thirty products make a page, so 241 products would give the pages 1 to 9. The check below asks
  // for at least eight pages, that is 211 products or more.
  const pages = Array.from({ length: Math.ceil(count / 30) }, (_, index) => index + 1);
  expect(pages.length).toBeGreaterThan(7);

  // Each page that arrives makes the list longer, so the bottom has to be sought again and again.
  // The recorded page numbers must equal 1, 2, 3 and so on in that order; a page asked for twice
  // stays in the record and cannot pass later.
  await expect(async () => {
    await scrollTo(page, 1e7);
    const asked = (await sandbox.requests('product:get')).map(({ params }) => Number(params.page));
    expect(asked).toEqual(pages);
  }).toPass({ intervals: [100], timeout: 40_000 });
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  // More than 210 products are loaded by now, so fewer than 80 tiles means that rows far from the
  // view are not kept mounted.
  expect(await tiles(page).count()).toBeLessThan(80);

  // A product shown twice, or one left out, would move the last row.
  await expect(async () => {
    await scrollTo(page, 1e7);
    const lastRow = (await rowTops(page)).at(-1) ?? 0;
    // Turns the offset of the last row into a row number. With rows 300 apart and the last one
    // 3000 below the first, 3000 / 300 + 1 gives 11 rows, which fits 21 or 22 products at two a
    // row.
    expect(Math.round((lastRow - firstRow) / (secondRow - firstRow)) + 1).toBe(Math.ceil(count / 2));
  }).toPass();
});

test('a slow answer to the query before is never shown', async ({ app, page, sandbox }) => {
  // Holds back only the first product request, so the filtered one sent later can overtake it.
  await sandbox.hold('product:get', { times: 1 });
  // Registered before the start, since waitForRequest sees only requests sent after the call. It
  // is awaited much later, so the promise itself is kept.
  const slowRequest = page.waitForRequest((request) => new URL(request.url()).searchParams.has('page'));
  await app.start({ link: listOf('categories:378') });
  await sandbox.waitForRequest('product:get');

  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('button', { name: 'Designers' }).click();
  await page.getByRole('searchbox').fill(coat.designer);
  await page.getByRole('checkbox', { name: coat.designer }).click();
  await page.getByRole('searchbox').blur();
  await page.getByRole('button', { name: /show results/i }).click();
  await expect(tiles(page).first()).toContainText(coat.title);
  const count = await shownCount(page).first().innerText();

  // The old answer is let go only now, with the newer list already on screen.
  await sandbox.release('product:get');
  // Waits until the old answer has fully arrived, or the checks below could pass before it had a
  // chance to do harm. response() gives null for a request that failed or was cancelled, hence the
  // optional call.
  await (await (await slowRequest).response())?.finished();
  // The change of layout makes the app draw again after the late answer, so a count taken from
  // that answer would show.
  await page.getByRole('radio', { name: 'One column' }).click();
  await expect(page.getByRole('radio', { name: 'One column' })).toBeChecked();
  await expect(shownCount(page).first()).toHaveText(count);
  expect(Number(count)).toBeLessThan(100);
});

test("a designer's list keeps the shopper's place over a change of layout", async ({
  app,
  page,
  capture,
}) => {
  await app.start({ link: listOf(`designers:${coat.designerId}`) });
  await expect(page.getByRole('heading', { name: coat.designer })).toBeVisible();
  await expect(page.getByRole('img', { name: coat.designer })).toBeVisible();
  await capture('product-list-designer');

  // In two columns the third tile opens the second row, on the left, where tileAtTop probes at x =
  // 120.
  const third = await tiles(page).nth(2).textContent();
  await scrollTo(page, 720);
  await expect.poll(() => tileAtTop(page)).toBe(third);
  // The list's own bar has gone by, and the top bar takes its place.
  await expect(page.getByRole('radio', { name: 'One column' })).toBeInViewport();
  await page.getByRole('radio', { name: 'One column' }).click();
  await expect(page.getByRole('radio', { name: 'One column' })).toBeChecked();
  // In one column the same tile stands in the third row, not the second, so the scroll position
  // has to change with the layout to keep it under the probed point. That may take a moment, hence
  // the poll.
  await expect.poll(() => tileAtTop(page)).toBe(third);
  await capture('product-list-one-column');
  await page.getByRole('radio', { name: 'Two columns' }).click();
  await expect.poll(() => tileAtTop(page)).toBe(third);
});

test('in one column the longest texts end above the next picture', async ({ app, page, capture }) => {
  await page.route(/\/product\?/, async (route) => {
    const response = await route.fetch();
    // Works as a reviver for JSON.parse, which calls it for each key at any depth. A title "Coat"
    // comes out as "Coat" five times over, and other values pass unchanged.
    const wordy = (key: string, value: unknown) =>
      ['title', 'name'].includes(key) && typeof value === 'string' ? `${value} `.repeat(5) : value;
    await route.fulfill({ response, json: JSON.parse(await response.text(), wordy) });
  });
  await app.start({ link: listOf('categories:378/is_sale:1') });
  await page.getByRole('radio', { name: 'One column' }).click();
  await expect(page.getByRole('radio', { name: 'One column' })).toBeChecked();
  await scrollTo(page, 400);

  await expect(async () => {
    const note = await tiles(page).first().getByText('Lowest price in 30 days').boundingBox();
    const next = await tiles(page).nth(1).boundingBox();
    // A box that is null turns into NaN here, which is less than nothing, so the attempt fails and
    // toPass tries again.
    expect(Number(note?.y) + Number(note?.height)).toBeLessThan(Number(next?.y));
  }).toPass({ timeout: 10_000 });
  await capture('product-list-long-texts');
});

test('on a narrow phone the old and the new price of a tile never touch', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 640 });
  await app.start({ language: 'pl', link: listOf('is_sale:1/sort:price_asc/price:[from>>900]') });
  // Finds prices by their shape. \s also matches the no-break spaces that Polish money formats put
  // between groups of digits and before the currency.
  const prices = tiles(page)
    .first()
    .getByText(/^[\d\s]+,00\szł/);
  await expect(prices).toHaveCount(2);
  // A DOMRect keeps its values in getters, so toJSON makes a plain object that can leave the page.
  const [old, now] = await prices.evaluateAll((texts) =>
    texts.map((text) => text.getBoundingClientRect().toJSON()),
  );
  // The new price may stand on a line of its own or to the right with a gap of more than 3 pixels.
  // With an old price at top 100 and 20 high, a new one counts as below from a top beyond 110.
  const isBelow = now.top > old.top + old.height / 2;
  expect(isBelow || now.left > old.right + 3).toBe(true);
});

test('a tile shows its pictures, fills the cart and empties it', async ({ app, page, sandbox, capture }) => {
  await app.start({ link: listOf('categories:378') });
  const tile = tiles(page).filter({ hasText: coat.title }).first();
  await drag(tile.getByRole('link'), { x: -120, y: 0, from: 0.9 }, 'mouse');
  // A ratio of 0.95 asks for the second picture to have come in almost whole, not just to peek in
  // at the edge.
  await expect(tile.locator('img').nth(1)).toBeInViewport({ ratio: 0.95 });

  await tile.getByRole('button', { name: 'Add to shopping bag' }).click();
  await page.getByRole('dialog').getByRole('radio', { name: /^M\b/ }).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /Add to/i })
    .click();
  await expect(page.getByRole('status').filter({ hasText: /1/ })).toBeVisible();
  // The size dialog has to be gone before the picture is taken and the tile behind it is pressed
  // again.
  await expect(page.getByText('Select a size')).toBeHidden();
  await capture('product-list-added');

  await tile.getByRole('button', { name: 'Remove from shopping bag' }).click();
  await expect(tile.getByRole('button', { name: 'Add to shopping bag' })).toBeVisible();
  expect(await sandbox.requests('cart:delete')).toHaveLength(1);
});

test('a failed list can be retried, and empty lists offer a way on', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // Only the first request fails. The retry gets the real answer, which for this query is an empty
  // list.
  await sandbox.fault('product:get', { status: 500, times: 1 });
  await app.start({ link: listOf('q:zzzz') });
  await expect(page.getByRole('alert')).toContainText('Error occurred while loading data');
  await capture('product-list-error');
  await page.getByRole('button', { name: /try again|retry/i }).click();
  await expect(page.getByRole('button', { name: 'Clear filters' })).toBeVisible();
  await capture('product-list-empty');

  await app.open(listOf('q:zzzz/is_psr:1'));
  await expect(page.getByRole('button', { name: 'Shoes' })).toBeVisible();
  await capture('product-list-empty-pre-owned');
  await page.getByRole('button', { name: 'Shoes' }).click();
  await expect(page.getByRole('heading', { name: 'Shoes' })).toBeVisible();
  await expect(tiles(page).first()).toBeVisible();
});

test('a designer with nothing at full price offers the sale, in Polish', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const sale = sampleProduct('sale');
  // Only the first answer is emptied, so the designer seems to have nothing until the offer is
  // taken, and the request after it brings real products.
  await sandbox.fault('product:get', { body: { products: [], count: 0 }, times: 1 });
  await app.start({ link: listOf(`designers:${sale.designerId}`), language: 'pl' });
  const offer = page.getByRole('button', { name: /wyprzeda|przecen|promoc/i });
  await expect(offer).toBeVisible();
  await capture('product-list-empty-sale');
  await offer.click();
  await expect(tiles(page).first()).toBeVisible();
  await capture('product-list-sale');
});
