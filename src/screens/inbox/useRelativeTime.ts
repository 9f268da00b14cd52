import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { useEffect, useReducer } from 'react';
import { localDate } from '@/i18n/localDate';

/** The library's own steps, except that minutes count up to the hour. */
const thresholds = [
  { l: 's', r: 44, d: 'second' },
  { l: 'm', r: 89 },
  { l: 'mm', r: 59, d: 'minute' },
  { l: 'h', r: 89 },
  { l: 'hh', r: 21, d: 'hour' },
  { l: 'd', r: 35 },
  { l: 'dd', r: 25, d: 'day' },
  { l: 'M', r: 45 },
  { l: 'MM', r: 10, d: 'month' },
  { l: 'y', r: 17 },
  { l: 'yy', d: 'year' },
];

const REFRESH_BY_AGE = [
  { below: 60, everyMs: 5000 },
  { below: 300, everyMs: 20_000 },
  { below: 3600, everyMs: 60_000 },
];

/** "5 minutes ago", kept current through a message's first hour. Empty for a date that cannot be read. */
export function useRelativeTime(date: string | undefined, isLive: boolean) {
  const [, refresh] = useReducer((tick: number) => tick + 1, 0);
  const time = dayjs(date || Number.NaN);

  useEffect(() => {
    const delay = REFRESH_BY_AGE.find(({ below }) => dayjs().diff(time, 'second') < below)?.everyMs;
    if (!isLive || !time.isValid() || !delay) return;
    const timer = setTimeout(refresh, delay);
    return () => clearTimeout(timer);
  });

  dayjs.extend(relativeTime, { thresholds });
  return time.isValid() ? localDate(time).fromNow() : '';
}
