import dayjs from 'dayjs';
import { capitalize, chunk, range } from 'es-toolkit';
import { localDate } from '@/i18n/localDate';

/** Days are texts of the form "YYYY-MM-DD" and months "YYYY-MM", so both sort as texts. */
const DAY = 'YYYY-MM-DD';

export const today = () => dayjs().format(DAY);

export const monthOf = (day: string) => day.slice(0, 7);

/** Every month from the earliest of the days to the latest. */
export function monthsSpanning(days: readonly string[]) {
  const months = days.map(monthOf).sort();
  const first = dayjs(months[0]);
  return range(dayjs(months.at(-1)).diff(first, 'month') + 1).map((step) =>
    first.add(step, 'month').format('YYYY-MM'),
  );
}

/** Six weeks from Monday to Sunday, filled up with days of the neighbouring months. */
export function weeksOf(month: string) {
  const first = dayjs(month);
  const monday = first.subtract((first.day() + 6) % 7, 'day');
  return chunk(
    range(6 * 7).map((step) => monday.add(step, 'day').format(DAY)),
    7,
  );
}

export const monthTitle = (month: string) => capitalize(localDate(month).format('MMMM YYYY'));

export const dayTitle = (day: string) => localDate(day).format('dddd, D MMMM YYYY');

export const weekdayNames = () => range(1, 8).map((day) => localDate(today()).day(day).format('ddd'));
