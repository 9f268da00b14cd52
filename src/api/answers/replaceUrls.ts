/*
 * Copies an answer while pointing shop addresses at the configured host. walk goes down through
 * lists and records and hands each string to rewrite with the name of its field; entries of a list
 * keep the list's field name, so a path inside photos is still treated as a picture.
 */
import { escapeRegExp, mapValues } from 'es-toolkit';
import { config } from '@/config/config';
import { getFullUrl } from '@/config/fullUrl';
import { settings } from '@/config/settings';
import { isRecord } from '@/utils/data/typeTests';

const PICTURE_FIELD = /photo|foto|img|image|_fn|logo/;
/**
 * Stops a match inside a longer host name: no word character, hyphen or dot with a word character
 * may follow. A full stop that ends a sentence is still allowed.
 */
const HOST_END = '(?![\\w-]|\\.\\w)';
const SHOP_ADDRESS = new RegExp(
  `https?://((www|api|api2)\\.)?${escapeRegExp(settings.shopDomain)}${HOST_END}`,
  'gi',
);
const DEV_ADDRESS = new RegExp(`[a-z]\\.${escapeRegExp(settings.devDomain)}`, 'i');

/** A copy of the data whose shop addresses lead to the configured host. `to_ostrel` also completes picture paths. */
export function replaceUrls<Data>(data: Data, { to_ostrel = false } = {}): Data {
  const { base_url } = config.app;

  function rewrite(value: string, field: string) {
    if (value === '' || value.startsWith('data:')) return value;
    if (to_ostrel && DEV_ADDRESS.test(value)) return value;
    if (PICTURE_FIELD.test(field) && !/^https?:\/\//i.test(value))
      return to_ostrel ? getFullUrl(value) : value;
    // The replacement is a function so that a $ in base_url is not read as a replacement pattern.
    return value.replace(SHOP_ADDRESS, () => base_url);
  }

  function walk(value: unknown, field = ''): unknown {
    if (typeof value === 'string') return rewrite(value, field);
    if (Array.isArray(value)) return value.map((entry) => walk(entry, field));
    return isRecord(value) ? mapValues(value, (entry, name) => walk(entry, name)) : value;
  }

  return walk(data) as Data;
}
