/*
 * Makes one test out of each trail, a list of routes visited in a row on one running app. For
 * every route its own way is followed, then the screen is checked for failures and for content.
 * The ways are written against a general visit, so the phone is wrapped to look like one.
 */
import { expect } from '@playwright/test';
import { arrangeShop, BLANK, sayIn, trails, WITH_LOADERS } from '../whole/trails';
import type { Visit } from '../whole/visit';
import { type ShopperRoute, WAYS } from '../whole/ways';
import { shown } from './host/accessibility';
import type { Phone } from './host/phone';
import { reach } from './steps';
import { test } from './walk';

type DebugRegistry = { Navigation(): { showModal(layout: object): void } };

async function expectWhole(phone: Phone, route: ShopperRoute) {
  const { screen, network, clock } = phone;
  await reach(phone, route);
  // The second lets late requests begin, for the network could otherwise look idle before they are
  // sent.
  await clock.pass(1000);
  await screen.until('the last answer', network.isIdle);
  const retry = screen.getByRole('button', { name: /^(try again|retry)$/i });
  // A retry button counts as a sign of failure, and only root.unavailable must have one. This
  // comes before the exemptions below, so blank screens and those with loaders are held to it too.
  expect(retry.all().length > 0, `${route} tells of a failure`).toBe(route === 'root.unavailable');
  if (BLANK.includes(route) || WITH_LOADERS.includes(route)) return;
  const views = shown(screen.getByTestId(`screen-${route}`).last().all());
  expect(
    views.some(({ name }) => /Text|Image|WebView|MapView/.test(name)),
    `${route} has content`,
  ).toBe(true);
}

for (const trail of trails) {
  test.describe(() => {
    // The first region found along the trail sets the locale for the whole test. Each trail has
    // its own describe block, which keeps that locale from reaching the others.
    const region = trail.map((route) => WAYS[route].deviceRegion).find(Boolean);
    if (region) test.use({ locale: `en-${region}` });
    // iOS shows a long list in a sheet instead.
    const tag = trail.includes('full_modal_selector') ? ['@android'] : [];

    test(`${trail.join(' > ')} opens whole`, { tag }, async ({ app, phone, sandbox }) => {
      const { screen, clock, global } = phone;
      // The screen serves as the page, and taking control of time does nothing, as the phone's
      // clock is already moved by hand.
      const visit: Visit = {
        app,
        sandbox,
        page: screen,
        say: sayIn('en'),
        // Options come last, so a way can start logged out.
        start: (options) => app.start({ loggedIn: true, ...options }),
        choose: (name) => screen.getByRole('radio', { name }).click(),
        addPhotos: (button) => button.click(),
        async showModal(layout) {
          const registry: DebugRegistry = await screen.until(
            'the developer aids',
            () => global.debugRegistry,
          );
          registry.Navigation().showModal(layout);
        },
        time: { control: async () => {}, pass: (ms) => clock.pass(ms) },
        setAppStatus: async (status) => phone.setAppStatus(status),
      };
      await arrangeShop(sandbox);
      // Each way sets off from where the route before it ended, so the order matters and a failure
      // ends the trail.
      for (const route of trail) {
        await WAYS[route].go(visit);
        await expectWhole(phone, route);
      }
    });
  });
}
