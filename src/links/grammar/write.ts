import { isSafeKey } from '@/utils/data/records';
import { isRecord } from '@/utils/data/typeTests';
import { DEEP_LINK_SCHEMES } from './schemes';

const RESALE_PREFIX = 'psr_';

/** A "/" would split the segment, and the reader takes a "%" for the start of an escape. */
const encode = (value: unknown) => String(value ?? '').replace(/[%/]/g, encodeURIComponent);

/** Twice over, since a campaign may escape the commas between entries too. */
const encodeEntry = (value: unknown) => encode(value).replaceAll(',', '%252C');

function writeValue(value: unknown): string {
  if (Array.isArray(value)) return value.map(encodeEntry).filter(Boolean).join(',');
  if (!isRecord(value)) return value ? encode(value) : '';
  const entries = Object.entries(value)
    .map(([key, member]) => [key, encode(Array.isArray(member) ? member.join(', ') : member)] as const)
    .filter(([key, text]) => text && isSafeKey(key));
  return entries.length ? `[${entries.map(([key, text]) => `${encode(key)}>>${text}`).join(',')}]` : '';
}

function mapResaleType(type: string): [type: string, added: object] {
  if (!type.startsWith(RESALE_PREFIX)) return [type, {}];
  const page = type.slice(RESALE_PREFIX.length);
  if (page === 'products') return ['products', { is_psr: 1 }];
  return ['psr', { page: page === 'sell' ? 'sell_item' : page }];
}

/** Writes an "ostrel://open/" link. Empty and false values are left out. */
export function constructDeepLink(type: string, params: object = {}) {
  const [linkType, added] = mapResaleType(type);
  const segments = Object.entries({ ...params, ...added }).flatMap(([name, value]) => {
    const text = writeValue(value);
    return text && isSafeKey(name) ? `${name}:${text}` : [];
  });
  return DEEP_LINK_SCHEMES.FINAL.construct([linkType, ...segments].join('/'));
}
