/*
 * Drives three faces of the content scene: texts made from hostile markup, choice controls beside
 * an accordion, and a long list of names with a letter index. Each test opens the scene itself and
 * acts through roles and visible text. Effects that leave the page, opened URLs and haptics, are
 * read back from window.phone.
 */
import { expect } from '@playwright/test';
import { drag, POINTERS } from '../support/gestures';
import { test } from '../support/journey';

test('hostile HTML and Markdown show as text and run nothing', async ({ page, openScene, capture }) => {
  await openScene('content', { part: 'texts' });
  await expect(page.getByRole('heading')).toHaveText(['Returns', 'Club “Gold”']);
  await expect(page.getByText('Win a prize')).toHaveCount(2);
  await expect(page.getByRole('link')).toHaveText(['terms', 'https://ostrel.example/club']);
  await expect(page.locator('iframe, [onerror], [onload], [href^="javascript"]')).toHaveCount(0);
  await page.getByText('Claim it').click();
  await page.getByRole('link').last().click();
  // The list must hold the last link alone, so the earlier press on 'Claim it' has opened nothing.
  await expect
    .poll(() => page.evaluate(() => window.phone.openedUrls))
    .toEqual(['https://ostrel.example/club']);
  await capture('content-texts');
});

for (const gesture of ['click', 'tap'] as const) {
  test(`choices report a ${gesture}, and the accordion keeps one branch open`, async ({
    page,
    openScene,
    capture,
  }) => {
    await openScene('content');
    await page.getByRole('radio', { name: 'Parcel locker' })[gesture]();
    await expect(page.getByRole('checkbox', { name: 'Gift wrap' })).not.toBeChecked();

    await expect(page.getByText('Cards, transfers')).toBeVisible();
    await page.getByRole('button', { name: 'Delivery' })[gesture]();
    await page.getByRole('button', { name: 'How long' })[gesture]();
    await expect(page.getByText('Two & a half days.')).toBeInViewport({ ratio: 1 });
    await expect(page.getByText('Cards, transfers')).toBeHidden();
    await capture('content-controls');
  });
}

for (const pointer of POINTERS) {
  test(`dragging along the A-Z index by ${pointer} jumps letter by letter`, async ({
    page,
    openScene,
    capture,
  }) => {
    await openScene('content', { part: 'names' });
    const index = page.getByRole('slider');
    // The index is divided into 25 equal steps. A missing box counts as height 0, which would make
    // the drag below no movement at all.
    const letterHeight = ((await index.boundingBox())?.height ?? 0) / 25;
    await drag(index, { y: 3 * letterHeight }, pointer);
    await expect(page.getByText('Maison P1')).toBeInViewport();
    await expect(page.getByText('Maison O4')).not.toBeInViewport();
    // A drag of three steps touches four letters, counting the one it starts on, hence four
    // haptics.
    expect(await page.evaluate(() => window.phone.playedHaptics)).toHaveLength(4);
    await capture('content-names');
  });
}
