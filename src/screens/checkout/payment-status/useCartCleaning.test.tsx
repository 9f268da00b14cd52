/*
 * Mounts the hook in a real navigator with a clean-up that keeps failing, and counts the attempts
 * while the screen is shown and after it has been covered.
 */
import { startNavigation } from '@test/navigation';
import { renderWithStore } from '@test/renderWithStore';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { fake_order_data } from '@/payments/testCheckout';
import { lazyComponent } from '@/platform/navigator/lazyComponent';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';
import { clearCartData } from './clearCartData';
import { useCartCleaning } from './useCartCleaning';

jest.mock('./clearCartData');

function Status() {
  useCartCleaning({ msg: 'cod', checkout_data: fake_order_data });
  return <Text>Thank you</Text>;
}

const openOrders = () => act(async () => NavigationService.navigate('orders'));
const goBack = () => fireEvent.press(screen.getByRole('button', { name: 'Back' }));

test('a failed clean-up is repeated only until the shopper leaves the screen', async () => {
  // The fake clock also moves along with real time, so that waiting for the lazy screen does not
  // hang.
  jest.useFakeTimers({ advanceTimers: true });
  // `false` means that goods are left, which keeps the hook's loop going.
  const attempt = jest.fn(async () => false);
  jest.mocked(clearCartData).mockReturnValue(attempt);
  const waitAndCount = async () => {
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    return attempt.mock.calls.length;
  };
  await startNavigation({ home: lazyComponent(async () => Status) });
  renderWithStore(<NavigatorRoot />);
  await screen.findByText('Thank you');
  // One attempt on opening, as the order is cash on delivery, and one after 10,000 ms.
  expect(await waitAndCount()).toBe(2);

  // Covering the screen ends the stay, and coming back begins another. The pending loop compares
  // the two after its pause and stops, so the running total remains 2.
  await openOrders();
  goBack();
  expect(await waitAndCount()).toBe(2);
});
