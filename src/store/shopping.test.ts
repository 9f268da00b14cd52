/*
 * Dispatches shop actions on a test store against a sandbox server and checks the state, the
 * requests sent and side effects such as toasts, haptics and stored secrets. Several tests hold an
 * answer back, let other actions overtake it and then release it, to prove that late answers do no
 * harm. In those, the waits between the steps fix the order of events; without them the outcome
 * would depend on timing.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { apiInstance } from '@/api/client/apiInstance';
import { fakeApiLoader, legacyHomepage } from '@/api/ports';
import { playedHaptics } from '@/platform/haptics/haptics';
import { shownToasts } from '@/platform/notices/notices.fake';
import { storedSecrets } from '@/platform/secureStore/secureStore.fake';
import { cartActions } from './cart/actions';
import type { AppStore } from './createAppStore';
import { LOGIN_TOKEN_KEY } from './effects/session';
import { favsActions } from './favs/actions';
import { mainActions } from './main/actions';
import { appActions } from './main/appActions';
import { prodsActions } from './prods/actions';
import { psrActions, psrCartActions } from './psr/actions';
import { userActions } from './user/actions';

const sandbox = setUpSandbox();
const [coat, bag, preOwned] = [sampleProduct('coat'), sampleProduct('bag'), sampleProduct('preOwned')];
/**
 * Names a product the way cart lines do, by the id of its variant.
 */
const line = ({ variantId }: typeof coat) => ({ towar_id: variantId });

let store: AppStore;
const state = () => store.getState();

// Cached answers and shown toasts live outside the store, so a new store alone would not separate
// the tests. The toast array is emptied in place because the test and the fake share the same
// array.
beforeEach(async () => {
  await apiInstance.init();
  apiInstance.flushCache('*');
  store = createTestStore();
  shownToasts.length = 0;
});

test('the cart follows the server, and names what was added last', async () => {
  await store.dispatch(cartActions.add(line(coat), true));
  await store.dispatch(cartActions.add(line(bag), true));
  // last_added is kept as text, hence the String conversion.
  expect(state().cart.last_added).toBe(String(bag.variantId));

  await store.dispatch(cartActions.updateCount(line(coat), 2, true));
  expect(state().cart.last_added).toBe(String(coat.variantId));

  // A count of 0 takes the bag out of the cart, and last_added becomes null rather than naming an
  // earlier product.
  await store.dispatch(cartActions.updateCount(line(bag), 0, true));
  expect(state().cart).toMatchObject({
    items: [{ ...line(coat), count: 2 }],
    last_added: null,
    from_batch_action: false,
  });

  expect(await store.dispatch(cartActions.loadAll())).toMatchObject([{ title: coat.title }]);
  expect(state().cart.from_batch_action).toBe(true);
});

test('a poll is silent and changes nothing until the cart has changed elsewhere', async () => {
  const { tm } = await store.dispatch(cartActions.add(line(coat), true));
  // The tm from the test's own addition is still current, so the poll has nothing to report and
  // gives undefined.
  expect(await store.dispatch(cartActions.checkForUpdates(tm, 1))).toBeUndefined();
  expect(state().cart.items).toHaveLength(1);

  // Puts the bag in the cart on the server behind the store's back, as another device would. The
  // same old tm now brings both lines.
  await sandbox.seed('inCart', bag.variantId);
  expect(await store.dispatch(cartActions.checkForUpdates(tm, 1))).toHaveLength(2);
  expect(shownToasts).toEqual([]);
});

test('a load that was sent before a change, and is answered after it, brings nothing back', async () => {
  await store.dispatch(cartActions.add(line(coat), true));
  // Holds one answer only, so that the second load can overtake the first.
  await sandbox.hold('cart:get', { times: 1 });
  // Earlier steps may have sent requests of this kind already, so the waits below count from here.
  const asked = (await sandbox.requests('cart:get')).length;
  const slow = store.dispatch(cartActions.loadAll());
  // The load must have reached the server before the removal starts; otherwise it would not be an
  // outdated one.
  await sandbox.waitForRequest('cart:get', asked + 1);
  await store.dispatch(cartActions.removeMulti([line(coat)]));
  const next = store.dispatch(cartActions.loadAll());
  // Waiting for a second request shows that the new load asks again instead of sharing the answer
  // still on hold.
  await sandbox.waitForRequest('cart:get', asked + 2);
  await sandbox.release('cart:get');
  await slow;
  expect(state().cart.items).toEqual([]);
  expect(await next).toEqual([]);
});

test('a change that is answered after a later one brings nothing back', async () => {
  await store.dispatch(cartActions.add(line(coat)));
  await sandbox.hold('cart:post', { times: 1 });
  const slow = store.dispatch(cartActions.add(line(bag)));
  // The coat's addition was the first cart:post, so the bag's is the second.
  await sandbox.waitForRequest('cart:post', 2);
  await store.dispatch(cartActions.remove(line(coat)));
  await sandbox.release('cart:post');
  await slow;
  // The late answer may bring the bag, but not the coat that was removed in the meantime.
  expect(state().cart.items).toEqual([{ ...line(bag), count: 1 }]);
});

test("a guest's change that is answered after the login does not cost the member their first load", async () => {
  const { email, password } = sampleAccounts.customer;
  await sandbox.hold('cart:post');
  // Sent while still a guest and held back until after the login.
  const guests = store.dispatch(cartActions.add(line(coat)));
  await sandbox.waitForRequest('cart:post');
  await store.dispatch(userActions.logIn(email, password, true));
  await sandbox.hold('cart:get');
  const load = store.dispatch(cartActions.loadAll());
  await sandbox.waitForRequest('cart:get');
  // The guest's answer is let through while the member's load is still waiting. If it counted as a
  // newer change, the load would be discarded as outdated.
  await sandbox.release('cart:post');
  await guests;
  await sandbox.release('cart:get');
  await load;
  // The member's load was applied in spite of the guest's late answer.
  expect(state().cart.items).toEqual([{ ...line(coat), count: 1 }]);
});

test("nothing done to the pre-owned cart touches the shop's", async () => {
  await store.dispatch(cartActions.add(line(coat), true));
  const { items } = state().cart;

  // Even the shop's own cart action puts a pre-owned product into the PSR cart, and its removal
  // works there as well.
  await store.dispatch(cartActions.add(line(preOwned), true));
  expect(state().psr.cart.items).toEqual([{ ...line(preOwned), count: 1 }]);
  await store.dispatch(cartActions.remove(line(preOwned), true));
  expect(state().psr.cart.items).toEqual([]);
  await store.dispatch(psrCartActions.add(line(preOwned), true));
  await store.dispatch(psrCartActions.removeAll());

  expect(state().psr.cart.items).toEqual([]);
  // Compares by identity: the shop's list must be the very same array, not merely an equal one.
  expect(state().cart.items).toBe(items);
  // The same holds on the server, where emptying the PSR cart must leave the coat in the shop's.
  expect((await sandbox.call('cart:get')).items).toHaveLength(1);
});

test('favourites are added by group and size, and keep their count through every kind of removal', async () => {
  const sale = sampleProduct('sale');
  for (const { groupId, size } of [coat, bag, sale]) {
    await store.dispatch(favsActions.add({ towar_id: { tgId: groupId, size } }, true));
  }
  expect(playedHaptics).toContain('impactMedium');
  // Clears the record of the additions, so that the later check covers the removals alone.
  playedHaptics.length = 0;

  // One removal goes by group id with haptics switched off, the next by variant id as part of a
  // selection. Of three favourites, the coat remains and the count is 1.
  await store.dispatch(favsActions.remove({ id: sale.groupId }, true, { play_haptic: false }));
  await store.dispatch(favsActions.removeMulti([line(bag)]));

  expect(state().favs).toMatchObject({ items: [coat.variantId], count: 1 });
  expect(playedHaptics).toEqual([]);
  expect((await store.dispatch(favsActions.loadAll()))?.prods).toHaveLength(1);
});

test('removing an empty selection is refused, and does not empty the list', async () => {
  const onError = jest.fn();
  expect(await store.dispatch(cartActions.removeMulti([], onError))).toBeUndefined();
  // The refusal reaches the handler as a message key, and the caller gets undefined. No
  // cart:delete is sent, so the server cannot take an empty selection to mean the whole cart.
  expect(onError).toHaveBeenCalledWith('cart.cart_error.you_must_select_some_products');
  expect(await sandbox.requests('cart:delete')).toEqual([]);
});

test('a product is found by its group alone, and an unknown group is a 404', async () => {
  expect(await store.dispatch(prodsActions.getProduct(bag.groupId))).toMatchObject(line(bag));
  // Without an error handler the dispatch rejects, and it does so with the error's key as plain
  // text.
  await expect(store.dispatch(prodsActions.getProduct(1))).rejects.toBe('api.error.404');
});

test('catalogue and configuration answers reach callers in the shape that they read', async () => {
  // The endpoint differs from the kind, and default_val is asked for beside the options. The map
  // of sort orders must arrive as a list in which one entry has the default's key.
  const source = { endpoint: 'sort_orders', keys: ['sort', 'default_val'] };
  const { sort, default_val } = await store.dispatch(prodsActions.getFilterValues('sort', source, true));
  expect(sort).toContainEqual({ key: default_val, name: expect.any(String) });

  await sandbox.fault('searchSuggestion:get', { body: { designers: [] } });
  await store.dispatch(mainActions.getSearchSuggestions('shop', 'coat', { categories: [277] }, true));
  // Category 277 goes to the server as sex: 'men', not as a category list.
  expect((await sandbox.waitForRequest('searchSuggestion:get')).params).toMatchObject({
    q: 'coat',
    sex: 'men',
  });

  // Flat names move into groups: COUNTRIES_WITH_FV becomes COUNTRIES_WITH.FV and joins the PSR
  // entry already there, while DELIVERY_METHOD_INPOST becomes DELIVERY_METHODS.INPOST.
  const old = { COUNTRIES_WITH_FV: ['DE'], DELIVERY_METHOD_INPOST: 4, COUNTRIES_WITH: { PSR: ['PL'] } };
  await sandbox.fault('appMainConfig:get', { body: { app: { psr: { enabled: true } }, CONSTANTS: old } });
  expect((await store.dispatch(appActions.getMainConfig(true))).CONSTANTS).toEqual({
    COUNTRIES_WITH: { FV: ['DE'], PSR: ['PL'] },
    DELIVERY_METHODS: { INPOST: 4 },
  });

  // Nobody is logged in, so the answer is made locally and no request is sent.
  expect(await store.dispatch(psrActions.checkStatus(true))).toEqual({ isParticipated: false });
  expect(await sandbox.requests('psrCheckIsParticipated:get')).toEqual([]);
});

test('a login keeps its token in the secure store alone, and a logout removes it', async () => {
  const { email, password } = sampleAccounts.customer;
  const { login_token } = await store.dispatch(userActions.logIn(email, password, true));

  expect(state().user).toMatchObject({ authenticated: true, email_address: email });
  expect(state().main.preferences.default_category).toBe(277);
  expect(storedSecrets.get(LOGIN_TOKEN_KEY)).toContain(login_token);
  // Searches the whole serialised state, so the token would be found in whichever slice it had
  // slipped into.
  expect(JSON.stringify(state())).not.toContain(login_token);
  // The login sets off this request by itself; the test lets it go out before logging out.
  await sandbox.waitForRequest('appConfig:get');

  await store.dispatch(userActions.logOut(true));
  expect(state().user).toEqual({ authenticated: false });
  expect(storedSecrets.has(LOGIN_TOKEN_KEY)).toBe(false);
  await store.dispatch(appActions.getRemoteConfig(true));
});

test('the old home banners are read although the mock data was not loaded before', async () => {
  // The loader registers the banner reader only when it runs. The homepage can therefore be read
  // correctly only if the action waits for the loader first.
  fakeApiLoader.provide(async () => {
    legacyHomepage.provide({ geFromOldAPI: (titles) => titles.map((title) => ({ title })) });
    return { _call: async () => undefined };
  });
  // The old form is an object with numbered titles and a count. The count must not turn into a
  // third banner.
  await sandbox.fault('extraBanner:get', { body: { 0: 'Coats', 1: 'Bags', count: 2 } });

  await store.dispatch(mainActions.getHomepage(true));

  expect(state().main.homepage.items).toEqual([{ title: 'Coats' }, { title: 'Bags' }]);
});
