import { mapValues } from 'es-toolkit';
import { type AnyRecord, isArray, isRecord } from '@/utils/data/typeTests';
import { pushBounded } from '@/utils/log/buffer';
import { REDACTED, redact } from '@/utils/secrets/redact';

/** Failed requests and push traces, for the developer screens. */
export const toast_logs: AnyRecord[] = [];

/** In requests these plain names hold a gift card's number and the secret of a password reset. */
const SECRET_PARAMS = ['number', 'hash'];

function maskParams(value: unknown): unknown {
  if (value instanceof FormData) return REDACTED;
  if (isArray(value)) return value.map(maskParams);
  if (!isRecord(value)) return value;
  return mapValues(value, (member, key) => (SECRET_PARAMS.includes(key) ? REDACTED : maskParams(member)));
}

/** A copy of a request's parameters without passwords, PINs, card and account numbers. */
export const redactParams = (params: unknown) => redact(maskParams(params));

export function appendToastLog(kind: string, fields: AnyRecord) {
  pushBounded(toast_logs, { ts: new Date().toISOString(), kind, ...redact(fields) });
}
