import { chunk, isEqual as isDeepEqual } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';
import { randomToken } from '@/utils/secrets/tokens';
import { convertToType } from './conversions';
import { isString } from './typeTests';

export type Falsy = false | 0 | '' | null | undefined;
type Collection<T> = readonly T[] | Record<string, T>;

export const last = <T>(list: readonly T[]) => list.at(-1);
export const mapToString = (list: readonly unknown[]) => list.map(String);
export const mapToNumber = (list: readonly unknown[]) => list.map(Number);

/** Each item's entry under the key, in the kind of the sample. A missing item makes it convert the items. */
export function mapTo<T, Key extends keyof T>(items: Collection<T>, key: Key): T[Key][];
export function mapTo<T>(items: Collection<T>, key: keyof T, sample: string): string[];
export function mapTo<T>(items: Collection<T>, key: keyof T, sample: number): number[];
export function mapTo<T>(items: Collection<T>, key: keyof T, sample: boolean): boolean[];
export function mapTo<T>(items: Collection<T>, key: keyof T, sample?: unknown): unknown[] {
  const list: T[] = Object.values(items);
  try {
    return list.map((item) => convertToType(item[key], sample));
  } catch (error) {
    Logger.error(error);
    return list.map((item) => convertToType(item, sample));
  }
}

/** In place. Items with equal entries keep their order. */
export function sortBy<T>(list: T[], key: keyof T, descending = false): T[] {
  const direction = descending ? -1 : 1;
  return list.sort((a, b) => direction * (Number(a[key] > b[key]) - Number(a[key] < b[key])));
}

export const sortNums = (a: number, b: number) => (a > b ? 1 : -1);

export function repeat<T>(list: readonly T[], count: number): T[] {
  return Array.from({ length: count }, () => list).flat();
}

type Predicate<T> = (item: T, index: number, list: readonly T[]) => unknown;

/** Without a predicate, the truthy items. */
export function filtered<T>(list: readonly (T | Falsy)[]): T[];
export function filtered<T>(list: readonly T[], predicate: Predicate<T>): T[];
export function filtered<T>(list: readonly T[], predicate: Predicate<T> = Boolean): T[] {
  return list.filter(predicate);
}

/** The same items by content, whatever their order and repetition. */
export function isEqual(a: readonly unknown[], b: readonly unknown[]): boolean {
  const within = (list: readonly unknown[]) => (item: unknown) =>
    list.some((other) => isDeepEqual(item, other));
  return a.every(within(b)) && b.every(within(a));
}

/** A filter that keeps the first of equal items; given a key alone, it makes one that compares by that key. */
export function uniqueArrayFilter(key: string): Predicate<object>;
export function uniqueArrayFilter(value: unknown, index: number, list: readonly unknown[]): boolean;
export function uniqueArrayFilter(value: unknown, index?: number, list?: readonly unknown[]) {
  if (list || !isString(value)) return list?.indexOf(value) === index;
  const entry = (item: object): unknown => Reflect.get(item, value);
  const byKey: Predicate<object> = (item, at, all) =>
    all.findIndex((other) => entry(other) === entry(item)) === at;
  return byKey;
}
uniqueArrayFilter.toString = () =>
  "USAGE:\nlist.filter(uniqueArrayFilter);\nOR:\nlist.filter(uniqueArrayFilter('propName'))";

/** One item per text form: whole numbers first and ascending, then the others as they came. */
export function getUniqueArrayElems<T>(list: readonly T[]): T[] {
  return Object.values(Object.fromEntries(list.map((item) => [String(item), item])));
}

export function chunkArray<T>(list: readonly T[], size: number): T[][] {
  return chunk(list, Math.max(1, Math.floor(size) || 1));
}

/** An index beyond the end starts again from the first item. */
export function getItemForIndex<T>(index: number, ...items: T[]): T | undefined {
  return items[index % items.length];
}

export type ProductPlaceholder = { temp_id: string };

/** What a product list shows while it loads. */
export function getEmptyProdsArray(count: number): ProductPlaceholder[] {
  return Array.from({ length: count }, () => ({ temp_id: randomToken() }));
}
