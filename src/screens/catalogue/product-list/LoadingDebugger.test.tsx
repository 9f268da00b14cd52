/*
 * Checks when the loader stays silent, when it reports, and what it then shows, with fake timers
 * standing in for the minutes. The crash log is shared between the tests, so its arrays are
 * emptied before each one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { crashLog } from '@/platform/crashReporter/crashReporter';
import { LoadingDebugger } from './LoadingDebugger';

/**
 * Builds a new element on each call, so a rerender with it really draws the component again.
 */
const loader = () => <LoadingDebugger info="from renderList" code="RL+NPL" state={{ finished: false }} />;
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  crashLog.reports.length = 0;
  crashLog.breadcrumbs.length = 0;
});
afterEach(() => jest.useRealTimers());

test('a loader that goes within five seconds leaves no trace', async () => {
  render(loader());
  await pass(4);
  screen.unmount();
  await pass(60);
  expect(crashLog.breadcrumbs).toEqual([]);
});

test('a loader that stays is reported every minute, and then shows its code', async () => {
  render(loader());
  await pass(55);
  // One breadcrumb per five-second check: 55 / 5 = 11.
  expect(crashLog.breadcrumbs).toHaveLength(11);
  expect(screen.queryByText('errorCode: RL+NPL')).toBeNull();

  await pass(5);
  expect(crashLog.reports).toMatchObject([
    { severity: 'warning', metadata: { extra_data: { code: 'RL+NPL', state: { finished: false } } } },
  ]);
  expect(screen.getByText('errorCode: RL+NPL')).toBeTruthy();
  // The watch starts anew after a report, so the second comes a further 60 seconds on.
  await pass(60);
  expect(crashLog.reports).toHaveLength(2);
});

test('a loader that is drawn fifty times is reported at the next check', async () => {
  render(loader());
  await pass(5);
  // The first render counts as one drawing; these 49 make fifty.
  for (let drawn = 1; drawn < 50; drawn++) screen.rerender(loader());
  await pass(5);
  expect(crashLog.reports[0]?.metadata?.extra_data?.infos).toHaveLength(50);
});
