import { camelCase } from 'es-toolkit';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';

const UPPER_CAMEL_CASE = /^[A-Z][A-Za-z\d]+$/;

/** Parameters as a screen gets them. React keeps `key` for itself, so it arrives as `paramsKey`. */
export function toProps(params: unknown): AnyRecord {
  const record = Array.isArray(params) ? params[0] : params;
  if (!isRecord(record)) return {};

  const entries = Object.entries(record).map(([name, value]) => [
    UPPER_CAMEL_CASE.test(name) ? name : camelCase(name),
    value,
  ]);
  const { key, ...props } = Object.fromEntries(entries);
  return key ? { ...props, paramsKey: key } : props;
}
