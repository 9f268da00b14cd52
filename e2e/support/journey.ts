import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import { createControl, type SandboxControl } from '@sandbox/control/client';
import { API_PATH, PINNED_DEVICE_COOKIE } from '@sandbox/core/addresses';
import { REFUSED } from '@sandbox/core/errors';
import { type App, createApp } from './app';
import { proofread } from './proofread';

type Fixtures = {
  /** Starts the whole app, and moves about in it. */
  app: App;
  /** The server's side of this journey's own device. It can be arranged before the app first starts. */
  sandbox: SandboxControl;
  /** Console errors that this journey provokes on purpose. Any other one fails it. */
  expectedErrors: RegExp[];
  /** Whether the app's texts are checked as they are drawn. A measurement does without the cost. */
  proofreads: boolean;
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

/** The browser logs every failed request. A refusal meant for the shopper or a fault asked for is no error. */
async function isIntended(error: string, sandbox: SandboxControl) {
  const address = /^Failed to load resource.*\((\S+)\)$/.exec(error)?.[1];
  if (!address) return false;
  const path = new URL(address).pathname;
  const requests = await sandbox.requests(path.startsWith(API_PATH) ? '*' : `/${path.slice(1)}`);
  return (
    error.includes(`status of ${REFUSED}`) ||
    requests.some((request) => request.faulted && request.path === path)
  );
}

/** Makes the browser context a fresh device of the sandbox. */
export async function pinDevice(context: BrowserContext, baseURL: string | undefined) {
  if (!baseURL) throw new Error('The journeys have no base address');
  const sandbox = createControl(baseURL);
  await context.addCookies([{ name: PINNED_DEVICE_COOKIE, value: sandbox.deviceId, url: baseURL }]);
  return sandbox;
}

export const test = base.extend<Fixtures>({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern.
  expectedErrors: ({}, use) => use([]),

  proofreads: [true, { option: true }],

  sandbox: async ({ context, baseURL }, use) => {
    await use(await pinDevice(context, baseURL));
  },

  page: async ({ page, expectedErrors, sandbox }, use) => {
    const errors = collectErrors(page);
    await use(page);
    const unlisted = errors.filter((error) => !expectedErrors.some((pattern) => pattern.test(error)));
    const intended = await Promise.all(unlisted.map((error) => isIntended(error, sandbox)));
    expect(unlisted.filter((_error, index) => !intended[index])).toEqual([]);
  },

  app: async ({ page, sandbox, locale, proofreads }, use) => {
    if (proofreads) await proofread(page);
    await use(createApp(page, sandbox, new Intl.Locale(locale ?? 'en-PL').maximize().region ?? 'PL'));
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
