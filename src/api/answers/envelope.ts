import { asArray } from '@/utils/data/conversions';
import { type AnyRecord, isObject } from '@/utils/data/typeTests';
import { messageOf } from '@/utils/text/errorText';

/** Runs a transform. A failure gives only `warning`: the answer's warnings and the failure's text. */
export function withWarnings(given: unknown, transform: (answer: AnyRecord) => object) {
  const { warning, debug: _debug, ...answer }: AnyRecord = isObject(given) ? given : {};
  try {
    const result: AnyRecord = { ...transform(answer) };
    return { ok: true, answer: warning === undefined ? result : { ...result, warning } };
  } catch (failure) {
    const result: AnyRecord = { warning: [...asArray(warning ?? []), messageOf(failure)] };
    return { ok: false, answer: result };
  }
}
