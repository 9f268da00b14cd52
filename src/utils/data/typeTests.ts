export type AnyRecord = Record<string, unknown>;
export type AnyFunction = (...args: unknown[]) => unknown;

/** Lists count as records unless `countLists` is false. */
export function isObject(value: unknown, countLists = true): value is AnyRecord {
  return typeof value === 'object' && value !== null && (countLists || !Array.isArray(value));
}

export const isRecord = (value: unknown): value is AnyRecord => isObject(value, false);
export const isNull = (value: unknown): value is null => value === null;
export const isFunction = (value: unknown): value is AnyFunction => typeof value === 'function';
export const isBoolean = (value: unknown): value is boolean => typeof value === 'boolean';
export const isNumber = (value: unknown): value is number => typeof value === 'number';
export const isString = (value: unknown): value is string => typeof value === 'string';
export const isArray = (value: unknown): value is unknown[] => Array.isArray(value);
export const isFalse = (value: unknown): value is false => value === false;
export const isInteger = (value: unknown) => isNumber(value) && Math.round(value) === value;

/** True when the value reads the same as a number: 12 and "12", but not "12.0" or "". */
export function isNumeric(value: unknown): boolean {
  try {
    return String(value) === String(Number(value));
  } catch {
    return false;
  }
}

/** Null is a set value. With a key, tests that entry of a record. */
export function isset<T>(value: T): value is Exclude<T, undefined>;
export function isset(value: unknown, key: string | number): boolean;
export function isset(value: unknown, key?: string | number): boolean {
  if (key === undefined) return value !== undefined;
  try {
    return isObject(value) && value[key] !== undefined;
  } catch {
    return false;
  }
}
isset.toString = () => "USAGE:\nisset(myVar);\nOR:\nisset(myObj, 'propName')";

/** Missing, null, not-a-number or a list without elements. The empty text and `{}` are not `empty`. */
export function empty(value: unknown): boolean {
  if (isArray(value)) return value.length === 0;
  return value === undefined || value === null || Number.isNaN(value);
}

/** As `empty`, and also a record without keys and a text that is empty or that the validator rejects. */
export function isEmpty(value: unknown, validator?: (text: string) => unknown): boolean {
  if (isRecord(value)) return Object.keys(value).length === 0;
  if (isString(value)) return validator ? !validator(value) : value === '';
  return empty(value);
}

export function getType(value: unknown, nullAsNULL = false) {
  if (isArray(value)) return 'array';
  return value === null && nullAsNULL ? 'NULL' : typeof value;
}

export {
  isArray as isArr,
  isBoolean as isBool,
  isFunction as isFun,
  isInteger as isInt,
  isNumber as isNum,
  isObject as isObj,
  isString as isStr,
  isset as isDefined,
};
