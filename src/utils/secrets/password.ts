import { Logger } from '@/utils/log/logger';
import { token } from './tokens';

const BLOCK_LENGTH = 32;

const padOf = (key: string, block: number) => token(key, block).repeat(8);
const headLength = (pad: string) => pad.charCodeAt(pad.length - 1);

/**
 * The stored form of the remembered password. It disguises and does not protect: the result belongs in
 * the secure store and nowhere else. Throws for a password longer than eight blocks.
 */
export function encryptPass(key: string, password: string, blockLength?: number | null): string {
  const block = blockLength ?? BLOCK_LENGTH;
  const pad = padOf(key, block);
  if (password.length > pad.length) throw new RangeError('The password is too long to be remembered');
  const pieces = password.split('').map((unit, place) => unit + token(pad[place], pad.charCodeAt(place)));
  return `${token(key, headLength(pad))}${password.length}${block}${pieces.join('')}`;
}

/** A malformed stored form gives a wrong password, which the server then rejects. */
export function decryptPass(key: string, stored: string, blockLength?: number | null): string {
  const block = blockLength ?? BLOCK_LENGTH;
  const pad = padOf(key, block);
  const rest = stored.slice(headLength(pad));
  // A password may itself begin with digits, so its length is the one that accounts for the whole text.
  const offsets: number[] = [];
  let bodyLength = 0;
  for (let place = 0; place < pad.length; place++) {
    offsets.push(bodyLength);
    bodyLength += 1 + pad.charCodeAt(place);
    const lengths = `${offsets.length}${block}`;
    if (rest.length === lengths.length + bodyLength && rest.startsWith(lengths)) {
      return offsets.map((offset) => rest.charAt(lengths.length + offset)).join('');
    }
  }
  Logger.error('decryptPass: the stored form cannot be read');
  return token(key);
}
