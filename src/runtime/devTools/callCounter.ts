/*
 * Swaps the methods of the logger or the console for wrappers that count each call, show a toast
 * now and then and pass the call on. __init saves the originals in a map and puts the wrappers in
 * place, and __abort puts the originals back. Too many calls set off that abort by themselves.
 */
import { _alert } from '@/runtime/toast';
import { Logger } from '@/utils/log/logger';

const TOAST_EVERY_CALLS = 100;
const TOAST_EVERY_CALLS_OF_ONE = 20;
const MOST_CALLS = 10_000;
const MOST_ERRORS = 50;

const targets = { Logger, console };
type TargetName = keyof typeof targets;
type Operation = (...args: unknown[]) => unknown;

const __config = {
  count: 0,
  counts: {} as Record<string, number>,
  catched_errors: 0,
  excludes: ['clog', 'debug'],
  ignore: /^(Translation for |Trying get default lang)/,
};

/** The operations that counting wrappers stand in for. */
const __objs = new Map<TargetName, Record<string, Operation>>();

/**
 * A class instance keeps its methods on its prototype, where Object.keys does not see them, so one
 * level up is read as well. A plain object's parent is skipped.
 */
function operationsOf(target: object): Record<string, Operation> {
  const parent: object | null = Object.getPrototypeOf(target);
  const inherited = parent && parent !== Object.prototype ? Object.getOwnPropertyNames(parent) : [];
  return Object.fromEntries(
    [...Object.keys(target), ...inherited]
      .filter((name) => name !== 'constructor' && !name.startsWith('_') && !__config.excludes.includes(name))
      .map((name) => [name, Reflect.get(target, name)])
      .filter(([, member]) => typeof member === 'function'),
  );
}

function count(targetName: TargetName, name: string, firstArgument: unknown) {
  const total = ++__config.count;
  const own = (__config.counts[name] ?? 0) + 1;
  __config.counts[name] = own;

  const text = String(firstArgument);
  // Due on calls 1, 101, 201 of the total, and on calls 1, 21, 41 of one operation.
  const isDue = total % TOAST_EVERY_CALLS === 1 || own % TOAST_EVERY_CALLS_OF_ONE === 1;
  if (isDue && !__config.ignore.test(text)) {
    _alert.translated(
      `${targetName}.${name}(...args)\ncount: ${total}, count(${name}): ${own}\n---\n${text}`,
      'long',
    );
  }
  if (total > MOST_CALLS) __abort(targetName);
}

function restore(targetName: TargetName) {
  Object.assign(targets[targetName], __objs.get(targetName));
  __objs.delete(targetName);
}

function __init(targetName: TargetName) {
  // Puts back the originals of an earlier run, or the new wrappers would wrap the old ones and
  // count twice. On a first run nothing is saved and this changes nothing.
  restore(targetName);
  const target = targets[targetName];
  const operations = operationsOf(target);
  __objs.set(targetName, operations);
  __config.count = 0;
  __config.catched_errors = 0;

  for (const [name, operation] of Object.entries(operations)) {
    __config.counts[name] = 0;
    Reflect.set(target, name, (...args: unknown[]) => {
      try {
        count(targetName, name, args[0]);
        return operation.apply(target, args);
      } catch {
        if (++__config.catched_errors < MOST_ERRORS) __abort(targetName);
        return undefined;
      }
    });
  }
}

function __abort(targetName: TargetName) {
  // Restored before the alert, so that whatever the alert logs is no longer counted.
  restore(targetName);
  _alert.alert(`${targetName} aborted (${__config.count})`);
}

/** Counts the calls of the logger or the console and reports them in toasts, to find what floods them. */
export const DL = { __config, __objs, __init, __abort };
