/*
 * Tests the cart and favourites toggles from the press to the store, with the real selector sheets
 * drawn in a test modal host and the sandbox answering the requests. Each test loads a sample
 * product through one helper, calls a toggle, works the sheet if one opens, and then checks the
 * store, the callbacks or the toasts. The last test covers the lottery sheet, which shares the
 * setup.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { inModal, isModalOpen, pressInModal, TestModalHost } from '@test/modals';
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, screen, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { productSelectorsPort } from '@/components/modals/ports';
import { openOstrelSWClubLotteryJoiner } from '@/components/modals/productSelectors';
import { productSelectors } from '@/components/product/selectors/productSelectors';
import { shownToasts } from '@/platform/notices/notices.fake';
import { cartActions } from '@/store/cart/actions';
import { prodsActions } from '@/store/prods/actions';
import { productToggleActions } from './productToggleActions';

const sandbox = setUpSandbox();
const { isInCart, isInFavs, switchToCart, switchToFavs, switchCartListItem } = productToggleActions;

/**
 * The selectors and the API must be ready, and the modal host drawn, before a toggle can open a
 * sheet. `putInCart` dispatches straight to the store, so a test can start with a filled cart
 * without going through the sheet.
 */
async function show(name: Parameters<typeof sampleProduct>[0]) {
  productSelectorsPort.provide(productSelectors);
  await apiInstance.init();
  const { store } = renderWithStore(<TestModalHost />);
  const prod = await store.dispatch(prodsActions.getProduct(null, sampleProduct(name).variantId, true));
  const putInCart = (size: string) =>
    store.dispatch(cartActions.add({ towar_id: sampleProduct(name, size).variantId }, true));
  return { prod, putInCart, state: store.getState };
}

test('a colour that fails to load leaves the old one marked, and that one is added', async () => {
  const { prod, state } = await show('coat');
  await act(() => switchToCart({ prod }));
  await pressInModal('M');
  await sandbox.fault('product:get:id', { status: 500 });
  // Counted just before the colour is pressed, so that the one further toast must come from the
  // failed load.
  const toasts = shownToasts.length;
  await pressInModal('Black');
  await waitFor(() => expect(shownToasts.length).toBe(toasts + 1));
  // The sheet is set to loading during the colour change and is reopened 800 ms after the failure,
  // so the button has to be waited for.
  await waitFor(() => expect(inModal().getByRole('button', { name: /bag/i })).toBeEnabled());
  expect(inModal().getByRole('radio', { name: /camel/i })).toBeChecked();

  await pressInModal(/bag/i);
  await waitFor(() => expect(state().cart.items).toHaveLength(1));
  // Compared as strings, so an id matches whether it is held as a number or as text.
  expect(String(state().cart.items[0]?.towar_id)).toBe(String(sampleProduct('coat', 'M').variantId));
});

// The two cases take different paths to the same end: without `verbose` the store toasts and the
// call resolves to nothing, with it the call rejects and `perform` toasts. Either way exactly one
// toast is expected, and it must not speak of an addition.
test.each([false, true])('a failed addition is no success (verbose: %s)', async (verbose) => {
  const { prod } = await show('bag');
  const [onSuccess, onFailure, toasts] = [jest.fn(), jest.fn(), shownToasts.length];
  await sandbox.fault('favProduct:post', { status: 500 });
  await switchToFavs({ prod, verbose, onSuccess, onFailure });
  // The toggle resolves without waiting for the addition, so the outcome has to be awaited through
  // the callback.
  await waitFor(() => expect(onFailure).toHaveBeenCalled());
  expect(onSuccess).not.toHaveBeenCalled();
  expect(shownToasts.slice(toasts).map(({ text }) => text)).toEqual([expect.not.stringMatching(/added/)]);
});

test('a pre-owned item needs no sheet, and goes in and out of its own lists', async () => {
  const { prod, state } = await show('preOwned');
  await switchToCart({ prod });
  await switchToFavs({ prod });
  expect(isModalOpen()).toBe(false);
  // Additions may still be under way when the toggles resolve, hence the wait. The removals
  // further down are awaited by the toggles themselves and can be checked at once.
  await waitFor(() => expect([isInCart({ prod }), isInFavs({ prod })]).toEqual([true, true]));
  expect([state().cart.items, state().favs.items]).toEqual([[], []]);

  await switchToCart({ prod });
  await switchToFavs({ prod });
  expect([isInCart({ prod }), isInFavs({ prod })]).toEqual([false, false]);
});

test('adding a line that is there already raises the alert in place of the success', async () => {
  const { prod, putInCart, state } = await show('coat');
  const onSuccess = jest.fn();
  await putInCart('XS');
  // Without `dontRemove` the XS line would count as the product being in the cart, and the toggle
  // would remove it instead of opening the sheet.
  await act(() => switchToCart({ prod, dontRemove: true, onSuccess }));
  await pressInModal(/bag/i);
  await screen.findByText(/already in shopping bag/);
  expect(onSuccess).not.toHaveBeenCalled();
  // One piece was there and one was added, so a count of 2 shows that the addition went through
  // although `onSuccess` stayed silent.
  expect(state().cart.items).toMatchObject([{ count: 2 }]);
});

test('a list takes out only the first of the product’s lines', async () => {
  const { prod, putInCart, state } = await show('coat');
  await putInCart('M');
  const [, second] = (await putInCart('L')).items ?? [];
  await switchCartListItem({ prod });
  // M was put in first and is the first match, so the L line must remain, unchanged.
  expect(state().cart.items).toEqual([second]);
});

test('joining takes at least one lottery, in any size', async () => {
  const { prod } = await show('soldOut');
  const join = jest.fn();
  const lotteries = [{ id: 1, name: 'Online' }];
  act(() => void openOstrelSWClubLotteryJoiner(prod, join, { props: { lotteries, buttonLabel: 'Join' } }));
  expect(inModal().getByText(String(prod.color?.name))).toHaveStyle({ textTransform: 'capitalize' });
  // A size alone is not enough. The first press on the lottery selects it and the second clears
  // it, which leaves the button disabled; the third selects it again, so joining is possible.
  await pressInModal('M');
  await pressInModal('Online');
  await pressInModal('Online');
  expect(inModal().getByRole('button', { name: /join/i })).toBeDisabled();
  await pressInModal('Online');
  await pressInModal('Join');
  expect(join.mock.calls).toMatchObject([[{ size: { name: 'M' }, lottery: lotteries }]]);
});
