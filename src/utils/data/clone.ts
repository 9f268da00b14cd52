import { Logger } from '@/utils/log/logger';
import {
  getObjectWithDescriptors,
  type Replacer,
  stringifyMarkingCycles,
  stringifyReplacerWithDescriptors,
  stringifyReplacerWithDescriptorsAndFunctions,
} from './json';
import { isObject } from './typeTests';

/**
 * A copy through JSON text, typed for plain data: functions vanish, dates become texts, elements their
 * labels and cycles a marker. A value that cannot be written gives an empty record.
 */
export function cloneObj<T>(value: T, quiet = false, replacer?: Replacer): T {
  if (!isObject(value)) return value;
  try {
    return JSON.parse(stringifyMarkingCycles(value, replacer));
  } catch (error) {
    if (!quiet) {
      Logger.warn(`cloneObj() WARN: ${error}.\nParse error of object:\n Logger.oldDumpObj(obj) - prevented`);
    }
    return {} as T;
  }
}

/** Also copies hidden properties, with getters read into plain values. */
export function fullClone<T>(value: T, quiet = false): T {
  return cloneObj(value, quiet, stringifyReplacerWithDescriptors);
}

export { fullClone as cloneObjectWithDescriptors };

/** As `fullClone`, with functions kept as texts; for showing a component's properties. */
export function cloneProps(value: unknown, quiet = false): unknown {
  return cloneObj(value, quiet, stringifyReplacerWithDescriptorsAndFunctions);
}

export function cloneWithout<T extends object, Key extends string = never>(
  record: T,
  keys: readonly Key[] = [],
  withDescriptors = false,
): Omit<T, Key> {
  const dropped = new Set<string>(keys);
  const entries = Object.entries((withDescriptors ? getObjectWithDescriptors(record) : record) ?? {});
  return Object.fromEntries(entries.filter(([key]) => !dropped.has(key))) as Omit<T, Key>;
}
