/*
 * Pins the time helpers and the timing log to exact numbers. A fake clock that starts at the epoch
 * makes each expected moment equal to the milliseconds waited so far, and real timers return after
 * each test.
 */
import { tmLog } from '@/utils/log/tmLog';
import { convertToDate, dateDiff, diffDates, diffFrom } from './dates';
import { awaitSomeTime, strToTime } from './durations';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

test('durations', async () => {
  // The pattern takes whole numbers directly followed by a known unit, so '1.5s', '5 s' and '5x'
  // all fall back to one second.
  expect(['250ms', '2m', '1d', '1.5s', '5 s', '5x', 3].map((text) => strToTime(text))).toEqual([
    250, 120_000, 86_400_000, 1000, 1000, 1000, 3000,
  ]);
  expect(strToTime('1500ms', false)).toBe(2);

  const waits = Promise.all([300, '2s', undefined].map((time) => awaitSomeTime(time).then(Date.now)));
  // Under the fake clock the waits would never settle unless the timers are run here.
  await jest.runAllTimersAsync();
  expect(await waits).toEqual([300, 2000, 250]);
});

// A text without separators is read as epoch milliseconds, hence new Date(2024) for '2024'.
test.each([
  ['2024-05-17 10:20:30', new Date(2024, 4, 17, 10, 20, 30)],
  ['2024-05-17T10:20:30Z', new Date(2024, 4, 17, 10, 20, 30)],
  ['2024-05', new Date(2024, 4, 1)],
  ['2024', new Date(2024)],
])('the server text %s is local time', (text, date) => {
  expect(convertToDate(text)).toEqual(date);
});

test('differences', () => {
  // 10 h 20 min is 10.33 hours, and the nearest quarter is 10.25.
  expect(dateDiff('2024-01-01 00:00', '2024-01-01 10:20', 'h')).toBe(10.25);
  expect(dateDiff('2024-03-01', '2024-01-01', 'mo', true)).toBe(2);
  expect(diffFrom(new Date(90_061_000))).toMatchObject({ days: 1, hours: 1, minutes: 1, seconds: 1 });
  // Each part is floored, so -1.5 s becomes -2 seconds, and the larger units become -1 instead of
  // 0.
  expect(diffDates(new Date(1500))).toMatchObject({
    ms: -1500,
    days: -1,
    hours: -1,
    minutes: -1,
    seconds: -2,
  });
});

test('a timing log keeps the text of the moment it ended', () => {
  const log = tmLog('load');
  jest.advanceTimersByTime(40);
  const text = log.end('done');
  jest.advanceTimersByTime(500);

  expect(text).toBe('load\n1970-01-01T00:00:00.000Z\n1970-01-01T00:00:00.040Z (done) +40');
  expect(log.measure()).toEqual([40, text]);
  expect(log.measure(-30)).toEqual([false, `${text}\nFull diff: 40 ms`]);
});
