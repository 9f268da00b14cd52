/*
 * Tells whether two values match, and lists what changed between two records. `compareObjects`
 * walks both sides together, `simpleCompareBothProps` looks at one level of entries, and `diff`
 * descends where a deep comparison finds a change. Mind the direction of the answers:
 * `compareObjects` is true for a match, `simpleCompareBothProps` for a difference.
 */
import { isEqual } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';
import { cloneObj } from './clone';
import { JSON_stringify_OLD } from './json';
import { type AnyRecord, isObject } from './typeTests';

/** Equality by content, except that records without keys are equal only to themselves. */
export function compareObjects(a: unknown, b: unknown): boolean {
  if (a === b) return true;
  if (!isObject(a) || !isObject(b)) return false;
  const keys = Object.keys(a);
  // Dates and empty lists have no keys either, so two separate ones do not match.
  if (keys.length === 0 || keys.length !== Object.keys(b).length) return false;
  return keys.every((key) => compareObjects(a[key], b[key]));
}

export function compareObjectsArray(a: readonly unknown[], b: readonly unknown[]): boolean {
  return a.length === b.length && a.every((element, index) => compareObjects(element, b[index]));
}

const keysOfBoth = (a: object, b: object) => [...new Set([...Object.keys(a), ...Object.keys(b)])];

/**
 * Key order counts: `{a:1,b:2}` and `{b:2,a:1}` give different texts. A value that cannot be
 * written, such as one with a cycle, counts as different.
 */
function textsDiffer(a: unknown, b: unknown): boolean {
  try {
    return JSON_stringify_OLD(a) !== JSON_stringify_OLD(b);
  } catch {
    return true;
  }
}

/** True when the records DIFFER. Entries compare by identity, those under `deepKeys` by their JSON text. */
export function simpleCompareBothProps(
  a: unknown,
  b: unknown,
  deepKeys: readonly string[] = ['style'],
  verbose = false,
): boolean {
  // Two falsy values, such as null and 0, count as the same; a falsy one against a truthy one
  // differs.
  if (!a || !b) return Boolean(a) !== Boolean(b);
  const [left, right]: [AnyRecord, AnyRecord] = [Object(a), Object(b)];
  const keys = keysOfBoth(left, right);
  const differing = keys.find((key) => {
    if (left[key] === right[key]) return false;
    // Two separate `{top: 1}` objects are the same under `style`, but differ under a key outside
    // `deepKeys`.
    return (
      typeof left[key] !== typeof right[key] || !deepKeys.includes(key) || textsDiffer(left[key], right[key])
    );
  });
  if (verbose) {
    Logger.log('simpleCompareBothProps', keys);
    if (differing !== undefined) Logger.log({ [differing]: [left[differing], right[differing]] });
    Logger.bool(differing !== undefined);
  }
  return differing !== undefined;
}

export function simpleCompareBothClones(
  a: unknown,
  b: unknown,
  deepKeys?: readonly string[],
  verbose?: boolean,
) {
  // Leaving out `deepKeys` passes undefined on, so the default `['style']` still applies.
  return simpleCompareBothProps(cloneObj(a), cloneObj(b), deepKeys, verbose);
}

const hasMembers = (value: unknown): value is AnyRecord => isObject(value) && !(value instanceof Date);

/** The members that changed, with their new values, at every depth. A removed member is `undefined`. */
export function diff(before: object | null | undefined, after: object | null | undefined): AnyRecord {
  const [old, next]: [AnyRecord, AnyRecord] = [{ ...before }, { ...after }];
  const changed = keysOfBoth(old, next).filter((key) => !isEqual(old[key], next[key]));
  return Object.fromEntries(
    changed.map((key) => {
      // From `{a:{x:1,y:2}, b:1}` to `{a:{x:1,y:3}}` gives `{a:{y:3}, b:undefined}`. Changed lists
      // give a record by index: `[1,2]` to `[1,3]` is `{1:3}`. Dates are taken whole, as they have
      // no keys to descend into.
      const [from, to] = [old[key], next[key]];
      return [key, hasMembers(from) && hasMembers(to) ? diff(from, to) : to];
    }),
  );
}
