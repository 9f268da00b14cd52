import { isSafeKey } from '@/utils/data/records';
import { parseUriQuery } from '@/utils/web/url';
import { checkUrlScheme } from './schemes';

/** The links of a tab that an earlier link may have left at another department. */
const BY_ID_OR_SLUG = ['shop', 'sale', 'new', 'designers'];

/** What a link carries: texts, lists and records of them, and null for a name without a value. */
export type LinkParams = Record<string, unknown>;

/** True for "123" and "-5", not for "0123". */
export const isDecimalText = (text: unknown) =>
  typeof text === 'string' && text !== 'NaN' && String(Number(text)) === text;

/** A piece without ">>" belongs to the key before it. */
function readRecord(inside: string) {
  const record = new Map<string, string[]>();
  let values: string[] = [];
  for (const piece of inside.split(',')) {
    const [key = '', value] = piece.split('>>');
    if (value === undefined) values.push(piece);
    else {
      values = [value];
      record.set(key, values);
    }
  }
  return Object.fromEntries(
    [...record].filter(([key]) => isSafeKey(key)).map(([key, all]) => [key, all.length > 1 ? all : all[0]]),
  );
}

function decoded(escapes: string) {
  try {
    return decodeURIComponent(escapes);
  } catch {
    return escapes;
  }
}

/** Browsers escape spaces, accents and ">" in a link, but leave the "%" of "-50% on coats" as it is. */
const unescaped = (text: string) => text.replace(/(%[\da-f]{2})+/gi, decoded);

/** An entry's own comma is escaped once more than those between entries. */
const withCommas = (entry: string) => entry.replaceAll('%2C', ',');

function readValue(given?: string) {
  if (!given) return null;
  const text = unescaped(given);
  if (/^\[[^,]+>>/.test(text) && text.endsWith(']')) return readRecord(text.slice(1, -1));
  return text.includes(',') ? text.split(',').map(withCommas) : withCommas(text);
}

function readSegments(pieces: string[], extra?: string): LinkParams {
  const [only = ''] = pieces;
  if (pieces.length === 1 && /^[\w-]+$/.test(only)) return { [isDecimalText(only) ? 'id' : 'slug']: only };

  // A push's action need not read as segments, and its link opens all the same.
  const extras = extra?.includes(':') ? extra.split('/').filter((segment) => /^\w+(:|$)/.test(segment)) : [];
  const entries = [...pieces, ...extras].filter(Boolean).map((segment) => {
    const [name = '', value] = segment.split(':');
    if (!/^\w+$/.test(name)) throw new SyntaxError(`"${name}" cannot name a link parameter`);
    return [name, readValue(value)] as const;
  });
  return Object.fromEntries(entries.filter(([name]) => isSafeKey(name)));
}

/** Reads a link of the app's own forms; `extra` holds further segments. Throws for a malformed name. */
export function prepareParamsFromDeepLink(link: string, extra?: string): [type: string, params: LinkParams] {
  const [first = '', ...pieces] = (checkUrlScheme(link, 'val')?.getVal(link) ?? '').split('/');
  const type = first.toLowerCase();
  const params = { ...parseUriQuery(link), ...readSegments(pieces, extra) };
  if (BY_ID_OR_SLUG.includes(type)) {
    if (params.slug) params.id = null;
    else if (params.id) params.slug = null;
  }
  return [type, params];
}
