/*
 * Checks that the notice is absent without `enabled`, appears once it is set, and passes a press
 * on its close button to `onPress` exactly once.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { _ } from '@/i18n/translate';
import { CartNotification } from './CartNotification';

test('the notice shows only while enabled, and asks to be closed', async () => {
  const title = 'cart.notification.soldout.title';
  const close = jest.fn();
  render(<CartNotification title={title} onPress={close} />);
  expect(screen.queryByText(_(title))).toBeNull();

  screen.rerender(<CartNotification enabled title={title} onPress={close} />);
  expect(screen.getByText(_(title))).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // Waiting here leaves room for a button that reports its press with a delay.
  await waitFor(() => expect(close).toHaveBeenCalledTimes(1));
});
