/*
 * Checks who gets the developer tools: a developer can use the panel and switch it off, while a
 * shopper neither sees the tools nor downloads their code. Both tests record script requests
 * through watchScripts before the app starts, and compare them with the same pattern.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../support/journey';

const TOOLS = /\/devViews-/;

/**
 * Hears only requests made after the call, so it must come before app.start. The returned array
 * keeps growing, so join it at the moment of checking.
 */
function watchScripts(page: Page) {
  const scripts: string[] = [];
  page.on('request', (request) => request.resourceType() === 'script' && scripts.push(request.url()));
  return scripts;
}

test('the developer panel switches the update environment, opens a route and turns itself off', async ({
  app,
  page,
  capture,
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const scripts = watchScripts(page);
  await app.start({ developer: true });

  await page.getByText(/^staging\s*$/i).click();
  await expect(page.getByText('env changed from production to staging')).toBeVisible();
  await page.getByRole('button', { name: /^(cancel|no)\s*$/i }).click();
  await capture('dev-panel');

  // Proves that the pattern does match the tools' script when it loads; without this, its absence
  // in the shopper's test could mean a renamed file.
  expect(scripts.join()).toMatch(TOOLS);

  await press('All');
  await press('Push_test');
  await expect(page.getByText('Link surowy:')).toBeVisible();
  await press('Back');

  await page.getByRole('switch', { name: /isDevMode/ }).click();
  await expect(page.getByText('Renders count')).not.toBeAttached();
});

test('a shopper’s device neither shows nor loads the developer tools', async ({ app, page }) => {
  const scripts = watchScripts(page);
  await app.start({ link: 'ostrel://navigate/demo' });
  await expect(page.getByRole('timer')).toBeVisible();

  await app.open('ostrel://navigate/push_test');
  await app.open('ostrel://navigate/faq');
  // The FAQ's script shows that the app has gone on past the push_test link, so the checks for
  // absence below do not run too early.
  await expect.poll(() => scripts.join()).toMatch(/Faq/i);

  await expect(page.getByText(/Renders count|Link surowy|Demo stories/)).toHaveCount(0);
  expect(scripts.join()).not.toMatch(TOOLS);
});
