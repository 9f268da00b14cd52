import { attempt } from 'es-toolkit';
import { isRecord, isString } from './typeTests';

/** A record that is kept as JSON text or as itself. What cannot be read counts as nothing. */
export function readRecord<Stored extends object>(value?: Stored | string | null) {
  const [, record] = attempt((): unknown => (isString(value) ? JSON.parse(value) : value));
  return isRecord(record) ? (record as Stored) : null;
}
