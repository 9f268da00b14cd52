/*
 * Checks what survives a restart, using the store together with fake key-value storage. Calling
 * `launch` twice plays a restart, because both launches share `storedEntries`. A flush has to come
 * between them, or the second launch could read storage before the first has written to it.
 * `launchWith` instead starts from a state written by hand, with a version of choice.
 */
import { createTestStore } from '@test/renderWithStore';
import { storedEntries } from '@/platform/keyValue/keyValue.fake';
import { secureStore } from '@/platform/secureStore/secureStore';
import { action } from '@/store/action';
import { CART, USER_ADDRESS } from '@/store/actionTypes';
import { LOGIN_TOKEN_KEY } from '@/store/effects/session';
import { prodsActions } from '@/store/prods/actions';
import { createInitialState } from '@/store/rootReducer';
import { searchActions } from '@/store/search/actions';
import { startStore } from '@/store/store';
import { REFUND_ACCOUNT_KEY } from './refundAccount';

/**
 * redux-persist puts `persist:` before the configured key `root`.
 */
const KEY = 'persist:root';

/**
 * Waits for the stored state to be read, so that callers do not see the initial one.
 */
async function launch() {
  const store = createTestStore();
  const { persistor, restored } = startStore();
  await restored;
  return { ...store, flush: persistor.flush };
}

/**
 * redux-persist stores a JSON object whose values are JSON texts themselves, hence the two rounds
 * of `JSON.stringify`. An undefined version disappears in the inner round, which leaves `_persist`
 * without one.
 */
async function launchWith(version: number | undefined, slices: object) {
  const entries = Object.entries({ ...slices, _persist: { version } });
  storedEntries.set(
    KEY,
    JSON.stringify(Object.fromEntries(entries.map(([name, slice]) => [name, JSON.stringify(slice)]))),
  );
  return (await launch()).getState();
}

beforeEach(() => storedEntries.clear());
// Pending writes go out before the next test clears the storage, and so cannot land in it.
afterEach(() => startStore().persistor.flush());

test('a restart keeps the persisted slices and no others', async () => {
  const first = await launch();
  first.dispatch(action(CART.UPDATE, { items: [{ towar_id: 5, count: 2 }], tm: 9 }));
  first.dispatch(action(USER_ADDRESS.GET, { addresses: [] }));
  first.dispatch(prodsActions.setFilters({ is_sale: 1 }));
  first.dispatch(searchActions.setSearchFocused(true));
  await first.flush();

  const { cart, user_data, prods, main } = (await launch()).getState();

  expect(cart).toEqual(first.getState().cart);
  // A loaded list without entries is held as `[null]`, and comes back that way.
  expect(user_data.addresses).toEqual([null]);
  expect(prods.filters).toEqual({});
  // `main` is stored, but `restore` resets this one field.
  expect(main.search_is_focused).toBe(false);
});

// The damage goes from the outside in: broken outer text, a broken slice, no record at all, and
// finally readable slices of the wrong kind.
test.each([
  ['cut-off text', '{"cart":"{\\"items\\":['],
  ['a slice that is no JSON', '{"cart":"{items"}'],
  ['no record', 'null'],
  [
    'slices of the wrong kind',
    JSON.stringify({
      cart: '{"items":"x"}',
      main: '7',
      user: 'null',
      search: '{"all":1}',
      notifications: '"x"',
      _persist: '{"version":44}',
    }),
  ],
])('with %s in storage the app starts afresh, and persists again', async (_, stored) => {
  storedEntries.set(KEY, stored);
  const store = await launch();
  expect(store.getState()).toEqual({ ...createInitialState(), _persist: expect.anything() });

  // The damaged entry must not block later writes, so one search has to survive another launch.
  store.dispatch(searchActions.addItem('silk'));
  await store.flush();
  expect((await launch()).getState().search.all).toHaveLength(1);
});

// Step 18 would log the user out, so `authenticated` staying true shows that it was skipped. Step
// 26 clears `last_added`, 40 converts the gift cards and 44 moves the scans. No step writes
// `gift_info`; it comes from `restore`.
test('a state of version 25 receives the later migrations only', async () => {
  const state = await launchWith(25, {
    user: { authenticated: true, id: 3 },
    cart: { items: [{ towar_id: 1, count: 1 }], last_added: 1 },
    wku: { cards_in_cart: [100, null, '250', { amount: 50, wku_id: 'a.wku' }] },
    ean: { 0: { ean: 590, id: 7, tm: '12' }, 1: { ean: '591', id: 8 } },
  });

  // Four stored cards become three, because the null is dropped; the card that has an id keeps it.
  const migratedId = expect.stringMatching(/^wku_migrated_\d+\.wku$/);
  expect(state).toMatchObject({
    user: { authenticated: true },
    cart: { items: [{ towar_id: 1 }], last_added: null, gift_info: { is_available: false } },
    wku: {
      cards_in_cart: [
        { amount: 100, wku_id: migratedId },
        { amount: 250, wku_id: migratedId },
        { wku_id: 'a.wku' },
      ],
    },
    search: {
      ean: [
        { id: 'ean-590', ean: '590', towar_id: '7', tm: 12 },
        { id: 'ean-591', tm: 1 },
      ],
    },
  });
  expect(Object.keys(state.ean)).toEqual([]);
});

test('a state without a version receives every migration, and one of a newer app none', async () => {
  const slices = {
    user: { authenticated: true },
    main: { first_launch: false, preferences: { lay: 'list' } },
  };
  const oldest = await launchWith(undefined, slices);
  expect(oldest.user.authenticated).toBe(false);
  // Step 2 sets `first_launch` again and step 3 replaces the preferences, so nothing of the stored
  // `main` is left.
  expect(oldest.main).toEqual(createInitialState().main);
  await startStore().persistor.flush();

  // Version 45 lies above every step in the table, so the slices come back as they were written.
  expect(await launchWith(45, slices)).toMatchObject(slices);
});

test('the refund account of an older version moves to the secure store, and a reinstall finds no secret', async () => {
  const account_number = 'PL61109010140000071219812874';
  await launchWith(44, { main: { preferences: { order: { account_number } } } });
  await startStore().persistor.flush();
  // Looks at the raw text, since the state in memory still holds the account.
  expect(storedEntries.get(KEY)).not.toContain(account_number);
  expect((await launch()).getState().main.preferences.order).toEqual({ account_number });

  await startStore().persistor.flush();
  // Clearing only the key-value storage imitates a reinstall in which the secure store outlives
  // the app.
  storedEntries.clear();
  await secureStore.set(LOGIN_TOKEN_KEY, 'of the last owner');
  expect((await launch()).getState().main.preferences.order).toEqual({});
  expect(await Promise.all([REFUND_ACCOUNT_KEY, LOGIN_TOKEN_KEY].map(secureStore.get))).toEqual([null, null]);
});
