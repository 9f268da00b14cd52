import { Component, isValidElement } from 'react';
import { isFunction, isObject, isRecord } from './typeTests';

export type Replacer = (key: string, value: unknown) => unknown;

/** Undefined for a text that is not JSON. */
export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const repeatMarker = (firstKey: string) => `<$circularRef> from ${firstKey}`;

function nameOf(type: unknown): string | undefined {
  if (!isFunction(type) && !isObject(type)) return undefined;
  return Reflect.get(type, 'displayName') || Reflect.get(type, 'name') || undefined;
}

function elementLabel(value: unknown): string | undefined {
  try {
    if (isValidElement(value)) return `<${nameOf(value.type) ?? 'Symbol()'}>`;
    if (value instanceof Component) return `<${nameOf(value.constructor) ?? 'Component'}>`;
    return undefined;
  } catch {
    return '<unknown(Error)>';
  }
}

/** A record with every own property, hidden ones included and getters read. Lists stay lists. */
export function getObjectWithDescriptors(value: unknown): unknown {
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.getOwnPropertyNames(value).map((name) => [name, value[name]]));
}

function functionText(fn: { name: string }): string {
  if (fn.name.startsWith('bound ')) return `${fn.name} ${fn}`;
  return fn.name ? `function ${fn.name}()` : String(fn);
}

export const stringifyReplacerAvoidingElements: Replacer = (_key, value) => elementLabel(value) ?? value;

export const stringifyReplacerWithDescriptors: Replacer = (_key, value) =>
  elementLabel(value) ?? getObjectWithDescriptors(value);

export const stringifyReplacerWithDescriptorsAndFunctions: Replacer = (key, value) =>
  isFunction(value) ? functionText(value).replace(/\s+/g, ' ') : stringifyReplacerWithDescriptors(key, value);

/** JSON text in which every object met a second time, in a cycle or not, is written as a marker. */
export function JSON_stringify(
  value: unknown,
  replacer: Replacer = stringifyReplacerAvoidingElements,
  indentation?: string | number,
): string {
  const firstKeys = new Map<object, string>();
  const markRepeats: Replacer = (key, original) => {
    const entry = replacer(key, original);
    if (!isObject(entry)) return entry;
    const firstKey = firstKeys.get(entry);
    if (firstKey !== undefined) return repeatMarker(firstKey);
    firstKeys.set(entry, key);
    return entry;
  };
  return JSON.stringify(value, markRepeats, indentation);
}

/** Writes shared objects in full, and throws on a cycle. */
export function JSON_stringify_OLD(value: unknown): string {
  return JSON.stringify(value, stringifyReplacerAvoidingElements);
}

/** JSON text in which only an object that contains itself is written as a marker. */
export function stringifyMarkingCycles(value: unknown, replacer = stringifyReplacerAvoidingElements): string {
  const ancestors: { key: string; original: unknown; written: unknown }[] = [];
  return JSON.stringify(value, function (this: unknown, key: string, original: unknown) {
    while (ancestors.length > 0 && ancestors.at(-1)?.written !== this) ancestors.pop();
    const written = replacer(key, original);
    if (!isObject(written)) return written;
    const repeated = ancestors.find((ancestor) => ancestor.original === original);
    if (repeated) return repeatMarker(repeated.key);
    ancestors.push({ key, original, written });
    return written;
  });
}

/** The same text whatever the order of the top-level keys; for comparing filter sets. */
export function sortedJsonString(record: unknown): string {
  if (!isObject(record)) return '{}';
  const keys = Object.keys(record).sort();
  return JSON_stringify(Object.fromEntries(keys.map((key) => [key, record[key]])));
}
