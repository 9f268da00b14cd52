import type { Id } from '@/utils/data/ids';

export type CallContext = {
  /** The final key, with id and postfix. */
  endpoint: string;
  type?: string;
  id?: Id;
  postfix?: string;
  keys?: string | readonly string[];
  params?: unknown;
};

/** Gets the failure as the API client gave it: a translation key or the server's text. */
export type ErrorCallback = (error: string, passOn: boolean, context: CallContext) => unknown;

/**
 * What to do with a failure:
 * - nothing, or false: show it as a toast and resolve to `undefined`;
 * - a callback: hand it over and resolve to `undefined`, or reject with what the callback throws;
 * - true: reject with the readable text.
 */
export type OnError = ErrorCallback | boolean | undefined;

export type Rethrowing = (error: string, passOn: boolean, context: CallContext) => never;

/**
 * What a call resolves to. Success is never `undefined`, so `undefined` always means a failure that has been
 * handled; where failures reject (true, or `throws`) there is no such case to check.
 */
export type Outcome<Result, Handler> = [Handler] extends [true | Rethrowing] ? Result : Result | undefined;
