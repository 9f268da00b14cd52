/*
 * Parses the colon-separated texts of a push into typed values. `readPayload` splits a payload
 * into its type and values, and `readFields` runs the same parsing over each text field of the
 * data.
 */
import { unescape as decodeEntities } from 'es-toolkit';
import { recordOf } from '@/utils/data/conversions';
import { isSafeKey } from '@/utils/data/records';
import type { AnyRecord } from '@/utils/data/typeTests';

type Value = string | number | (string | number)[];
export type Payload = { type: string; value?: Value; values: Value[] | null };

/**
 * An empty text becomes 0, because Number('') is 0.
 */
const numberOr = (text: string) => (Number.isNaN(Number(text)) ? text : Number(text));

/**
 * "1, 2,x" gives [1, 2, 'x']; entities are decoded only in a text without commas.
 */
export function prepareValue(text: string): Value {
  if (text.includes(',')) return text.split(',').map((piece) => numberOr(piece.trim()));
  const value = numberOr(text);
  return typeof value === 'string' ? decodeEntities(value) : value;
}

/**
 * "designer_id:189:3,5" gives the type "designer_id", the value 189 and the values [[3, 5]].
 */
export function readPayload(text: string): Payload {
  const [type = '', ...pieces] = text.split(':');
  const [value, ...values] = pieces.map(prepareValue);
  return { type, value, values: values.length ? values : null };
}

/**
 * A lone piece is converted, "12" to 12; several stay a list, without empty texts and zeros.
 */
function readField(text: string) {
  const { type, value, values } = readPayload(text);
  const pieces = [type, value, ...(values ?? [])].filter(Boolean);
  const [only = null] = pieces;
  if (pieces.length > 1) return pieces;
  return typeof only === 'string' ? prepareValue(only) : only;
}

/** Converts the texts of a push's data; a field named "price:from" fills `from` of the record `price`. */
export function readFields(data: AnyRecord): AnyRecord {
  const fields: AnyRecord = {};
  for (const [name, given] of Object.entries(data)) {
    const [prop = '', sub] = name.split(':');
    if (!isSafeKey(prop) || (sub !== undefined && !isSafeKey(sub))) continue;
    const value = typeof given === 'string' ? readField(given) : given;
    const record = fields[prop];
    // Spreading the earlier record lets "price:from" and "price:to" fill the same one.
    fields[prop] = sub === undefined ? value : { ...recordOf(record), [sub]: value };
  }
  return fields;
}
