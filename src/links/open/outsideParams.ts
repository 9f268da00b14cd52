import { camelCase } from 'es-toolkit';
import { ALLOWED_ORIGINS } from '@/config/origins';
import type { LinkParams } from '@/links/grammar/read';
import { isAllowedOrigin } from '@/utils/origin';
import { isSafeKey } from '@/utils/records';
import { isRecord } from '@/utils/typeTests';

/** By the name that a screen would receive. */
const APP_ONLY = [
  // Functions and components
  /^(on|set|get|load|open|render|extra)[A-Z]/,
  /fun?ction|callback|component/i,
  // A web view's handlers, markup and embedded players
  /^content$|props$|html|video|vimeo|youtube/i,
  // What only the app itself can vouch for
  /^(routeName|regulationsAccepted|checkoutData)$/,
];

const ADDRESS = /^(uri|src|href)$|url$/i;
/** Filters of the product list, which the API reads as ids and never as addresses. */
const NOT_AN_ADDRESS = /^customUrl/;

function isAccepted(key: string, value: unknown) {
  const name = camelCase(key);
  if (!isSafeKey(key) || APP_ONLY.some((pattern) => pattern.test(name))) return false;
  return !ADDRESS.test(name) || NOT_AN_ADDRESS.test(name) || isAllowedOrigin(value, ALLOWED_ORIGINS);
}

function clean(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(clean);
  return isRecord(value) ? fromOutside(value) : value;
}

/** Anyone can write a link, so its parameters lose, at every depth, whatever only the app may hand a screen. */
export function fromOutside(params: LinkParams): LinkParams {
  const accepted = Object.entries(params).filter(([key, value]) => isAccepted(key, value));
  return Object.fromEntries(accepted.map(([key, value]) => [key, clean(value)]));
}

/** A parameter as one text, however the link wrote it. */
export function textOf(value: unknown): string | undefined {
  if (Array.isArray(value)) return textOf(value[0]);
  return typeof value === 'string' && value !== '' ? value : undefined;
}
