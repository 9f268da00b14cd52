/* The names of all screens. Which component a name shows is declared in `shell/screens`. */

export const root_screens = [
  'root.loading',
  'root.main',
  'root.update',
  'root.unavailable',
  'root.country404',
] as const;

/** In the order of the tab bar. */
export const tab_screens = ['home', 'shop', 'designers', 'favs', 'user'] as const;

export const only_4logged_routes = [
  'addresses',
  'address_edit',
  'user_edit',
  'change_password',
  'orders',
  'order_details',
  'order_refund',
  'psr_items',
  'psr_orders',
  'psr_item_details',
] as const;

export const only_4unlogged_routes = [
  'login',
  'order_unlogged',
  'register',
  'restore_pass',
  'reset_pass',
] as const;

/** The ways into the catalogue and the programmes. */
const entry_screens = [
  'code_scanner',
  'product_list',
  'designers_list',
  'sale_designers_list',
  'landing',
  'ostrel_club',
  'oc_benefits',
  'oc_lp',
  'wku',
] as const;

export const other_screens = [
  ...entry_screens,
  'cart',
  'delivery_points',
  'product_show',
  'faq',
  'feedback',
  'filters',
  'filters_select',
  'full_modal_selector',
  'gift_wrap',
  'internal_payment',
  'lp_old',
  'notifications',
  'notify_when_available',
  'order',
  'payment_status',
  'region',
  'story',
  'streetwear_club',
  'streetwear_club_designer',
  'streetwear_club_info',
  'streetwear_club_lottery',
  'streetwear_club_lottery_final',
  'streetwear_club_lottery_unlogged',
  'streetwear_club_product',
  'size_guide',
  'website_modal',
  'webview_modal',
  'bg_loader',
  'vat_modal',
  'private_shopping',
  'private_shopping_success',
  'wku_check_balance',
  'wku_remind_pin',
  'wku_remind_pin_success',
  'psr_participate',
  'psr_sell_item',
  'psr_sell_item_tips',
  'psr_sell_subscreen',
  'psr_sell_item_success',
  'psr_edit_item_value',
] as const;

/** Registered in every build, and opened only in developer mode. */
export const test_screens = [
  'adyen_test',
  'cart_stack',
  'demo',
  'draft',
  'wip',
  'empty',
  'full_webview',
  'prima_aprilis',
  'lang',
  'lightbox',
  'logs',
  'lp',
  'one',
  'p24',
  'push_test',
  'simple_slider',
  'slider',
  'slider2',
  'tabs',
  'test_all_screens',
  'test_icons',
  'test_modal',
  'test1',
  'test2',
  'timer',
  'tpay_test',
  'url_tests',
  'utils_app',
  'zoom',
] as const;

/** Registered only in developer mode. */
export const test_dev_only_screens = ['test_payments'] as const;

/** Every route, in the order of registration. */
export const new_screens = [
  ...root_screens,
  ...tab_screens,
  ...only_4logged_routes,
  ...only_4unlogged_routes,
  ...other_screens,
  ...test_screens,
] as const;

export type RouteName = (typeof new_screens)[number];
export type TabName = (typeof tab_screens)[number];
export type TabId = `tab.${TabName}`;

export const routes_with_cart_icon: readonly RouteName[] = [...tab_screens.slice(0, -1), ...entry_screens];

/** The component id of the tab root. */
export const TABS_ROOT_ID = 'root.tabs';

/** Asks a table about a name that may come from outside. */
export const isIn = <Name extends string>(table: readonly Name[], name: unknown): name is Name =>
  table.some((entry) => entry === name);

export const isTab = (name: unknown) => isIn(tab_screens, name);

export const isDeveloperRoute = (name: string) =>
  isIn(test_screens, name) || isIn(test_dev_only_screens, name);
