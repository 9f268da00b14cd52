/*
 * Tests the address book against the sandbox server with a real store. Removal is tested on the
 * hook alone; the two order tests render the navigator and follow an address from the list or the
 * form to the caller's callback, until the screens have closed. The store is filled before
 * anything is rendered, so the screens start with a loaded book.
 */
import { memberAddresses } from '@sandbox/data/memberHistory';
import { openRoutes, startNavigation } from '@test/navigation';
import { createTestStore, storeWrapper } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, render, renderHook, screen, waitFor, within } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import type { FormHandle } from '@/components/forms/formProps';
import { NavigationService } from '@/navigation/NavigationService';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';
import { userDataActions } from '@/store/userData/actions';
import { getGlobalMe } from '@/utils/log/debug';
import { UserAddressEditScreen } from './UserAddressEditScreen';
import { UserAddressesScreen } from './UserAddressesScreen';
import { useAddressBook } from './useAddressBook';

const sandbox = setUpSandbox();

async function memberStore() {
  await sandbox.seed('loggedIn', 'member');
  await apiInstance.init();
  // Answers cached by an earlier test would otherwise hide the freshly seeded data.
  apiInstance.flushCache('*');
  const store = createTestStore({ user: { authenticated: true } });
  await store.dispatch(userDataActions.getAddresses(true));
  return store;
}

async function startScreens() {
  const store = await memberStore();
  await startNavigation({ addresses: UserAddressesScreen, address_edit: UserAddressEditScreen });
  render(<NavigatorRoot />, { wrapper: storeWrapper(store) });
}

test('several addresses are removed one after another', async () => {
  const store = await memberStore();
  // A third address, outside the selection, shows that removal stops at the selected ones.
  await store.dispatch(userDataActions.createAddress({ ...memberAddresses()[1], city: 'Gdynia' }, true));
  const { result } = renderHook(() => useAddressBook([501, 502]), { wrapper: storeWrapper(store) });
  // Just the first deletion is slow. Sent side by side, its answer would arrive after the second
  // one's; one after another, the order holds.
  await sandbox.fault('userAddress:delete:id', { delay: 200, times: 1, takesEffect: true });

  await act(() => result.current.remove());
  expect(result.current.addresses).toMatchObject([{ city: 'Gdynia' }]);
});

test('an order gets the one address that was picked last', async () => {
  await startScreens();
  // The callback closes the screen itself, as its receiver must; otherwise the route would stay
  // open and the wait below would fail.
  const onSelect = jest.fn((_address, close) => close());
  act(() => void NavigationService.navigate('addresses', { from_order: true, selectedId: '501', onSelect }));
  fireEvent.press(await screen.findByRole('radio', { name: /Sopot/ }));
  // Address 501 was selected at the start, so picking the other must uncheck it.
  await waitFor(() => expect(screen.getByRole('radio', { name: /Warszawa/ })).not.toBeChecked());
  // `getByRole` fails on two matches, so this also proves that the selected row shows no edit
  // button. The next line checks that the button lies outside the radio, where a screen reader can
  // reach it.
  expect(screen.getByRole('button', { name: 'Edit' })).toBeOnTheScreen();
  expect(within(screen.getByRole('radio', { name: /Warszawa/ })).queryByRole('button')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /^select$/i }));

  await waitFor(() => expect(openRoutes().flat()).not.toContain('addresses'));
  expect(onSelect.mock.calls).toMatchObject([[{ id: 502, name: 'Anna Wilk' }, expect.any(Function)]]);
});

test('an address added for an order reaches it, and both screens close', async () => {
  await startScreens();
  const onSave = jest.fn();
  act(() => void NavigationService.navigate('addresses', { from_order: true, is_new: true, onSave }));
  await screen.findByRole('button', { name: /^add$/i });
  // The form puts its handle within reach of the developer tools, which lets the test fill it
  // without finding each input.
  const form = getGlobalMe('form') as FormHandle;
  act(() => {
    for (const [name, value] of Object.entries({ ...memberAddresses()[1], city: 'Gdynia' }))
      form.silentUpdateInputValue(name, value);
    form.submit();
  });

  // Both route names, 'addresses' and 'address_edit', start with 'address', so one filter waits
  // for both to close.
  await waitFor(() =>
    expect(
      openRoutes()
        .flat()
        .filter((route) => route?.startsWith('address')),
    ).toEqual([]),
  );
  // The new address stands last in the answer, which `handleCreated` relies on when it selects it.
  expect(onSave.mock.calls[0][0].addresses.at(-1)).toMatchObject({ city: 'Gdynia' });
});
