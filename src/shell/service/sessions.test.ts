/*
 * Runs the two ways of ending a login that the server drives, endSession and endForgottenLogin,
 * against a test store, real routes and a sandboxed server. The client and the navigation are set
 * up before each test, and each test makes its own store and passes it whole as the access to
 * dispatch and state. Outcomes are read from the state, the open routes and the requests that the
 * sandbox has recorded.
 */
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { openRoutes, startNavigation } from '@test/navigation';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { NS } from '@/navigation/NavigationService';
import { payOrder } from '@/payments/ordering/payOrder';
import type { Payment } from '@/payments/Payment';
import { fake_order_data } from '@/payments/testCheckout';
import { preferencesActions } from '@/store/main/preferencesActions';
import { userActions } from '@/store/user/actions';
import { endSession } from './endSession';
import { endForgottenLogin } from './forgottenLogin';

const sandbox = setUpSandbox();

beforeEach(async () => {
  await apiInstance.init();
  await startNavigation();
});

test('a guest whom the server refuses keeps the checkout and its choices', async () => {
  const store = createTestStore();
  store.dispatch(preferencesActions.saveOrderPreference('user_promocode', { code: 'SPRING' }));
  NS.navigate('order');
  await endSession(store);
  // For a guest, endSession sends this request without awaiting it, so the test has to wait for it
  // separately.
  await sandbox.waitForRequest('authLogout:post');

  expect(store.getState().main.preferences.order).toEqual({ user_promocode: { code: 'SPRING' } });
  expect(openRoutes().flat()).toContain('order');
});

// An open 'payment_status' counts as paying, so endSession skips closeAllModals. An open 'order'
// alone does not, and is closed.
test.each([
  ['order', false],
  ['payment_status', true],
] as const)("after the server's logout, %s is still open: %p", async (route, staysOpen) => {
  const store = createTestStore({ user: { authenticated: true } });
  NS.navigate(route);
  await endSession(store);

  expect(store.getState().user.authenticated).toBe(false);
  expect(openRoutes().flat().includes(route)).toBe(staysOpen);
});

test("the server's logout leaves the checkout under a provider's sheet", async () => {
  const store = createTestStore({ user: { authenticated: true } });
  NS.navigate('order');
  const initCheckout = jest.fn();
  const paying = payOrder({ initCheckout } as unknown as Payment, fake_order_data);
  // The session must end only once the payment is under way. Before that, 'order' would be closed
  // as in the table above.
  await waitFor(() => expect(initCheckout).toHaveBeenCalled());
  await endSession(store);

  expect(openRoutes().flat()).toContain('order');
  // The second argument given to initCheckout is the approval callback. Calling it lets the
  // payment finish inside this test.
  const [, approve] = initCheckout.mock.lastCall;
  approve();
  await paying;
});

test('a login whose answer is still on its way is not taken for a forgotten one', async () => {
  const { email, password } = sampleAccounts.member;
  const store = createTestStore();
  // The first load uses up what the handshake learnt.
  await endForgottenLogin(store);
  await sandbox.hold('authLogin:post');
  const login = store.dispatch(userActions.logIn(email, password, true));
  await sandbox.waitForRequest('authLogin:post');
  // The server now reports a member while the store still holds a guest, which is just how a
  // forgotten login looks. Only the login in progress tells them apart.
  await sandbox.seed('loggedIn', 'member');
  await endForgottenLogin(store);
  await sandbox.release('authLogin:post');
  await login;

  expect(await sandbox.requests('authLogout:post')).toEqual([]);
});
