/*
 * Checks the month arithmetic around the turn of a year, and the titles and weekday names in
 * several languages.
 */
import { setLocale } from '@/i18n/language';
import { monthsSpanning, monthTitle, weekdayNames, weeksOf } from './months';

// The locale outlives a single test, so the last one set is replaced at the end.
afterAll(() => setLocale('en'));

test.each([
  [['2026-12-31', '2026-12-02'], ['2026-12']],
  [
    ['2027-02-01', '2026-11-30'],
    ['2026-11', '2026-12', '2027-01', '2027-02'],
  ],
])('the days %j are paged as %j', (days, months) => {
  expect(monthsSpanning(days)).toEqual(months);
});

// February 2027 starts on a Monday and has exactly four weeks, so its page begins without a day of
// January and ends with two weeks of March.
test.each([
  ['2027-02', '2027-02-01', '2027-03-14'],
  ['2026-11', '2026-10-26', '2026-12-06'],
  ['2027-01', '2026-12-28', '2027-02-07'],
])('%s shows six weeks, from Monday %s to Sunday %s', (month, first, last) => {
  const days = weeksOf(month).flat();
  expect([days.length, days[0], days.at(-1)]).toEqual([42, first, last]);
});

test.each([
  ['en', 'January 2027', 'Mon'],
  ['pl', 'Styczeń 2027', 'pon'],
  ['de', 'Januar 2027', 'Mo.'],
  ['es', 'Enero 2027', 'lun.'],
  ['pt', 'Janeiro 2027', 'seg'],
  ['ru', 'Январь 2027', 'пнд'],
  ['cn', '一月 2027', '周一'],
])('in "%s" the calendar is headed %s and starts with %s', (lang, title, monday) => {
  setLocale(lang);
  expect([monthTitle('2027-01'), weekdayNames()[0]]).toEqual([title, monday]);
});
