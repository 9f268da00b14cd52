/*
 * Drives a whole cart row against the sandbox server and a store, and checks that typed counts,
 * the plus button and the options agree with what the server accepted. Each test starts from one
 * seeded line of two pieces, loaded through the cart actions and then shown as a row of an order.
 * A fault is set for one request only, so the same row can fail first and succeed later in the
 * same test.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { pressInModal, TestModalHost } from '@test/modals';
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, TextInput } from 'react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { cartActions } from '@/store/cart/actions';
import { CartItem } from './CartItem';

const sandbox = setUpSandbox();
const { variantId } = sampleProduct('coat', 'M');

async function showInOrder() {
  await apiInstance.init();
  await sandbox.seed('inCart', variantId, 2);
  const { store, rerender } = renderWithStore(<TestModalHost />);
  const [data] = (await act(() => store.dispatch(cartActions.loadAll()))) ?? [];
  if (!data) throw new Error('The cart did not load');

  const host = { updateWaiting: jest.fn(), changeCount: jest.fn(), removeFromOrder: jest.fn() };
  // Both data and cartCounts are read once here, so a later change in the store does not reach the
  // row through these props.
  rerender(
    <>
      <TestModalHost />
      <CartItem orderItem available data={data} cartCounts={store.getState().cart.items} {...host} />
    </>,
  );
  return {
    store,
    ...host,
    // The last call has to be the false: a reason after it would mean that the row is busy again.
    finished: () => waitFor(() => expect(host.updateWaiting).toHaveBeenLastCalledWith(false)),
  };
}

async function choose(option: string) {
  fireEvent.press(screen.getByRole('button', { name: 'Choose an action' }));
  await screen.findByText(option);
  await pressInModal(option);
}

test('the order hears of a count only when the server has taken it', async () => {
  const { changeCount, finished } = await showInOrder();
  await sandbox.fault('cart:post', { status: 422, times: 1 });
  fireEvent.changeText(screen.getByLabelText('Qty'), '4');
  fireEvent(screen.getByLabelText('Qty'), 'blur');
  await finished();
  await screen.findByDisplayValue('2');
  expect(changeCount).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'One piece more' }));
  // The wait for changeCount comes first because the last updateWaiting call may still be the
  // false of the refused change, and finished() alone could then pass too early.
  await waitFor(() =>
    expect(changeCount).toHaveBeenCalledWith(expect.objectContaining({ towar_id: variantId }), 3),
  );
  await finished();
});

test('plus counts on from a number that is still being typed', async () => {
  const { store, finished } = await showInOrder();
  fireEvent.changeText(screen.getByLabelText('Qty'), '3');
  // No blur comes before this press, so the 3 is still only typed: 3 + 1 gives 4, where the cart's
  // own count would give 2 + 1 = 3.
  fireEvent.press(screen.getByRole('button', { name: 'One piece more' }));
  await finished();
  expect(store.getState().cart.items).toMatchObject([{ count: 4 }]);
});

test('a typed count is taken when only the keyboard is put away', async () => {
  const { store, finished } = await showInOrder();
  // A blur() on the field ends here in its blur event, which is what hands over the typed text.
  jest.spyOn(TextInput.prototype, 'blur').mockImplementation(() => {
    fireEvent(screen.getByLabelText('Qty'), 'blur');
  });
  fireEvent.changeText(screen.getByLabelText('Qty'), '3');
  act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));
  await finished();
  expect(store.getState().cart.items).toMatchObject([{ count: 3 }]);
});

test('a move that cannot take the line out of the cart leaves the favourites and the order as they were', async () => {
  const { store, removeFromOrder, finished } = await showInOrder();
  await sandbox.fault('cart:delete', { status: 422, times: 1 });
  await choose('Move to favorites');
  await finished();
  // One request did add the product, so the empty list below shows that it was taken out again.
  expect(await sandbox.requests('favProduct:post')).toHaveLength(1);
  expect(store.getState().favs.items).toEqual([]);
  expect(removeFromOrder).not.toHaveBeenCalled();

  await choose('Remove');
  await waitFor(() => expect(removeFromOrder).toHaveBeenCalledWith([{ towar_id: variantId, count: 2 }]));
});
