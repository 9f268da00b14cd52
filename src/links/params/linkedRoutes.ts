/*
 * Gives every route a reader that decides which parameters a link can pass to it. Shared shapes
 * are built first from the primitives in `./readers`, and the table then refers to them, so they
 * have to stand above it. A record reader takes the raw value, keeps the fields it names, converts
 * each and returns undefined when a required one cannot be read. The mapped type asks for an entry
 * per route and per developer screen, so a new route does not compile until a reader is chosen for
 * it.
 */
import type { RouteParams } from '@/navigation/params/routeParams';
import type { RouteName, test_dev_only_screens } from '@/navigation/routes';
import {
  bit,
  decimal,
  filled,
  flag,
  id,
  listOf,
  oneOf,
  plainText,
  type Reader,
  record,
  shopAddress,
  textByLanguage,
  whole,
} from './readers';

/** Makes sense only with a record or a function from the app, or announces a success. */
const APP_ONLY = () => undefined;
/**
 * Turns any record into an empty one, so the route opens without parameters, whereas APP_ONLY
 * gives undefined.
 */
const BARE = record({});

/**
 * Entries that `id` refuses drop out singly: ['a', 'b c'] gives ['a']. When none remains, the
 * result is undefined, not an empty list.
 */
const ids = listOf(id);
/** Keys that need not be one word: a size's is its text, such as "One size" or "XS/S". */
const textKeys = listOf(plainText);
/**
 * The slug is required, so a link without a readable one yields undefined.
 */
const bySlug = record({ slug: id }, 'slug');
/**
 * The flag is optional: {} stays {}, while { fromPsr: 'yes' } becomes { fromPsr: undefined }.
 */
const withPreOwnedTab = record({ fromPsr: flag });

/**
 * No filter is required, so an empty record still opens the list. Names match in either case,
 * designersSlug filling designers_slug. The price limits stay texts, because `decimal` checks
 * without converting: { from: '100', to: 'x' } gives { from: '100', to: undefined }.
 */
const filters = record({
  title: textByLanguage,
  q: textByLanguage,
  stringI18n: plainText,
  designers: ids,
  designers_slug: ids,
  designer_id: id,
  categories: ids,
  categories_slug: ids,
  category: ids,
  category_id: id,
  categorySlug: ids,
  sizes: textKeys,
  colors: ids,
  color_id: id,
  seasons: textKeys,
  discounts: textKeys,
  price: record({ from: decimal, to: decimal }),
  sort: id,
  is_new: bit,
  is_sale: bit,
  is_psr: bit,
  tgId: ids,
  towar_id: id,
  ean: id,
  custom_url: plainText,
  custom_url_filter: plainText,
  custom_url_slug: id,
});

/**
 * One readable member is enough, but { id: 'a b' } alone gives undefined. A 0 from `is_lv` counts
 * as present.
 */
const product = filled(record({ id, product_id: id, towar_id: id, ean: id, is_lv: bit, is_sh: bit }));
/**
 * Both fields are needed; `listOf` drops an incomplete line and keeps the others. A count of '2'
 * becomes the number 2, while '1.5' loses its line.
 */
const cartLine = record({ towar_id: id, count: whole }, 'towar_id', 'count');
/**
 * An index of 0 is enough to fill the query, since the test is against undefined.
 */
const storyQuery = filled(record({ category: id, index: whole, id, slug: id }));

/**
 * What a link may give each route. Anyone can write a link, so it names things and the screen asks the server
 * about them. Everything else is dropped, and a route whose reader gives nothing does not open.
 */
export const LINKED_ROUTES: { [Route in RouteName]: Reader<RouteParams<Route>> } & Record<
  (typeof test_dev_only_screens)[number],
  typeof BARE
> = {
  'root.loading': APP_ONLY,
  'root.main': APP_ONLY,
  'root.update': APP_ONLY,
  'root.unavailable': APP_ONLY,
  'root.country404': APP_ONLY,
  bg_loader: APP_ONLY,

  home: BARE,
  shop: record({ id, slug: id, isNew: flag, isSale: flag }),
  designers: record({ id, slug: id, navId: id }),
  favs: withPreOwnedTab,
  user: BARE,

  landing: bySlug,
  lp_old: bySlug,
  story: record({ fetch_params: storyQuery }, 'fetch_params'),
  code_scanner: BARE,
  designers_list: APP_ONLY,
  sale_designers_list: record({ index: whole, slug: id, navId: id }),
  product_list: record({ filters, force_reload: flag }, 'filters'),
  filters: APP_ONLY,
  filters_select: APP_ONLY,
  product_show: record({ prod: product }, 'prod'),
  size_guide: APP_ONLY,
  notify_when_available: APP_ONLY,

  cart: withPreOwnedTab,
  order: record({ params: record({ counts: listOf(cartLine) }) }),
  order_unlogged: BARE,
  gift_wrap: APP_ONLY,
  vat_modal: APP_ONLY,
  delivery_points: record({ selectedId: id, countryId: id, fromInpostDetails: flag }),
  internal_payment: APP_ONLY,
  payment_status: record({ order: record({ id }, 'id'), status: oneOf('success', 'in_progress') }, 'order'),

  login: BARE,
  register: BARE,
  restore_pass: BARE,
  reset_pass: record({ hash: id }, 'hash'),
  user_edit: BARE,
  change_password: BARE,
  addresses: BARE,
  address_edit: record({ id }, 'id'),
  full_modal_selector: APP_ONLY,
  region: BARE,
  faq: BARE,
  feedback: BARE,
  notifications: BARE,
  website_modal: bySlug,
  webview_modal: record({ url: shopAddress }, 'url'),

  orders: BARE,
  order_details: record({ order_id: id, is_psr: flag }, 'order_id'),
  order_refund: record({ order_id: id }, 'order_id'),

  ostrel_club: record({ initialIndex: whole, autoParticipate: flag }),
  oc_benefits: BARE,
  oc_lp: BARE,

  private_shopping: BARE,
  private_shopping_success: APP_ONLY,

  wku: BARE,
  wku_check_balance: BARE,
  wku_remind_pin: BARE,
  wku_remind_pin_success: APP_ONLY,

  psr_participate: BARE,
  psr_sell_item: BARE,
  psr_sell_item_tips: BARE,
  psr_sell_subscreen: APP_ONLY,
  psr_sell_item_success: APP_ONLY,
  psr_items: BARE,
  psr_item_details: APP_ONLY,
  psr_edit_item_value: APP_ONLY,
  psr_orders: BARE,

  streetwear_club: BARE,
  streetwear_club_designer: bySlug,
  streetwear_club_product: filled(record({ id, slug: id })),
  streetwear_club_info: APP_ONLY,
  streetwear_club_lottery: filled(record({ id, slug: id })),
  streetwear_club_lottery_final: APP_ONLY,
  streetwear_club_lottery_unlogged: APP_ONLY,

  // These open only in developer mode.
  adyen_test: BARE,
  cart_stack: withPreOwnedTab,
  demo: BARE,
  draft: BARE,
  wip: BARE,
  empty: BARE,
  full_webview: record({ url: shopAddress }),
  prima_aprilis: record({ url: shopAddress }),
  lang: BARE,
  lightbox: BARE,
  logs: BARE,
  lp: record({ mod: id }),
  one: BARE,
  p24: BARE,
  push_test: record({ text: plainText }),
  simple_slider: BARE,
  slider: BARE,
  slider2: BARE,
  tabs: BARE,
  test_all_screens: record({ routes: ids, secs: whole, index: whole }),
  test_icons: BARE,
  test_modal: BARE,
  test_payments: BARE,
  test1: BARE,
  test2: BARE,
  timer: BARE,
  tpay_test: BARE,
  url_tests: BARE,
  utils_app: BARE,
  zoom: BARE,
};
