import { isSafeKey } from '@/utils/data/records';
import { parseUriQuery } from '@/utils/web/url';
import { checkUrlScheme } from './schemes';

/** What a link carries: texts, lists and records of them, and null for a name without a value. */
export type LinkParams = Record<string, unknown>;

/** True for "123" and "-5", not for "0123". */
export const isDecimalText = (text: unknown) =>
  typeof text === 'string' && text !== 'NaN' && String(Number(text)) === text;

function readRecord(inside: string) {
  const record = new Map<string, string | string[]>();
  let current = '';
  for (const piece of inside.split(',')) {
    const [key = '', value] = piece.split('>>');
    if (value === undefined) record.set(current, [record.get(current) ?? [], piece].flat());
    else {
      current = key;
      record.set(key, value);
    }
  }
  return Object.fromEntries([...record].filter(([key]) => isSafeKey(key)));
}

function readValue(text?: string) {
  if (!text) return null;
  if (/^\[[^,]+>>.*]$/.test(text)) return readRecord(text.slice(1, -1));
  return text.includes(',') ? text.split(',') : text;
}

function readSegments(pieces: string[], extra?: string): LinkParams {
  const [only = ''] = pieces;
  if (pieces.length === 1 && /^[\w-]+$/.test(only)) return { [isDecimalText(only) ? 'id' : 'slug']: only };

  const segments = extra?.includes(':') ? [...pieces, ...extra.split('/')] : pieces;
  const entries = segments.filter(Boolean).map((segment) => {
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
  if (type === 'shop' || type === 'designers') {
    if (params.slug) params.id = null;
    else if (params.id) params.slug = null;
  }
  return [type, params];
}
