import { mapValues } from 'es-toolkit';
import { getFullUrl } from '@/config/fullUrl';
import type { PatternKey } from '@/links/web/patterns';

const TOKEN = '5f1c0de2a97b4c3d8e6f0a1b2c3d4e5f';

/** The last two groups are pages for which the app has no pattern. */
const SAMPLE_PATHS: Record<PatternKey | 'order' | 'urls_for_browser', string[]> = {
  home: ['', '/pl', '/us?utm_source=newsletter', '/nl-de', '/frontend_dev.php/pl-pl'],
  cart: ['/cart', '/cart/cartNew'],
  favs: ['/favs', '/pl/favorites', '/cart/axGetDropdownFav'],
  faq: ['/pl/faq', '/us/faq#returns'],
  user: ['/us/myaccount', '/pl/user/register', '/guard/register'],
  restore_pass: ['/pl/sfGuardForgotPassword'],
  reset_pass: [`/guard/forgot_password/${TOKEN}`],
  country: ['/nl-de/country'],
  designer: ['/us/designer/maison-verel', '/pl/projektant/189'],
  designers: ['/de/designers#letter-B', '/pl/kobiety/projektanci/sale', '/us/men/designers'],
  designer_category: ['/pl/kobiety/projektant/maison-verel/buty-1', '/us/men/designer/maison-verel'],
  products: [
    '/us/shop/men',
    '/us/shop/new/men/bags-1',
    '/pl/sklep/wyprzedaz/kobiety',
    '/pl/sale',
    '/us/sale/women',
    '/pl/sklep/mezczyzni?params[0][name]=proj[189]&params[0][value]=on&sort=price',
  ],
  product: ['/us/p/sample-backpack-1000001', '/pl-pl/p/plecak-1000001?id=200002'],
  product_lv: ['/pl/lv/sample-trunk-1000004'],
  product_sh: ['/pl/sh/sample-item-SH1000002'],
  site: ['/pl/sites/regulamin', '/build/sh/web/frontend_dev.php/us/sites/about'],
  streetwear_lottery: ['/pl/multi/runner-one'],
  streetwear_designer: ['/pl/streetwearClub/maison-verel'],
  streetwear_product: ['/pl/sneakers_club/runner-one'],
  streetwear: ['/pl/streetwearClub', '/us/sneakers_club?from=menu', '/pl/multi'],
  landing: ['/pl/campaign/spring', '/us/landing/evening_wear'],
  landing_new: ['/pl/summer-campaign', '/us/lp/ostrel-club-info?utm_medium=email'],
  custom_url: ['/pl/products/gift-ideas'],
  psr_items: ['/pl/myaccount/pre_owned_items', '/build/sh/web/frontend_dev.php/myaccount/pre_owned_items'],
  psr_orders: ['/myaccount/pre_owned_orders'],
  psr_sell: ['/pl/myaccount/create-product'],
  psr_participate: ['/us/myaccount/pre_owned_participate'],
  psr_products: ['/pl/sklep/sh/kobiety', '/us/shop/sh/women/bags-1'],
  wku: ['/wirtualna-karta-upominkowa', '/virtual-gift-card'],
  boutiques: ['/pl/butiki', '/us/boutiques/warsaw'],
  blog: ['/pl/blog', '/us/blog/the-camel-coat'],
  order: ['/quick_order/createFromCart', '/quick_order/createFromCart?id=12'],
  urls_for_browser: [
    `/newsletter/activate/${TOKEN}`,
    `/newsletter/unsubscribe/${TOKEN}`,
    `/guard/delete_account/${TOKEN}`,
  ],
};

export const sampleAddresses = () =>
  mapValues(SAMPLE_PATHS, (paths) => paths.map((path) => getFullUrl(path)));
