import { type Replacer, stringifyMarkingCycles } from '@/utils/data/json';
import { isFunction, isString } from '@/utils/data/typeTests';
import { redactingReplacer } from '@/utils/secrets/redact';

export type LogEntry = {
  tm: Date;
  /** An empty list when the arguments were too long, an empty record when they could not be copied. */
  args: unknown[] | Record<string, never>;
};

export const MAX_LOG_ENTRIES = 500;
const MAX_ARGS_LENGTH = 1000;

export const all_logs: LogEntry[] = [];

/** Appends and drops the oldest entries beyond the bound. Returns the new length. */
export function pushBounded<T>(list: T[], entry: T, bound = MAX_LOG_ENTRIES): number {
  list.push(entry);
  if (list.length > bound) list.splice(0, list.length - bound);
  return list.length;
}

function copyArgs(args: readonly unknown[]): LogEntry['args'] {
  // The walk stops once the text is sure to be too long, so that logging a large answer costs little.
  let leastLength = 0;
  const replacer: Replacer = (key, original) => {
    if (leastLength > MAX_ARGS_LENGTH) return undefined;
    const value = redactingReplacer(key, original);
    if (isString(value)) leastLength += value.length;
    else if (value !== undefined && !isFunction(value)) leastLength += 1;
    return value;
  };
  try {
    const text = stringifyMarkingCycles(args, replacer);
    return Math.max(leastLength, text.length) > MAX_ARGS_LENGTH ? [] : JSON.parse(text);
  } catch {
    return {};
  }
}

/** The one way into `all_logs`. Keeps a redacted copy of `args` alone, and returns the list's length. */
export function appendLog({ args }: { args: readonly unknown[]; source?: string }): number {
  return pushBounded(all_logs, { tm: new Date(), args: copyArgs(args) });
}
