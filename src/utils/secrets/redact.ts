import { type Replacer, stringifyMarkingCycles, stringifyReplacerAvoidingElements } from '@/utils/data/json';
import { isBoolean, isObject, isString } from '@/utils/data/typeTests';

export const REDACTED = '[redacted]';

/** Tested against a key in snake case, so that "pin" finds `cardPin` but not `shipping`. */
const SECRET_KEY = new RegExp(
  `(^|_)(${[
    'pass(words?|wd)?',
    'pwd',
    'pin',
    'cv[vc]',
    'secrets?',
    'tokens?',
    'authorization',
    'cookies?',
    'credentials',
    'encrypted',
    'crc',
    '(api|app|client|private|public|deployment|access|auth)_?keys?',
    'card_?(number|no|nr|data|code)',
    'credit_?card',
    'account_?(number|no|nr)',
    'iban',
    '(security|blik)_?code',
    'expiry_(month|year)',
  ].join('|')})\\d*(_|$)|^card$`,
);

export function isSecretKey(key: string): boolean {
  const words = key.replace(/%5[BD]/gi, '_').replace(/([a-z\d])([A-Z])/g, '$1_$2');
  return SECRET_KEY.test(words.toLowerCase().replace(/[^a-z\d]+/g, '_'));
}

function passesLuhn(number: string): boolean {
  const digits = [...number.replace(/\D/g, '')].reverse().map(Number);
  const checked = digits.map((digit, place) => (place % 2 ? ((digit * 2) % 10) + Number(digit > 4) : digit));
  return checked.reduce((total, digit) => total + digit, 0) % 10 === 0;
}

const JSON_PAIR = /"([\w-]+)"\s*:\s*("(?:[^"\\]|\\.)*"?|-?\d+)/g;
const QUERY_PAIR = /(^|[?&#;\s])([\w%[\]-]+)=([^?&#;\s"]*)/g;
const AUTH_SCHEME = /\b(Basic|Bearer) (?![a-z]+\b)[\w+/.=-]{8,}/g;
const URL_CREDENTIALS = /:\/\/[^\s/@:]+:[^\s/@]+@/g;
// From 14 digits on, which spares bar codes and time stamps.
const CARD_NUMBER = /\b[2-6](?:[ -]?\d){13,18}\b/g;

/** Masks the secrets that a text carries: JSON members, query values, credentials and card numbers. */
export function redactText(text: string): string {
  return text
    .replace(JSON_PAIR, (pair, key: string) => (isSecretKey(key) ? `"${key}":"${REDACTED}"` : pair))
    .replace(QUERY_PAIR, (pair, lead: string, key: string) =>
      isSecretKey(key) || (key === 'key' && /[?&]/.test(lead)) ? `${lead}${key}=${REDACTED}` : pair,
    )
    .replace(AUTH_SCHEME, `$1 ${REDACTED}`)
    .replace(URL_CREDENTIALS, `://${REDACTED}@`)
    .replace(CARD_NUMBER, (number) => (passesLuhn(number) ? REDACTED : number));
}

/** Flags and blanks under a secret key stay: they give nothing away, and help to find a fault. */
export const redactingReplacer: Replacer = (key, value) => {
  if (value && !isBoolean(value) && isSecretKey(key)) return REDACTED;
  if (isString(value) || value instanceof Error) return redactText(String(value));
  return stringifyReplacerAvoidingElements(key, value);
};

/** A plain copy that is safe to log, report or show: no password, PIN, card data, token or key. */
export function redact(value: string): string;
export function redact(value: readonly unknown[]): unknown[];
export function redact(value: Record<string, unknown>): Record<string, unknown>;
export function redact(value: unknown): unknown;
export function redact(value: unknown): unknown {
  if (isString(value)) return redactText(value);
  if (!isObject(value)) return value;
  try {
    return JSON.parse(stringifyMarkingCycles(value, redactingReplacer));
  } catch {
    return Array.isArray(value) ? [] : {};
  }
}
