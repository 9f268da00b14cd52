import { mapValues } from 'es-toolkit';
import { getVar } from '@/utils/data/conversions';
import type { Id } from '@/utils/data/ids';
import { type AnyRecord, isEmpty, isRecord } from '@/utils/data/typeTests';
import type { Flag, ListOrRecord, Numeric } from './common';

/** Gives a value of the server as its type, or nothing: for a missing value, for null and for what is something else. */
export type Reader<Value> = (value: unknown) => Value | undefined;

export type Fields = Record<string, Reader<unknown>>;

/** What a field gives when its record cannot be read without it. */
const SPOILT = Symbol('spoilt');

type Gives<Field extends Reader<unknown>> = Exclude<ReturnType<Field>, typeof SPOILT>;
type Flat<Parts> = { [Name in keyof Parts]: Parts[Name] };

export type Shape<Of extends Fields> = Flat<
  { [Name in keyof Of as undefined extends Gives<Of[Name]> ? never : Name]: Gives<Of[Name]> } & {
    [Name in keyof Of as undefined extends Gives<Of[Name]> ? Name : never]?: Gives<Of[Name]>;
  }
>;

/** The type of what a reader gives. */
export type Read<Of extends Reader<unknown>> = NonNullable<ReturnType<Of>>;

/** For a value that the app only passes on. */
export const unread = (value: unknown) => value;

/** A text or a number, whichever came. */
export const plain: Reader<string | number> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

export const text: Reader<string> = (value) => plain(value)?.toString();

/** A date that is not reached yet may come as 0 or as "0000-00-00 00:00:00". */
export const date: Reader<string> = (value) => (/[1-9]/.test(text(value) ?? '') ? text(value) : undefined);

export const id: Reader<Id> = (value) => (value === '' ? undefined : plain(value));

/** A blank text is no number, though it converts to 0. */
export const numeric: Reader<Numeric> = (value) =>
  text(value)?.trim() && Number.isFinite(Number(value)) ? plain(value) : undefined;

export const number: Reader<number> = (value) => (numeric(value) === undefined ? undefined : Number(value));

/** 0 and an empty text give 0, since some rules act on exactly false. Any other word, such as "ok", says yes. */
export const flag: Reader<Flag> = (value) => {
  if (value === undefined || value === null) return undefined;
  if (value === '' || number(value) !== undefined) return number(value) ? 1 : 0;
  return value !== 'false' && Boolean(value);
};

/** The server sends an empty record as an empty list. */
export const anyRecord: Reader<AnyRecord> = (value) => {
  if (Array.isArray(value)) return value.length === 0 ? {} : undefined;
  return isRecord(value) ? value : undefined;
};

export const oneOf =
  <const Value>(...values: Value[]): Reader<Value> =>
  (value) =>
    values.find((known) => known === value);

export const either =
  <First, Second>(first: Reader<First>, second: Reader<Second>): Reader<First | Second> =>
  (value) =>
    first(value) ?? second(value);

/** An empty record stands for none. */
export const unlessEmpty =
  <Value>(read: Reader<Value>): Reader<Value> =>
  (value) =>
    isEmpty(value) ? undefined : read(value);

/** A field with a default. */
export const or =
  <Value, const Fallback>(fallback: Fallback, read: Reader<Value>) =>
  (value: unknown) =>
    getVar(read(value), fallback);

/** Without this field its record is unreadable. */
export const needed = <Value>(read: Reader<Value>) => or<Value, typeof SPOILT>(SPOILT, read);

/** A field that may be empty, but whose damage must not pass for that. */
export const intact =
  <Value>(read: Reader<Value>) =>
  (value: unknown) =>
    value ? needed(read)(value) : read(value);

/** Unreadable entries are skipped. Where positions matter, give the entries a default. */
export const listOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) =>
    Array.isArray(value)
      ? value.map((entry) => read(entry)).filter((entry) => entry !== undefined)
      : undefined;

/** A list that the server may send keyed by position or id. */
export const entriesOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) =>
    listOf(read)(isRecord(value) ? Object.values(value) : value);

/** The list that an answer is about: it must be there, and null is an empty one. */
export const answerList = <Entry>(read: Reader<Entry>) =>
  needed((value) => (value === null ? [] : entriesOf(read)(value)));

/** A single entry counts as a list of one. */
export const oneOrMany =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) => {
    if (Array.isArray(value)) return listOf(read)(value);
    const entry = unlessEmpty(read)(value);
    return entry === undefined ? undefined : [entry];
  };

export const recordOf =
  <Entry>(read: Reader<Entry>): Reader<Record<string, Entry>> =>
  (value) => {
    const given = anyRecord(value);
    if (!given) return undefined;
    const entries = Object.entries(given).flatMap(([name, field]) => {
      const entry = read(field);
      return entry === undefined ? [] : [[name, entry] as const];
    });
    return Object.fromEntries(entries);
  };

/** A record, or a list taken as a record by position: a bad entry does not move the others. */
export const keyedOf =
  <Entry>(read: Reader<Entry>): Reader<Record<string, Entry>> =>
  (value) =>
    recordOf(read)(Array.isArray(value) ? { ...value } : value);

export const listOrRecordOf = <Entry>(read: Reader<Entry>): Reader<ListOrRecord<Entry>> =>
  either(listOf(read), recordOf(read));

/**
 * A copy of a record with the named fields read; the others stay as they came. A field that is absent stays absent,
 * and one that is null stays there without a value, so that it still clears what it is merged over.
 */
export function shape<Of extends Fields>(fields: Of): Reader<Shape<Of>>;
export function shape(fields: Fields): Reader<AnyRecord> {
  const readers = Object.entries(fields);
  return (value) => {
    const given = anyRecord(value);
    if (!given) return undefined;
    const record = { ...given };
    for (const [name, read] of readers) {
      const field = read(given[name]);
      if (field === SPOILT) return undefined;
      if (field !== undefined || name in given) record[name] = field;
    }
    return record;
  };
}

/** For a record that is sent back to the server: JSON would leave out the fields that came as null. */
export const withNulls = <Given extends object>(record: Given) =>
  mapValues(record, (field) => field ?? null) as Given;

export const texts = listOf(text);
export const ids = listOf(id);
export const named = shape({ name: text });

/** An entry that the shopper picks from a list, and that the app then names to the server by its id. */
export const choice = { id: needed(id), name: or('', text) };
