import type { Id } from '@/api/wire/common';
import { messageOf } from '@/utils/errorText';
import { type AnyRecord, isRecord } from '@/utils/typeTests';

// A missing or odd value reads as an empty one. A list or record that is something else altogether throws:
// reading it as empty would pass a broken answer off as, say, an empty cart.

/** A record taken at its word, for the fields that pass through unread; anything else reads as empty. */
export const fields = <Wire = AnyRecord>(value: unknown) => (isRecord(value) ? value : {}) as Wire;

export function record<Wire = AnyRecord>(value: unknown): Wire {
  if (!isRecord(value)) throw new TypeError('A record was expected');
  return fields<Wire>(value);
}

export function list(value: unknown): unknown[] {
  if (value === undefined || value === null) return [];
  if (!Array.isArray(value)) throw new TypeError('A list was expected');
  return value;
}

export function requiredList(value: unknown): unknown[] {
  if (value === undefined || value === null) throw new TypeError('A list is missing');
  return list(value);
}

/** The records of a list. */
export const records = <Wire = AnyRecord>(value: unknown) =>
  list(value)
    .filter(isRecord)
    .map((entry) => fields<Wire>(entry));

/** The records of a list that the server may send keyed by position or id. */
export const entries = <Wire = AnyRecord>(value: unknown) =>
  records<Wire>(isRecord(value) ? Object.values(value) : value);

/** For a list whose loss is no reason to refuse the answer. */
export const listOrEmpty = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

export const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

export const texts = (value: unknown) => listOrEmpty(value).map(text).filter(Boolean);

export function number(value: unknown) {
  const parsed = Number(text(value));
  return Number.isFinite(parsed) ? parsed : 0;
}

export const id = (value: unknown): Id => (typeof value === 'number' ? value : text(value));

/** Runs a transform. A failure gives only `warning`: the answer's warnings and the failure's text. */
export function withWarnings(given: unknown, transform: (answer: AnyRecord) => object) {
  const { warning, debug: _debug, ...answer } = { ...(typeof given === 'object' ? given : {}) } as AnyRecord;
  try {
    const result: AnyRecord = { ...transform(answer) };
    return { ok: true, answer: warning === undefined ? result : { ...result, warning } };
  } catch (failure) {
    const result: AnyRecord = { warning: [...listOrEmpty(warning), messageOf(failure)] };
    return { ok: false, answer: result };
  }
}
