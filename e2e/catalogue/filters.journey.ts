/*
 * Drives the filter panel of a product list and checks both what the panel shows and what the
 * product request carries. The first journey narrows one list step by step, handing the result
 * count of each step to the next as an upper bound, then submits, reads the last recorded request
 * and undoes the choices. The second lets the loads behind the panel fail, retries them and
 * applies a colour, with Polish texts. Its faults are set before the app starts, so the first
 * loads already meet them.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { drag } from '../support/gestures';
import { test } from '../support/journey';

const coat = sampleProduct('coat');
const WOMENS_LIST = 'ostrel://open/products/categories:378';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
const submit = (page: Page) => button(page, /show results/i);

/** Waits until the button shows a count below the given one. */
async function countBelow(page: Page, before = Infinity) {
  // Keeps just the digits of the button's text, so "Show results (1 234)" reads as 1234. Text
  // without digits becomes NaN, which is below no number, so the poll goes on instead of taking a
  // missing count for 0.
  const read = async () => Number((await submit(page).innerText()).replace(/\D/g, '') || Number.NaN);
  await expect.poll(read).toBeLessThan(before);
  // The poll does not hand back the value it matched, so the button is read once more for the next
  // bound.
  return read();
}

test('a list is narrowed by sort, category, designer, size and price, with the count following', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ link: WOMENS_LIST });
  await button(page, /filter/i).click();
  let count = await countBelow(page);
  await page.getByRole('radio', { name: 'Highest price' }).click();

  await button(page, 'Sizes').click();
  await checkbox(page, 'XS').click();
  await checkbox(page, 'M').click();
  // The bound is strict: the old number is waited out while the new one loads, and a filter that
  // changed nothing would fail here.
  count = await countBelow(page, count);
  await button(page, 'Back').click();

  await button(page, 'Categories').click();
  await checkbox(page, 'Clothing').click();
  await checkbox(page, 'Coats').click();
  // Clothing was clicked itself, but picking Coats beneath it leaves the parent only partly
  // chosen.
  await expect(checkbox(page, 'Clothing')).toHaveAttribute('aria-checked', 'mixed');
  count = await countBelow(page, count);
  await capture('filters-categories');
  await button(page, 'Back').click();

  await button(page, 'Price').click();
  // Pulling the upper handle to the left sets a highest price. Its exact value doesn't matter, as
  // the "To" chip is removed again further down.
  await drag(page.getByRole('slider', { name: 'Highest value' }), { x: -20, y: 0 }, 'mouse');
  await page.getByRole('textbox', { name: 'Minimum price' }).fill('2500');
  count = await countBelow(page, count);
  await capture('filters-price');
  await button(page, 'Back').click();

  await button(page, 'Designers').click();
  await page.getByRole('searchbox').fill(coat.designer.slice(0, 5));
  await checkbox(page, coat.designer).click();
  await countBelow(page, count);
  await capture('filters-designers');
  await page.getByRole('searchbox').blur();
  await button(page, 'Back').click();

  await expect(button(page, /^Sizes.*\(2\) XS, M/)).toBeVisible();
  await capture('filters');
  await button(page, 'Filtered by').click();
  await expect(button(page, 'Filtered by')).toHaveAttribute('aria-expanded', 'true');
  await capture('filters-chips');
  // Removes only the upper limit, so Price drops to one choice, the "From" part.
  await button(page, /^Remove: To /).click();
  await expect(button(page, /^Price.*\(1\) From/)).toBeVisible();
  await submit(page).click();

  await expect(page.getByTestId('product-tile').filter({ hasText: coat.title }).first()).toBeVisible();
  await expect
    .poll(async () => (await sandbox.requests('product:get')).at(-1)?.params)
    .toMatchObject({
      sort: 'price_desc',
      category: [String(coat.categoryId)],
      designer: [String(coat.designerId)],
      size: 'XS;M',
      priceFrom: '2500',
    });
  // toMatchObject ignores keys it was not given, so the absence of priceTo needs a check of its
  // own.
  expect((await sandbox.requests('product:get')).at(-1)?.params).not.toHaveProperty('priceTo');

  await button(page, /filter/i).click();
  await button(page, /^Categories.*Coats/).click();
  await expect(checkbox(page, 'Coats')).toBeChecked();
  await button(page, 'Clear').click();
  await expect(checkbox(page, 'Coats')).toBeHidden();
  await expect(button(page, 'Clear')).toBeHidden();
  await button(page, 'Back').click();
  // Clear emptied the categories alone. Clear all takes the rest and the sort too, which falls
  // back from "Highest price" to "Our picks".
  await button(page, 'Clear all').click();
  await expect(button(page, 'Filtered by')).toBeHidden();
  await expect(page.getByRole('radio', { name: 'Our picks' })).toBeChecked();
});

test('failed loads can be retried, and the last choice applies without a pause, in Polish', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // This fault is used up by one request, so the retry succeeds by itself. The size fault has no
  // limit and lasts until clearFaults.
  await sandbox.fault('sortOrder:get', { status: 422, times: 1 });
  await sandbox.fault('size:get', { status: 422 });
  await app.start({ link: WOMENS_LIST, language: 'pl' });
  await button(page, /filtr/i).click();
  // A locator is resolved at each use, so this one serves both the failed sort order and the
  // failed sizes.
  const retry = button(page, /ponów|ponownie/i);
  await retry.click();
  await expect(button(page, /Pokaż wyniki \(\d/)).toBeVisible();
  await capture('filters-pl');

  await button(page, 'Rozmiar').click();
  await expect(retry).toBeVisible();
  await sandbox.clearFaults();
  await retry.click();
  await expect(checkbox(page, 'M')).toBeVisible();
  await capture('filters-sizes');
  await page.keyboard.press('Escape');

  await button(page, 'Kolor').click();
  await expect(page.getByRole('checkbox').first()).toBeVisible();
  await capture('filters-colors');
  await page.getByRole('checkbox').first().click();
  // Pressed straight after the colour was ticked, so the request must already carry that last
  // choice.
  await button(page, 'Pokaż wyniki').click();
  await expect.poll(async () => (await sandbox.requests('product:get')).at(-1)?.params.color).toHaveLength(1);
  await expect(button(page, 'Pokaż wyniki')).toBeHidden();
});
