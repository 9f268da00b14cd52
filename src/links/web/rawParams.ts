/*
 * Reads the values out of a matched shop address. `getParamsFromUrlMatch` parses the query, and
 * `pathParams` gives the match's groups their meaning for each pattern key, so the group positions
 * here must stay in step with `URL_PATTERNS`. The two are returned together, with the query kept
 * apart under `query`.
 */
import type { AnyRecord } from '@/utils/data/typeTests';
import { parseUriQuery } from '@/utils/web/url';
import type { PatternKey } from './patterns';
import { parseOstrelParams } from './shopQuery';

/** What a shop address says, before it is written as a link. */
export type RawParams = {
  slug?: string;
  designers?: (string | undefined)[];
  /**
   * Entries may be undefined when the path names no category, so readers must filter them.
   */
  categories?: (string | undefined)[];
  main_category?: string;
  is_new?: boolean;
  is_sale?: boolean;
  hash?: string;
  towar_id?: string;
  raw_url?: string;
  title?: string;
  query?: AnyRecord;
};

/**
 * The inner category is the one listed, and the main one stands in when there is none.
 */
const inCategory = (main?: string, inner?: string): RawParams => ({
  main_category: main,
  categories: [inner ?? main],
});

/**
 * The first three groups belong to the shop form and the last two to the sale form, so a missing
 * `first` means a sale address. "/pl/shop/new/bags/totes" gives `is_new`, main category "bags" and
 * categories ["totes"].
 */
function listParams([, first, second, third, saleMain, saleInner]: RegExpMatchArray): RawParams {
  if (!first) return { is_sale: true, ...inCategory(saleMain, saleInner) };
  if (first === 'new' || first === 'nowosci') return { is_new: true, ...inCategory(second, third) };
  if (first === 'sale' || first === 'wyprzedaz') return { is_sale: true, ...inCategory(second, third) };
  return inCategory(first, second);
}

function pathParams(key: PatternKey, match: RegExpMatchArray, address: string, query: AnyRecord): RawParams {
  const [, first, second] = match;
  switch (key) {
    case 'reset_pass':
      return { hash: first };
    case 'designer':
      return { designers: [first] };
    case 'designers':
      // The second group is "/sale" or undefined.
      return { slug: first, is_sale: Boolean(second) };
    case 'designer_category':
      return { categories: [first], designers: [second] };
    case 'products':
      return listParams(match);
    case 'product':
      // An empty or repeated `id` is not a usable string, so the slug is taken instead.
      return typeof query.id === 'string' && query.id ? { towar_id: query.id } : { slug: first };
    case 'psr_products':
      return {};
    case 'blog':
    case 'boutiques':
      return { slug: first, raw_url: address };
    default:
      return first ? { slug: first } : {};
  }
}

export function getParamsFromUrlMatch(key: PatternKey, match: RegExpMatchArray, address: string): RawParams {
  // The fragment is cut off first, or it would end up in the last query value.
  const query = parseOstrelParams(parseUriQuery(address.split('#')[0] ?? ''));
  return { ...pathParams(key, match, address, query), query };
}
