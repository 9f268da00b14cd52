/*
 * Checks what a cart write does when the API fails. Each test starts from a store whose cart
 * already holds the coat and then adds the bag, which is the write under test. The fault is set on
 * the sandbox server just before that write, and the requests recorded there show whether it was
 * sent again.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import type { Fault } from '@sandbox/control/interference';
import { passUptime } from '@test/apiServer';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { apiInstance } from '@/api/client/apiInstance';
import { config } from '@/config/config';
import { cartActions } from './cart/actions';
import type { AppStore } from './createAppStore';

const sandbox = setUpSandbox();
const coat = { towar_id: sampleProduct('coat').variantId };
const bag = { towar_id: sampleProduct('bag').variantId };

let store: AppStore;

beforeEach(async () => {
  // The time-out case relies on this limit being shorter than its delay of 4000.
  config.api.timeout = 3;
  await apiInstance.init();
  apiInstance._handleConnectionChanged(true);
  passUptime();
  store = createTestStore();
  await store.dispatch(cartActions.add(coat, true));
});

/** Lets the token refresh that a fault has started finish within its own test. */
const tokenRefreshed = () =>
  new Promise((resolve) => {
    // Events without a token are passed over; the first one with a token unsubscribes and
    // resolves.
    const stop = apiInstance.on('token', (token) => token && resolve(stop()));
  });

/**
 * The first recorded write is the coat's from `beforeEach`, so a bag sent once leaves a list of
 * length 1.
 */
const writesOfTheBag = async () => (await sandbox.requests('cart:post')).slice(1);

// The messages of the 401 and 410 rows reach the caller unchanged, while the 500 row expects a
// general text in place of the database's.
test.each<[string, Fault, string]>([
  ['a time-out', { delay: 4000 }, 'api.error.unknown_error_on_call'],
  ['a bodiless 401', { status: 401, malformed: 'empty' }, 'api.error.unauthorized_user'],
  ['a 401 with a message', { status: 401, body: { error: 'Log in first' } }, 'Log in first'],
  ['a 410', { status: 410, body: { error: 'Token expired' } }, 'Token expired'],
  [
    'a 500 with a database error',
    { status: 500, body: { error: 'SQLSTATE[HY000]' } },
    'Unknown error on API call',
  ],
  ['a bodiless 503', { status: 503, malformed: 'empty' }, 'api.error.empty_data'],
  ['HTML in place of JSON', { malformed: 'html' }, 'api.error.empty_data'],
  ['cut-off JSON', { malformed: 'cut' }, 'api.error.unknown_error_on_call'],
  ['wrong types', { body: { items: 'none', tm: 7 } }, 'api.error.unexpected_response'],
  ['no items', { body: { items: null, tm: 7 } }, 'api.error.unexpected_response'],
  ['a dropped connection', { drop: true, takesEffect: true }, 'api.error.unknown_error_on_call'],
])('after %s the call fails, the cart is intact and the write is not repeated', async (_, fault, error) => {
  const { cart } = store.getState();
  // Listening starts before the call, as the new token could otherwise arrive unnoticed. In the
  // other rows this is false, and awaiting it does nothing.
  const settled = fault.status === 410 && tokenRefreshed();
  // The fault hits one request only, so a repeated write would get through and show up in both the
  // cart and the count.
  await sandbox.fault('cart:post', { ...fault, times: 1 });

  await expect(store.dispatch(cartActions.add(bag, true))).rejects.toBe(error);
  await settled;

  // `toBe` compares identity, so even an equal copy of the cart would fail here.
  expect(store.getState().cart).toBe(cart);
  expect(await writesOfTheBag()).toHaveLength(1);
});

test('offline, the call fails and nothing is sent', async () => {
  const { cart } = store.getState();
  apiInstance._handleConnectionChanged(false);

  await expect(store.dispatch(cartActions.add(bag, true))).rejects.toBe('api.error.offline');

  expect(store.getState().cart).toBe(cart);
  expect(await writesOfTheBag()).toHaveLength(0);
});

test('a directive repeats the write, once', async () => {
  await sandbox.directive('token_refresh', 'cart:post');

  await store.dispatch(cartActions.add(bag, true));

  expect(store.getState().cart.items).toHaveLength(2);
  // The refused write and its repeat are both recorded, yet the cart holds just two items, the
  // coat and one bag.
  expect((await writesOfTheBag()).map(({ status }) => status)).toEqual([409, 200]);
});

test('after the server has expired the token, the next call has a new one and the same cart', async () => {
  const { token } = apiInstance;
  const settled = tokenRefreshed();
  await sandbox.expireToken();

  // The call that meets the expired token still fails and has to be made again by the caller; it
  // only sets off the refresh awaited below.
  await expect(store.dispatch(cartActions.add(bag, true))).rejects.toBe('The device token is not valid');
  await settled;
  await store.dispatch(cartActions.add(bag, true));

  expect(apiInstance.token).not.toBe(token);
  expect(store.getState().cart.items).toHaveLength(2);
});
