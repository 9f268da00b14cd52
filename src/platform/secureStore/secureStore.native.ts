/*
 * Hands each call to expo-secure-store with the same options, so that reads, writes and removals
 * agree on keychain access.
 */
import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';
import { secureOptions } from './secureOptions';
import type { SecureStore } from './types';

export const secureStore: SecureStore = {
  get: (key) => getItemAsync(key, secureOptions),
  set: (key, value) => setItemAsync(key, value, secureOptions),
  remove: (key) => deleteItemAsync(key, secureOptions),
};
