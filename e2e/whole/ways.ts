/*
 * Holds a table that tells for each shopper route how a test gets there. A way without `from`
 * starts the app itself, mostly through a link; a way with `from` expects that screen to be open
 * already and only presses on from it. The small builders `link`, `tab`, `press` and `byHand` make
 * the plain ways, and longer ones have a function of their own. All of them work through the
 * `Visit` they are given, so they hold no state between visits. Whatever the sandbox should answer
 * is arranged before the start or the step that asks for it.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleCards } from '@sandbox/checkout/prepaidCards';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { range } from 'es-toolkit';
import type { TranslationKey } from '@/i18n/tables/translations';
import type { RouteProps } from '@/navigation/params/routeParams';
import type { RouteName, TabName, test_screens } from '@/navigation/routes';
import { ORDER } from '../checkout/orderSteps';
import type { StartOptions } from '../support/app';
import type { Visit } from './visit';

/**
 * `WAYS` is a record over this type, so a route added to the app without a way here is a type
 * error.
 */
export type ShopperRoute = Exclude<RouteName, (typeof test_screens)[number]>;

/** How a route is reached: from a closed app, or `from` the screen that hands it its parameters. */
export type Way = { from?: ShopperRoute; deviceRegion?: string; go: (visit: Visit) => Promise<unknown> };

const GUEST = { loggedIn: false };
/**
 * Serves both languages: it takes a name that begins with "Courier" or "Kurier", but not "Kurier
 * ekspres".
 */
const COURIER = /^(Courier|Kurier(?! ekspres))/;

const button = (page: Visit['page'], name: string | RegExp) => page.getByRole('button', { name });

const link = (address: string, options?: StartOptions): Way => ({
  go: ({ start }) => start({ link: `ostrel://${address}`, ...options }),
});

const tab = (name: TabName): Way => ({ from: 'home', go: ({ app }) => app.tab(name) });

/** `name` is a key, or a pattern for a text from the server. */
const press = (
  from: ShopperRoute,
  name: TranslationKey | RegExp,
  role: 'button' | 'link' = 'button',
): Way => ({
  from,
  // A key is translated here, during the visit, because the table is built before a language is
  // known. A pattern is used as it stands, so it has to cover both languages itself, as in `/Sign
  // up|Zapisz się/`.
  go: ({ page, say }) =>
    page
      .getByRole(role, { name: name instanceof RegExp ? name : say(name) })
      .first()
      .click(),
});

/** For a route that is registered although no screen or link opens it with parameters. */
const byHand = <Route extends ShopperRoute>(name: Route, props: RouteProps<Route>): Way => ({
  // The start as a developer comes first, as `showModal` depends on it. The type of `props`
  // follows from the route's name, so parameters that do not fit the route are a type error.
  async go({ showModal, start }) {
    await start({ developer: true });
    await showModal({ type: 'Stack', children: [{ name, props }] });
  },
});

/**
 * Brings the app to the update screen by moving a controlled clock instead of waiting, about 14
 * seconds in all.
 */
async function outliveTheVersion({ sandbox, start, time, setAppStatus }: Visit) {
  // Has to precede the start, or the app would set its first timers on the real clock.
  await time.control();
  await start();
  // The client ignores directives in its first two seconds.
  await time.pass(3000);
  await sandbox.directive('update_app', 'authToken:get');
  // The 11 seconds pass between the two status changes, so the app returns from an absence of that
  // length rather than from a moment's switch.
  await setAppStatus('background');
  await time.pass(11_000);
  await setAppStatus('active');
}

/**
 * Goes on from the `order` screen, whose way seeds the payment methods with `p24_cards`; the card
 * chosen here has to be among them.
 */
async function orderByCard({ choose, page, say }: Visit) {
  await choose(COURIER);
  await choose(/card|kart/i);
  // One pattern for each switch, in both languages. The first skips a "regulamin" that is followed
  // by "promocj", and the second takes "promotion" and "promocja" alike through `[tc]`.
  for (const name of [/terms of service|regulamin(?!.*promocj)/i, /promo[tc]/i])
    await page.getByRole('switch', { name }).click({ position: { x: 10, y: 10 } });
  await button(page, say('order.summary.go')).click();
}

/**
 * Waits for the heading that confirms the request before it asks the sandbox for a link. The link
 * is then opened in the running app, not from a fresh start.
 */
async function followTheResetLink({ app, page, sandbox, say }: Visit) {
  const field = page.getByRole('textbox');
  await field.fill(sampleAccounts.member.email);
  await field.press('Enter');
  await page.getByRole('heading', { name: say('login.reset_request_success') }).waitFor();
  await app.open(`https://www.ostrel.example${await sandbox.seed('resetPasswordLink')}`);
}

/**
 * Fills in the whole form and sends it. The order matters where a press opens a further choice:
 * the options looked up next exist only once that choice is open.
 */
async function sellAnItem({ addPhotos, page, say }: Visit) {
  await addPhotos(button(page, say('psr.sell.images.add_btn')));
  await page.getByRole('textbox', { name: say('psr.sell.form.labels.name') }).fill('Leather shoulder bag');
  // The category is picked in steps: women, then clothing, then the first radio button on offer.
  await button(page, say('psr.sell.form.labels.category')).click();
  await button(page, /^(Women|Kobiety)/).click();
  await button(page, /^(Clothing|Ubrania)/).click();
  await page.getByRole('radio').first().click();
  await button(page, say('psr.sell.form.labels.designer')).click();
  await page.getByRole('checkbox', { name: 'Arvenne' }).click();
  await page.getByPlaceholder(say('psr.sell.form.placeholders.price')).fill('1000');
  await button(page, say('psr.sell.form.submit')).click();
}

async function bookAnAppointment({ page, say }: Visit) {
  // Moving on a month first means that the days on offer lie ahead, whatever the date of the run.
  await button(page, say('private_shopping.next_month')).click();
  // The pattern takes days 10 to 19 when a comma stands before the number, as in ", 14 ". Days
  // that are disabled are passed over, and so are disabled hours below.
  await page
    .getByRole('radio', { name: /, 1\d /, disabled: false })
    .first()
    .click();
  await page
    .getByRole('button', { name: /^\d\d:\d\d$/, disabled: false })
    .first()
    .click();
  await button(page, say('private_shopping.form.submit')).click();
}

async function askForThePin({ page, say }: Visit) {
  // The short patterns fit both languages: `/num/i` finds "number" as well as "numer".
  await page.getByRole('textbox', { name: /num/i }).fill(sampleCards.small.number);
  await page.getByRole('textbox', { name: /mail/i }).fill(sampleAccounts.member.email);
  await button(page, say('actions.confirm')).click();
}

export const WAYS: Record<ShopperRoute, Way> = {
  'root.loading': byHand('root.loading', { static: true }),
  'root.main': byHand('root.main', {}),
  'root.update': { go: outliveTheVersion },
  'root.unavailable': {
    // The fault is set before the start, so that even the first requests get status 503. The start
    // is told not to wait for the tabs, since the screen expected here takes their place.
    async go({ sandbox, start }) {
      await sandbox.fault('*', { status: 503 });
      await start({ waitForTabs: false });
    },
  },
  'root.country404': { deviceRegion: 'AQ', go: ({ start }) => start({ firstRun: true }) },
  bg_loader: byHand('bg_loader', {}),

  home: { go: ({ start }) => start() },
  shop: tab('shop'),
  designers: tab('designers'),
  favs: tab('favs'),
  user: tab('user'),

  landing: link('open/landing_new/slug:prepaid-info'),
  lp_old: link('open/landing/slug:private-sale'),
  story: link('open/story/women'),
  code_scanner: link('navigate/code_scanner'),
  designers_list: press('designers', 'nav.all_designers', 'link'),
  sale_designers_list: link('navigate/sale_designers_list'),
  product_list: link('open/products/categories:378'),
  filters: press('product_list', 'actions.filter'),
  filters_select: press('filters', 'filters.sizes'),
  product_show: link(`open/product/${sampleProduct('coat').groupId}`),
  size_guide: press('product_show', 'nav.size_guide'),
  notify_when_available: {
    // The same label names the button on the product and the one in the dialog it opens. The
    // second click therefore looks inside the dialog, and would otherwise press the first button
    // again.
    async go({ page, say, start }) {
      await start({ link: `ostrel://open/product/${sampleProduct('soldOut').groupId}` });
      const name = say('product.notify_when_available.label');
      await button(page, name).first().click();
      await page.getByRole('dialog').getByRole('button', { name }).first().click();
    },
  },

  cart: link('navigate/cart'),
  order: {
    // `vat_modal` and `internal_payment` go on from this screen, so a change to the seeded methods
    // reaches them too.
    async go({ sandbox, start }) {
      await sandbox.seed('paymentMethods', { enabled_methods: ['p24_cards'] });
      await start({ link: ORDER });
    },
  },
  order_unlogged: link('navigate/order_unlogged', GUEST),
  gift_wrap: press('cart', 'cart.as_gift.order'),
  vat_modal: {
    from: 'order',
    async go({ choose, page, say }) {
      await choose(COURIER);
      await page.getByRole('switch', { name: say('order.fv.title') }).click();
    },
  },
  delivery_points: link('navigate/delivery_points'),
  internal_payment: { from: 'order', go: orderByCard },
  payment_status: {
    // The id from the first seed ties the steps together: that same order is marked as paid and
    // then opened, by a guest.
    async go({ sandbox, start }) {
      const { id } = await sandbox.seed('unpaidOrder', 'paypal');
      await sandbox.seed('orderPaid', id);
      await start({ link: `ostrel://navigate/payment_status/id:${id}`, ...GUEST });
    },
  },

  login: link('navigate/login', GUEST),
  register: link('navigate/register', GUEST),
  restore_pass: link('navigate/restore_pass', GUEST),
  reset_pass: { from: 'restore_pass', go: followTheResetLink },
  user_edit: press('user', 'actions.edit'),
  change_password: link('navigate/change_password'),
  addresses: link('navigate/addresses'),
  address_edit: link('navigate/address_edit/id:502'),
  full_modal_selector: {
    async go({ page, sandbox, say, start }) {
      // Only a list of seventy options or more gets a screen of its own.
      const countries = ['PL', ...range(70).map((number) => `C${number}`)].map((id) => ({
        id,
        name: `Country ${id}`,
        currency_id: 'PLN',
      }));
      // `range(70)` gives C0 to C69, which makes 71 countries with PL and so clears the limit. The
      // answer has to be in place before the start, as the address form opens straight from the
      // link.
      await sandbox.fault('country:get', { body: { countries } });
      await start({ link: 'ostrel://navigate/address_edit/id:502' });
      await page
        .getByRole('combobox', { name: say('user.address_form.country_id') })
        .first()
        .click();
    },
  },
  region: link('navigate/region'),
  faq: link('navigate/faq'),
  feedback: link('navigate/feedback'),
  notifications: link('navigate/notifications'),
  website_modal: link('open/site/regulations'),
  webview_modal: { go: ({ sandbox, start }) => start({ link: `${sandbox.origin}/us/blog/the-camel-coat` }) },

  orders: link('navigate/orders'),
  order_details: link('open/order/48102'),
  order_refund: link('open/order/return:47950'),

  ostrel_club: link('navigate/ostrel_club'),
  oc_benefits: link('navigate/oc_benefits'),
  oc_lp: link('navigate/oc_lp', GUEST),

  private_shopping: link('navigate/private_shopping'),
  private_shopping_success: { from: 'private_shopping', go: bookAnAppointment },

  wku: link('navigate/wku'),
  wku_check_balance: link('navigate/wku_check_balance'),
  wku_remind_pin: press('wku_check_balance', 'wku.check_balance.remind_pin'),
  wku_remind_pin_success: { from: 'wku_remind_pin', go: askForThePin },

  psr_participate: link('navigate/psr_participate', { loggedIn: 'customer' }),
  psr_sell_item: link('navigate/psr_sell_item'),
  psr_sell_item_tips: link('navigate/psr_sell_item_tips'),
  psr_sell_subscreen: press('psr_sell_item', 'psr.sell.form.labels.category'),
  psr_sell_item_success: { from: 'psr_sell_item', go: sellAnItem },
  psr_items: link('navigate/psr_items'),
  psr_item_details: {
    from: 'psr_items',
    // The wait for the selected tab keeps the click from landing in the panel of the tab that was
    // open before.
    async go({ page, say }) {
      const name = say('psr.titles.exposed');
      await page.getByRole('tab', { name }).click();
      await page.getByRole('tab', { name, selected: true }).waitFor();
      await page
        .getByRole('tabpanel')
        .getByRole('button', { name: say('nav.psr_item_details') })
        .click();
    },
  },
  psr_edit_item_value: press('psr_item_details', 'psr.label.sale_price'),
  psr_orders: link('navigate/psr_orders'),

  streetwear_club: link('navigate/streetwear_club', GUEST),
  streetwear_club_designer: link('open/streetwear/slug:korvin-studio'),
  streetwear_club_product: press('streetwear_club_designer', /Atlas Runner/, 'link'),
  streetwear_club_info: byHand('streetwear_club_info', {
    content: '<h3>How the draw works</h3><p>Sign up once.</p>',
  }),
  streetwear_club_lottery: press('streetwear_club', /Sign up|Zapisz się/),
  streetwear_club_lottery_final: press('streetwear_club_lottery', /Sign up|Zapisz się/),
  streetwear_club_lottery_unlogged: press('streetwear_club_lottery_final', /Enter the draw|Weź udział/),
};
