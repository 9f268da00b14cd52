/*
 * Turns an address of the shop into the app's own deep link. The origin is checked first, then
 * `matchPath` finds the page form, `getParamsFromUrlMatch` reads its raw values, and `linkParts`
 * maps them to a link type with parameters for `constructDeepLink`. Several page forms share one
 * link type, so the pattern key and the type in the link can differ.
 */
import { partition } from 'es-toolkit';
import { OSTREL_ORIGINS } from '@/config/origins';
import { isDecimalText } from '@/links/grammar/read';
import { constructDeepLink } from '@/links/grammar/write';
import { autoUnset, booleansToInteger, recordOf } from '@/utils/data/conversions';
import type { AnyRecord } from '@/utils/data/typeTests';
import { isAllowedOrigin } from '@/utils/web/origin';
import { getUri, matchPath, type PatternKey } from './patterns';
import { getParamsFromUrlMatch, type RawParams } from './rawParams';

/**
 * Accepts single values and lists alike, flattens them one level and drops undefined and empty
 * entries.
 */
const present = (...lists: unknown[]) => lists.flat().filter(Boolean);

function listFilters({ query = {}, main_category, ...raw }: RawParams) {
  // Fields of the shop's filter form, under `params`, win over plain query values of the same
  // name.
  const asked: AnyRecord = { ...query, ...recordOf(query.params) };
  // The main category is used only when nothing narrower is named. For "/pl/shop/women/shoes" just
  // "shoes" remains, while "/pl/shop/women" leaves the list empty and falls back to "women".
  const chosen = present(
    raw.categories?.filter((category) => category !== main_category),
    asked.categories,
  );
  const [categories, categories_slug] = partition(
    chosen.length ? chosen : present(main_category),
    isDecimalText,
  );
  // Path and query may hold ids or slugs, so they are merged and then split: "12" goes to
  // `designers`, "some-name" to `designers_slug`.
  const [designers, designers_slug] = partition(present(raw.designers, asked.designers), isDecimalText);
  const { sort, price, sizes, colors, seasons, discounts, q } = asked;
  const { is_new, is_sale, title } = raw;
  return {
    sort,
    price,
    designers,
    categories,
    categories_slug,
    designers_slug,
    sizes,
    colors,
    seasons,
    discounts,
    is_new,
    is_sale,
    q,
    title,
  };
}

/**
 * An id from the query wins. Otherwise the id is what follows the slug's last hyphen:
 * "red-dress-123" gives "123", and a slug without a hyphen is taken whole.
 */
const productIds = ({ towar_id, slug }: RawParams) =>
  towar_id ? { towar_id } : { id: slug?.split('-').at(-1) };

function linkParts(key: PatternKey, raw: RawParams): [type: string, params: AnyRecord] {
  const { slug } = raw;
  switch (key) {
    case 'designer':
    case 'designer_category':
    case 'products':
      return ['products', listFilters(raw)];
    case 'product':
    case 'product_lv':
    case 'product_sh':
      return [key, { is_lv: key === 'product_lv', is_sh: key === 'product_sh', ...productIds(raw) }];
    case 'designers':
      return [key, { slug, is_sale: raw.is_sale }];
    case 'streetwear_lottery':
      // "/pl/multi/abc" becomes a "streetwear" link with `signup` "abc".
      return slug ? ['streetwear', { signup: slug }] : [key, {}];
    case 'streetwear_designer':
    case 'streetwear_product':
      return [key, {}];
    case 'blog':
    case 'boutiques':
      return [key, { slug, uri: getUri(raw.raw_url ?? '') }];
    case 'reset_pass':
      return [key, { hash: raw.hash }];
    default:
      return [key, { slug }];
  }
}

export function constructDeepLinkFromRawParams(key: PatternKey, raw: RawParams) {
  const [type, params] = linkParts(key, raw);
  return constructDeepLink(type, autoUnset(booleansToInteger(params)));
}

/**
 * The optional `url` on the invalid form lets callers read `.url` without testing `is_valid`
 * first.
 */
type DeepLinkInfo =
  { is_valid: true; key: PatternKey; params: RawParams; url: string } | { is_valid: false; url?: undefined };

/** The app's own link for a page of the shop. An address of another host has none, whatever its path. */
export function getDeepLinkInfoFromRawUrl(address: string): DeepLinkInfo {
  // The origin has to be tested here, because `getUri` drops the host and a foreign address with a
  // shop-like path would match.
  const found = isAllowedOrigin(address, OSTREL_ORIGINS) && matchPath(getUri(address));
  if (!found) return { is_valid: false };
  const params = getParamsFromUrlMatch(found.key, found.match, address);
  return { is_valid: true, key: found.key, params, url: constructDeepLinkFromRawParams(found.key, params) };
}
