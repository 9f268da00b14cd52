import { parseJson } from './json';
import { isRecord, isString } from './typeTests';

/** A record that is kept as JSON text or as itself. What cannot be read counts as nothing. */
export function readRecord<Stored extends object>(value?: Stored | string | null) {
  const record = isString(value) ? parseJson(value) : value;
  return isRecord(record) ? (record as Stored) : null;
}
