/*
 * Exercises the shared interface pieces one scene at a time: folding text, menus, the search
 * header, media, pull to refresh, layout boxes, swipeable rows and developer widgets. Many
 * controls write what happened into one status element, so a test presses something and then reads
 * that text. Captures are taken once a state has settled, and haptics, crash entries and error
 * reports are read from window.phone and the sandbox.
 */
import { expect } from '@playwright/test';
import { drag } from '../support/gestures';
import { test } from '../support/journey';

test('a long text folds to its lines and unfolds to its link', async ({ page, openScene, capture }) => {
  await openScene('kitControls');
  const story = page.getByTestId('story');
  await expect(story).toContainText(/workshop.*\.\.\./);
  // The box is measured once, without retries, so the folded text has to be awaited first.
  expect((await story.boundingBox())?.height).toBe(36);
  await capture('kit-controls');

  await page.getByRole('button', { name: 'Expand' }).click();
  await page.getByRole('link', { name: 'Terms of Service' }).click();
  await expect(page.getByRole('status')).toHaveText('URL regulations');
  await page.getByRole('button', { name: 'Collapse' }).click();
  await expect(page.getByRole('link')).toBeHidden();
});

test('menus run their actions and close on back', async ({ page, openScene, capture }) => {
  await openScene('kitControls');
  const status = page.getByRole('status');
  const more = page.getByRole('button', { name: 'More' });
  await more.click();
  // The menu fades in. Waiting for full opacity keeps a half-transparent menu out of the capture.
  await expect(page.getByRole('menu')).toHaveCSS('opacity', '1');
  await capture('kit-popup');
  await page.getByRole('menuitem', { name: 'Copy' }).click();
  await expect(status).toHaveText('copied');
  await more.click();
  await page.getByRole('menuitem', { name: 'Edit' }).click();
  // Copy ran an action of its own, while Edit is reported by its index, 0.
  await expect(status).toHaveText('itemSelected 0');
  await more.click();
  // A key press does not wait for anything by itself, so the menu must be visible before Escape
  // can dismiss it.
  await expect(page.getByRole('menu')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(status).toHaveText('dismissed undefined');

  await page.getByRole('button', { name: 'Tools' }).click();
  await expect(page.getByRole('menu')).toHaveCSS('opacity', '1');
  await capture('kit-floating');
  await page.getByRole('menuitem', { name: 'Retry' }).click();
  await expect(status).toHaveText('retried');
  await page.getByRole('checkbox', { name: 'Gift wrap' }).click();
  await expect(page.getByRole('checkbox')).toBeChecked();
});

for (const platform of ['android', 'ios']) {
  test(`the header searches and keeps its query on ${platform}`, async ({ page, openScene, capture }) => {
    await openScene('kitControls', { platform });
    const open = page.getByRole('button', { name: 'Search' });
    const field = page.getByRole('searchbox');
    await open.click();
    await expect(field).toBeFocused();
    await field.fill('silk');
    await capture(`kit-search-${platform}`);
    await field.press('Enter');
    await expect(page.getByRole('status')).toHaveText('search silk');
    // Reopening the search brings back the submitted query. Clear then empties the field but
    // leaves it open, and only Cancel closes it.
    await open.click();
    await expect(field).toHaveValue('silk');
    await page.getByRole('button', { name: 'Clear' }).click();
    await expect(field).toHaveValue('');
    await page.getByRole('button', { name: 'Cancel' }).click();
    await expect(field).toBeHidden();
  });
}

test('a broken picture falls back, and a video plays until it is stopped', async ({
  page,
  openScene,
  capture,
}) => {
  await openScene('kitMedia');
  // The picture keeps its accessible name while its source is swapped for the fallback.
  await expect(page.getByRole('img', { name: 'Missing' }).last()).toHaveAttribute('src', /no-photo/);
  const video = page.locator('video').first();
  // A playing film is recognised by its clock having moved past 0. The check after Stop needs
  // that: it shows that the film was rewound to 0 as well as paused.
  await expect.poll(() => video.evaluate((film: HTMLVideoElement) => film.currentTime)).toBeGreaterThan(0);
  await capture('kit-media');
  await page.getByRole('button', { name: 'Stop' }).click();
  await expect(video).toHaveJSProperty('paused', true);
  await expect(video).toHaveJSProperty('currentTime', 0);
  // The other film is scrolled into view before it is expected to run.
  await page.getByText('In motion').scrollIntoViewIfNeeded();
  await expect(page.locator('video').last()).toHaveJSProperty('paused', false);
});

test('a screen refreshes on a pull, and reports a failure to draw', async ({
  page,
  openScene,
  capture,
  expectedErrors,
  sandbox,
}) => {
  // The pattern is added before the scene breaks, because this error is part of the test.
  expectedErrors.push(/Broken on purpose/);
  await openScene('kitScreen');
  await drag(page.getByText('Refreshed 0'), { x: 0, y: 250 }, 'mouse');
  await expect(page.getByText('Refreshed 1')).toBeVisible();
  await capture('kit-placeholders');

  await page.getByRole('button', { name: 'Break' }).click();
  await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
  await capture('kit-boundary');
  // The failure has to arrive in two places: the posted report carries its message, and the crash
  // log on the phone carries the handled_error_info mark.
  expect(JSON.stringify(await sandbox.waitForRequest('reportAppError:post'))).toContain('Broken on purpose');
  expect(await page.evaluate(() => JSON.stringify(window.phone.crashLog))).toContain('handled_error_info');
});

test('the layout boxes hold working controls', async ({ page, openScene, capture }) => {
  await openScene('kitLayout');
  await expect(page.getByRole('progressbar', { name: 'Timer' })).toHaveAttribute('aria-valuenow', '100');
  await expect(page.getByText('Wool coat')).toBeVisible();
  await page.getByPlaceholder('Note').fill('fragile');
  // Enter both hands over the note and gives up the focus, as the two checks below require.
  await page.keyboard.press('Enter');
  await expect(page.getByRole('status')).toHaveText('fragile');
  await expect(page.getByPlaceholder('Note')).not.toBeFocused();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByRole('status')).toHaveText('saved');
  await capture('kit-layout');
});

test('a row hints at its actions, and a swipe that is taken back performs none', async ({
  page,
  openScene,
}) => {
  // The hint is brief, so it is recorded rather than polled for.
  await page.addInitScript(() =>
    new MutationObserver(() => {
      // The observer starts before the document has a body, hence the optional chaining. Setting
      // the data attribute does not wake it again, since it watches child lists and not
      // attributes.
      if (document.body?.textContent?.includes('Edit')) document.body.dataset.hinted = 'yes';
    }).observe(document, { childList: true, subtree: true }),
  );
  // An init script runs only in documents loaded after it was added, so the scene is opened last.
  await openScene('kitLayout');
  await expect(page.locator('body')).toHaveAttribute('data-hinted', 'yes');
  await expect(page.getByText('Edit')).toBeHidden();

  const y = ((await page.getByText('Silk scarf').boundingBox())?.y ?? 0) + 5;
  const haptics = () => page.evaluate(() => window.phone.playedHaptics.length);
  // The swipe runs from 370 to 40, 330 pixels to the left, and then back to 260, which leaves the
  // row only 110 pixels from its start when the button is released.
  await page.mouse.move(370, y);
  await page.mouse.down();
  await page.mouse.move(40, y, { steps: 12 });
  // Waiting for the count in mid-swipe ties the first haptic to the way out and the second to the
  // way back.
  await expect.poll(haptics).toBe(1);
  await page.mouse.move(260, y, { steps: 12 });
  await expect.poll(haptics).toBe(2);
  await page.mouse.up();
  await expect(page.getByText('Current: 7')).toBeVisible();
  // The status still has no action to report, although the swipe had gone far enough for a haptic.
  await expect(page.getByRole('status')).toHaveText('nothing');
});

test('the developer widgets mask secrets, page and filter, and stay away from shoppers', async ({
  page,
  openScene,
  capture,
}) => {
  await openScene('devWidgets', { device: 'dev' });
  await expect(page.getByText('"name": "Anna"').first()).toBeVisible();
  // The secret must be absent from the page altogether; a check for being hidden would let it stay
  // in the markup.
  await expect(page.getByText('open sesame')).toHaveCount(0);
  await page.getByRole('button', { name: 'Show Logs' }).click();
  await page.getByRole('button', { name: 'Last 10' }).first().click();
  await expect(page.getByText('entry(50)').first()).toBeVisible();
  // The capitals show that the filter ignores case. Entry 50 was visible just before, so its
  // absence afterwards is the filter's doing.
  await page.getByLabel('Filter').first().fill('ENTRY(7)');
  await page.keyboard.press('Enter');
  await expect(page.getByText('"entry(7)"', { exact: false }).first()).toBeVisible();
  await expect(page.getByText('entry(50)')).toHaveCount(0);
  await capture('dev-widgets');

  // The same scene without the dev device must leave nothing but the banner in the root.
  await openScene('devWidgets');
  await expect(page.locator('#root')).toHaveText('banner');
});
