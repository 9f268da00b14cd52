/*
 * Keeps the key-value store in an exported `Map`, whose entries can be set and read directly. The
 * methods are async, so bad JSON in `mergeItem` rejects and does not throw at the caller.
 */
import { merge } from 'es-toolkit';
import type { KeyValueStore } from './types';

export const storedEntries = new Map<string, string>();

export const keyValue: KeyValueStore = {
  // A missing key gives null, but a stored empty text is returned as it is.
  getItem: async (key) => storedEntries.get(key) ?? null,
  setItem: async (key, value) => void storedEntries.set(key, value),
  removeItem: async (key) => void storedEntries.delete(key),
  // Nested records merge too: `{"a":{"b":1}}` and `{"a":{"c":2}}` give `{"a":{"b":1,"c":2}}`. A
  // missing entry counts as an empty record.
  async mergeItem(key, value) {
    storedEntries.set(
      key,
      JSON.stringify(merge(JSON.parse(storedEntries.get(key) ?? '{}'), JSON.parse(value))),
    );
  },
  multiGet: async (keys) => keys.map((key) => [key, storedEntries.get(key) ?? null] as const),
  async multiSet(pairs) {
    for (const [key, value] of pairs) storedEntries.set(key, value);
  },
  async multiRemove(keys) {
    for (const key of keys) storedEntries.delete(key);
  },
  getAllKeys: async () => [...storedEntries.keys()],
  clear: async () => storedEntries.clear(),
};
