/*
 * Runs the store with its middleware and listener against jest doubles for the navigation, push,
 * marketing, update and checklist ports. launch puts an optional saved state into the fake
 * storage, waits until the store has restored it and lets the effects of that settle. A test then
 * dispatches actions and reads the calls that reached the doubles. Doubles, storage and the
 * engine's language are shared, so beforeEach sets them back ahead of each test.
 */
import { scriptedApi } from '@test/apiServer';
import { createTestStore } from '@test/renderWithStore';
import { noop } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { getCountry, getLang, setLocale } from '@/i18n/language';
import { crashLog } from '@/platform/crashReporter/crashReporter';
import { storedEntries } from '@/platform/keyValue/keyValue.fake';
import { action } from '@/store/action';
import { CART, FAVS, MAIN, ORDER, PRODS, PSR, USER } from '@/store/actionTypes';
import { appActions } from '@/store/main/appActions';
import { preferencesActions } from '@/store/main/preferencesActions';
import { storeChecklist, storeMarketing, storeNavigation, storePush, storeUpdates } from '@/store/ports';
import { startStore } from '@/store/store';

const api = scriptedApi();
const navigation = {
  setBadge: jest.fn(),
  setTabbarUserIcon: jest.fn(),
  isHomeRootSet: jest.fn(),
  reloadAllTabs: jest.fn(),
  resetRoot: jest.fn(),
};
const push = { saveUserId: jest.fn(), saveUserEmail: jest.fn(), saveTag: jest.fn(), saveLang: jest.fn() };
const marketing = {
  login: jest.fn(),
  checkFavDesignerEvent: jest.fn(),
  checkCartEvent: jest.fn(),
  checkFavsEvent: jest.fn(),
  logFirebaseEvent: jest.fn(),
  checkRateAppPopup: jest.fn(),
};
const updates = { loadCodePushConfigs: jest.fn(), syncPackage: jest.fn() };
const checklist = { isMarked: () => false, mark: jest.fn() };

const jan = { id: 7, email_address: 'jan@ostrel.example', first_name: 'jan', last_name: 'Lipski', sex_id: 1 };
const designers = [3, 4, 5].map((id) => ({ id, name: `Designer ${id}` }));

/**
 * A timer fires after the promise callbacks already queued, which gives effects that nobody awaits
 * a chance to finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

async function launch(stored?: object) {
  // Slices are serialized one by one and then again as a whole, because that is the nested form in
  // which redux-persist stores its state.
  const slices = Object.entries({ ...stored, _persist: { version: 44 } }).map(([name, slice]) => [
    name,
    JSON.stringify(slice),
  ]);
  // Without a saved state nothing is written, which makes the launch a first start.
  if (stored) storedEntries.set('persist:root', JSON.stringify(Object.fromEntries(slices)));
  const store = createTestStore();
  await startStore().restored;
  await settle();
  return store;
}

beforeEach(async () => {
  // mockReset also drops implementations, so the rejecting and throwing doubles of one test do not
  // leak into the next. The checklist is reset apart from these because its isMarked is a plain
  // function without mockReset.
  for (const port of [navigation, push, marketing, updates])
    for (const operation of Object.values(port)) operation.mockReset();
  checklist.mark.mockReset();
  storedEntries.clear();
  setLocale('en');
  storeNavigation.provide(navigation);
  storePush.provide(push);
  storeMarketing.provide(marketing);
  storeUpdates.provide(updates);
  storeChecklist.provide(checklist);
  // Has to follow the reset, which would leave it returning undefined and so keep the listener
  // from rebuilding any screen.
  navigation.isHomeRootSet.mockReturnValue(true);
  await apiInstance.init();
});

// Writes out pending state now, so that it cannot land in storage after the next test has cleared
// it.
afterEach(() => startStore().persistor.flush());

test('a first start sets an empty badge and looks for updates', async () => {
  await launch();
  expect(navigation.setBadge).toHaveBeenCalledWith('favs', 0);
  expect(updates.syncPackage).toHaveBeenCalledTimes(1);
  expect(push.saveTag).not.toHaveBeenCalled();
});

test('a restored session reaches every service, and counts as no change', async () => {
  await launch({
    user: { ...jan, authenticated: true, country_id: 'DE' },
    main: { preferences: { default_category: 621 } },
    favs: { count: 3 },
    psr: { favs: { count: 2 } },
  });

  expect(getCountry()).toBe('DE');
  expect(checklist.mark).toHaveBeenCalledWith('country', 'DE');
  // The badge adds both lists of favourites: 3 from the shop and 2 from psr.
  expect(navigation.setBadge).toHaveBeenCalledWith('favs', 5);
  expect(crashLog.user).toEqual({ id: '7', email: jan.email_address, name: 'J. L.' });
  expect(push.saveUserEmail).toHaveBeenCalledWith(jan.email_address);
  expect(push.saveTag).toHaveBeenCalledWith({ main_cat: 'kids' });
  expect(push.saveTag).toHaveBeenCalledWith({ logged_in: 'true', sex: 'male' });
  expect(updates.loadCodePushConfigs).toHaveBeenCalledWith({
    email_address: jan.email_address,
    first_name: 'jan',
  });
  // The restored login and country must not be compared with the empty starting state, or the tabs
  // would be rebuilt at launch.
  expect(navigation.reloadAllTabs).not.toHaveBeenCalled();
  expect(navigation.resetRoot).not.toHaveBeenCalled();
});

test.each([
  ['with its texts', { translations: { en: {}, pl: {} } }, 'pl'],
  ['but not when they fail to load', { error: 'Down' }, 'en'],
])('the stored language waits for the network and applies %s', async (_, answer, lang) => {
  // Translations cached by an earlier row would otherwise hide this row's scripted answer.
  apiInstance.flushCache('*');
  api.answer('GET translation', answer);
  // Going offline before the launch holds the translation request back, so the checklist must
  // still be untouched after it.
  apiInstance._handleConnectionChanged(false);
  await launch({ main: { preferences: { lang: 'pl' } } });
  expect(checklist.mark).not.toHaveBeenCalled();

  // Resolves on a truthy value only, so the first mark, which is false, does not end the wait. Set
  // up before the connection returns, so that no call is missed.
  const done = new Promise((resolve) =>
    checklist.mark.mockImplementation((_item, value) => value && resolve(value)),
  );
  apiInstance._handleConnectionChanged(true);
  await done;

  // The item is first unmarked and then marked with the language in force, which is still "en"
  // when the texts fail to load.
  expect(checklist.mark.mock.calls).toEqual([
    ['translations', false],
    ['translations', lang],
  ]);
  expect(getLang()).toBe(lang);
});

test('a new language empties the catalogue and the cache, and resets the root once', async () => {
  const { dispatch, getState } = await launch();
  api.answer('GET faq', { faq: [] });
  // Fills the cache, so that the same call at the end shows whether it was emptied.
  await apiInstance.call('faq:get');
  dispatch(action(MAIN.HOMEPAGE_BANNERS, { items: [], banners: {} }));
  const before = getState();

  dispatch(preferencesActions.setLang('pl'));

  expect(getLang()).toBe('pl');
  expect(getState().main.homepage).toEqual({});
  // The state from before the change still holds its banners' items, so clearing built a new
  // object.
  expect(before.main.homepage.items).toEqual([]);
  expect(push.saveLang).toHaveBeenCalledWith('pl');
  // Clearing the catalogue dispatches from inside the listener and runs it again. As it stores the
  // new state before acting, the nested run finds no change of language and the root is reset
  // once.
  expect(navigation.resetRoot).toHaveBeenCalledTimes(1);

  dispatch(preferencesActions.setLang('xx'));
  expect(getState().main.preferences.lang).toBe('en');
  await apiInstance.call('faq:get');
  // One request from before the language changes and one after them; a surviving cache entry would
  // leave a single one.
  expect(api.routes().filter((route) => route === 'GET faq')).toHaveLength(2);
});

test('a first currency is no change, a later one is, and before the tabs exist nothing is rebuilt', async () => {
  const { dispatch, getState } = await launch({ main: { preferences: { country_id: 'PL' } } });
  // The currency goes from none to PLN, which the listener does not count as a change; PLN to EUR
  // below is one.
  dispatch(action(USER.UPDATE_COUNTRY, { country_id: 'PL', currency_id: 'PLN' }));
  expect(navigation.resetRoot).not.toHaveBeenCalled();
  dispatch(action(USER.UPDATE_COUNTRY, { country_id: 'PL', currency_id: 'EUR' }));

  navigation.isHomeRootSet.mockReturnValue(false);
  dispatch(action(PRODS.DESIGNERS, { designers }));
  dispatch(action(USER.UPDATE_COUNTRY, { country_id: 'DE', currency_id: 'EUR' }));

  // The change to DE still empties the catalogue while the tabs are missing. Just the rebuilding
  // is skipped, so the count stays at the one reset made for EUR.
  expect(getState().prods.designers).toEqual([]);
  expect(navigation.resetRoot).toHaveBeenCalledTimes(1);
});

test('a login reloads the tabs, even when the push service and marketing fail', async () => {
  const { dispatch } = await launch();
  api.answer('GET appConfig', { rateAppPopup: 1 });
  // One double rejects and the other throws at once, since attempt has to contain both kinds of
  // failure.
  push.saveUserId.mockRejectedValue(new Error('Down'));
  marketing.login.mockImplementation(() => {
    throw new Error('Down');
  });

  dispatch(action(USER.LOGIN, { authenticated: true, user: jan }));
  await dispatch(appActions.getRemoteConfig(noop));

  // A change of login reloads the tabs instead of resetting the root. The language is null because
  // none was stored at launch.
  expect(navigation.reloadAllTabs.mock.calls).toEqual([[{ lang: null, sex_id: 1 }]]);
  expect(navigation.resetRoot).not.toHaveBeenCalled();
  expect(push.saveTag).toHaveBeenCalledWith({ logged_in: 'true', sex: 'male' });
  expect(marketing.checkRateAppPopup).toHaveBeenCalledWith({ rateAppPopup: 1 });
});

test('badges, purchases and list changes are passed on without rebuilding anything', async () => {
  const { dispatch, getState } = await launch({ psr: { favs: { count: 2 } } });
  const emptyCart = getState().cart;

  dispatch(action(FAVS.UPDATE, { items: [1, 2, 3], tm: 1, count: 3 }));
  // One of the three items counts towards the user badge: the second has an amount of 0 and the
  // third is already accepted.
  dispatch(
    action(PSR.ITEMS, {
      items: [{ amount: 5 }, { amount: 0 }, { amount: 5, accepted: true }].map((recommended_price) => ({
        recommended_price,
      })),
    }),
  );
  dispatch(action(CART.UPDATE, { items: [{ towar_id: 1, count: 1 }], tm: 1 }));
  dispatch(
    action(ORDER.CREATE, {
      order: {
        id: 9,
        summary: '120.50',
        total: '120.50',
        total_with_prepaid: '120.50',
        delivery: '0',
        currency: 'PLN',
        promo_code: 'HI',
      },
    }),
  );

  // The first call is left out because it is the launch setting its own badge. After it come 3 + 2
  // = 5 favourites and the one open item.
  expect(navigation.setBadge.mock.calls.slice(1)).toEqual([
    ['favs', 5],
    ['user', 1],
  ]);
  expect(marketing.checkCartEvent.mock.calls).toEqual([[emptyCart, getState().cart, expect.anything()]]);
  // The order's amounts arrive as text and are passed on as numbers, "120.50" as 120.5 and "0" as
  // 0.
  expect(marketing.logFirebaseEvent).toHaveBeenCalledWith('ecommerce_purchase', {
    transaction_id: 9,
    value: 120.5,
    shipping: 0,
    currency: 'PLN',
    coupon: 'HI',
  });
  // Lists are not among the changes that make loaded data stale, so no screen is rebuilt.
  expect(navigation.resetRoot).not.toHaveBeenCalled();
});

test('favourite designers are kept as ids and as records, whichever arrives first', async () => {
  const { dispatch, getState } = await launch();
  // The ids come before any designer is loaded, so the records can be filled in only by the next
  // action. The text "5" must match the record with the number 5.
  dispatch(action(USER.FAV_DESIGNERS_IDS, { ids: ['5', 3] }));
  dispatch(action(PRODS.DESIGNERS, { designers }));
  expect(getState().user_data).toMatchObject({
    fav_designer_ids: [3, '5'],
    fav_designers: [{ id: 3 }, { id: 5 }],
  });

  dispatch(action(USER.FAV_DESIGNERS_ADD, { designers }));
  expect(getState().user_data.fav_designer_ids).toEqual([3, 4, 5]);
  // Marketing gets the favourites from before the action, 3 and 5, next to the new list, which
  // works because the middleware reads the state ahead of the reducers.
  expect(marketing.checkFavDesignerEvent).toHaveBeenCalledWith([designers[0], designers[2]], designers);
});
