/**
 * Recognises the shop's pages by their paths. Small building blocks are joined into anchored
 * expressions in `URL_PATTERNS`, and `matchPath` returns the first hit with its captured groups,
 * which `rawParams` reads by position. Addresses must pass through `getUri` first, since the
 * expressions expect a path that starts at the region or page name. Adding a capturing group or
 * moving an entry therefore changes results elsewhere.
 */
const R = '(?:[a-zA-Z]{2,3}|[a-z]{2}-[a-z]{2})';
/**
 * Captures one path segment and stops at a slash, dot or question mark. The region, shop and
 * designer pieces do not capture, so they leave the group numbers alone.
 */
const S = '([\\w-]+)';
/**
 * The minimum of three keeps "/pl/shop/sh/bags" out of `products`, as "sh" is too short, so that
 * `psr_products` gets it.
 */
const S3 = '([\\w-]{3,})';
const SHOP = '(?:shop|sklep)';
const DESIGNER = '(?:designer|projektant)';
/** A word ends here, so that "/pl/sale-edit" is a landing page and "/cartier" no cart. */
const END = '(?![\\w-])';

/**
 * Anchored at the start only: a form without its own ending also matches longer paths. There is no
 * global flag, so the shared expressions keep no position between calls.
 */
const path = (form: string) => new RegExp(`^${form}`);
const regional = (form: string) => path(`/${R}/${form}`);
const anyRegion = (form: string) => path(`/(?:${R}/)?${form}`);

/** The shop's page forms; the first that matches a path decides. */
export const URL_PATTERNS = {
  home: path(`(?:/${R}?)?(?:\\?.*)?$`),
  cart: path(`/cart${END}(?!/axGetDropdownFav)`),
  favs: anyRegion(`(?:favs|favorites|cart/axGetDropdownFav)${END}`),
  faq: regional(`faq${END}`),
  user: path(`(?:/${R}/myaccount$|/${R}/user/register|/guard/register)`),
  restore_pass: regional('sfGuardForgotPassword'),
  reset_pass: path('/guard/forgot_password/([\\da-f]{8,})'),
  country: regional(`country${END}`),
  designer: regional(`${DESIGNER}/${S}`),
  designers: regional(`(?:${S3}/)?(?:designers|projektanci)${END}(/sale)?`),
  designer_category: regional(`${S3}/${DESIGNER}/${S}`),
  products: regional(`(?:${SHOP}/${S3}(?:/${S})?(?:/${S})?|(?:sale|wyprzedaz)${END}(?:/${S3})?(?:/${S})?)`),
  product: regional(`p/${S}`),
  product_lv: regional(`lv/${S}`),
  product_sh: regional(`sh/${S}`),
  site: regional(`sites/${S}`),
  streetwear_lottery: regional(`multi/${S}`),
  streetwear_designer: regional(`streetwearClub/${S}`),
  streetwear_product: regional(`sneakers_club/${S}`),
  streetwear: regional('(?:streetwearClub|streetwear_club|sneakers_club|multi)(?:[^/].*)?$'),
  landing: regional(`(?:campaign|landing)/${S}`),
  landing_new: regional('(?:lp/)?(?=[\\w-][\\w-]*?-[\\w-])([\\w-]+)(?:\\?.*)?$'),
  custom_url: regional(`products/${S}`),
  psr_items: anyRegion('myaccount/pre_owned_items'),
  psr_orders: anyRegion('myaccount/pre_owned_orders'),
  psr_sell: anyRegion('myaccount/create-product'),
  psr_participate: anyRegion('myaccount/pre_owned_participate'),
  psr_products: regional(`${SHOP}/sh/${S3}(?:/${S})?(?:/${S})?`),
  wku: path('/(?:wirtualna-karta-upominkowa|virtual-gift-card)'),
  boutiques: regional(`(?:boutiques|butiki)${END}(?:/${S})?`),
  blog: regional(`blog${END}(?:/${S})?`),
};

export type PatternKey = keyof typeof URL_PATTERNS;

/**
 * String keys keep their order of declaration, so this list is also the order of priority.
 */
export const PATTERN_KEYS = Object.keys(URL_PATTERNS) as PatternKey[];

export function matchPath(uri: string) {
  for (const key of PATTERN_KEYS) {
    const match = URL_PATTERNS[key].exec(uri);
    if (match) return { key, match };
  }
  return undefined;
}

/** The page path of a shop address, with its query and fragment, less a development server's folders and script. */
export function getUri(address: string, keepScript = false) {
  const uri = /^https?:/.test(address) ? `/${address.split('/').slice(3).join('/')}` : address;
  // The `$` alternative gives the full length when there is no query or fragment, so the result is
  // never -1.
  const tailAt = uri.search(/[?#]|$/);
  // Only the part before the query is cleaned, so slashes or ".php" inside a query value survive.
  const page = uri
    .slice(0, tailAt)
    .replace('//', '/')
    .replace(/^.*\/web\//, '/');
  // "/app/web/dev.php/pl/faq?a=1" becomes "/pl/faq?a=1", or "/dev.php/pl/faq?a=1" with
  // `keepScript`.
  return (keepScript ? page : page.replace(/^.*\.php/, '')) + uri.slice(tailAt);
}
