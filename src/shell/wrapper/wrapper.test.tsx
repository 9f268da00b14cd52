/*
 * Mounts wrapped screens in the app's navigator and checks what a shopper sees when the login
 * state, a drawing error or the connection changes. The navigation tests begin with `open`, whose
 * order counts: storage is emptied, the store is restored and the routes are registered before the
 * root is rendered and a route opened. Later changes are dispatched to the current store inside
 * `act`, so the screen has settled before it is read. The remembered address is tested apart, with
 * no screen at all.
 */
import { openRoutes, startNavigation } from '@test/navigation';
import { createTestStore } from '@test/renderWithStore';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { NavigationService } from '@/navigation/NavigationService';
import { crashLog } from '@/platform/crashReporter/crashReporter';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';
import { action } from '@/store/action';
import { USER } from '@/store/actionTypes';
import { appActions } from '@/store/main/appActions';
import { getStore, startStore } from '@/store/store';
import { refreshRememberedEmail } from './rememberedEmail';
import { withStoreProvider } from './withStoreProvider';

const showing = (text: string) => withStoreProvider(() => <Text>{text}</Text>);

/**
 * Throws while it renders, inside the full form, so the error reaches the crash boundary that the
 * wrapper puts around the screen.
 */
const Broken = withStoreProvider(() => {
  throw new Error('Cannot be drawn');
});

async function open(route: string, authenticated = false) {
  await LocalStorage.clear();
  createTestStore({ user: { authenticated } });
  await startStore().restored;
  await startNavigation({
    orders: showing('Order list'),
    login: showing('Login form'),
    register: showing('Registration form'),
    order_unlogged: showing('Checkout gate'),
    region: Broken,
  });
  render(<NavigatorRoot />);
  // `void` drops what the navigation returns; the async callback makes `act` flush the pending
  // updates before the test goes on.
  await act(async () => void NavigationService.navigateByName(route));
}

const dispatch = (given: { type: string }) => act(async () => void getStore().dispatch(given));
const logIn = () => dispatch(action(USER.LOGIN, { authenticated: true }));

test('a guest is refused on "orders", logs in from there, and is refused again after a logout', async () => {
  await open('orders');
  expect(screen.queryByText('Order list')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: /log in/i }));
  await screen.findByText('Login form');

  await logIn();
  expect(openRoutes()).toEqual([['home', 'orders']]);
  expect(screen.getByText('Order list')).toBeVisible();

  await dispatch(action(USER.LOGOUT));
  expect(screen.getByText(/User not authorized/)).toBeVisible();
});

test('a logged-in shopper is sent back from the registration', async () => {
  await open('register', true);
  expect(screen.queryByText('Registration form')).toBeNull();
  // Several screens in the stack may offer a back button; the last match is taken. `getAllByRole`
  // throws when there is none, so the fallback only satisfies the type of `at`.
  fireEvent.press(screen.getAllByRole('button', { name: /back/i }).at(-1) ?? screen.root);
  await waitFor(() => expect(openRoutes()).toEqual([['home']]));
});

test('the checkout gate outlasts the login, so that it can move on to the cart', async () => {
  await open('order_unlogged');
  await logIn();
  expect(screen.getByText('Checkout gate')).toBeVisible();
});

test('a screen that cannot be drawn is reported and replaced', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  await open('region');
  log.mockRestore();
  expect(screen.getByRole('button', { name: /try again|retry/i })).toBeVisible();
  expect(crashLog.reports.at(-1)).toMatchObject({ message: 'Cannot be drawn', metadata: { errorInfo: {} } });
});

test('the offline notice, once closed, stays away for thirty seconds', async () => {
  await open('login');
  const notice = () => screen.queryByText(/Network is unavailable/, { includeHiddenElements: true });
  await dispatch(appActions.setOnlineStatus(false));
  expect(notice()).not.toBeNull();

  // The clock is faked before the press, so the waiting time started by closing runs on it. After
  // 100 + 29,000 ms the notice is still away; another 1000 ms makes 30,100 and brings it back.
  jest.useFakeTimers();
  fireEvent.press(screen.getByLabelText('Close', { includeHiddenElements: true }));
  await act(() => jest.advanceTimersByTimeAsync(100));
  await act(() => jest.advanceTimersByTimeAsync(29_000));
  expect(notice()).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(notice()).not.toBeNull();
  jest.useRealTimers();
});

// The second address differs from the stored one and is not staff, so the key is removed and the
// last read finds nothing.
test("a staff address is remembered past the logout, until another shopper's login", async () => {
  const staff = 'ola@staff.ostrel.example';
  await refreshRememberedEmail(staff);
  expect(await refreshRememberedEmail(undefined)).toBe(staff);
  await refreshRememberedEmail('anna@ostrel.example');
  expect(await refreshRememberedEmail(undefined)).toBe('');
});
