/*
 * Renders values as text for the log: `dump` walks a structure recursively, `dump2` splits that
 * text into lines with spaces for tabs, and `buildPrettyMessage` frames such lines in a box as
 * wide as the longest one. The depth limit is also what ends the walk on a cyclic structure.
 */
import { isFunction, isObject } from '@/utils/data/typeTests';

function memberText(member: unknown): string {
  if (isFunction(member)) return '[function()]';
  return typeof member === 'symbol' ? '[Symbol]' : String(member);
}

/** The structure as indented lines. Lists show `budget` items at most; records show every member. */
export function dump(value: unknown, depth = 0, depthLimit = 2, budget = 10): string {
  if (depth > depthLimit) return `[${typeof value}]`;
  const lineBreak = `\n${'\t'.repeat(depth)}`;
  const isList = isObject(value) && Boolean(value.length);
  let remaining = budget;
  let text = lineBreak;
  for (const [key, member] of Object.entries(value ?? {})) {
    if (isList && remaining-- === 0) return `${text}[...]`;
    // A nested value gets what is left of the budget, not a fresh one: inside the third item of a
    // list that began with 10, a list shows 7 items at most.
    const shown = isObject(member) ? dump(member, depth + 1, depthLimit, remaining) : memberText(member);
    text += `${key}: ${shown}${lineBreak}`;
  }
  return text;
}

export function dump2(value: unknown, depthLimit?: number, budget?: number): string[] {
  if (!isObject(value)) return [`[${typeof value}]`, `    ${String(value)}`];
  return dump(value, 0, depthLimit, budget).replace(/\t/g, '    ').split('\n');
}

export function buildPrettyMessage(lines: readonly string[]): string {
  const width = Math.max(0, ...lines.map((line) => line.length));
  const rule = '─'.repeat(width + 2);
  return [`┌${rule}┐`, ...lines.map((line) => `│ ${line.padEnd(width)} │`), `└${rule}┘`].join('\n');
}
