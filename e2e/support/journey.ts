import { test as base, expect, type Page } from '@playwright/test';

type Fixtures = {
  /** Console errors that this journey provokes on purpose. Any other one fails it. */
  expectedErrors: RegExp[];
  /** Saves the screen as `screenshots/<name>.png` when `SCREENSHOTS` is set. */
  capture: (name: string) => Promise<void>;
  /** Opens a scene of `e2e/workbench/scenes`. */
  openScene: (scene: string, query?: Record<string, string>) => Promise<void>;
};

function collectErrors(page: Page) {
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(error.stack ?? String(error)));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(`${message.text()} (${message.location().url})`);
  });
  return errors;
}

export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern.
  expectedErrors: ({}, use) => use([]),

  page: async ({ page, expectedErrors }, use) => {
    const errors = collectErrors(page);
    await use(page);
    expect(errors.filter((error) => !expectedErrors.some((pattern) => pattern.test(error)))).toEqual([]);
  },

  capture: ({ page }, use) =>
    use(async (name) => {
      if (process.env.SCREENSHOTS)
        await page.screenshot({ path: `screenshots/${name}.png`, animations: 'disabled' });
    }),

  openScene: ({ page }, use) =>
    use(async (scene, query) => {
      await page.goto(`/workbench?${new URLSearchParams({ scene, ...query })}`);
    }),
});
