/*
 * Translates the app's product filters into the query parameters of a product list. Small helpers
 * bring single values, lists and price limits into the form each parameter needs, and return
 * undefined for what should not be sent. The search text is picked by language and has its HTML
 * entities decoded.
 */
import { unescape as unescapeHtml } from 'es-toolkit';
import { text } from '@/api/wire/readers';
import { constants } from '@/config/constants';
import { getLang } from '@/i18n/language';
import { asArray, recordOf } from '@/utils/data/conversions';
import { includesId } from '@/utils/data/ids';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';

const MAIN_CATEGORY_SLUGS: unknown[] = ['women', 'men', 'kids'];

/**
 * A single value becomes a list, so colour 7 is sent as [7].
 */
const asList = (value: unknown) => (value === undefined || value === null ? undefined : asArray(value));

/**
 * Sizes [12, 14] give "12;14"; an empty list joins to '' and so counts as absent.
 */
export const joinedIds = (value: unknown) => asList(value)?.join(';') || undefined;

/**
 * A limit of 0 or Infinity restricts nothing and is left out. A usable limit is returned as given,
 * not converted to a number.
 */
const priceBound = (value: unknown) => (Number(value) && Number.isFinite(Number(value)) ? value : undefined);

/** A search text, which may be given by language. */
export function transform_translate(given: unknown): string {
  // Without a text in the current language, the first one in the record is used. "R&amp;B" becomes
  // "R&B".
  return unescapeHtml(text(isRecord(given) ? given[getLang()] || Object.values(given)[0] : given) ?? '');
}

/** The query parameters of a product list. Absent ones are undefined. */
export function transform_filterParams(given: unknown = {}): AnyRecord {
  const filters = recordOf(given);
  const price = recordOf(filters.price);
  // With a `custom_url`, categories are dropped only if all of them are main ones: ['378'] goes,
  // but [378, 1043] stays whole because 1043 is not a main id.
  const mainIds = Object.values(constants.SHOP_CATEGORY_IDS);
  // A listing that the server defines brings its own department.
  const categories = (value: unknown, isMain: (category: unknown) => boolean) =>
    filters.custom_url && asList(value)?.every(isMain) ? undefined : asList(value);

  return {
    string: transform_translate(filters.q) || undefined,
    stringI18n: filters.stringI18n,
    id: filters.towar_id,
    tgId: filters.tgId,
    season: joinedIds(filters.seasons),
    discount: asList(filters.discounts),
    designer: asList(filters.designers),
    designerSlug: asList(filters.designers_slug),
    category: categories(filters.categories, (id) => includesId(mainIds, id)),
    categorySlug: categories(filters.categories_slug, (slug) => MAIN_CATEGORY_SLUGS.includes(slug)),
    size: joinedIds(filters.sizes),
    color: asList(filters.colors),
    priceFrom: priceBound(price.from),
    priceTo: priceBound(price.to),
    isNew: filters.is_new,
    isSale: filters.is_sale,
    custom_url_filter: filters.custom_url_filter,
    custom_url: filters.custom_url,
    custom_url_slug: filters.custom_url_slug,
    sort: filters.sort,
    dev_param: filters.dev_param,
    ean: filters.ean,
    is_psr: filters.is_psr || undefined,
  };
}
