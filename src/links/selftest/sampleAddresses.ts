/*
 * Builds lists of example addresses, keyed by the link pattern each list is meant for. Small
 * helpers put a path behind the shop's address, the development server or its build folder, so one
 * page can be tried in several forms. The variants differ in country, language, query, fragment
 * and host. The result is built anew on each call from the current settings, and nothing is
 * requested here.
 */
import { getFullUrl } from '@/config/fullUrl';
import { settings } from '@/config/settings';
import type { PatternKey } from '@/links/web/patterns';

const hex = (length: number) => '5f1c0de2a97b4c3d'.repeat(4).slice(0, length);

/**
 * Writes the query of a submitted filter form, numbering the fields from 0: filterForm('size[12]',
 * 'color[134]') has params[0][name]=size[12] and params[1][name]=color[134], each with the value
 * "on". It already begins with "?", so anything added after it has to start with "&", as
 * "&sort=price" does below.
 */
const filterForm = (...fields: string[]) =>
  `?targets=topFilter${fields.map((name, index) => `&params[${index}][name]=${name}&params[${index}][value]=on`).join('')}`;

/** Addresses by the pattern that they exercise. The app has none for "order" and "urls_for_browser". */
export function sampleAddresses(): Record<PatternKey | 'order' | 'urls_for_browser', string[]> {
  // Takes several paths at once and returns a list, which is why it is spread wherever other hosts
  // join in.
  const shop = (...paths: string[]) => paths.map((path) => getFullUrl(path));
  // Settings without a development origin fall back to the base address, so the `dev` and `build`
  // samples still have a host.
  const devServer = settings.devOrigins[0] ?? settings.baseUrl;
  // Expects a path with its leading slash, since nothing is put between the script name and the
  // path.
  const dev = (path: string) => `${devServer}/frontend_dev.php${path}`;
  const build = (path: string) => `${devServer}/build/sh/web${path}`;
  // Gives three forms of one account page: in the build folder behind the development script, in
  // the build folder with a country, and on the shop itself without one.
  const resale = (page: string) => [
    build(`/frontend_dev.php/myaccount/${page}`),
    build(`/pl/myaccount/${page}`),
    ...shop(`/myaccount/${page}`),
  ];

  // The return type demands a list for each pattern, so a new pattern does not compile until it
  // has samples here. The `order` tails cover a plain query, the same query percent-encoded, where
  // %7B%22 stands for {", and JSON placed in the path.
  return {
    home: shop('', '/pl', '/us?noheader=1&inappview=1&cache_control_key=1'),
    cart: [...shop('/cart', '/cart/axGetDropdown', '/cart/cartNew'), dev('/cart')],
    order: shop(
      ...['', '?id={"200002":1}', '?id=%7B%22200002%22%3A1%7D', '/{"500.wku":1}'].map(
        (tail) => `/quick_order/createFromCart${tail}`,
      ),
    ),
    favs: [...shop('/favorites', '/cart/axGetDropdownFav', '/pl/favs'), dev('/favorites')],
    faq: [...shop('/pl/faq', '/us-en/faq', '/us/faq#faqC'), dev('/pl/faq')],
    user: shop('/us/myaccount', '/pl-pl/myaccount', '/pl/user/register', '/guard/register'),
    restore_pass: shop('/pl/sfGuardForgotPassword'),
    reset_pass: shop(`/guard/forgot_password/${hex(32)}`, `/guard/forgot_password/${hex(64)}`),
    country: shop('/gb/country'),
    designer: [
      `https://www.${settings.shopDomain}/us/designer/maison-verel`,
      `https://${settings.shopDomain}/us/designer/maison-verel`,
      ...shop('/pl/projektant/189'),
      dev('/pl/projektant/maison-verel'),
    ],
    designers: shop(
      '/us/designers',
      '/pl/projektanci',
      '/de/designers#letter-B',
      '/pl/projektanci#letter-B',
      '/us/women/designers',
      '/au/men/designers',
      '/ca/kids/designers',
      '/pl/kobiety/projektanci',
      '/pl/mezczyzni/projektanci',
      '/pl/dzieci/projektanci',
      '/pl/kobiety/projektanci/sale',
    ),
    designer_category: [
      ...shop(
        '/us/men/designer/maison-verel',
        '/pl/kobiety/projektant/maison-verel',
        '/pl/kobiety/projektant/maison-verel/buty-1',
      ),
      dev('/en/women/designer/maison-verel'),
    ],
    products: [
      ...shop(
        '/us/shop/men',
        '/pl/sklep/kobiety',
        '/us/shop/women/bags-1',
        '/pl/sklep/dzieci/buty-2',
        '/pl/sale',
        '/pl/sklep/wyprzedaz/kobiety',
        '/us/shop/new/men/bags-1',
      ),
      dev('/us/shop/men'),
      build('/pl/sklep/kobiety/buty-1'),
      ...shop(
        `/pl/sklep/mezczyzni${filterForm('proj[189]', 'cat[328]')}&sort=price`,
        `/us/shop/women${filterForm('size[12]', 'color[134]')}`,
      ),
    ],
    product: shop(
      '/us/p/backpack-1000001',
      '/pl/p/plecak-1000001',
      '/us/p/backpack-1000001?id=200002',
      '/de/p/backpack-1000001?utm_source=mail',
      '/nl-de/p/backpack-1000001',
    ),
    product_lv: shop('/pl/lv/trunk-M41414'),
    product_sh: [...shop('/pl/sh/coat-SH1000002'), dev('/pl/sh/coat-SH1000002')],
    site: shop('/pl/sites/regulamin', '/us/sites/about-us'),
    streetwear: shop('/pl/streetwearClub'),
    streetwear_lottery: [...shop('/pl/multi/runner-one'), dev('/pl/multi/runner-one')],
    streetwear_designer: shop('/pl/streetwearClub/maison-verel', '/us/streetwearClub/aldeane'),
    streetwear_product: shop('/pl/sneakers_club/runner-one', '/pl/sneakers_club/runner-one'),
    landing: shop('/pl/campaign/spring', '/us/landing/evening_wear'),
    landing_new: shop(
      '/pl/lp/prepaid-info',
      '/us/lp/ostrel-club-info',
      '/pl/summer-campaign',
      '/us/summer-campaign?utm_medium=email',
    ),
    custom_url: shop('/pl/products/gifts'),
    psr_items: resale('pre_owned_items'),
    psr_orders: resale('pre_owned_orders'),
    psr_sell: resale('create-product'),
    psr_participate: shop('/us/myaccount/pre_owned_participate'),
    psr_products: [...shop('/pl/sklep/sh/kobiety'), dev('/us/shop/sh/women')],
    blog: shop('/pl/blog', '/us/blog/the-camel-coat', '/us/blog/the-camel-coat?from=menu'),
    boutiques: shop(
      '/pl/butiki',
      '/us/boutiques',
      '/pl/butiki/warszawa',
      '/us/boutiques/warsaw',
      '/us/boutiques/warsaw?from=menu',
    ),
    wku: shop('/wirtualna-karta-upominkowa', '/virtual-gift-card'),
    urls_for_browser: shop(
      `/newsletter/activate/${hex(40)}`,
      `/newsletter/unsubscribe/${hex(40)}`,
      `/guard/delete_account/1204/${hex(64)}/${hex(32)}`,
    ),
  };
}
