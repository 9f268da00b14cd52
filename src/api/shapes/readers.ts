import type { Flag, Id, ListOrRecord, Numeric } from '@/api/wire/common';
import { type AnyRecord, isRecord } from '@/utils/typeTests';

/** Gives a value of the server as its type, or nothing when it is something else. */
export type Reader<Value> = (value: unknown) => Value | undefined;

const NEEDED = Symbol('needed');

/** A reader for each named field. The compiler refuses a required field without `or` or `needed`. */
export type Fields<Wire> = {
  [Name in keyof Wire as Record<never, 0> extends Record<Name, 0> ? never : Name]-?: (
    value: unknown,
  ) => Wire[Name] | typeof NEEDED;
};

type AnyFields = Record<string, Reader<unknown>>;

/** A text or a number, whichever came. */
export const plain: Reader<string | number> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? value : undefined;

export const text: Reader<string> = (value) => plain(value)?.toString();

export const id: Reader<Id> = (value) => (value === '' ? undefined : plain(value));

export const numeric: Reader<Numeric> = (value) =>
  Number.isFinite(Number(id(value))) ? id(value) : undefined;

export const number: Reader<number> = (value) => (numeric(value) === undefined ? undefined : Number(value));

export function flag(value: unknown): Flag | undefined {
  if (typeof value === 'boolean' || value === 0 || value === 1) return value;
  if (value === null) return false;
  return numeric(value) === undefined ? undefined : Number(value) !== 0;
}

export const boolean: Reader<boolean> = (value) =>
  flag(value) === undefined ? undefined : Boolean(flag(value));

/** A text means more than "yes". */
export const textOrFlag = (value: unknown) => (typeof value === 'string' ? value : flag(value));

/** For a field that the app only passes on, or reads as `unknown`. */
export const unread = (value: unknown) => value;

/** The server sends an empty record as an empty list. */
export function anyRecord(value: unknown): AnyRecord | undefined {
  if (Array.isArray(value)) return value.length === 0 ? {} : undefined;
  return isRecord(value) ? value : undefined;
}

export const oneOf =
  <const Value>(...values: Value[]): Reader<Value> =>
  (value) =>
    values.find((known) => known === value);

export const either =
  <First, Second>(first: Reader<First>, second: Reader<Second>): Reader<First | Second> =>
  (value) => {
    const read = first(value);
    return read === undefined ? second(value) : read;
  };

/** The fallback stands in for a missing or unreadable value. */
export const or =
  <Value, const Fallback>(fallback: Fallback, read: Reader<Value>) =>
  (value: unknown) =>
    read(value) ?? fallback;

/** Null stands in for an unreadable value; a missing one stays missing. */
export const nullable =
  <Value>(read: Reader<Value>): Reader<Value | null> =>
  (value) =>
    value === undefined ? undefined : (read(value) ?? null);

/** Without this field the whole record is unreadable. For what identifies it, and for amounts to pay. */
export const needed = <Value>(read: Reader<Value>) => or<Value, typeof NEEDED>(NEEDED, read);

/** Unreadable entries are skipped. A list of nothing else is unreadable, not empty. */
export const listOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) => {
    if (!Array.isArray(value)) return undefined;
    const entries = value.map(read).filter((entry) => entry !== undefined);
    return entries.length > 0 || value.length === 0 ? entries : undefined;
  };

export const listOrEmpty =
  <Entry>(read: Reader<Entry>) =>
  (value: unknown) =>
    listOf(read)(value) ?? [];

/** A list that the server may send keyed by position or id. */
export const entriesOf =
  <Entry>(read: Reader<Entry>): Reader<Entry[]> =>
  (value) =>
    listOf(read)(isRecord(value) ? Object.values(value) : value);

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

export const listOrRecordOf = <Entry>(read: Reader<Entry>): Reader<ListOrRecord<Entry>> =>
  either(listOf(read), recordOf(read));

/** A copy in which each named field is of its type or left out. Other fields stay as they are. */
export function readFields(given: AnyRecord, fields: AnyFields) {
  const record = { ...given };
  for (const [name, read] of Object.entries(fields)) {
    const field = read(given[name]);
    if (field === NEEDED) return undefined;
    if (field === undefined) delete record[name];
    else record[name] = field;
  }
  return record;
}

export function shape<Wire>(fields: NoInfer<Fields<Wire>>): Reader<Wire>;
export function shape(fields: AnyFields): Reader<AnyRecord> {
  return (value) => {
    const given = anyRecord(value);
    return given && readFields(given, fields);
  };
}
