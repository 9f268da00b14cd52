/*
 * Opens the card form through the navigator and checks how it reports its end: one cancel, or one
 * finish with false when the time is up.
 */
import { startNavigation } from '@test/navigation';
import { renderWithStore } from '@test/renderWithStore';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';
import { PaymentScreen } from './PaymentScreen';

async function openForm(time_from: string) {
  const handlers = { onCancel: jest.fn(), onFinish: jest.fn() };
  await startNavigation({ internal_payment: PaymentScreen });
  renderWithStore(<NavigatorRoot />);
  await act(async () =>
    NavigationService.navigate('internal_payment', { time_from, time_limit: 15, ...handlers }),
  );
  return handlers;
}

// The button reports by itself and the form's unmounting tries to report again; the second way has
// only the unmounting. Both must come to a single call.
test.each([
  ['its button', () => fireEvent.press(screen.getByRole('button', { name: 'Cancel' }))],
  ['anything else', () => NavigationService.closeAllModals()],
])('a form closed by %s reports one cancel', async (_way, close) => {
  const { onCancel, onFinish } = await openForm(new Date().toISOString());
  await act(async () => close());
  await waitFor(() => expect(onCancel).toHaveBeenCalledTimes(1));
  expect(onFinish).not.toHaveBeenCalled();
});

// The first time plus 15 minutes is long past, and the second is no date and gives a deadline of
// 0, so both forms expire at once.
test.each(['2020-01-01 10:00:00', 'some time'])(
  'an order of "%s" can only be finished, unpaid',
  async (time) => {
    const { onCancel, onFinish } = await openForm(time);
    expect(await screen.findByText(/Time expired/)).toBeVisible();
    fireEvent.press(screen.getByRole('button', { name: 'Finish' }));
    await waitFor(() => expect(onFinish.mock.calls).toEqual([[false]]));
    expect(onCancel).not.toHaveBeenCalled();
  },
);
