/*
 * Keeps secrets in a plain map, exported so that a test can fill or inspect it.
 */
import type { SecureStore } from './types';

export const storedSecrets = new Map<string, string>();

export const secureStore: SecureStore = {
  get: async (key) => storedSecrets.get(key) ?? null,
  set: async (key, value) => void storedSecrets.set(key, value),
  remove: async (key) => void storedSecrets.delete(key),
};
