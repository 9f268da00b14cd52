/*
 * Pins down how server answers of uneven shape come out of the API client, and which of them the
 * store's actions take as success. `ask` scripts one answer, calls the endpoint by its key and
 * returns the parsed result, which the long table compares with the fields that matter. The later
 * tests go one step further: a parsed answer is fed to the user reducer, and thunks are dispatched
 * to a test store, where the outcome is a defined value or a rejection. Answers are scripted per
 * route on one shared server, so each has to be set before its request starts.
 */
import { scriptedApi } from '@test/apiServer';
import { createTestStore } from '@test/renderWithStore';
import { apiInstance } from '@/api/client/apiInstance';
import { parseEndpointKey } from '@/api/client/endpointKey';
import { ShopApiClient } from '@/api/client/ShopApiClient';
import type { EndpointKey } from '@/api/endpoints/table';
import { action } from '@/store/action';
import { USER } from '@/store/actionTypes';
import { cartActions } from '@/store/cart/actions';
import { orderActions } from '@/store/order/actions';
import { ostrelClubActions } from '@/store/ostrelClub/actions';
import type { AppThunk } from '@/store/thunk';
import { userActions } from '@/store/user/actions';
import { userReducer } from '@/store/user/reducer';
import { wkuActions } from '@/store/wku/actions';
import type { AnyRecord } from '@/utils/data/typeTests';

const api = scriptedApi();

/**
 * Takes the same key for scripting and for calling, so the two can't drift apart: 'authLogin:post'
 * is answered under "POST authLogin" and then requested by its key.
 */
async function ask<Key extends EndpointKey>(key: Key, answer: AnyRecord) {
  const { method, path } = parseEndpointKey(key);
  api.answer(`${method.toUpperCase()} ${path}`, answer);
  // Each call gets a client of its own, and `init` must resolve first, since the call is made on
  // the object it yields.
  return (await new ShopApiClient().init()).call(key);
}

/**
 * Stands for a field that is present and holds `undefined`. `toMatchObject` looks for the key
 * itself, so a parser that left the field out would fail those rows.
 */
const none = undefined;
/**
 * Wraps one product in an otherwise complete favourites answer, so that a row shows just the
 * product field it is about.
 */
const favs = (product: object) => ({ items: [1], tm: 1, products: [product] });

// Each row gives a rule, an endpoint, a raw answer and the part of the result that must hold.
// Objects are matched in part, so other fields may be there, but lists must agree in length. That
// is how the rows tell dropping from keeping: a cart line without an id leaves an empty list,
// while a null product still yields an entry, so two products stay two. Values are compared
// strictly: the price '-' becomes `undefined` and the old price '80' the number 80. A missing
// stock is NaN, which Jest counts as equal to itself.
test.each<[what: string, key: EndpointKey, answer: AnyRecord, expected: object]>([
  [
    'a price that is no number is no price',
    'product:get',
    { products: [{ price: '-', old_price: '80', is_sale: 1 }] },
    { products: [{ price: { final_price: none, base_price: 80, discount_percent: 0 } }] },
  ],
  [
    'null is not false',
    'favProductNew:get',
    favs({ is_available: null }),
    { prods: [{ is_available: none }] },
  ],
  ['a favourite needs no variant', 'favProductNew:get', favs({ id: 4 }), { prods: [{ id: 4 }] }],
  ['a missing stock is not 0', 'favProductNew:get', favs({ id: 4 }), { prods: [{ stock: Number.NaN }] }],
  ['an empty colour is none', 'favProductNew:get', favs({ color: [] }), { prods: [{ color: none }] }],
  [
    'a status that is not reached has no date',
    'orderStatusHistory:get:1',
    { order_status: { paid: '2026-01-02', sent: 0, delivered: null } },
    { statuses: [{ date: '2026-01-02' }, { key: 'sent', date: null }, { key: 'delivered', date: null }] },
  ],
  ['a refused login is an answer', 'authLogin:post', { user: [] }, { authenticated: false, user: {} }],
  [
    'a registration needs no id',
    'userData:post',
    { user: { email_address: 'a@b.example' } },
    { authenticated: false },
  ],
  ['a balance needs no amount', 'psrBalance:get', { currency: 'PLN' }, { balance: { currency: 'PLN' } }],
  [
    'a summary needs only its total',
    'orderSummary:post',
    { order_summary: { summary: '10.50', currency: 'PLN' } },
    { order_summary: { summary: '10.50' } },
  ],
  ['a favourite may come as a line', 'favProductNew:get', { items: [{ towar_id: 7 }, 8] }, { items: [7, 8] }],
  ['a cart needs no time stamp', 'cart:get', { items: [], tm: null }, { items: [], tm: none }],
  ['a line without an id is dropped', 'cart:get', { items: [{ count: 2 }], tm: 1 }, { items: [] }],
  [
    'a single notice is a list of one',
    'cart:get',
    { items: [], products: [{ towar_id: 1, notifications: { text: 'Late' } }] },
    { products: [{ notifications: [{ text: 'Late' }] }] },
  ],
  [
    'a notice without a text is skipped',
    'cart:get',
    { items: [], products: [{ towar_id: 1, notifications: [{ text: '' }, { type: 'info' }] }] },
    { products: [{ notifications: [] }] },
  ],
  [
    'a bad product still counts towards a full page',
    'product:get',
    { products: [null, { id: 1 }] },
    { products: [{ id: none }, { towar_id: 1 }] },
  ],
  [
    'points keep their state',
    'partnerProgramOperations:get',
    { operations: [{ state: 'new_frozen_points' }] },
    { operations: [{ state: 'new_frozen_points' }] },
  ],
  ['a word says yes', 'partnerProgramParticipate:post', { participate: 'ok' }, { participate: true }],
  ['an empty wallet is none', 'partnerProgramWallet:get', { wallet: [] }, { wallet: none }],
  [
    'an empty cell keeps its place',
    'sizeTable:get',
    { table: { EU: { sizes: [36, null, 38] }, UK: [[3, 4, 5]], CM: 7 } },
    { table: { EU: { sizes: ['36', '', '38'] }, UK: { 0: ['3', '4', '5'] } } },
  ],
  [
    'a system without lists gives no sizes',
    'sizeTable:get',
    { table: { EU: [36, 38] } },
    { table: { EU: { 0: [], 1: [] } } },
  ],
  [
    'a size or colour may name its variant as such',
    'product:get:1',
    { product: { id: 1, sizes: [{ towar_id: 2 }], colors: [{ id: null, towar_id: 3 }] } },
    { product: { sizes: [{ id: 2 }], colors: [{ id: 3 }] } },
  ],
  [
    'a single category is a path of one',
    'product:get:1',
    { product: { id: 1, category: { slug: 'coats', gender: 'female' } } },
    { product: { category: [{ slug: 'coats', gender: 'female' }] } },
  ],
  ['an empty colour is not chosen', 'productColorVariants:get:1', { color: [], colors: [] }, { color: none }],
  [
    'a single slug is a list of one',
    'category:get',
    { categories: [{ id: 1, slugs: 'coats' }] },
    { categories: [{ slugs: ['coats'] }] },
  ],
  [
    'an empty banner is none',
    'category:get',
    { categories: [{ id: 1, mobile_banners: { sh: [] } }] },
    { categories: [{ mobile_banners: { sh: none } }] },
  ],
  [
    'a suggestion may be a text alone',
    'searchSuggestion:get',
    { collections: [{ str: 2026 }] },
    { suggestions: { collections: [{ str: '2026' }] } },
  ],
  ['a missing page has no blocks', 'homepageV2:get', { homepage: null }, { homepage: { items: [] } }],
  [
    'the groups behind a link go back as they came',
    'homepageV2:get',
    { homepage: { elements: [{ type: 'products_slider', tg_ids: '1,2' }] } },
    { homepage: { items: [{ filters: { tgId: '1,2' } }] } },
  ],
  [
    'an empty list of groups is no link',
    'homepageV2:get',
    { homepage: { elements: [{ type: 'products_slider', tg_ids: [] }] } },
    { homepage: { items: [{ has_head: false, more: false, filters: none }] } },
  ],
  [
    'an empty text is not false',
    'homepageV2:get',
    { homepage: { elements: [{ type: 'text', title: 'New', titleUpper: '' }] } },
    { homepage: { items: [{ titleUpper: 0 }] } },
  ],
  ['a ready content page is read too', 'site:get', { site: { content: [] } }, { site: { content: none } }],
  [
    'a lottery has the stock and colours of a product',
    'streetwearClubEnterMulti:get',
    { sizes: [{ id: 1, stock: '0' }], colors: [{ id: 2, color_name: {} }] },
    { sizes: [{ stock: 0 }], colors: [{ color_name: none }] },
  ],
  ['a filter name keeps its key', 'season:get', { seasons: [null, 'Winter'] }, { seasons: { 1: 'Winter' } }],
  ['no latest order is null', 'lastMobileOrder:get', { order: null }, { order: null }],
  ['a null list is empty', 'userAddress:get', { addresses: null }, { addresses: [] }],
  ['null favourites are none', 'favProductNew:get', { items: null, tm: 1 }, { items: [], count: 0 }],
  [
    'a cart may come in the lines of the app',
    'cartIfChanged:get',
    { is_new: true, items: [{ towar_id: 7, count: 2 }], tm: 1 },
    { items: [{ towar_id: 7, count: 2 }] },
  ],
  [
    'the default delivery needs no price',
    'defaultDeliveryType:get',
    { delivery: { id: 3 } },
    { delivery: { id: 3 } },
  ],
  [
    'a delivery that takes no cash is still offered',
    'deliveryType:get',
    { delivery_types: [{ id: 11, price: 9, price_cod: '-' }] },
    { delivery_types: [{ id: 11, price_cod: none }] },
  ],
  [
    'the date of a status may come in parts',
    'orderStatusHistory:get:1',
    { order_status: { paid: ['2026-01-02', '10:15'], sent: [] } },
    { statuses: [{ date: '2026-01-02 10:15' }, { date: null }] },
  ],
  [
    'a payout of 0 is none yet',
    'psrItems:get',
    { items: [{ price_to_return: '0.00' }, { price_to_return: '80.50' }] },
    { items: [{ price_to_return: none }, { price_to_return: '80.50' }] },
  ],
  ['1 joins the resale programme', 'psrParticipate:post', { isParticipated: 1 }, { isParticipated: true }],
  ['0 is no member of it', 'psrCheckIsParticipated:get', { isParticipated: '0' }, { isParticipated: false }],
  [
    'the inner record of a resale item is read too',
    'psrItems:get',
    { items: { main_status: 'Exposed', items: { main_status: 5, can_edit_price: '0', date: {} } } },
    { items: [{ main_status: 'exposed', can_edit_price: 0, date: none }] },
  ],
  [
    'a category path keeps its levels',
    'exponeaCartItem:get:1',
    { categories_ids: [378, null, 5, ''] },
    { categories_id: [378, null, 5, ''] },
  ],
  [
    'a full day stays in the calendar',
    'privateShoppingDays:get',
    { dates: { '2026-01-02': null } },
    { dates: { '2026-01-02': [] } },
  ],
])('%s', async (_what, key, answer, expected) => expect(await ask(key, answer)).toMatchObject(expected));

// One entry has a key that is no date, the other is a real day with one hour. The bad one must
// vanish without taking the good one along.
test('what is no day costs the calendar only itself', async () => {
  const { dates } = await ask('privateShoppingDays:get', {
    dates: { note: 'Closed', '2026-01-02': ['10:00'] },
  });
  // `toEqual` and not a partial match, because the point is that `note` is gone; `toMatchObject`
  // would accept the result with it still there.
  expect(dates).toEqual({ '2026-01-02': ['10:00'] });
});

// Absent and null mean different things, and the parsed answer must still tell them apart when it
// reaches the reducer. Here the address is absent and survives, the phone is null and loses its
// stored number, and the first name is added.
test('a field that a user answer lacks stays as stored, and one that is null is cleared', async () => {
  const stored = { authenticated: true, email_address: 'anna@ostrel.example', phone: '+48600100200' };
  const answer = await ask('userData:get', { user: { first_name: 'Anna', phone: null } });
  // `toEqual` treats a key holding `undefined` like a missing one, so `phone` may end up either
  // way; what fails the test is the old number staying.
  expect(userReducer(stored, action(USER.UPDATE, answer))).toEqual({
    ...stored,
    first_name: 'Anna',
    phone: none,
  });
});

describe('through the actions', () => {
  // These requests start from actions and not from `ask`, so the shared client is set up anew
  // before each test. The arrow returns the result of `init`, which lets Jest wait for it if it is
  // a promise.
  beforeEach(() => apiInstance.init());

  // The thunks in the rows are created while the table is built, before any setup has run. That
  // does no harm, since a thunk starts its request when it is dispatched, and by then the client
  // and the answer are in place.
  test.each<[what: string, route: string, answer: AnyRecord, request: AppThunk<unknown>]>([
    [
      'a code without a message',
      'GET benefitCode/3',
      { code: 'V1' },
      ostrelClubActions.getBenefitCode(3, true),
    ],
    [
      'a message in place of a code',
      'GET benefitCode/3',
      { message: 'None left' },
      ostrelClubActions.getBenefitCode(3, true),
    ],
    [
      'a history without a message',
      'GET orderStatusHistory/3',
      { order_status: {} },
      orderActions.getStatusTimeline(3, true),
    ],
    [
      'a refused promo code',
      'GET promoCodeIsValid',
      { is_valid: false },
      orderActions.checkPromoCode({ code: 'X' }, true),
    ],
    [
      'gift wrap at one price',
      'GET giftInfo',
      { is_available: true, price: 10, threshold: 500 },
      cartActions.getGiftInfo('PL', true),
    ],
    [
      'no quick payment',
      'GET availablePaymentMethods',
      { enabled_methods: ['cod'] },
      orderActions.getPaymentMethods({}, true),
    ],
  ])('%s is an answer', async (_what, route, answer, request) => {
    api.answer(route, answer);
    // A handled failure resolves to `undefined`, so merely resolving would prove nothing; the
    // result has to be defined. The rows are thin but valid answers, such as a promo code that is
    // refused, and must not be taken for failed calls.
    await expect(createTestStore().dispatch(request)).resolves.toBeDefined();
  });

  // Both answers arrive as ordinary responses, with no error from the server, so the login action
  // itself has to recognise the refusal and reject. `%j` prints the answer in the test's name.
  test.each([[{ user: [] }], [{ login_token: '' }]])(
    "the refused login %j fails and leaves the guest's bag",
    async (answer) => {
      api.answer('POST authLogin', answer);
      const store = createTestStore();
      // Something must be in the bag before the login, or an emptied bag could not be told from an
      // untouched one.
      store.dispatch(wkuActions.addToCart(100));
      // The rejection is a bare string, a translation key and not an `Error`, hence `toBe`.
      // Awaiting it also makes sure that the login has run its course before the bag is counted.
      await expect(store.dispatch(userActions.logIn('jan', 'x', true))).rejects.toBe('login.failed');
      expect(store.getState().wku.cards_in_cart).toHaveLength(1);
    },
  );
});
