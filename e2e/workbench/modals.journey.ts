/*
 * Opens each kind of dialog from a scene of buttons and reads the outcome from a line starting
 * with 'Result:'. A sheet slides in from below, so the helpers separate pressing a button from
 * waiting until the sheet is at rest. The tests cover how a dialog may be closed, how it is laid
 * out and grows, how toasts queue, and how the host recovers from a sheet that fails to draw.
 */
import { expect, type Page } from '@playwright/test';
import { drag, POINTERS } from '../support/gestures';
import { test } from '../support/journey';

/**
 * The name becomes part of a regular expression, so a caller may pass a pattern such as 'Apply
 * this.*'. The anchors keep 'OK' from finding longer labels, and case and outer spaces do not
 * matter.
 */
const button = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^\\s*${name}\\s*$`, 'i') });
const option = (page: Page, name: string) => page.getByRole('radio', { name });
const result = (page: Page) => page.getByText(/^Result:/);
/**
 * A point near the top left corner is used because the sheet stands at the bottom and could cover
 * the middle of the backdrop.
 */
const tapBackdrop = (page: Page) => page.getByTestId('modal-backdrop').click({ position: { x: 20, y: 20 } });

/** The sheet has slid in when it stands on the bottom of the window. */
const atRest = (page: Page) =>
  expect
    .poll(() =>
      page
        .getByTestId('modal')
        .evaluate((box) =>
          Math.abs(innerHeight - (box.firstElementChild?.getBoundingClientRect().bottom ?? 0)),
        ),
    )
    .toBeLessThan(0.01);

/**
 * Opens a sheet and returns only when it has stopped moving, so that later presses and drags meet
 * a still target. It needs an element marked 'modal'; the filtered list on Android has none and is
 * opened through button alone.
 */
async function open(page: Page, name: string) {
  await button(page, name).click();
  await atRest(page);
}

test('a confirm ignores the backdrop and back, and a simple modal does not', async ({
  page,
  openScene,
  capture,
}) => {
  await openScene('modals');
  await open(page, 'Confirm');
  await capture('modals-confirm');
  // Neither this press nor Escape may close the confirm. If one did, the OK button would be gone
  // and the result could not read 'confirmed'.
  await tapBackdrop(page);
  await page.keyboard.press('Escape');
  await button(page, 'OK').click();
  await expect(result(page)).toHaveText('Result: confirmed');

  await open(page, 'Simple');
  await capture('modals-simple');
  await tapBackdrop(page);
  await expect(result(page)).toHaveText('Result: dismissed');
  await expect(page.getByTestId('modal')).toHaveCount(0);
});

for (const pointer of POINTERS) {
  test(`dragging an alert away by ${pointer} cancels it`, async ({ page, openScene }) => {
    await openScene('modals');
    await open(page, 'Confirm');
    await drag(page.getByTestId('modal-handle'), { y: 200 }, pointer);
    await expect(result(page)).toHaveText('Result: cancelled');
    await expect(page.getByTestId('modal')).toHaveCount(0);
  });
}

test('an alert opened while another slides out comes to rest', async ({ page, openScene, capture }) => {
  await openScene('modals');
  await open(page, 'Chain');
  await button(page, 'OK').click();
  // The text identifies the second alert, so the wait for rest that follows is not satisfied by
  // the first one still sliding out.
  await expect(page.getByRole('alertdialog')).toContainText('We will write to you.');
  await atRest(page);
  await button(page, 'OK').click();

  await open(page, 'Notes');
  await expect(page.getByRole('alertdialog').getByText('Faster', { exact: true })).toBeVisible();
  await capture('modals-markdown');
});

test('a prompt shows its error, and stacks only buttons that do not fit', async ({
  page,
  openScene,
  capture,
}) => {
  // A missing box gives NaN, which passes no greater-than check, so the poll for stacked buttons
  // goes on until both have a place.
  const top = async (name: string) => (await button(page, name).boundingBox())?.y ?? Number.NaN;
  await openScene('modals');
  await button(page, 'Prompt').click();
  const field = page.getByRole('textbox');
  await expect(field).toBeFocused();
  await field.fill('TIN');
  await button(page, 'OK').click();
  await expect(page.getByRole('alert')).toHaveText('This code is not valid');
  await expect(field).toBeFocused();
  // Equal tops mean that the two buttons share a row.
  expect(await top('OK')).toBe(await top('Cancel'));
  await capture('modals-prompt');
  await field.fill('GOLD');
  await field.press('Enter');
  await expect(result(page)).toHaveText('Result: GOLD');

  await button(page, 'Stacked').click();
  // A difference of more than 40 pixels puts the long button on a row of its own below Cancel.
  await expect.poll(async () => (await top('Apply this.*')) - (await top('Cancel'))).toBeGreaterThan(40);
  await capture('modals-stacked');
});

test('a long list opens on its choice, and grows only when the shopper scrolls', async ({
  page,
  openScene,
  capture,
}) => {
  const handleTop = async () => (await page.getByTestId('modal-handle').boundingBox())?.y ?? Number.NaN;
  await openScene('modals');
  await open(page, 'Long list');
  await expect(option(page, 'Boutique 145')).toBeInViewport({ ratio: 0.5 });
  await capture('modals-list');
  // The list opens at part height, its handle more than 200 pixels from the top, even though it
  // has already scrolled to its choice.
  expect(await handleTop()).toBeGreaterThan(200);
  // The wheel acts on whatever lies under the mouse, so the pointer is put over the list first.
  await option(page, 'Boutique 145').hover();
  // One turn of 20 pixels may not be enough, so each retry turns the wheel again until the handle
  // has risen above 60.
  await expect(async () => {
    await page.mouse.wheel(0, -20);
    expect(await handleTop()).toBeLessThan(60);
  }).toPass();
  await option(page, 'Boutique 144').click();
  await expect(result(page)).toHaveText('Result: Boutique 144');

  await open(page, 'Variants');
  await option(page, '36').click();
  await capture('modals-variants');
  await page.getByRole('button', { name: /add to/i }).click();
  await expect(result(page)).toHaveText('Result: 36');
});

for (const platform of ['android', 'ios']) {
  test(`on ${platform} a filtered list finds an option`, async ({ page, openScene, capture }) => {
    await openScene('modals', { platform });
    await button(page, 'Filtered list').click();
    await expect(option(page, 'Boutique 250')).toBeInViewport({ ratio: 0.5 });
    // On iOS the filtered list is a modal; on Android it opens without one.
    await expect(page.getByTestId('modal')).toHaveCount(platform === 'ios' ? 1 : 0);
    await capture(`modals-filter-${platform}`);
    // The text starts with a space and in the middle of a word, yet it has to find 'Boutique 103'
    // and nothing else.
    await page.getByRole('searchbox').fill(' que 103');
    await expect(page.getByRole('radio')).toHaveCount(1);
    await option(page, 'Boutique 103').click();
    await expect(result(page)).toHaveText('Result: Boutique 103');
    await expect(page.getByRole('searchbox')).toHaveCount(0);
  });
}

test('on iOS the action sheet reports, and toasts merge and follow one another', async ({
  page,
  openScene,
  capture,
}) => {
  await openScene('modals', { platform: 'ios' });
  await button(page, 'Action sheet').click();
  await capture('modals-action-sheet');
  await button(page, 'Remove').click();
  await expect(result(page)).toHaveText('Result: Remove');
  await button(page, 'Toasts').click();
  // Equal toasts merge into one with a count. 'Sent' has to wait its turn and then replaces it
  // without a press.
  await expect(page.getByRole('status')).toHaveText('(2) Saved');
  await expect(page.getByRole('status').locator('..')).toHaveCSS('opacity', '1');
  await capture('modals-toast');
  await expect(page.getByRole('status')).toHaveText('Sent');
});

test('after a sheet fails to draw, the next dialog opens in a new host', async ({
  page,
  openScene,
  expectedErrors,
}) => {
  expectedErrors.push(/A broken sheet/);
  await openScene('modals');
  await button(page, 'Broken').click();
  // The crash entry is awaited first, so the next dialog is opened after the failure has been
  // dealt with.
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(window.phone.crashLog)))
    .toContain('overlays_error_info');
  // This is the real check: open succeeds only if a new sheet is drawn and comes to rest.
  await open(page, 'Confirm');
});
