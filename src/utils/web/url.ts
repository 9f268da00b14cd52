import { type IParseOptions, type ParsedQs, parse, stringify } from 'qs';
import type { Id } from '@/utils/data/ids';

export type Query = ParsedQs;
export type QueryOptions = Pick<
  IParseOptions,
  'allowSparse' | 'arrayLimit' | 'comma' | 'depth' | 'duplicates'
>;

/** Longer indexed lists, such as a filter of many designers, would otherwise be read as records. */
const LIST_LIMIT = 1000;

/** Reads bracket notation. Keys that would reach a prototype are dropped. */
export function parseQuery(query: string, options?: QueryOptions): Query {
  return parse(query, { arrayLimit: LIST_LIMIT, ...options, allowPrototypes: false });
}

/** Writes nested records and lists in bracket notation with indexes. Missing values are left out. */
export const stringifyQuery = (params: object) => stringify(params);

function cutAtFirst(text: string, mark: string): [before: string, after: string | undefined] {
  const at = text.indexOf(mark);
  return at < 0 ? [text, undefined] : [text.slice(0, at), text.slice(at + 1)];
}

/** Everything after the first "?", a fragment included. */
export function parseUriQuery(uri: string, options?: QueryOptions): Query {
  return parseQuery(cutAtFirst(uri, '?')[1] ?? '', options);
}

/** A repeated plain key keeps its last value; `key[]` is a list, and keeps them all. */
function withoutRepeats(query: string): string {
  const pairs = query.split('&').map((pair, index) => {
    const [key] = cutAtFirst(pair, '=');
    return [/\[]|%5B%5D/i.test(key) ? index : key, pair] as const;
  });
  return [...new Map(pairs).values()].join('&');
}

/** Lays the parameters over the address's query. */
export function urlWithParams<T>(url: T, params?: object | null): T extends string ? string : T;
export function urlWithParams(url: unknown, params?: object | null): unknown {
  if (typeof url !== 'string') return url;
  const [address, fragment] = cutAtFirst(url, '#');
  const [path, given = ''] = cutAtFirst(address, '?');
  const query = stringifyQuery({ ...parseQuery(withoutRepeats(given)), ...params });
  return `${path}${query && `?${query}`}${fragment === undefined ? '' : `#${fragment}`}`;
}

/** An id as exactly one path segment. Throws for those that encoding cannot keep from moving the path. */
export function encodePathSegment(id: Id): string {
  const segment = String(id);
  if (/^\.{0,2}$/.test(segment)) throw new RangeError(`"${segment}" cannot be a path segment`);
  return encodeURIComponent(segment);
}
