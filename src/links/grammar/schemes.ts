/*
 * Recognises a link by its prefix, cuts that prefix off and writes it back. A scheme's text form
 * is the one source for matching, reading and building, so the three agree. checkUrlScheme tries
 * the table's entries in order and gives the key, the scheme, both as a pair, or an empty array
 * when none matches.
 */
import { app } from '@/config/app';
import { APP_SCHEME } from '@/utils/web/origin';

export class UrlScheme {
  constructor(
    readonly scheme: string,
    readonly handler: string,
    readonly prepare: (rest: string) => string = (rest) => rest,
  ) {}

  toString() {
    return `${this.scheme}://${this.handler}/`;
  }

  match(link: string) {
    return link.startsWith(this.toString());
  }

  getVal(link: string) {
    return this.prepare(link.slice(this.toString().length));
  }

  construct(value: string) {
    return this.toString() + this.prepare(value);
  }
}

const [shopScheme = '', shopHost = ''] = app.base_url.split('://');

/** A link belongs to the first scheme that matches it. */
export const DEEP_LINK_SCHEMES = {
  FINAL: new UrlScheme(APP_SCHEME, 'open', (rest) => rest.split('?')[0] ?? ''),
  URL: new UrlScheme(APP_SCHEME, 'url'),
  RAW_URL: new UrlScheme(shopScheme, shopHost),
  STORE: new UrlScheme(APP_SCHEME, 'store'),
  UNSAFE_NAVIGATE: new UrlScheme(APP_SCHEME, 'navigate'),
  ACTION: new UrlScheme(APP_SCHEME, 'action'),
};

export type SchemeKey = keyof typeof DEEP_LINK_SCHEMES;

const SCHEMES = Object.entries(DEEP_LINK_SCHEMES) as [SchemeKey, UrlScheme][];

export function checkUrlScheme(link: string): [SchemeKey, UrlScheme] | [];
export function checkUrlScheme(link: string, what: 'key'): SchemeKey | undefined;
export function checkUrlScheme(link: string, what: 'val'): UrlScheme | undefined;
export function checkUrlScheme(link: string, what?: 'key' | 'val') {
  const found = SCHEMES.find(([, scheme]) => scheme.match(link));
  if (what) return found?.[what === 'key' ? 0 : 1];
  return found ?? [];
}
