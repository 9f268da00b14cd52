/*
 * Tries out the app's own controls in the `brand` scene, whose `page` option picks the group of
 * components to draw. Each test opens its scene, acts as a user would by mouse or touch, and
 * checks what can be seen or read from roles and attributes. Pictures are captured at settled
 * moments between the steps, so moving a step can change what a capture shows.
 */
import { expect } from '@playwright/test';
import { test } from '../support/journey';

for (const gesture of ['click', 'tap'] as const) {
  test(`the selector and the buttons answer a ${gesture}`, async ({ page, openScene, capture }) => {
    await openScene('brand', { page: 'controls' });
    // A name given as a string matches any part of a label, whatever its case, so "Men" would find
    // "Women" too; `last()` settles on the later tab.
    const tab = (name: string) => page.getByRole('tablist').first().getByRole('tab', { name }).last();
    const indicatorLeft = async () => (await page.getByTestId('selector-indicator').first().boundingBox())?.x;

    await tab('Men')[gesture]();
    // Pressing Kids must leave Men selected, as the next check shows.
    await tab('Kids')[gesture]();
    await expect(tab('Men')).toHaveAttribute('aria-selected', 'true');
    // Polled because the indicator may still be on its way. A precision of 0 allows less than half
    // a pixel between its left edge and the tab's.
    await expect.poll(indicatorLeft).toBeCloseTo((await tab('Men').boundingBox())?.x ?? 0, 0);
    await capture('brand-controls');

    const add = page.getByRole('button', { name: 'Add to' }).first();
    await add[gesture]();
    await expect(add).toHaveAttribute('aria-busy', 'true');
  });
}

test('the countdown ticks, and a hostile drawing only draws', async ({ page, openScene, capture }) => {
  const requests: string[] = [];
  // Listens from before the scene opens, so the list checked at the end also holds the requests
  // made while drawing.
  page.on('request', (request) => requests.push(request.url()));
  await openScene('brand', { page: 'widgets' });

  const timer = page.getByRole('timer');
  await expect(timer).toContainText(/45\s*days/i);
  await expect(page.getByRole('button', { name: /bag|cart/i })).toContainText('2');
  await capture('brand-widgets');
  // The text is read once and the check then waits until the timer shows another, which proves a
  // tick without naming a time.
  await expect(timer).not.toHaveText((await timer.textContent()) ?? '');

  await page.locator('#disc').click();
  await expect(page.locator('#disc')).toHaveCSS('fill', 'rgb(218, 165, 32)');
  await expect(page.locator('svg:has(#disc)').locator('script, style, foreignObject, image')).toHaveCount(0);
  await expect(page).not.toHaveTitle('ran');
  expect(requests.filter((url) => url.includes('/spy'))).toEqual([]);
});

test('notices show and close, and rows make room for editing', async ({ page, openScene, capture }) => {
  await openScene('brand', { page: 'notices' });
  const rowLeft = async () => (await page.getByText('Aurelle').boundingBox())?.x ?? 0;
  const restingLeft = await rowLeft();
  await page.getByRole('button', { name: 'Edit' }).tap();
  // The resting place was read before editing began: a row that stood at 16 has to arrive at 40.
  await expect.poll(rowLeft).toBeCloseTo(restingLeft + 24);

  await page.getByRole('button', { name: 'Save' }).tap();
  const bar = page.getByRole('alert');
  await expect(bar).toBeInViewport({ ratio: 1 });
  await capture('brand-notices');
  await bar.getByRole('button', { name: 'Close' }).click();
  // The bar has to be gone before the next press, as its own Close button would match that lookup
  // as well.
  await expect(bar).toHaveCount(0);

  await page.getByRole('button', { name: 'Close' }).tap();
  await expect(page.getByText('Private sale')).toHaveCount(0);
});

for (const platform of ['android', 'ios']) {
  test(`the search bar suggests and the history forgets on ${platform}`, async ({
    page,
    openScene,
    capture,
  }) => {
    await openScene('brand', { page: 'search', platform });
    await page.getByRole('searchbox').fill('bag');
    await expect(page.getByText('bag in leather')).toBeVisible();
    await capture(`brand-search-${platform}`);

    await page.getByRole('button', { name: /^Remove.*loafers/ }).tap();
    await expect(page.getByText('loafers')).toHaveCount(0);
    await page.getByRole('button', { name: 'Clear' }).first().click();
    await expect(page.getByRole('searchbox')).toHaveValue('');
    // Emptying the box must also take the suggestions away, not just the typed word.
    await expect(page.getByText('bag in leather')).toHaveCount(0);
  });
}

test('whole-screen states offer their way out', async ({ page, openScene, capture }) => {
  await openScene('brand', { page: 'choice' });
  // A list of patterns asks for exactly that many buttons, in that order, so a third button would
  // fail the test.
  await expect(page.getByRole('button')).toHaveText([/Select a country/, /Contact us/]);
  await capture('brand-choice');

  await openScene('brand', { page: 'column' });
  await expect(page.getByRole('heading')).toContainText('Product not found');
  await capture('brand-column');

  await openScene('brand', { page: 'error' });
  await page.getByRole('button', { name: 'Try again' }).tap();
  // The loader shows that the press began a new attempt. It is checked first because the alert
  // expected next marks that attempt's end.
  await expect(page.getByRole('progressbar').first()).toBeVisible();
  await expect(page.getByRole('alert')).toContainText('Network connection error');
  await capture('brand-error');
});
