import { expect, type Page } from '@playwright/test';
import type { SandboxControl } from '@sandbox/control/client';
import { arrangeEarlierVisit, type EarlierVisit, STORE_KEY } from './earlierVisit';

export const TABS = ['home', 'shop', 'designers', 'favs', 'user'] as const;

export type StartOptions = EarlierVisit & {
  /** A deep link or a shop address that launches the app. */
  link?: string;
  platform?: 'android' | 'ios';
  developer?: boolean;
  /** Nothing is stored and the intro plays in full. The start ends as soon as the page has loaded. */
  firstRun?: boolean;
  /** A returning shopper's start plays the intro too. */
  intro?: boolean;
  /** For a start that is not meant to reach the tabs. */
  waitForTabs?: boolean;
};

/** The app as a journey starts and moves it. */
export function createApp(page: Page, sandbox: SandboxControl, region: string) {
  // Found without a role: a link may have covered the tabs by the time they are looked for.
  const tabBar = page.locator('[role=tablist]').first();

  async function comeBack(visit: EarlierVisit) {
    await page.addInitScript(
      ({ key, state }) => window === top && !localStorage.getItem(key) && localStorage.setItem(key, state),
      { key: STORE_KEY, state: await arrangeEarlierVisit(sandbox, region, visit) },
    );
  }

  const untilTabs = () => expect(tabBar).toBeAttached();

  return {
    untilTabs,

    /** Starts as a returning shopper, without the intro, and ends when the tabs are there. */
    async start(options: StartOptions = {}) {
      const { link, platform, developer, firstRun, intro = firstRun, waitForTabs = !firstRun } = options;
      if (!firstRun) await comeBack(options);
      const query = { link, platform, device: developer && 'dev', intro: !intro && 'skip' };
      const given = Object.entries(query).flatMap(([name, value]) => (value ? [[name, value]] : []));
      await page.goto(`/?${new URLSearchParams(given)}`);
      if (waitForTabs) await untilTabs();
    },

    /** Closes the app and opens it again, with all that it has stored. */
    async restart({ waitForTabs = true } = {}) {
      await page.reload();
      if (waitForTabs) await untilTabs();
    },

    /** Hands a link to the running app. */
    open: (link: string) => page.evaluate((url) => window.phone.appState.deliverLink(url), link),

    /** Presses a tab, whatever its title is in the current language. */
    tab: (name: (typeof TABS)[number]) =>
      page.getByRole('tablist').last().getByRole('tab').nth(TABS.indexOf(name)).click(),
  };
}

export type App = ReturnType<typeof createApp>;
