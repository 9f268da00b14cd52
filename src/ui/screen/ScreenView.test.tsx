/*
 * Checks when a `ScreenView` catches a failure of its content: the presence of `full` decides, not
 * its value. A child that throws while rendering causes the failure, and the port is given a mock
 * report and a plain notice.
 */
import { render, screen } from '@testing-library/react-native';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { Text } from '@/ui/text/Text';
import { errorBoundaryPort } from './ports';
import { ScreenView } from './ScreenView';

const failure = new Error('broken');
/**
 * Rejects, so the test also covers a report that cannot be sent: the notice must show all the
 * same.
 */
const report = jest.fn(() => Promise.reject('offline'));

function Broken(): never {
  throw failure;
}

beforeEach(() => {
  // React logs errors thrown in rendering, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  errorBoundaryPort.provide({ report, WholeScreenInfo: ({ buttonText }) => <Text>{buttonText}</Text> });
});

test('with `full` of any value a failure is reported once, and the notice stays', () => {
  const notify = jest.spyOn(crashReporter, 'notify');
  render(
    <ScreenView full={false}>
      <Broken />
    </ScreenView>,
  );
  // The failing child is gone now, but the boundary must neither show the content again nor report
  // twice.
  screen.rerender(<ScreenView full={false} />);

  expect(screen.getByText('Back')).toBeOnTheScreen();
  expect(report.mock.calls).toEqual([[{ error: failure, errorInfo: expect.anything() }]]);
  expect(notify.mock.calls).toEqual([
    [
      failure,
      { metadata: { handled_error_info: { componentStack: expect.stringContaining('ScreenFrame') } } },
    ],
  ]);
});

test('without `full` a failure goes further up', () => {
  expect(() =>
    render(
      <ScreenView>
        <Broken />
      </ScreenView>,
    ),
  ).toThrow(failure);
});
