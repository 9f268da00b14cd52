/*
 * Translates keys and values between the app's form and the stored form. Keys gain or lose the
 * configured prefix, and values pass through JSON with plain text as the fallback in both
 * directions.
 */
import { config } from '@/config/config';

/** The persisted store's entries keep their own prefix and their own encoding. */
export const isPersistKey = (key: string) => key.startsWith('persist:');

/**
 * Counting persisted keys as own makes addPrefix leave them alone and makes own-only listings
 * include them.
 */
export const isOwnKey = (key: string) => isPersistKey(key) || key.startsWith(config.app.local_storage_prefix);

function assertText(operation: string, key: unknown) {
  if (typeof key !== 'string') {
    throw new TypeError(`${operation}(key) error: 'key' must be a string, ${typeof key} given`);
  }
}

/**
 * Safe to apply twice: a key that is already the app's own comes back unchanged.
 */
export function addPrefix(key: string) {
  assertText('addPrefix', key);
  return isOwnKey(key) ? key : config.app.local_storage_prefix + key;
}

export function stripPrefix(key: string) {
  assertText('stripPrefix', key);
  const prefix = config.app.local_storage_prefix;
  return key.startsWith(prefix) ? key.slice(prefix.length) : key;
}

/** Undefined for a value that JSON leaves out. */
export function encode(value: unknown): string | undefined {
  try {
    // Throws for a circular object or a BigInt, which are then stored as String gives them: 10n
    // becomes '10' and is later read back as the number 10.
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

export function decode(text: string | null): unknown {
  try {
    // Text that does not parse, such as '{cut', is returned as it stands instead of failing the
    // read.
    return text === null ? null : JSON.parse(text);
  } catch {
    return text;
  }
}
