/*
 * Turns a failed call into a log entry and a toast, a rejection, or a call to the caller's own
 * handler. `handleFailure` chooses between them and falls back on `standardCatch`; whatever a
 * handler returns is dropped, but what it throws gets through.
 */
import { toast } from '@/runtime/toast';
import { isString } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';
import type { CallContext, OnError } from './outcome';
import { parseErrorMessage } from './parseErrorMessage';
import { appendToastLog, redactParams } from './toastLogs';

/** The server's "invalid country", which has a screen of its own. */
const INVALID_COUNTRY = 'Niepoprawny kraj';

export function failureText(failure: unknown): string {
  if (isString(failure)) return failure;
  Logger.error('A call failed with something other than a text', failure);
  return 'api.error.unknown_error';
}

export function logFailure(kind: string, error: string, context?: CallContext, more?: object) {
  const params = redactParams(context?.params);
  // `params` comes after the spread context so that the redacted copy replaces the raw one.
  appendToastLog(kind, { msg: parseErrorMessage(error), raw_error: error, ...context, params, ...more });
}

/** The default handler: shows the readable text as a toast, or throws it when it is to be passed on. */
export function standardCatch(failure: unknown, passOn = false, context?: CallContext): undefined {
  const error = failureText(failure);
  const text = parseErrorMessage(error);
  // Leaves before the log and the toast, so reporting falls to whoever catches the text.
  if (passOn) throw text;
  logFailure('request_error_standardCatch', error, context, { return_exception: passOn, t: typeof error });
  if (text !== INVALID_COUNTRY) toast(text);
}

export function handleFailure(
  error: string,
  context: CallContext,
  on_error: OnError,
  return_exception?: OnError,
): undefined {
  const callback = [on_error, return_exception].find((handler) => typeof handler === 'function');
  // For the flag `return_exception` outranks `on_error`; for the callback it is the reverse.
  const passOn = [return_exception, on_error].find((handler) => typeof handler === 'boolean') ?? false;
  (callback ?? standardCatch)(error, passOn, context);
}
