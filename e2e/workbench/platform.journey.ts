import { expect } from '@playwright/test';
import { drag, POINTERS } from '../support/gestures';
import { test } from '../support/journey';

test.beforeEach(async ({ page, openScene }) => {
  // The route is set before the scene opens, since the frame loads its first page with it. The
  // title is the last part of the path, so a page at framed/next is called 'next'.
  await page.route('**/framed/*', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<title>${route.request().url().split('/').at(-1)}</title><a href="forbidden">Forbidden</a> <a href="next">Next</a>`,
    }),
  );
  await openScene('platform');
});

for (const pointer of POINTERS) {
  test(`a scroll view pages and pulls to refresh by ${pointer}`, async ({ page }) => {
    // The drag starts on a button and covers 230 pixels. It must settle on the whole page at 390
    // without counting as a press.
    await drag(page.getByRole('button', { name: 'First' }), { x: -230 }, pointer);
    await expect(page.getByRole('status')).toContainText('rested at 390');
    await expect(page.getByRole('status')).not.toContainText('pressed');

    await drag(page.getByText('Row 2', { exact: true }), { y: 160 }, pointer);
    await expect(page.getByRole('status')).toContainText('refreshed');
  });
}

test('a web view runs its script in each page and stays off a refused one', async ({ page }) => {
  const web = page.frameLocator('iframe');
  await expect(page.getByRole('status')).toHaveText('hello from start');
  await web.getByText('Forbidden').click();
  // The refused page never replaced the first one, so its Next link is still there to press.
  await web.getByText('Next').click();
  await expect(page.getByRole('status')).toHaveText('hello from start, refused, hello from next');
});

test('a secret outlasts a restart and is not in web storage', async ({ page }) => {
  await page.getByRole('button', { name: 'Keep a secret' }).click();
  await expect(page.getByRole('status')).toContainText('kept');
  await page.reload();
  await page.getByRole('button', { name: 'Keep a secret' }).click();
  await expect(page.getByRole('status')).toContainText('had velvet');
  // The stored state covers cookies, local storage and, with this option, IndexedDB.
  expect(JSON.stringify(await page.context().storageState({ indexedDB: true }))).not.toContain('velvet');
});
