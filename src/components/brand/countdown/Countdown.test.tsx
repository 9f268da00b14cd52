/*
 * Runs Countdown on fake timers from a fixed moment and reads the text of its timer. Pausing and
 * covered screens are checked both for what is shown and for how often onFinish is called.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ComponentIdContext } from '@/platform/navigator/componentId';
import { Countdown } from './Countdown';

/**
 * Months count from 0, so 4 is May.
 */
const NOW = new Date(2024, 4, 1, 12);

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
const expectShown = (text: string) =>
  expect(screen.getByRole('timer')).toHaveTextContent(new RegExp(`^${text}\\s?$`));

// Each unit shows its own part of the time, not the total: with 01:05:03 left, "m:s" shows 05:03.
// From 1 May to 1 September there are 123 days, of which the two-digit text shows 23.
test.each([
  ['m:s', { dateFormatted: '2024-05-01 13:05:03', toUtc: true }, '05:03'],
  ['h:m:s', { dateFormatted: '2024-05-01 13:05:03', toUtc: true }, '01:05:03'],
  ['D:h', { dateFormatted: '2024-09-01 14:00:00', toUtc: true }, '23:02'],
  ['h:m', { date: new Date(NOW.getTime() + 5_400_000).toISOString().slice(0, -1), fromUtc: true }, '01:30'],
])('%s until %j shows %s', (format, moment, text) => {
  render(<Countdown format={format} {...moment} />);
  expectShown(text);
});

// A past date and an unreadable one both count as no time left.
test.each(['2024-04-30 10:00:00', 'soon'])('"%s" finishes at once, and only once', (dateFormatted) => {
  const onFinish = jest.fn();
  render(<Countdown format="m:s" toUtc dateFormatted={dateFormatted} onFinish={onFinish} />);
  wait(5000);
  expectShown('00:00');
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('it stands still while paused, catches up on resume and reports its end once', () => {
  const onFinish = jest.fn();
  const countdown = (paused: boolean) => (
    <Countdown format="m:s" date={NOW.getTime() + 10_000} {...{ paused, onFinish }} />
  );
  render(countdown(false));
  wait(2000);
  screen.rerender(countdown(true));
  // These 3 seconds pass while paused, so the text stays at 00:08. The end does not move, so
  // resuming shows 10 - 2 - 3 = 5 seconds.
  wait(3000);
  expectShown('00:08');
  screen.rerender(countdown(false));
  expectShown('00:05');
  // Runs 2 seconds past the end; pausing and resuming after that must not report it again.
  wait(7000);
  screen.rerender(countdown(true));
  screen.rerender(countdown(false));
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('on a screen that is not on show, only a countdown whose end is awaited runs on', () => {
  const onFinish = jest.fn();
  const covered = (props?: { onFinish: () => void }) => (
    <ComponentIdContext value="covered">
      <Countdown format="m:s" date={NOW.getTime() + 10_000} {...props} />
    </ComponentIdContext>
  );
  render(covered());
  wait(3000);
  expectShown('00:10');
  // Now that the end is awaited, the clock runs again although the screen is still covered.
  screen.rerender(covered({ onFinish }));
  wait(9000);
  expect(onFinish).toHaveBeenCalledTimes(1);
});
