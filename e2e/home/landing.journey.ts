/*
 * Opens landing pages by link and checks what a shopper sees when the server fails, hangs or
 * answers with the older page format. Faults and held requests are set just before the load they
 * are meant for, since the ones with a count are used up by the first request that comes.
 */
import { expect } from '@playwright/test';
import { openTab } from '../support/gestures';
import { test } from '../support/journey';

const landing = (slug: string) => `ostrel://open/landing_new/slug:${slug}`;

test('with the server down, a built-in page is shown, with tabs that stick until their end', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.fault('landingPageV2:get', { status: 500 });
  await app.start({ link: landing('second-hand') });
  await page.getByRole('link', { name: 'See tips' }).click();

  const tab = page.getByRole('tab', { name: 'Low shoes' });
  await openTab(page, 'Low shoes');
  // Scrolls down inside the panel, far enough that the tab stays in view only if it sticks.
  await page.getByRole('tabpanel').getByRole('heading').nth(2).scrollIntoViewIfNeeded();
  await expect(tab).toBeInViewport();
  await expect(tab).toHaveAttribute('aria-selected', 'true');

  // The list lies beyond the tabbed part. Once it is reached, the tabs must scroll away with their
  // section.
  await page.getByRole('list').evaluate((rules) => rules.scrollIntoView());
  await expect(tab).not.toBeInViewport();
});

test('a page that hangs is asked for again, and one that fails can be retried', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.hold('landingPageV2:get', { times: 1 });
  await app.start({ link: landing('prepaid-info') });
  await expect(page.getByRole('heading', { name: 'The gift of choice' })).toBeVisible();
  // Released only after the page is visible. While the first request was still held, the content
  // can only have come from a second one.
  await sandbox.release('landingPageV2:get');

  // Set after the first page has loaded, so that the single failure falls on the page opened next.
  await sandbox.fault('landingPageV2:get', { status: 500, times: 1 });
  await app.open(landing('app-404'));
  await page.getByRole('button', { name: /again|retry/i }).click();
  await expect(page.getByRole('heading', { name: 'This page is not available' })).toBeVisible();
});

test('a page of the first format opens its buttons’ links', async ({ app, page, sandbox }) => {
  await app.start({ link: 'ostrel://open/landing/slug:private-sale' });
  await page.getByRole('button', { name: 'For him' }).click();
  expect((await sandbox.waitForRequest('product:get')).params).toMatchObject({
    category: ['277'],
    isSale: '1',
  });

  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'For him' })).toBeVisible();
  // The app was started straight on the landing page, yet going back from it must lead to the home
  // page.
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'The art of the coat' })).toBeVisible();
});
