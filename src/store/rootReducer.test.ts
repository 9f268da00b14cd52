/*
 * Runs sequences of actions through the root reducer without a server and checks the state that
 * results. Most tests go through a helper that starts from a fresh initial state, so they share
 * nothing in the store. They cover rules that span several actions or slices, such as what a new
 * language, a login or a logout keeps and drops.
 */
import { mapValues, pickBy } from 'es-toolkit';
import type { OrderRecord } from '@/api/records/order';
import { listItems } from '@/utils/data/emptyList';
import { action, type StoreAction } from './action';
import { CART, MAIN, ORDER, OSTREL_CLUB, PRODS, USER, USER_ADDRESS, WKU } from './actionTypes';
import { preferencesActions } from './main/preferencesActions';
import { otherActions } from './other/actions';
import { prodsActions } from './prods/actions';
import { createInitialState, type RootState, rootReducer } from './rootReducer';
import { searchActions } from './search/actions';
import { mapAppStateToProps, onTranslationsUpdate, subscriber } from './translationsToken';
import { wkuActions } from './wku/actions';

/**
 * Applies the actions from left to right, each to the state that the one before it left.
 */
const after = (...actions: StoreAction[]) => actions.reduce(rootReducer, createInitialState());

const user = { id: 1, email_address: 'jan@ostrel.example' };

test('the currency follows the preferred country', () => {
  // Poland is sent first on purpose: the expected order, Germany then Poland, shows that the list
  // is sorted by name.
  const countries = action(MAIN.COUNTRIES, [
    { country_id: 'PL', name: 'Poland', currency_id: 'PLN' },
    { country_id: 'DE', name: 'Germany', currency_id: 'EUR' },
  ]);
  // The currency contradicts the country deliberately. The country list gives EUR for DE, and that
  // must win over the USD sent here.
  const choice = action(USER.UPDATE_COUNTRY, { country_id: 'DE', currency_id: 'USD' });

  expect(after(countries).main).toMatchObject({
    countries: [{ name: 'Germany' }, { name: 'Poland' }],
    preferences: { currency_id: null },
  });
  // The countries may arrive after the choice, and the currency is then corrected.
  expect(after(choice, countries).main.preferences.currency_id).toBe('EUR');
  // Here the countries come first, and a user update that names no country must not undo the
  // choice.
  expect(after(countries, choice, action(USER.UPDATE, { user })).main.preferences).toMatchObject({
    country_id: 'DE',
    currency_id: 'EUR',
  });
});

test('the latest 25 invoice addresses are remembered', () => {
  // One more than the limit: of invoice 0 to invoice 25, the first has to fall out, which leaves
  // texts.slice(1).
  const texts = Array.from({ length: 26 }, (_, index) => `invoice ${index}`);
  // The closing null clears the current fv_data but must neither enter the remembered list nor
  // push an address out of it.
  const { preferences } = after(
    ...[...texts, null].map((text) => preferencesActions.saveOrderPreference('fv_data', text)),
  ).main;
  expect(preferences).toMatchObject({ fv_addresses: texts.slice(1), order: { fv_data: null } });
});

test('the category tree is indexed at every depth; a new language drops it but keeps the filters', () => {
  const category = (id: number) => ({ id, name: `Category ${id}`, main_id: 1, level: 0 });
  // Three nested levels show that the index reaches below the direct subcategories. The two filter
  // actions then build one combined set, which the language change has to leave alone.
  const loaded = [
    action(PRODS.CATEGORIES, {
      categories: [{ ...category(1), subcats: [{ ...category(2), subcats: [category(3)] }] }],
    }),
    prodsActions.setFilters({ categories: [1] }),
    prodsActions.addFilters({ is_sale: 1 }),
  ];
  expect(after(...loaded).prods.categories_by_id).toMatchObject({
    1: { parent: null, children: [2] },
    2: { parent: 1, children: [3] },
    3: { parent: 2, children: [] },
  });
  // An exact comparison, so any part of the catalogue that outlived the language change would fail
  // it.
  expect(after(...loaded, preferencesActions.setLang('pl')).prods).toEqual({
    ...createInitialState().prods,
    filters: { categories: [1], is_sale: 1 },
  });
});

test('the search history holds each text, or each value of the unique field, once', () => {
  // ' silk ' is trimmed and matches the first entry, and the blank text adds nothing. The numeric
  // ean 590 and the text '590' count as one value, so id 3 stays and id 4 is not added. The update
  // finds entry 3 although its id is passed as text. Clearing leaves an empty group, and removing
  // id 2 takes wool out without naming a group.
  const { search } = after(
    searchActions.addItem('silk', undefined, { id: 1 }),
    searchActions.addItem(' silk '),
    searchActions.addItem('  '),
    searchActions.addItem('wool', undefined, { id: 2 }),
    searchActions.addItem('', 'ean', { id: 3, unique_key: 'ean', ean: 590 }),
    searchActions.addItem('', 'ean', { id: 4, unique_key: 'ean', ean: '590' }),
    searchActions.updateItem('3', 'ean', { title: 'Coat' }),
    searchActions.addItem('Warsaw', 'countries'),
    searchActions.clear('countries'),
    searchActions.removeItem(2),
  );
  expect(search).toMatchObject({
    all: [{ id: 1, str: 'silk' }],
    ean: [{ id: 3, title: 'Coat' }],
    countries: [],
  });
});

test('addresses keep their friendly names when the book is replaced', () => {
  // The second addition sends id '1' as text and names only the new address, so 1 stays Home and 2
  // becomes Work. The update renames 2 to Office. The last answer reorders the book and adds 3,
  // which has no name yet; names must follow ids, not positions.
  const { addresses } = after(
    action(USER_ADDRESS.GET, { addresses: [] }),
    action(USER_ADDRESS.ADD, { addresses: [{ id: 1 }], friendly_name: 'Home' }),
    action(USER_ADDRESS.ADD, { addresses: [{ id: '1' }, { id: 2 }], friendly_name: 'Work' }),
    action(USER_ADDRESS.UPDATE, {
      addresses: [{ id: 1 }, { id: 2 }],
      address_id: 2,
      friendly_name: 'Office',
    }),
    action(USER_ADDRESS.GET, { addresses: [{ id: 2 }, { id: 1 }, { id: 3 }] }),
  ).user_data;
  expect(listItems(addresses).map(({ friendly_name }) => friendly_name)).toEqual([
    'Office',
    'Home',
    undefined,
  ]);
});

describe('the order history', () => {
  const order = (id: number | string) => ({ id }) as OrderRecord;
  const page = (ids: number[], sort_order = 0, count = 3) =>
    action(ORDER.LIST, { orders: ids.map(order), count, sort_order });

  // Each case applies one change to a history that already holds orders 1 and 2, and lists the ids
  // expected afterwards.
  test.each([
    ['appends the next page without repeats', page([2, 3]), [1, 2, 3]],
    ['restarts with another sort order', page([3], 1), [3]],
    ['outlasts a page past the end', page([]), [1, 2]],
    ['is marked as loaded when it is empty', page([], 0, 0), [null]],
    ['takes a new order first', action(ORDER.GET, order(9)), [9, 1, 2]],
    ['replaces a known order', action(ORDER.GET, order('2')), [1, '2']],
    ['leaves out an order whose id is no number', action(ORDER.GET, order('SH1')), [1, 2]],
  ])('%s', (_, change, ids) => {
    // A null id stands for an empty place in the list, which is how an empty but loaded history
    // shows. Ids are compared with their type, so the replaced order shows up as the text '2'.
    expect(after(page([1, 2]), change).order.orders.map((held) => held?.id ?? null)).toEqual(ids);
  });
});

test('gift cards added in the same millisecond can be removed one by one', () => {
  // Both additions carry the time 5, so ids made from the time alone would clash. The second card
  // gets wku_6.wku instead, and removing wku_5.wku leaves it in place.
  const add = action(WKU.ADD_TO_CART, { value: '200', now: 5 });
  expect(after(add, add, wkuActions.removeFromCart('wku_5.wku')).wku.cards_in_cart).toEqual([
    { amount: 200, wku_id: 'wku_6.wku' },
  ]);
});

test("a login stores no credentials, and a logout leaves nothing of the shopper's", () => {
  // The three extra fields must not reach the store. The exact comparison with the plain user
  // below proves that they were dropped.
  const answer = { authenticated: true, user: { ...user, password: 'x', pass: 'x', login: 'x' } };
  const session = [
    action(USER.LOGIN, answer),
    action(CART.UPDATE, { items: [{ towar_id: 1, count: 1 }], tm: 1 }),
    action(CART.LAST_ADDED, { towar_id: 1 }),
    action(USER_ADDRESS.GET, { addresses: [{ id: 1 }] }),
    action(OSTREL_CLUB.GET_BENEFITS, [{ id: 1, title: 'Valet' }]),
    action(OSTREL_CLUB.GET_BENEFIT_CODE, { id: '1', code: 'V1' }),
    wkuActions.addToCart(100),
    preferencesActions.saveOrderPreference('account_number', '61109010140000071219812874'),
    preferencesActions.saveOrderPreference('fv_data', 'Jan Nowak, Warszawa'),
  ];
  expect(after(...session).user).toEqual({ ...user, authenticated: true });
  expect(after(...session)).toMatchObject({
    psr: { cart: { last_added: 1 } },
    ostrel_club: { benefits: [{ code: 'V1' }] },
  });

  // Compares the whole state, so a slice that forgot to reset would show up here. The one expected
  // difference is the club's isParticipated, which a logout sets to false.
  const initial = createInitialState();
  expect(after(...session, action(USER.LOGOUT))).toEqual({
    ...initial,
    ostrel_club: { ...initial.ostrel_club, isParticipated: false },
  });
});

test('a logout clears every slice but those of the device and the shop', () => {
  // Each slice gets an extra field that no reducer knows. A slice that spreads or returns its old
  // state keeps the mark, while one that resets to its initial value loses it.
  const marked = mapValues(createInitialState(), (slice) => ({ ...slice, mark: 1 })) as unknown as RootState;
  const left = pickBy(rootReducer(marked, action(USER.LOGOUT)), (slice) => slice !== null && 'mark' in slice);
  // A new slice that survives a logout has to be added to this list, which makes keeping data
  // across shoppers a deliberate choice.
  expect(Object.keys(left).sort()).toEqual([
    'app',
    'auth',
    'ean',
    'info',
    'main',
    'other',
    'prods',
    'sample',
    'search',
  ]);
});

test('a comparison of app versions replaces the one before it', () => {
  const { other } = after(
    otherActions.setAppVersions({ old: true }),
    otherActions.setAppVersions({ eq: true }),
  );
  // Were the two merged, old would still be there beside eq.
  expect(other.app_versions).toEqual({ eq: true });
});

test('new translations change the app-state key and tell those still subscribed', () => {
  const [kept, removed] = [jest.fn(), jest.fn()];
  subscriber.add(kept);
  // Subscribes and unsubscribes at once, so this callback must stay silent when the translations
  // change.
  subscriber.add(removed).remove();
  onTranslationsUpdate('t1');

  const state = after(
    preferencesActions.setLang('pl'),
    action(USER.LOGIN, { authenticated: true }),
    action(USER.UPDATE_COUNTRY, { country_id: 'DE', currency_id: 'EUR' }),
  );
  // The key brings together values from several places: pl from the language action, EUR from the
  // chosen country and t1 from the translations update, which is not a store action.
  expect(mapAppStateToProps(state).appStateKey).toBe('en-pl-EUR-1-t1');
  expect(kept).toHaveBeenCalledWith({ translations_token: 't1' });
  expect(removed).not.toHaveBeenCalled();
});
