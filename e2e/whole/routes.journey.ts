import { expect, type Page, type Request } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { lookup } from '@/i18n/lookup';
import { test_dev_only_screens, test_screens } from '@/navigation/routes';
import { test } from '../support/journey';
import { type ShopperRoute, type Visit, WAYS } from './ways';

const BLANK = ['root.main', 'empty'];
const WITH_LOADERS = ['root.loading', 'bg_loader', 'demo', 'timer'];
/** They show how a picture that cannot be drawn looks. */
const WITH_BROKEN_PICTURES = ['demo', 'draft', 'wip'];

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
  document.addEventListener('error', report, { capture: true });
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
    await expect(async () => {
      expect(await screen.locator('[dir=auto], img, svg, iframe, input').count(), 'content').toBeGreaterThan(
        0,
      );
      expect(await screen.getByRole('progressbar').evaluateAll(countInView), 'loaders').toBe(0);
      expect([...requests].map((request) => request.url())).toEqual([]);
    }).toPass({ intervals: [50], timeout: 30_000 });
  }
  expect(await page.evaluate(() => window.phone.crashLog.reports)).toEqual([]);
  if (WITH_BROKEN_PICTURES.includes(route)) return;
  await expect(screen.getByTestId(/^(broken-image|no-photo)$/)).toHaveCount(0);
}

function trailTo(route: ShopperRoute): ShopperRoute[] {
  const { from } = WAYS[route];
  return from ? [...trailTo(from), route] : [route];
}

// A route on the way to another needs no journey of its own.
const routes = Object.keys(WAYS) as ShopperRoute[];
const trails = routes.filter((route) => !routes.some((other) => WAYS[other].from === route)).map(trailTo);

test.beforeEach(async ({ sandbox }) => {
  await sandbox.seed('inCart', sampleProduct('coat', 'M').variantId);
  await sandbox.seed('inFavourites', sampleProduct('bag').variantId);
});

for (const language of ['en', 'pl']) {
  for (const trail of trails) {
    test.describe(() => {
      const region = trail.map((route) => WAYS[route].deviceRegion).find(Boolean);
      if (region) test.use({ locale: `${language}-${region}` });

      test(`${trail.join(' > ')} opens whole (${language})`, async ({ app, page, sandbox, capture }) => {
        const requests = watchRequests(page);
        await page.addInitScript(reportBrokenPictures);
        const visit: Visit = {
          app,
          page,
          sandbox,
          say: (key) => String(lookup(key, language, { defaultLang: 'en', showKeys: false })).trim(),
          start: (options) => app.start({ language, loggedIn: true, ...options }),
        };
        for (const route of trail) {
          await WAYS[route].go(visit);
          await expectWhole(page, route, requests);
          await capture(`route-${route}-${language}`);
        }
        expect(await sandbox.requests('reportAppError:post')).toEqual([]);
      });
    });
  }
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
