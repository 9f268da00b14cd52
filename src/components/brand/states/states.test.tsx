/*
 * Renders the error and the named states and checks their wording, the delayed retry and the
 * choice of button actions. Fake timers stand in for the spinner's delay, so each `wait` decides
 * which side of it an expectation falls on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getTranslatedOrNot } from '@/i18n/translate';
import { WholeScreenError } from './WholeScreenError';
import { WholeScreenInformator } from './WholeScreenInformator';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

// The first error is a list, which turns into its only entry when made a string. Errors starting
// with "api.error." get a named state's heading; the others are headed by their own text or a
// general key.
test.each<[unknown, string]>([
  [['api.error.offline'], 'Network connection error'],
  ['api.error.404', 'Technical break'],
  [null, 'alerts.general_error'],
  [undefined, 'alerts.general_error'],
  [() => 1, 'app.error'],
  ['Out of stock', 'Out of stock'],
])('the error %j is headed "%s"', (error, heading) => {
  render(<WholeScreenError error={error} />);
  expect(screen.getByRole('heading')).toHaveTextContent(getTranslatedOrNot(heading), { exact: false });
});

// The default delay is 500, so 400 is still within the spinner and a further 600 is past it.
test('a retry runs after the spinner, and not once the view has gone', async () => {
  const retry = jest.fn();
  render(<WholeScreenError error="api.error.50x" onPressRetry={retry} />);
  fireEvent.press(screen.getByRole('button'));
  await wait(400);
  expect(screen.queryByRole('button')).toBeNull();
  expect(retry).not.toHaveBeenCalled();
  await wait(600);
  expect(retry).toHaveBeenCalledTimes(1);

  // The button is back because the spinner shows only while waiting, and a finished retry can be
  // started again.
  fireEvent.press(screen.getByRole('button'));
  await wait(100);
  screen.unmount();
  await wait(1000);
  expect(retry).toHaveBeenCalledTimes(1);
});

// "Contact us" is the second button, so only the second action may run.
test('each translated custom button runs the action at its position', async () => {
  const actions = [jest.fn(), jest.fn()];
  render(<WholeScreenInformator infoName="country_not_found" onButtonPress={actions} />);
  fireEvent.press(screen.getByRole('button', { name: /Contact us/ }));
  await wait(20);
  expect(actions.map((action) => action.mock.calls.length)).toEqual([0, 1]);
});

test('a state is worded for the sex where it has such a text, and shows no key in its place', () => {
  render(<WholeScreenInformator infoName="feedback_sent" sexId={2} />);
  expect(screen.getByRole('heading')).toHaveTextContent(/Thank you for your message/);
  expect(screen.getByText(/We are glad/)).toBeVisible();

  // Sex 3 has no word of its own and falls to "other". With neither description translated, none
  // is drawn.
  screen.rerender(<WholeScreenInformator infoName="feedback_sent" sexId={3} />);
  expect(screen.queryByText(/We are glad|desc/i)).toBeNull();
});
