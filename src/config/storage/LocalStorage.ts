import { keyValue } from '@/platform/keyValue/keyValue';
import { addPrefix, decode, encode, isOwnKey, isPersistKey, stripPrefix } from './encoding';
import { withHeal } from './heal';

type Keys = string | readonly string[];
type Entries = Record<string, unknown>;
type Callback<T> = (error: unknown, result?: T) => void;
/** An error-first callback, or false to use the key without the app's prefix. */
type CallbackOrPrefix<T> = Callback<T> | boolean;

const storedKey = (key: string, add_prefix: boolean) => (add_prefix ? addPrefix(key) : key);

/** With a callback, a failure goes to it and the operation completes without a result. */
function settle<T>(operation: Promise<T>, callback?: CallbackOrPrefix<T>): Promise<T | undefined> {
  if (typeof callback !== 'function') return operation;
  return operation.then(
    (result) => {
      callback(null, result);
      return result;
    },
    (failure) => {
      callback(failure);
      return undefined;
    },
  );
}

/** Each value is listed twice: under its stored key and under the key without the prefix. */
async function readStored(keys: readonly string[]): Promise<Entries> {
  const pairs = await keyValue.multiGet(keys);
  return Object.fromEntries(
    pairs.flatMap(([key, text]) => {
      const value = decode(text);
      return [key, stripPrefix(key)].map((name) => [name, value]);
    }),
  );
}

async function listStored(ownOnly: boolean) {
  const keys = await keyValue.getAllKeys();
  return ownOnly ? keys.filter(isOwnKey) : keys;
}

/** Null when nothing is stored. */
function getItem(key: Keys, callback?: Callback<unknown>): Promise<unknown> {
  if (typeof key !== 'string') return settle(getItems(key), callback);
  const reading = withHeal({ op: 'getItem', key }, async () => {
    const text = await keyValue.getItem(addPrefix(key));
    return isPersistKey(key) ? text : decode(text);
  });
  return settle(reading, callback);
}

function getItems(...given: Keys[]) {
  const keys = given.flat();
  return withHeal({ op: 'multiGet', keysCount: keys.length }, () => readStored(keys.map(addPrefix)));
}

function getAllItems(add_prefix = true) {
  return withHeal({ op: 'getAllItems', add_prefix }, async () => readStored(await listStored(add_prefix)));
}

function read(): Promise<Entries>;
function read(key: string): Promise<unknown>;
function read(...keys: Keys[]): Promise<Entries>;
function read(...keys: Keys[]) {
  const [first] = keys;
  if (first === undefined) return getAllItems();
  return keys.length === 1 ? getItem(first) : getItems(...keys);
}

/** False when there was nothing to write. */
function setItem(key: string, value: unknown, option?: CallbackOrPrefix<boolean>) {
  const add_prefix = option !== false;
  const writing = withHeal({ op: 'setItem', key, add_prefix }, async () => {
    const name = storedKey(key, add_prefix);
    const text = isPersistKey(name) && typeof value === 'string' ? value : encode(value);
    if (text === undefined) return false;
    await keyValue.setItem(name, text);
    return true;
  });
  return settle(writing, option);
}

async function setItems(given: readonly (readonly [string | undefined, unknown])[], add_prefix = true) {
  const pairs = given.flatMap(([key, value]): [string, string][] => {
    const text = encode(value);
    return key === undefined || text === undefined ? [] : [[storedKey(key, add_prefix), text]];
  });
  if (pairs.length === 0) return false;
  await withHeal({ op: 'multiSet', add_prefix, pairsCount: pairs.length }, () => keyValue.multiSet(pairs));
  return true;
}

/** A single key takes the value whole, a list too; a list of keys is paired with the values by position. */
function write(keys: Keys, value: unknown, add_prefix = true) {
  if (typeof keys === 'string') return setItem(keys, value, add_prefix);
  const values: unknown[] = Array.isArray(value) ? value : [value];
  const [first] = keys;
  if (first !== undefined && keys.length === 1) return setItem(first, values[0], add_prefix);
  return setItems(
    keys.map((key, position) => [key, values[position]]),
    add_prefix,
  );
}

function removeItem(key: string, option?: CallbackOrPrefix<boolean>) {
  const add_prefix = option !== false;
  const removing = withHeal({ op: 'removeItem', key, add_prefix }, async () => {
    await keyValue.removeItem(storedKey(key, add_prefix));
    return true;
  });
  return settle(removing, option);
}

async function removeStored(keys: readonly string[]) {
  // The device's store refuses an empty list.
  if (keys.length > 0) await keyValue.multiRemove(keys);
  return keys.length > 0;
}

function removeItems(...args: Keys[] | [...Keys[], add_prefix: boolean]) {
  const add_prefix = args.at(-1) !== false;
  const keys = args.flatMap((arg) => (typeof arg === 'boolean' ? [] : arg));
  return withHeal({ op: 'multiRemove', add_prefix, keysCount: keys.length }, () =>
    removeStored(keys.map((key) => storedKey(String(key), add_prefix))),
  );
}

function remove(given: Keys, add_prefix = true) {
  const keys = [given].flat();
  const [first] = keys;
  return first !== undefined && keys.length === 1
    ? removeItem(first, add_prefix)
    : removeItems(keys, add_prefix);
}

/** Removes the app's own and the persisted entries; with false, those of every owner. */
function removeAllItems(add_prefix = true) {
  return withHeal({ op: 'removeAllItems', add_prefix }, async () =>
    removeStored(await listStored(add_prefix)),
  );
}

/** The device's key-value store, with the app's prefix on the keys and JSON for the values. */
export const LocalStorage = {
  ...keyValue,
  read,
  getItem,
  getItems,
  getAllItems,
  write,
  setItem,
  addItem: setItem,
  setItems,
  remove,
  removeItem,
  removeItems,
  removeAllItems,
  removeAll: removeAllItems,
  clear: removeAllItems,
  destroy: () => withHeal({ op: 'destroy' }, () => keyValue.clear()),
  addPrefix,
  stripPrefix,
};
