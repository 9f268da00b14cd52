/*
 * Brings loose values into an expected shape: a list, a text, a record, or the type of a sample.
 * Most helpers return a result and leave the input alone, but `booleansToInteger` and `autoUnset`
 * change the record they are given and return that same record.
 */
import { isEmptyArray } from './emptyList';
import { type AnyRecord, empty, isArray, isBoolean, isObject, isRecord, isString } from './typeTests';

/** Unlike `??`, lets null through. */
export function getVar<T, Fallback>(value: T | undefined, fallback: Fallback): T | Fallback {
  return value === undefined ? fallback : value;
}

/**
 * Undefined gives an empty list, while null gives `[null]`. A list comes back as itself, not as a
 * copy.
 */
export function asArray<T>(value: T | readonly T[] = []): T[] {
  return (Array.isArray(value) ? value : [value]) as T[];
}

/**
 * Undefined gives the empty text, null gives "null". Inside a list, `join` writes both as blanks.
 */
export function asString(value: unknown = '', separator = ', '): string {
  return isArray(value) ? value.join(separator) : String(value);
}

/** Anything but a record reads as an empty one. */
export const recordOf = (value: unknown): AnyRecord => (isRecord(value) ? value : {});

export const textOf = (value: unknown) => (isString(value) ? value : undefined);

type Nested<T> = T | readonly Nested<T>[];

/**
 * Follows first elements down: `[[3, 4], 5]` gives 3, and an empty list gives undefined.
 */
export function sureNotArray<T>(value: Nested<T>): T | undefined {
  return Array.isArray(value) ? sureNotArray<T>(value[0]) : (value as T);
}

export function convertToType(value: unknown, sample: string): string;
export function convertToType(value: unknown, sample: number): number;
export function convertToType(value: unknown, sample: boolean): boolean;
export function convertToType(value: unknown, sample?: unknown): unknown;
/**
 * The sample counts by its type alone, so 0 and 7 both ask for a number. Other samples, or none,
 * leave the value as it is.
 */
export function convertToType(value: unknown, sample?: unknown): unknown {
  if (typeof sample === 'string') return String(value);
  if (typeof sample === 'number') return Number(value);
  return typeof sample === 'boolean' ? Boolean(value) : value;
}

/** In place. */
export function booleansToInteger<T>(record: T, deep = true): T {
  if (!isObject(record)) return record;
  for (const [key, value] of Object.entries(record)) {
    // `Reflect.set` reports failure by its return value, so a frozen record stays unchanged
    // without an exception.
    if (isBoolean(value)) Reflect.set(record, key, Number(value));
    else if (deep) booleansToInteger(value);
  }
  return record;
}

export type StringTree = { [key: string]: string | StringTree };

/**
 * Undefined entries are dropped, null becomes "null", and a list becomes a record by index:
 * `{a:[1,null]}` gives `{a:{0:'1',1:'null'}}`.
 */
export function forceStringVals(record: object): StringTree {
  const entries = Object.entries(record).filter(([, value]) => value !== undefined);
  return Object.fromEntries(
    entries.map(([key, value]) => [key, isObject(value) ? forceStringVals(value) : String(value)]),
  );
}

/** Removes missing entries in place; when strict, also null, not-a-number and empty lists. Lists keep holes. */
export function autoUnset<T>(record: T, strict = false, deep = true): T {
  if (!isObject(record)) return record;
  for (const [key, value] of Object.entries(record)) {
    // The strict test also removes the `[null]` marker, which `empty` alone would keep because it
    // has one element. A nested record that loses all its entries stays as `{}`.
    if (strict ? empty(value) || isEmptyArray(value) : value === undefined) delete record[key];
    else if (deep) autoUnset(value, strict);
  }
  return record;
}

/**
 * Gives the value itself at the last index and false elsewhere, so a falsy value looks the same as
 * "not last" in a condition.
 */
export function isLast<T>(list: unknown, index: number, value: T): T | false {
  return isArray(list) && index === list.length - 1 && value;
}
