/*
 * Keeps named values in one module-level map that all importers share. Writers differ in what they
 * demand of the key: `create` wants a new one, `update` an existing one, and `createOrUpdate`
 * takes either. A refused call logs a warning and returns false instead of throwing.
 */
import { Logger } from '@/utils/log/logger';

const values = new Map<string, unknown>();

function refuse(key: string, reason: string): false {
  Logger.warn(`Key '${key}' ${reason}`);
  return false;
}

function createOrUpdate(key: string, value: unknown): boolean {
  values.set(key, value);
  return true;
}

const get = (key: string) => values.get(key);
/**
 * Tests with `has`, so a key that holds undefined still counts as existing.
 */
const update = (key: string, value: unknown) =>
  values.has(key) ? createOrUpdate(key, value) : refuse(key, 'not found');
/**
 * `Map.delete` returns true when it removed something, so the warning appears just for an unknown
 * key.
 */
const remove = (key: string) => values.delete(key) || refuse(key, 'not found');
/**
 * A new record on each call: adding or removing its keys leaves the store alone, but object values
 * are shared with it.
 */
const getAll = () => Object.fromEntries(values);
const clear = () => values.clear();

/** Values that last until the app restarts. Mind that `set` only updates: `createOrUpdate` always stores. */
export const SessionStorage = {
  has: (key: string) => values.has(key),
  create: (key: string, value: unknown) =>
    values.has(key) ? refuse(key, 'already exists') : createOrUpdate(key, value),
  createOrUpdate,
  /** Stores the value and returns the one before it. */
  readAndSet(key: string, value: unknown): unknown {
    const previous = values.get(key);
    values.set(key, value);
    return previous;
  },
  get,
  getValue: get,
  read: get,
  update,
  set: update,
  setValue: update,
  change: update,
  remove,
  delete: remove,
  getAll,
  getStorage: getAll,
  clear,
  clearStorage: clear,
  reset: clear,
  destroy: clear,
  removeAll: clear,
  deleteAll: clear,
};
