import { cloneDeep } from 'es-toolkit';
import { isSafeKey } from '@/utils/data/records';
import type { TranslationTable, TranslationValue } from './tables/types';

export type Leaf = string | number | boolean | null;
/** A table as one entry per dotted key, with list positions as numeric segments. */
export type FlatTable = Record<string, Leaf>;

type Container = TranslationTable | TranslationValue[];

/** Longer numbers are names, such as the status in "api.error.404". */
const LIST_POSITION = /^\d{1,2}$/;

const isContainer = (value: unknown): value is Container => typeof value === 'object' && value !== null;

const isLeaf = (value: unknown): value is Leaf =>
  value === null || ['string', 'number', 'boolean'].includes(typeof value);

/** An entry of a record or a position of a list; never something inherited. */
export function entryOf(node: TranslationValue | undefined, name: string): TranslationValue | undefined {
  if (!isContainer(node) || !Object.prototype.propertyIsEnumerable.call(node, name)) return undefined;
  return Reflect.get(node, name);
}

/** Takes a nested, a flat or a mixed table. */
export function flattenTable(table: object): FlatTable {
  const flat: FlatTable = {};
  const visit = (node: object, prefix: string) => {
    for (const [name, value] of Object.entries(node)) {
      if (!name.split('.').every(isSafeKey)) continue;
      if (isContainer(value)) visit(value, `${prefix}${name}.`);
      else if (isLeaf(value)) flat[prefix + name] = value;
    }
  };
  visit(table, '');
  return flat;
}

function place(node: Container, [name = '', ...rest]: string[], leaf: Leaf) {
  const [next] = rest;
  if (next === undefined) {
    Reflect.set(node, name, leaf);
    return;
  }
  const existing = entryOf(node, name);
  const fresh = LIST_POSITION.test(next) ? [] : {};
  const child = isContainer(existing) ? existing : fresh;
  Reflect.set(node, name, child);
  place(child, rest, leaf);
}

/** A copy of the table with the flat one laid over it: records merge by name and lists by position. */
export function mergeIntoTable(table: TranslationTable, flat: FlatTable): TranslationTable {
  const merged = cloneDeep(table);
  for (const [key, leaf] of Object.entries(flat)) place(merged, key.split('.'), leaf);
  return merged;
}
