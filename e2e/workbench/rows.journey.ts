/*
 * Plays the row, slider, card, tooltip and slide gestures in a real page and reads their effect
 * mostly from a log element with the test id `log`. The first block registers its tests again for
 * each entry of `POINTERS`, so the pointer's name in a title keeps the titles distinct. Each test
 * opens its scene itself, so none relies on what another one logged.
 */
import { expect, type Locator } from '@playwright/test';
import { drag, POINTERS } from '../support/gestures';
import { test } from '../support/journey';

/**
 * NaN stands for an element without a box. It equals no expected number, so a poll goes on instead
 * of passing by accident.
 */
const leftOf = async (element: Locator) => Math.round((await element.boundingBox())?.x ?? Number.NaN);

for (const pointer of POINTERS) {
  test(`a short swipe by ${pointer} opens a row's actions`, async ({ page, openScene, capture }) => {
    await openScene('rows', { platform: 'ios' });
    const row = page.getByRole('button', { name: 'Cashmere jumper' });
    await drag(row, { x: -180 }, pointer);
    // Polled because the row may still be moving when the drag returns.
    await expect.poll(() => leftOf(row)).toBe(-234);
    await capture('rows');
    await page.getByText('Edit').click();
    await page.getByText('More').click();
    await page.getByRole('button', { name: 'Rename' }).click();
    // Both presses are logged in order: Edit is 1, and Rename, reached through More, is 3.
    await expect(page.getByTestId('log')).toHaveText('right 1, right 3');
  });

  test(`a long swipe by ${pointer} performs the first action`, async ({ page, openScene }) => {
    await openScene('rows');
    await drag(page.getByText('Cashmere jumper'), { x: -320, from: 0.95 }, pointer);
    await expect(page.getByTestId('log')).toHaveText('right 0');
    await expect(page.getByText('Cashmere jumper')).toBeHidden();
    // Read once without retrying, so it must follow the waits above.
    expect(await page.evaluate(() => window.phone.playedHaptics)).toEqual(['impactLight']);
  });

  test(`thumbs and cards follow the ${pointer}`, async ({ page, openScene }) => {
    await openScene('rows');
    await drag(page.getByRole('slider', { name: 'Highest value' }), { x: -140 }, pointer);
    await drag(page.getByRole('slider', { name: 'Lowest value' }), { x: 320 }, pointer);
    // The first drag logs 0-600 and the second keeps that 600 while raising the low end to 500.
    await expect(page.getByTestId('log')).toHaveText('0-600, 500-600');

    await drag(page.getByText('Double-faced wool'), { x: 280, from: 0.1 }, pointer);
    await expect(page.getByTestId('log')).toContainText('Coat right');
    await drag(page.getByText('Printed silk'), { x: -280, from: 0.9 }, pointer);
    await expect(page.getByTestId('log')).toContainText('Scarf left');
    await expect(page.getByText('You have seen them all')).toBeVisible();
  });

  test(`a tooltip closes at any ${pointer} press, which reaches nothing else`, async ({
    page,
    openScene,
    capture,
  }) => {
    await openScene('rows');
    const tooltip = page.getByRole('tooltip');
    await page.getByRole('button', { name: 'More information' }).last().click();
    await expect(tooltip).toHaveCSS('opacity', '1');
    await expect(tooltip).toHaveCSS('max-width', '292px');
    await capture('tooltip');
    await (pointer === 'mouse' ? page.mouse.click(60, 30) : page.touchscreen.tap(60, 30));
    await expect(tooltip).toBeHidden();
    // Needs `exact`, since a loose match on "Men" also finds "Women".
    await page.getByRole('radio', { name: 'Men', exact: true }).click();
    // The whole log is "men", which proves that the closing press logged nothing.
    await expect(page.getByTestId('log')).toHaveText('men');
  });

  test(`the welcome slides page by ${pointer} to their closing button`, async ({
    page,
    openScene,
    capture,
  }) => {
    await openScene('slides');
    for (const text of ['address for luxury', 'Discover the', 'we strive', 'Fashion for women']) {
      // Full visibility shows that the previous slide has settled before the next drag starts.
      await expect(page.getByText(text)).toBeInViewport({ ratio: 1 });
      await drag(page.getByText(text), { x: -260, from: 0.9 }, pointer);
    }
    await expect(page.getByText('always at hand')).toBeInViewport({ ratio: 1 });
    await capture('slides');
    await page.getByRole('button', { name: 'Shop now!' }).click();
    await expect(page.getByText('Welcome in')).toBeVisible();
  });
}

test('a row menu reports its entry, and a snackbar closes by its icon', async ({ page, openScene }) => {
  await openScene('rows');
  // Without `exact` this would also match the "More information" buttons.
  await page.getByRole('button', { name: 'More', exact: true }).click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  await expect(page.getByTestId('log')).toHaveText('menu 1');
  await page.getByRole('status').getByRole('button', { name: 'Close' }).click();
  // A snackbar moved off the screen may stay mounted, and `toBeHidden` would then fail.
  await expect(page.getByText('Added to your bag')).not.toBeInViewport();
});
