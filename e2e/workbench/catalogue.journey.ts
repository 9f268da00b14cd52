/*
 * Presses four stand-alone controls of the catalogue scene in turn and reads what each one
 * reported from the single search box, whose value is replaced by the next press.
 */
import { expect } from '@playwright/test';
import { test } from '../support/journey';

test('the stand-alone catalogue controls report presses, and the held search bar shows what it is given', async ({
  page,
  openScene,
  capture,
}) => {
  await openScene('catalogue');
  for (const [name, text] of [
    ['See all', 'all'],
    ['Search', 'search'],
    ['Multicolour', 'colour'],
    ['Camel', 'Camel'],
  ] as const) {
    await page.getByRole('button', { name }).last().click();
    await expect(page.getByRole('searchbox')).toHaveValue(text);
  }
  await expect(page.getByRole('heading')).toHaveText(['Designers', 'Colors']);
  await capture('catalogue-controls');
});
