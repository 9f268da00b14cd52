import { expect, type Page } from '@playwright/test';
import type { SandboxControl } from '@sandbox/control/client';
import { findCountry } from '@sandbox/data/countries';
import { type SampleAccount, sampleAccounts } from '@sandbox/data/sampleAccounts';

const TABS = ['home', 'shop', 'designers', 'favs', 'user'] as const;
const DEPARTMENTS = { women: 378, men: 277, kids: 621 };
const STORE_KEY = 'persist:root';
const STORE_VERSION = 44;

export type StartOptions = {
  /** A deep link or a shop address that launches the app. */
  link?: string;
  /** True is the club member. */
  loggedIn?: boolean | SampleAccount;
  language?: string;
  /** The region of the browser's locale unless given. */
  country?: string;
  department?: keyof typeof DEPARTMENTS;
  platform?: 'android' | 'ios';
  developer?: boolean;
  /** Further slices of the store that the earlier visit left on the device. */
  stored?: Record<string, object>;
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

  /** Leaves on the device and the server what an earlier visit would have. */
  async function arrangeEarlierVisit({
    loggedIn,
    language,
    country = region,
    department = 'women',
    stored: otherSlices,
  }: StartOptions) {
    const sample = loggedIn === true ? 'member' : loggedIn;
    const account = sample && sampleAccounts[sample];
    await sandbox.seed('country', country);
    if (sample) await sandbox.seed('loggedIn', sample);

    const place = { country_id: country, currency_id: findCountry(country)?.currency };
    const person = account && {
      email_address: account.email,
      first_name: account.firstName,
      sex_id: account.sexId,
    };
    const slices = {
      ...otherSlices,
      _persist: { version: STORE_VERSION, rehydrated: true },
      user: { authenticated: Boolean(account), ...place, ...person },
      main: {
        first_launch: false,
        preferences: { default_category: DEPARTMENTS[department], lang: language, ...place },
      },
    };
    const stored = Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)]);
    await page.addInitScript(
      ({ key, state }) => window === top && !localStorage.getItem(key) && localStorage.setItem(key, state),
      { key: STORE_KEY, state: JSON.stringify(Object.fromEntries(stored)) },
    );
  }

  const untilTabs = () => expect(tabBar).toBeAttached();

  return {
    untilTabs,

    /** Starts as a returning shopper, without the intro, and ends when the tabs are there. */
    async start(options: StartOptions = {}) {
      const { link, platform, developer, firstRun, intro = firstRun, waitForTabs = !firstRun } = options;
      if (!firstRun) await arrangeEarlierVisit(options);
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
