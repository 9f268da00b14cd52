/*
 * Registers three groups of browser tests. The first walks the trails in three runs and expects a
 * whole screen at each route; the second walks them with the API cut off and expects either a
 * whole screen or a retry that leads to one; the third opens the developers' screens by link. In
 * the first two groups one page serves a whole trail, so a route can go on from what the one
 * before left on the screen. `watchRequests` has to be called before the app starts, as
 * `expectWhole` waits for its set to run empty.
 */
import { readFileSync } from 'node:fs';
import { expect, type Page, type Request } from '@playwright/test';
import { API_PATH } from '@sandbox/core/addresses';
import { test_dev_only_screens, test_screens } from '@/navigation/routes';
import { choose } from '../checkout/orderSteps';
import type { App } from '../support/app';
import { test } from '../support/journey';
import { arrangeShop, BLANK, sayIn, trails, WITH_LOADERS } from './trails';
import type { Visit } from './visit';
import { type ShopperRoute, WAYS } from './ways';

/**
 * Read once as the module loads, with a path relative to the working directory, so the tests have
 * to run from the folder that holds `assets`.
 */
const PHOTO = { mimeType: 'image/png', buffer: readFileSync('assets/pictures/pre-owned.png') };
/** They show how a picture that cannot be drawn looks. */
const WITH_BROKEN_PICTURES = ['demo', 'draft', 'wip'];
/** They ask the API for nothing that they cannot do without. Every other route must say that it failed. */
const SELF_SUFFICIENT: ShopperRoute[] = [
  'root.loading',
  'root.main',
  'root.update',
  'root.unavailable',
  'root.country404',
  'bg_loader',
  'user',
  'code_scanner',
  'designers_list',
  'filters_select',
  'size_guide',
  'notify_when_available',
  'order_unlogged',
  'gift_wrap',
  'vat_modal',
  'delivery_points',
  'internal_payment',
  'login',
  'register',
  'restore_pass',
  'user_edit',
  'change_password',
  'full_modal_selector',
  'feedback',
  'webview_modal',
  'private_shopping_success',
  'wku',
  'wku_check_balance',
  'wku_remind_pin',
  'wku_remind_pin_success',
  'psr_sell_item_tips',
  'psr_sell_subscreen',
  'psr_sell_item_success',
  'psr_item_details',
  'psr_edit_item_value',
  'streetwear_club_info',
  'streetwear_club_lottery_unlogged',
];

/**
 * The set returned is live: a request enters as it is sent and leaves as it finishes or fails.
 * Requests from embedded frames are left out, so they cannot hold up a screen.
 */
function watchRequests(page: Page) {
  const open = new Set<Request>();
  page.on('request', (request) => request.frame() === page.mainFrame() && open.add(request));
  page.on('requestfinished', (request) => open.delete(request));
  page.on('requestfailed', (request) => open.delete(request));
  return open;
}

/** Runs in the page. Most pictures are loaded outside the document, and one that fails leaves no trace in it. */
function reportBrokenPictures() {
  function report({ target }: Event) {
    if (target instanceof HTMLImageElement) console.error(`A picture cannot be drawn: ${target.src}`);
  }
  // Error events of elements do not bubble, so only the capture phase brings them to the document.
  document.addEventListener('error', report, { capture: true });
  // A picture made with `new Image()` and never attached sends its error to itself alone, hence a
  // listener on each. The class is evaluated before the assignment, so `extends Image` still means
  // the browser's own.
  window.Image = class extends Image {
    constructor(width?: number, height?: number) {
      super(width, height);
      this.addEventListener('error', report);
    }
  };
}

/** An endless list always has a loader at its end, out of view. */
const countInView = (elements: Element[]) =>
  elements
    .map((element) => element.getBoundingClientRect())
    .filter(({ top, height }) => height > 0 && top < innerHeight).length;

/** Flawed texts and broken pictures are console errors, which fail every journey. */
async function expectWhole(page: Page, route: string, requests: Set<Request>) {
  const screen = page.getByTestId(`screen-${route}`).last();
  await expect(screen).toBeVisible();
  if (!BLANK.includes(route) && !WITH_LOADERS.includes(route)) {
    // The three checks inside do not wait by themselves. They must hold together in one pass, and
    // a pass that fails is repeated after 50 ms, for up to 30 seconds.
    await expect(async () => {
      expect(await screen.locator('[dir=auto], img, svg, iframe, input').count(), 'content').toBeGreaterThan(
        0,
      );
      // In a window 800 pixels high a loader whose top is at 790 counts, and one at 800 does not.
      // A loader without height is ignored.
      expect(await screen.getByRole('progressbar').evaluateAll(countInView), 'loaders').toBe(0);
      expect([...requests].map((request) => request.url())).toEqual([]);
    }).toPass({ intervals: [50], timeout: 30_000 });
  }
  // Read once, without waiting, so it belongs after the screen has settled.
  expect(await page.evaluate(() => window.phone.crashLog.reports)).toEqual([]);
  if (WITH_BROKEN_PICTURES.includes(route)) return;
  await expect(screen.getByTestId(/^(broken-image|no-photo)$/)).toHaveCount(0);
}

/** What the app loads as it starts, and would have stored for the route by the time it opens. */
const LOADED_EARLY: Record<string, string> = { region: 'country', notifications: 'notification' };

/** No request gets through while the route's screen is there, until the answered function is called. */
async function cutOff(page: Page, route: string) {
  // Decided anew for each request, so what is sent before the route's screen exists still gets
  // through, such as the calls of the screens that lead to it. For `region` the `country` call is
  // refused from the outset, whether the screen is there or not.
  await page.route(`**${API_PATH}/**`, async (request) => {
    const isEarly = new URL(request.request().url()).pathname === `${API_PATH}/${LOADED_EARLY[route]}`;
    if (isEarly || (await page.getByTestId(`screen-${route}`).count()))
      await request.abort('addressunreachable');
    else await request.continue();
  });
  // Clears every handler set with `page.route`, and waits for those still running, so none can
  // abort a request once this has resolved.
  return () => page.unrouteAll({ behavior: 'wait' });
}

/**
 * Returns the retry button after proving that the failure can be seen without scrolling and that
 * no loader is left in view. The button is looked up by English words, so the app has to run in
 * English.
 */
async function expectWayOn(page: Page, route: string) {
  const screen = page.getByTestId(`screen-${route}`).last();
  const retry = screen.getByRole('button', { name: /^(try again|retry)$/i }).first();
  await expect(screen.getByRole('alert').first()).toBeInViewport();
  await expect(retry).toBeInViewport();
  await expect.poll(() => screen.getByRole('progressbar').evaluateAll(countInView)).toBe(0);
  return retry;
}

function visitIn(
  language: string,
  { app, page, sandbox }: Pick<Visit, 'sandbox'> & { page: Page; app: App },
): Visit {
  return {
    app,
    page,
    sandbox,
    say: sayIn(language),
    // The options come last and win: `{ loggedIn: false }` starts a guest, while `{ firstRun: true
    // }` keeps both the language and the login.
    start: (options) => app.start({ language, loggedIn: true, ...options }),
    choose: (name) => choose(page, name),
    async addPhotos(button) {
      // The wait begins before the click, as the event could otherwise pass unheard.
      const chooser = page.waitForEvent('filechooser');
      await button.click();
      await (await chooser).setFiles([1, 2, 3, 4].map((number) => ({ name: `${number}.png`, ...PHOTO })));
    },
    async showModal(layout) {
      await page.waitForFunction(() => Reflect.has(window, 'debugRegistry'));
      // `void` drops what `showModal` returns, so `evaluate` neither waits for it nor tries to
      // send it back.
      await page.evaluate(
        (shown) => void Reflect.get(window, 'debugRegistry').Navigation().showModal(shown),
        layout,
      );
    },
    time: { control: () => page.clock.install(), pass: (ms) => page.clock.fastForward(ms) },
    setAppStatus: (status) => page.evaluate((next) => window.phone.appState.setStatus(next), status),
  };
}

/**
 * Has to be called inside a `describe`, as `test.use` is refused within a test and would otherwise
 * reach the whole file. The first region on the trail counts: `AQ` with `pl` gives the locale
 * `pl-AQ`.
 */
function setRegionOf(trail: ShopperRoute[], language: string) {
  const region = trail.map((route) => WAYS[route].deviceRegion).find(Boolean);
  if (region) test.use({ locale: `${language}-${region}` });
}

test.beforeEach(({ sandbox }) => arrangeShop(sandbox));

const RUNS = [
  { name: 'en', language: 'en' },
  { name: 'pl', language: 'pl' },
  { name: 'other-forms', language: 'en', otherForms: true },
];

for (const { name, language, otherForms } of RUNS) {
  for (const trail of trails) {
    test.describe(() => {
      setRegionOf(trail, language);

      test(`${trail.join(' > ')} opens whole (${name})`, async ({ app, page, sandbox, capture }) => {
        if (otherForms) await sandbox.answerInOtherForms();
        const requests = watchRequests(page);
        // Runs before the page's own scripts, so the replaced `Image` is there when the app makes
        // its first picture.
        await page.addInitScript(reportBrokenPictures);
        const visit = visitIn(language, { app, page, sandbox });
        for (const route of trail) {
          await WAYS[route].go(visit);
          await expectWhole(page, route, requests);
          await capture(`route-${route}-${name}`);
        }
        expect(await sandbox.requests('reportAppError:post')).toEqual([]);
      });
    });
  }
}

for (const trail of trails) {
  test.describe(() => {
    setRegionOf(trail, 'en');

    test(`${trail.join(' > ')} has a way on with the API unreachable`, async ({
      app,
      page,
      sandbox,
      capture,
      expectedErrors,
    }) => {
      // The aborted requests log this error to the console, where an unexpected one fails the
      // journey.
      expectedErrors.push(/ERR_ADDRESS_UNREACHABLE/);
      const requests = watchRequests(page);
      for (const route of trail) {
        // Cut off before the route is opened, and connected again before the next one, which may
        // need the API to be reached.
        const reconnect = await cutOff(page, route);
        await WAYS[route].go(visitIn('en', { app, page, sandbox }));
        const retry = SELF_SUFFICIENT.includes(route) ? undefined : await expectWayOn(page, route);
        if (!retry) await expectWhole(page, route, requests);
        await capture(`route-${route}-unreachable`);
        await reconnect();
        if (!retry) continue;

        await retry.click();
        await expect(retry).toBeHidden();
        await expectWhole(page, route, requests);
        // The first check shows that the press was taken; this one, after the screen has settled,
        // that the second attempt did not end in the same failure.
        await expect(retry).toBeHidden();
      }
    });
  });
}

for (const route of [...test_screens, ...test_dev_only_screens]) {
  test(`the developers' ${route} opens whole`, async ({ app, page }) => {
    const requests = watchRequests(page);
    if (!WITH_BROKEN_PICTURES.includes(route)) await page.addInitScript(reportBrokenPictures);
    await app.start({ developer: true, loggedIn: true });
    await app.open(`ostrel://navigate/${route}`);
    await expectWhole(page, route, requests);
  });
}
