/*
 * Turns the outcome of a call into the data its caller asked for, or throws. Unsent and unanswered
 * calls fail first, then empty answers, then answers with an error. An error may name a directive,
 * which is run and can lead to a repetition of the call.
 */
import { pick } from 'es-toolkit';
import { _ } from '@/i18n/translate';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';
import { API_ERRORS, directiveFailed, errorText } from './errors';
import type { AnswerRecord, CallRequest, DirectiveOutcome, Outcome } from './types';

type RunDirective = (name: string) => Promise<DirectiveOutcome>;

type Context = {
  runDirective: RunDirective;
  /** Absent when the call is already a repetition. */
  repeat?: () => Promise<unknown>;
};

/**
 * One name gives the bare value, a list gives a record of those fields. A field that is present
 * but undefined passes the test, which is what `mayLack` provides for.
 */
function select(data: AnyRecord, keys: CallRequest['keys']) {
  if (keys === undefined) return data;
  const names = typeof keys === 'string' ? [keys] : keys;
  if (!names.every((name) => Object.hasOwn(data, name))) throw API_ERRORS.unexpectedResponse;
  return typeof keys === 'string' ? data[keys] : pick(data, keys);
}

async function failureWithoutData({ status, error, responseText }: AnswerRecord, runDirective: RunDirective) {
  if (error && responseText) {
    if (!/user does not exist/i.test(responseText)) return API_ERRORS.emptyData;
    // The token is refreshed only if the logout directive gave true.
    if (await runDirective('logout')) await runDirective('token.refresh');
    return API_ERRORS.unauthorizedUser;
  }
  if (status !== 401) return API_ERRORS.emptyData;
  await runDirective('logout');
  return API_ERRORS.unauthorizedUser;
}

/** Gives the data that the caller asked for, or fails with a text. */
export async function interpret(
  outcome: Outcome,
  { key, keys }: CallRequest,
  { runDirective, repeat }: Context,
) {
  if (typeof outcome === 'string') throw outcome;
  if (!outcome) throw API_ERRORS.invalidResponse;
  const { status = 0, data } = outcome;
  // An outcome without a status counts as 0 and fails here too.
  if (status <= 0) throw outcome.error ? errorText(outcome.error) : _(API_ERRORS.unknownError);
  if (!isRecord(data) || Object.keys(data).length === 0)
    throw await failureWithoutData(outcome, runDirective);

  const error = data.error || outcome.error;
  if (!error) return select(data, keys);
  if (!data.directive) throw errorText(error);

  const directive = String(data.directive);
  // The directive runs even when `repeat` is absent, but the call then fails, so a repeated call
  // cannot repeat itself again.
  if ((await runDirective(`${key}.${directive}`)) && repeat) return repeat();
  throw directiveFailed(key, directive);
}
