import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { test } from '../support/journey';

const to = (route: string) => `ostrel://navigate/${route}`;

/** The pages that need nothing from the screen before them. Endless lists and the rest open in their areas' journeys. */
const FOR_MEMBERS = {
  product_show: `ostrel://open/product/${sampleProduct('sale').groupId}`,
  sale_designers_list: to('sale_designers_list'),
  code_scanner: to('code_scanner'),
  landing: 'ostrel://open/landing_new/slug:prepaid-info',
  lp_old: 'ostrel://open/landing/slug:private-sale',
  story: 'ostrel://open/story/women',
  cart: to('cart'),
  order: to('order'),
  gift_wrap: to('gift_wrap'),
  vat_modal: to('vat_modal'),
  delivery_points: to('delivery_points'),
  addresses: to('addresses'),
  address_edit: to('address_edit/id:502'),
  change_password: to('change_password'),
  orders: to('orders'),
  order_details: 'ostrel://open/order/48102',
  order_refund: 'ostrel://open/order/return:48213',
  notifications: to('notifications'),
  region: to('region'),
  faq: to('faq'),
  feedback: to('feedback'),
  website_modal: 'ostrel://open/site/regulations',
  ostrel_club: to('ostrel_club'),
  oc_benefits: to('oc_benefits'),
  private_shopping: to('private_shopping'),
  wku: to('wku'),
  wku_check_balance: to('wku_check_balance'),
  wku_remind_pin: to('wku_remind_pin'),
};

const FOR_GUESTS = {
  login: to('login'),
  register: to('register'),
  restore_pass: to('restore_pass'),
  order_unlogged: to('order_unlogged'),
  oc_lp: to('oc_lp'),
};

const viewedPages = (page: Page) =>
  page.evaluate(() => window.phone.analyticsEvents.map(({ params }) => params?.page_name));

const brokenPictures = (page: Page) =>
  page.evaluate(() =>
    [...document.images].filter((image) => image.complete && !image.naturalWidth).map(({ src }) => src),
  );

for (const [links, loggedIn] of [
  [FOR_MEMBERS, true],
  [FOR_GUESTS, false],
] as const) {
  for (const [route, link] of Object.entries(links)) {
    test(`"${route}" opens whole`, async ({ app, page, sandbox, capture }) => {
      await sandbox.seed('inCart', sampleProduct('coat', 'M').variantId);
      await sandbox.seed('inFavourites', sampleProduct('bag').variantId);
      await app.start({ link, loggedIn });
      await expect.poll(() => viewedPages(page)).toContain(route);
      await expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
      await capture(`route-${route}`);
      expect(await brokenPictures(page)).toEqual([]);
      expect(await sandbox.requests('reportAppError:post')).toEqual([]);
    });
  }
}
