import dayjs from 'dayjs';
import utcPlugin from 'dayjs/plugin/utc';

export type Moment = {
  /** With `utc` or `toUtc`, counted down to in wall-clock time. */
  dateFormatted?: string | null;
  /** Read as local time, or as UTC with `utc` or `fromUtc`. */
  date?: string | number | Date | null;
  utc?: boolean;
  toUtc?: boolean;
  fromUtc?: boolean;
};

const UNITS = {
  days: { seconds: 86_400, wrapsAt: Number.POSITIVE_INFINITY },
  hours: { seconds: 3600, wrapsAt: 24 },
  minutes: { seconds: 60, wrapsAt: 60 },
  seconds: { seconds: 1, wrapsAt: 60 },
};

export type TimeUnit = keyof typeof UNITS;

const UNIT_BY_LETTER: Record<string, TimeUnit> = { d: 'days', h: 'hours', m: 'minutes', s: 'seconds' };

/** What the clock on the wall shows, as a number on which a daylight-saving change has no effect. */
const wallClock = (date: Date) =>
  Date.UTC(
    date.getFullYear(),
    date.getMonth(),
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
  );

/** Milliseconds until the moment; 0 once it has passed, or when it cannot be read. */
export function timeLeft({ dateFormatted, date, utc, toUtc, fromUtc }: Moment): number {
  dayjs.extend(utcPlugin);
  const left =
    dateFormatted && (utc || toUtc)
      ? wallClock(dayjs(dateFormatted).toDate()) - wallClock(new Date())
      : (utc || fromUtc ? dayjs.utc(date) : dayjs(date)).diff(Date.now());
  return Number.isNaN(left) ? 0 : Math.max(left, 0);
}

export const unitsOf = (format: string): TimeUnit[] =>
  format.split(/\W/).flatMap((part) => UNIT_BY_LETTER[part.charAt(0).toLowerCase()] ?? []);

/** A unit's own share of the time: 65 minutes give 5, whether or not the hours are shown. */
export const partOf = (milliseconds: number, unit: TimeUnit) =>
  Math.floor(milliseconds / 1000 / UNITS[unit].seconds) % UNITS[unit].wrapsAt;
