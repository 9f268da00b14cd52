import { md5 as md5Bytes } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { random } from '@/utils/numbers/random';

type Length = number | string | null;

const DEFAULT_LENGTH = 16;
const ALPHABET = 'abcdefghijklmnopqrstuvwxyz0123456789';

export const md5 = (text: string) => bytesToHex(md5Bytes(utf8ToBytes(text)));

function characterOf(group: string): string {
  const [a = 0, b = 0, c = 0] = [...group].map((digit) => Number.parseInt(digit, 16));
  const character = ALPHABET.charAt((a + b + c) % ALPHABET.length);
  return c % 2 ? character.toUpperCase() : character;
}

/** Letters and digits derived from a text. The server checks these at login: the output must never change. */
export function token(text: unknown, length?: Length): string {
  const asked = Number.parseInt(String(length), 10);
  const size = Number.isNaN(asked) ? DEFAULT_LENGTH : asked;
  let digits = md5(`${String(text)}-${size}`);
  while (digits.length < size * 3) digits = md5(`${digits}-${size}`) + digits;
  const groups = digits.match(/.{3}/g) ?? [];
  return groups.slice(0, Math.max(1, size)).map(characterOf).join('');
}

export function saltyToken(text: unknown, salt: unknown = '', length?: Length): string {
  const saltText = String(salt);
  return token(token(saltText, saltText.length) + String(text), length);
}

let counter = 0;

export function nextID(): number;
export function nextID(prefix: string): string;
export function nextID(prefix?: string): number | string {
  counter = (counter % Number.MAX_SAFE_INTEGER) + 1;
  return prefix === undefined ? counter : `${prefix}${counter}`;
}

/** An id, never a secret. */
export function randomToken(length?: Length): string {
  const salt = [random(1, 99999), md5(String(random(1, 99999)))].join(nextID('-'));
  return saltyToken([Date.now(), 'x'].join(nextID('-')), salt, length);
}
