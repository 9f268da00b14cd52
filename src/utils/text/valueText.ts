/*
 * Writes values as short readable texts for messages. One path lists the entries of a single
 * record. The other serves the two-level form and the argument list through a pair of functions
 * that call each other: one writes braces and entries and counts depth, the other writes
 * everything else and hands a filled array back to the first.
 */
import { isArray, isFunction, isObject, isString } from '@/utils/data/typeTests';
import { stringMaxLen } from './text';

const MAX_TEXT_LENGTH = 250;
const MAX_INNER_ENTRY_LENGTH = 30;

export function objToValueString(record: object, separator = ', ', equals = ' = ', full = false): string {
  const shown = (value: unknown) =>
    !full && (isFunction(value) || isObject(value)) ? `[${typeof value}]` : String(value);
  return Object.entries(record)
    .map(([key, value]) => `${key}${equals}${shown(value)}`)
    .join(separator);
}

function argumentText(value: unknown, enclosing: unknown[]): string {
  if (isFunction(value)) return 'func()';
  // An array starts again at depth 0, so depth alone would not end an array that contains itself.
  // The enclosing values do: an array already being written falls through to '[]'. Filled arrays
  // come out keyed by index, [1, 'a'] as {0: 1, 1: 'a'}.
  if (isArray(value) && value.length > 0 && !enclosing.includes(value)) return shortText(value, 0, enclosing);
  if (isObject(value)) return '[]';
  return isString(value) ? `'${value}'` : String(value);
}

function shortText(value: unknown, depth: number, enclosing: unknown[]): string {
  if (depth > 1 || !isObject(value)) return argumentText(value, enclosing);
  let text = '{';
  for (const [index, [key, entry]] of Object.entries(value).entries()) {
    // Tested before an entry is added, so the result can run past the limit by one entry and the
    // closing mark.
    if (text.length >= MAX_TEXT_LENGTH) return `${text}, {...}}`;
    const inner = shortText(entry, depth + 1, [...enclosing, value]);
    text += `${index > 0 ? ', ' : ''}${key}: ${depth > 0 ? stringMaxLen(inner, MAX_INNER_ENTRY_LENGTH) : inner}`;
  }
  return `${text}}`;
}

/** Two levels of a value on one short line. */
export const JSONShortString = (value: unknown, depth = 0) => shortText(value, depth, []);

/** The values written as an argument list. */
export function showAsFuncParams(values: readonly unknown[]): string {
  return values.map((value) => argumentText(value, [])).join(', ');
}
