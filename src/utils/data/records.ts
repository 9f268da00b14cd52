/*
 * Reshapes records: entries into lists, props or selector options, trees into flat tables by id,
 * and nested data into the ids it holds. `mapObject` is the shared loop over entries for the props
 * and options helpers. `convertArrayToIdBased` writes to the items it receives, while the other
 * conversions build new records or lists.
 */
import { camelCase } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';
import { cloneObj } from './clone';
import type { Id } from './ids';
import type { Falsy } from './lists';
import { type AnyRecord, isArray, isObject } from './typeTests';

/** A key from outside must pass this before it is assigned, or it could reach a prototype. */
export const isSafeKey = (key: string) => key !== '__proto__' && key !== 'constructor' && key !== 'prototype';

export function mapObject<T>(record: Record<string, T>): { k: string; v: T }[];
export function mapObject<T, Result>(
  record: Record<string, T>,
  map: (value: T, key: string) => Result,
): Result[];
/**
 * The callback takes the value first and the key second. Without one, `{a: 1}` gives `[{k: 'a', v:
 * 1}]`.
 */
export function mapObject<T>(record: Record<string, T>, map = (v: T, k: string): unknown => ({ k, v })) {
  return Object.entries(record).map(([key, value]) => map(value, key));
}

/** Keys in camel case. A key that names a component, such as `Icon`, stays. */
export function mapToProps(record: unknown): AnyRecord {
  if (!isObject(record)) return {};
  const propName = (key: string) => {
    // The inserted space makes a letter after a digit start a new word: `col2width` becomes
    // `col2Width`. A single capital letter fails the component test and is converted too.
    if (!/^[A-Z][A-Za-z\d]+$/.test(key)) return camelCase(key.replace(/(\d)([a-z])/gi, '$1 $2'));
    Logger.log('mapToProps:', key);
    return key;
  };
  // When two keys end in the same name, such as `user_id` and `userId`, the later entry wins.
  return Object.fromEntries(mapObject(record, (value, key) => [propName(key), value]));
}

/**
 * Lists are opened one level deep and falsy names skipped: `('a', null, ['b', false])` gives `{a:
 * true, b: true}`.
 */
export function arrayToPropsIsset(
  ...names: (string | Falsy | readonly (string | Falsy)[])[]
): Record<string, true> {
  return Object.fromEntries(names.flat().flatMap((name) => (name ? [[name, true]] : [])));
}

/** A record's entries as options of a selector. */
export function valsToKeyNameArr<Key extends string = 'key', Name extends string = 'name'>(
  record: object,
  keyName?: Key,
  nameName?: Name,
  valueAsKey?: boolean,
): Record<Key | Name, string>[];
export function valsToKeyNameArr(
  record: unknown,
  keyName = 'key',
  nameName = 'name',
  valueAsKey = false,
): unknown {
  // A value that is not an object is logged and handed back as it came, so the result is not sure
  // to be a list.
  if (!isObject(record)) {
    Logger.error('obj is not an object', { obj: record });
    return record;
  }
  // `{1: 'Red'}` gives `{key: '1', name: 'Red'}`, or `{key: 'Red', name: 'Red'}` with
  // `valueAsKey`.
  return mapObject(record, (value, key) => ({
    [keyName]: valueAsKey ? String(value) : key,
    [nameName]: String(value),
  }));
}

/**
 * Links are ids, not nodes, so a relative is looked up in the table. A null parent marks the top
 * level.
 */
export type TreeNode<T> = T & { parent: Id | null; children?: Id[] };

/** Files the items of a tree by id. The items themselves gain `parent` and, with a key, `children` ids. */
export function convertArrayToIdBased<T extends { id: Id }>(
  list: readonly T[] | null | undefined,
  childrenKey?: keyof T,
  result: Record<string, TreeNode<T>> = {},
  parent: Id | null = null,
): Record<string, TreeNode<T>> {
  if (!isArray(list)) return result;
  // With the key `kids`, `[{id: 1, kids: [{id: 2}]}]` files 1 with children `[2]` and 2 with
  // parent 1 and children `[]`. If an id occurs twice, the later item takes its place in the
  // table.
  for (const item of list as T[]) {
    const node = Object.assign(item, { parent });
    if (isSafeKey(String(item.id))) result[item.id] = node;
    if (childrenKey === undefined) continue;
    // Read before `children` is assigned below: when the key is itself `children`, the ids replace
    // the nested items.
    const below = item[childrenKey];
    const children: T[] = Array.isArray(below) ? below : [];
    // The same `result` goes down the recursion, which keeps the table flat.
    convertArrayToIdBased(children, childrenKey, result, item.id);
    Object.assign(item, { children: children.map(({ id }) => id) });
  }
  return result;
}

/**
 * Compares by identity and gives the first match, or undefined when there is none.
 */
export function getKeyByValue<T extends object>(record: T, value: unknown): (keyof T & string) | undefined {
  return Object.entries(record).find(([, entry]) => entry === value)?.[0] as (keyof T & string) | undefined;
}

function collectIds(value: unknown, found: AnyRecord[]) {
  if (!isObject(value)) return;
  for (const [key, entry] of Object.entries(value)) {
    // A plain `id` does not match, since something must stand before `Id` or `_id`. The value
    // under a matching key is taken whole and not searched further.
    if (/(_id|\wId)$/.test(key)) found.push({ [key]: entry });
    else collectIds(entry, found);
  }
}

/** One record for each key such as `user_id` or `productId`, depth first. */
export function findIds(record: unknown, found: AnyRecord[] = []): AnyRecord[] {
  collectIds(cloneObj(record), found);
  return found;
}

/**
 * Undefined when the record holds no such key.
 */
export const findFirstId = (record: unknown) => findIds(record)[0];

/**
 * The keys set the length: surplus values are dropped, keys without a value get undefined, and a
 * repeated key keeps its last value.
 */
export function arrayCombine<T>(keys: readonly Id[], values: readonly T[]): Record<string, T | undefined> {
  return Object.fromEntries(keys.map((key, index) => [key, values[index]]));
}
