/*
 * Walks a shopper through the order list in a browser: paging, search, sorting, layout, details,
 * an empty list and an order in Polish. Where a test needs seeded orders or a fault, it sets them
 * on the sandbox before `app.start`, because starting the app opens the list or order at once. The
 * checks then look at what the page shows and at the requests that the sandbox has recorded.
 */
import { expect, type Page } from '@playwright/test';
import { longPress } from '../support/gestures';
import { test } from '../support/journey';

const ORDERS = { loggedIn: true, link: 'ostrel://navigate/orders' };

const card = (page: Page, id: number) => page.getByRole('button', { name: `#${id}` });

/**
 * One scroll only reaches the end of what is loaded so far, so scrolling and looking are repeated
 * together. The short timeout keeps a pass without the card from holding up the next scroll.
 */
const scrollTo = (page: Page, id: number) =>
  expect(async () => {
    await page.getByTestId('orders').evaluate((list) => list.scrollBy(0, list.scrollHeight));
    await expect(card(page, id)).toBeVisible({ timeout: 200 });
  }).toPass();

test('120 orders are paged, searched and sorted', async ({ app, page, sandbox, capture }) => {
  const newest = 48_213;
  const oldest = 29_888;
  await sandbox.seed('longOrderHistory', 120);
  await app.start(ORDERS);
  await expect(card(page, newest)).toHaveAttribute('aria-expanded', 'true');
  await expect(card(page, 48_190)).toHaveAttribute('aria-expanded', 'false');
  await capture('orders');

  await scrollTo(page, oldest);
  const askedPages = async () =>
    (await sandbox.requests('order:get')).map(({ params }) => `${params.page} of ${params.perPage}`);
  // One request asks for 15 orders, then the whole list comes in fifties: 120 orders make 50 + 50
  // + 20, so page 3 is the last.
  const everyPage = ['1 of 15', '1 of 50', '2 of 50', '3 of 50'];
  expect(await askedPages()).toEqual(everyPage);
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  const cards = page.getByRole('button', { name: /#\d+/ });
  await page.getByRole('searchbox').fill('nothing like it');
  await expect(cards).toHaveCount(0);
  await capture('orders-no-results');
  await page.getByRole('searchbox').fill('29901');
  await expect(cards).toHaveText([/#29901/]);

  await page.getByRole('button', { name: /sort/i }).click();
  await page.getByRole('radio', { name: /oldest first/i }).click();
  await expect(cards.first()).toContainText(`#${oldest}`);
  await expect(page.getByRole('searchbox')).toHaveValue('');
  await scrollTo(page, newest);
  // The record still holds the first four requests, so a new sort order adds the same four again:
  // eight in all.
  expect(await askedPages()).toEqual([...everyPage, ...everyPage]);
});

test('a search goes on through the pages without a match', async ({ app, page, sandbox }) => {
  await sandbox.seed('longOrderHistory', 120);
  await app.start(ORDERS);
  await page.getByRole('searchbox').fill('48213');
  await expect(page.getByRole('button', { name: /#\d+/ })).toHaveText([/#48213/]);
  // The request count below is read once, without retrying, so loading has to be over first. Four
  // is the request for 15 plus three pages of 50.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  expect(await sandbox.requests('order:get')).toHaveLength(4);
});

test('a failed first load is retried, and the layout opens and closes every card', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.fault('order:get', { status: 500 });
  await app.start(ORDERS);
  await expect(page.getByRole('alert')).toBeVisible();
  // Without this the retry would meet the same fault.
  await sandbox.clearFaults();
  await page.getByRole('button', { name: /try again|retry|refresh/i }).click();

  await page.getByRole('radio', { name: 'Expanded' }).click();
  await expect(card(page, 48_190)).toHaveAttribute('aria-expanded', 'true');
  await page.getByRole('radio', { name: 'Collapsed' }).click();
  await expect(page.getByRole('button', { expanded: true })).toHaveCount(0);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await capture('orders-compact');

  await longPress(card(page, 47_950), () =>
    expect.poll(() => page.evaluate(() => window.phone.lastCopied())).toBe('47950'),
  );
  // The collapsed layout has closed this card, so it is opened to reach its button.
  await card(page, 47_950).click();
  await page.getByRole('button', { name: /order details/i }).click();
  await expect(page.getByText('Ostrel Club discount')).toBeVisible();
  await expect(page.getByText('BLIK')).toBeAttached();
  await capture('order-details');
  await page.getByText('In preparation').last().scrollIntoViewIfNeeded();
  await capture('order-timeline');

  await page.getByRole('button', { name: 'Copy the tracking number' }).click();
  await page.getByRole('button', { name: /track your parcel/i }).click();
  await expect.poll(() => page.evaluate(() => window.phone.lastCopied())).toBe('6200154479500381');
  await expect
    .poll(() => page.evaluate(() => window.phone.openedUrls))
    .toEqual([expect.stringContaining('/carrier/track/6200154479500381')]);
  await capture('order-details-delivery');
});

test('a new customer has no orders', async ({ app, page, capture }) => {
  // The spread comes first, so that 'customer' replaces the `true` of ORDERS.
  await app.start({ ...ORDERS, loggedIn: 'customer' });
  await expect(page.getByRole('heading', { name: 'No orders on the list' })).toBeVisible();
  await capture('orders-empty');
});

test('an order shows in Polish although the locker operator is down', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.fault('/v1/points', { status: 500 });
  await app.start({ loggedIn: true, language: 'pl', link: 'ostrel://open/order/47811' });
  await expect(page.getByText('730 447 811')).toBeVisible();
  await expect(page.getByText('Zwrot zgłoszony')).toBeAttached();
  // Exactly one request shows that the fault was met and that the app had not asked again by then.
  expect(await sandbox.requests('/v1/points')).toHaveLength(1);
  await capture('order-returned-pl');
});
