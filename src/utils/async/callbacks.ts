/*
 * Helpers for calling callbacks that may be absent, for containing failures and for turning
 * callback-style operations into promises. The optional calls test for a function first, so null,
 * undefined and false are accepted. Arguments pass through unchanged, and results come back only
 * where a helper returns them.
 */
import { noop } from 'es-toolkit';
import { isArray, isFunction } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';

type Optional<Args extends unknown[], Result = unknown> =
  ((...args: Args) => Result) | null | undefined | false;

/**
 * Makes throwing an expression, so it can be passed as a handler, as in `.then(throws)`.
 */
export function throws(error: unknown): never {
  throw error;
}

/** Calls the callback when there is one, and tells whether there was. */
export function if_callback<Args extends unknown[]>(callback: Optional<Args>, ...args: Args): boolean {
  if (typeof callback !== 'function') return false;
  callback(...args);
  return true;
}

/**
 * The fallback is a second function, not a value: it gets the same arguments and runs only when
 * the callback is no function. An error from either reaches the caller.
 */
export function callFuncWithReturn<Args extends unknown[], Result>(
  callback: Optional<Args, Result>,
  fallback?: Optional<Args, Result>,
  ...args: Args
): Result | undefined {
  const chosen = typeof callback === 'function' ? callback : fallback;
  return typeof chosen === 'function' ? chosen(...args) : undefined;
}

export function callFunction<Args extends unknown[]>(
  callback: Optional<Args>,
  fallback?: Optional<Args>,
  ...args: Args
) {
  callFuncWithReturn(callback, fallback, ...args);
}

export function funRequired<Args extends unknown[]>(callback: Optional<Args>, ...args: Args) {
  if (!if_callback(callback, ...args)) Logger.logStack('That function is required', 2, ['error'], 5);
}

/** Empties the list from the front, so a listener added on the way is called too. */
export function runListeners<Args extends unknown[]>(
  listeners: Optional<Args> | Optional<Args>[],
  ...args: Args
) {
  // An array is used itself, not copied, so the caller's list is empty afterwards and a second run
  // calls nothing.
  const waiting: unknown[] = isArray(listeners) ? listeners : [listeners];
  while (waiting.length > 0) {
    // Taken out before it is called: if a listener throws, it is already gone, while those behind
    // it stay in the list.
    const listener = waiting.shift();
    if (isFunction(listener)) listener(...args);
  }
}

/** Stands in for a component's method until its reference is set. */
export function notReferred(name: string, silent = false): (...args: unknown[]) => void {
  if (silent) return noop;
  return (...args) => {
    Logger.warn(`${name} is not properly referred`);
    Logger.log(...args);
  };
}

export function succAndErrCallbacks() {
  return [
    (...args: unknown[]) => Logger.clog.success('Callback success:', { args }),
    (...args: unknown[]) => Logger.clog.error('Callback error:', { args }),
  ] as const;
}

/**
 * Catches only what is thrown during the call. A promise that rejects later is returned as it is,
 * and its failure is left to the caller.
 */
export function withTryCatch<Args extends unknown[], Result>(operation: (...args: Args) => Result) {
  return (...args: Args): Result | undefined => {
    try {
      return operation(...args);
    } catch (error) {
      Logger.error(error);
      return undefined;
    }
  };
}

/** Starts the work at once. A failure, thrown or rejected, is dropped and gives the fallback. */
export async function quietly<T, Fallback = undefined>(work: () => T | Promise<T>, fallback?: Fallback) {
  try {
    // The `await` keeps a rejection inside this `try`; returning the bare promise would let it
    // pass the `catch`.
    return await work();
  } catch {
    return fallback as Fallback;
  }
}

export function doAsync<Args extends unknown[], Result>(
  operation: (
    ...args: [...Args, resolve: (value: Result) => void, reject: (error: unknown) => void]
  ) => unknown,
  ...args: Args
): Promise<Result> {
  // Only the first call of resolve or reject counts, and a throw before either rejects the
  // promise.
  return new Promise((resolve, reject) => operation(...args, resolve, reject));
}

export function getFromCallback<Args extends unknown[], Result>(
  operation: (...args: [...Args, resolve: (value: Result) => void]) => unknown,
  ...args: Args
): Promise<Result> {
  // The operation is handed no reject, so if it never calls back, the promise stays pending.
  return new Promise((resolve) => operation(...args, resolve));
}
