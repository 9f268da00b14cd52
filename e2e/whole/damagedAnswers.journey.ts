/*
 * Opens screen after screen while the API's answers are damaged on their way to the browser, and
 * demands that none crashes or prints a broken value. A route handler fetches the real answer and
 * passes it through `damage`. The paths of finished requests gather in `delivered`, by which
 * `untilDrawn` knows that a screen has its answer before it is judged.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { API_PATH } from '@sandbox/core/addresses';
import { mapValues } from 'es-toolkit';
import { isRecord } from '@/utils/data/typeTests';
import { test } from '../support/journey';

// That each field is checked against its type is for the unit tests of `api/answers`. Here screens draw what is left.

const DAMAGES = [
  () => undefined,
  () => null,
  (value: unknown) => (typeof value === 'string' ? { odd: 1 } : 'odd'),
];

/** Without these there is little left to draw, or the app starts anew for another region. */
const KEPT =
  /^(id|towar_id|towar_grupowanie_id|type|eventType|count|main_status|participate|can_return|country_id|currency_id)$/;

/** Makes the values inside an answer's records missing, null and wrongly typed in turn. */
function damage(answer: Record<string, unknown>) {
  // Counts over the whole answer, so records of one list are damaged differently. In `{ id: 7,
  // title: 'Coat', price: 90, size: 'M' }` the id stays and takes no turn, the title goes missing,
  // the price becomes null and the size `{ odd: 1 }`.
  let turn = 0;
  function walk(value: unknown): unknown {
    if (Array.isArray(value)) return value.map(walk);
    if (!isRecord(value)) return value;
    return mapValues(value, (field, name) => {
      // Comes before the test of the name, so an object is searched even under a name in `KEPT`.
      if (typeof field === 'object') return walk(field);
      return KEPT.test(name) ? field : DAMAGES[turn++ % DAMAGES.length]?.(field);
    });
  }
  // Plain values at the top level stay as they are. Fields made undefined vanish when the answer
  // is written as JSON.
  return mapValues(answer, walk);
}

const to = (route: string) => `ostrel://navigate/${route}`;
const coat = sampleProduct('coat', 'M');

/** Each screen with the answer that it draws. */
const TOURS: Record<string, [link: string, path: string][]> = {
  shopping: [
    ['ostrel://open/products/categories:378', 'product'],
    [`ostrel://open/product/${coat.groupId}`, 'product/'],
    ['ostrel://open/landing_new/slug:inside-the-atelier', 'landingPageV2'],
    [to('cart'), 'deliveryTypeIsFree'],
    [to('order'), 'orderSummary'],
  ],
  account: [
    [to('addresses'), 'userAddress'],
    [to('orders'), 'order'],
    ['ostrel://open/order/48102', 'order/48102'],
    ['ostrel://open/order/return:47950', 'orderReturnReason'],
    [to('faq'), 'faq'],
    [to('notifications'), 'userOrderIds'],
    [to('region'), 'country'],
  ],
  programmes: [
    [to('ostrel_club'), 'partnerProgramWallet'],
    [to('oc_benefits'), 'benefits'],
    [to('psr_items'), 'psrItems'],
    [to('psr_orders'), 'psrOrders'],
    [to('psr_sell_item'), 'psrFormValues'],
    [to('streetwear_club'), 'streetwearClub'],
    ['ostrel://open/streetwear/signup:71', 'streetwearClubMulti'],
  ],
};

const pageViews = (page: Page) =>
  page.evaluate(() => window.phone.analyticsEvents.filter(({ params }) => params?.page_name).length);

/**
 * The first callback runs before its frame is painted, the second after it.
 */
const nextPaint = (page: Page) =>
  page.evaluate(() => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done))));

// A club event that has lost its name is called by its kind, of which the tables know only some.
test.use({ expectedErrors: [/missing key "loyalty\.points\.operation\.status\.\w/] });

for (const [name, tour] of Object.entries(TOURS)) {
  test(`damaged answers crash no screen: ${name}`, async ({ app, page, sandbox }) => {
    await sandbox.seed('inCart', coat.variantId);
    await sandbox.seed('inFavourites', coat.variantId);
    const delivered: string[] = [];
    // Paths with "Config" in them get through undamaged.
    const isApi = ({ pathname }: URL) => pathname.startsWith(API_PATH) && !pathname.includes('Config');
    await page.route(isApi, async (route) => {
      const response = await route.fetch();
      await route.fulfill({ response, json: damage(await response.json()) });
    });
    page.on('requestfinished', (request) =>
      delivered.push(new URL(request.url()).pathname.replace(`${API_PATH}/`, '')),
    );
    // A path that ends in a slash matches by its beginning: 'product/' accepts any single product,
    // while 'product' accepts only the list.
    const untilDrawn = async (path: string) => {
      await expect
        .poll(
          () => delivered.some((other) => (path.endsWith('/') ? other.startsWith(path) : other === path)),
          path,
        )
        .toBe(true);
      await nextPaint(page);
    };

    await app.start({ loggedIn: true });
    await untilDrawn('homepageV2');
    for (const [link, path] of tour) {
      // Must be read before the link is opened, or the new view could already be in the count.
      const seen = await pageViews(page);
      await app.open(link);
      await expect.poll(() => pageViews(page), link).toBeGreaterThan(seen);
      await untilDrawn(path);
      // Looks for the traces that damaged values leave when they are joined into a text or a sum.
      await expect(page.getByText(/\[object|undefined|NaN/), link).toHaveCount(0);
      expect(await page.evaluate(() => window.phone.crashLog.reports), link).toEqual([]);
    }
    // Requests may still be in the handler when the tour ends, and their errors must not fail the
    // test.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  });
}
