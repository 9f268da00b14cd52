import { floatPrecision } from '@/utils/numbers/rounding';

export type DateInput = Date | string | number;

export type DateDiff = {
  date1: DateInput;
  date2: DateInput;
  ms: number;
  s: number;
  /** The four parts of `ms`. Each is negative for a negative difference. */
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
  valueOf(): number;
};

/** Reads the server's date texts as local time, whatever their separators or zone mark. */
export function convertToDate(value: DateInput): Date {
  if (value instanceof Date) return value;
  if (typeof value !== 'string') return new Date(value);
  const [year = 0, month, day = 1, hours = 0, minutes = 0, seconds = 0, ms = 0] = value
    .split(/\D/)
    .map(Number);
  return month === undefined ? new Date(year) : new Date(year, month - 1, day, hours, minutes, seconds, ms);
}

const msBetween = (from: DateInput, to: DateInput) =>
  convertToDate(to).getTime() - convertToDate(from).getTime();

/** `date` less `other`, which is now by default: positive for a date to come. */
export function diffFrom(date: DateInput, other: DateInput = new Date()): DateDiff {
  const ms = msBetween(other, date);
  const seconds = Math.floor(ms / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  return {
    date1: date,
    date2: other,
    ms,
    s: Math.round(ms / 1000),
    days: Math.floor(hours / 24),
    hours: hours % 24,
    minutes: minutes % 60,
    seconds: seconds % 60,
    valueOf: () => ms,
  };
}

/** `a` less `b`; of one date, the time that has passed since. */
export function diffDates(a: DateInput, b?: DateInput): DateDiff {
  return b === undefined ? diffFrom(new Date(), a) : diffFrom(a, b);
}

const DAY_MS = 86_400_000;
const UNIT_MS = {
  ms: 1,
  s: 1000,
  m: 60_000,
  h: 3_600_000,
  d: DAY_MS,
  mo: (365 * DAY_MS) / 12,
  y: 365 * DAY_MS,
};

/** `to` less `from`, to the nearest quarter of the unit. */
export function dateDiff(
  from: DateInput,
  to: DateInput,
  unit: keyof typeof UNIT_MS = 'ms',
  absolute = false,
) {
  const difference = floatPrecision(msBetween(from, to) / (UNIT_MS[unit] ?? 1), 2, 25);
  return absolute ? Math.abs(difference) : difference;
}
