/*
 * Extends Playwright's test with a simulated phone, the sandbox behind it and an `app` object that
 * starts and moves the app. The fixtures build on each other: `sandbox` goes into `phone`, and
 * both go into `app`. Each walk chooses its platform and build through options, and the `phone`
 * fixture checks for faults once the walk is over.
 */
import { test as base, expect } from '@playwright/test';
import { createControl, type SandboxControl } from '@sandbox/control/client';
import sandboxKeys from '@/config/sandboxKeys.json';
import { type StartOptions, TABS } from '../support/app';
import { arrangeEarlierVisit, STORE_KEY } from '../support/earlierVisit';
import type { Build } from './builds';
import type { Platform } from './host/basics';
import { sandboxSeenFrom } from './host/network';
import { createPhone, type Phone } from './host/phone';
import { descendants } from './host/views';

export type WalkOptions = { platform: Platform; build: Build };
type Fixtures = { sandbox: SandboxControl; phone: Phone; app: PhoneApp };

/** The app as a walk starts and moves it. */
function createApp(phone: Phone, sandbox: SandboxControl) {
  const { screen, clock } = phone;
  // Links are written with the sandbox's own origin, which is swapped here for the one the chosen
  // platform reaches it by.
  const asSeen = (link: string) => link.replace(sandbox.origin, sandboxSeenFrom(phone.platform));

  return {
    async start(options: StartOptions = {}) {
      const { link, firstRun, developer } = options;
      // Storage, launch link and device id are all set before `launch`, so that the app finds them
      // as it starts.
      if (!firstRun) phone.storage.stored.set(STORE_KEY, await arrangeEarlierVisit(sandbox, 'PL', options));
      phone.system.launchLink = link ? asSeen(link) : null;
      if (developer) phone.system.deviceId = sandboxKeys.DEVELOPER_DEVICE_IDS;
      phone.launch();
      // A first run does not wait for the tabs unless told to. `??` lets an explicit `waitForTabs:
      // false` win as well.
      if (options.waitForTabs ?? !firstRun)
        await screen.until('the tabs', () =>
          descendants(screen.all()).some(({ props }) => props.role === 'tablist'),
        );
    },

    async open(link: string) {
      phone.emit('url', { url: asSeen(link) });
      await clock.pass(1000);
    },

    /** The system has closed the window while the code runs on, and a link opens the next. */
    async reopen(link: string) {
      phone.closeWindow();
      if (phone.platform === 'android') phone.system.launchLink = asSeen(link);
      // An iPhone tells even this one as it tells any other, and does so before the window is drawn.
      if (phone.platform === 'ios') phone.emit('url', { url: asSeen(link) });
      phone.openWindow();
    },

    tab: (name: (typeof TABS)[number]) =>
      screen.getByRole('tablist').last().getByRole('tab').nth(TABS.indexOf(name)).click(),
  };
}

export type PhoneApp = ReturnType<typeof createApp>;

export const test = base.extend<Fixtures & WalkOptions>({
  platform: ['android', { option: true }],
  build: ['plain', { option: true }],

  sandbox: async ({ baseURL }, use) => use(createControl(baseURL ?? '')),

  phone: async ({ platform, build, locale, sandbox }, use) => {
    const phone = createPhone({ platform, build, locale: locale ?? 'en-PL', sandbox });
    await use(phone);
    // This runs after the walk's own body, so a walk whose steps all passed still fails if the
    // phone noted a fault or the app reported an error to the sandbox.
    expect([...phone.faults]).toEqual([]);
    expect(await sandbox.requests('reportAppError:post')).toEqual([]);
  },

  app: ({ phone, sandbox }, use) => use(createApp(phone, sandbox)),
});
