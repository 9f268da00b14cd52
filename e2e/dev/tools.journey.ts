/*
 * Opens a set of developer screens by link, and runs the app's own URL comparison from inside the
 * page. The first part makes one test from each pair of route and text; the second drives an
 * object that the app puts in its debugRegistry.
 */
import { expect } from '@playwright/test';
import { test } from '../support/journey';

type UrlComparison = {
  urls: unknown[];
  prepareTests(): void;
  runTests(): Promise<void>;
  logSummary(): string;
};

// Each text is one that shows its screen has been drawn. A new pair adds a test and a capture
// named after the route.
for (const [route, text] of [
  ['test1', 'Url tests'],
  ['one', 'Paleta'],
  ['test_icons', 'SVG Icons (75)'],
  ['slider', 'Example 1'],
  ['lp', 'Button #7'],
  ['push_test', 'ostrel://open/home'],
  ['timer', 'newAwait'],
  ['test_all_screens', 'Run tests now!'],
  ['utils_app', 'Random color'],
] as const) {
  test(`the test screen "${route}" opens for a developer`, async ({ app, page, capture }) => {
    await app.start({ developer: true });
    await app.open(`ostrel://navigate/${route}`);
    await expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
    await capture(`dev-${route}`);
  });
}

test('the URL tests compare the app’s links with the server’s', async ({ app, page }) => {
  await app.start({ developer: true });
  await app.open('ostrel://navigate/url_tests');
  await expect(page.getByText('urls_for_browser')).toBeAttached();
  await page.waitForFunction(() => Reflect.get(window, 'debugRegistry').utest);
  const summary = await page.evaluate(async () => {
    const utest: UrlComparison = Reflect.get(window, 'debugRegistry').utest();
    utest.prepareTests();
    // Cuts the list from index 4 on, so four comparisons at most are run. It has to stand between
    // preparing the tests and running them.
    utest.urls.splice(4);
    await utest.runTests();
    return utest.logSummary();
  });
  expect(summary).toContain('Kategoria linku: home');
  expect(summary).not.toContain('Kategoria linku: cart');
});
