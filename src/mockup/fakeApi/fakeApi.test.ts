/*
 * Checks the mock methods by two paths. Rows of CALLS point an endpoint at a method through the
 * config and go through an API client, so the parsed result is compared. Rows of OWN_CALLS go
 * straight to `_call`, and one field of the raw data is looked for. A separate test compares the
 * names of both tables with METHODS, so a new method needs a row in one of them.
 */
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { apiInstance, createApiClient } from '@/api/client/apiInstance';
import type { EndpointKey } from '@/api/endpoints/table';
import { fakeApiLoader } from '@/api/ports';
import { config } from '@/config/config';
import { connectMockData } from '@/mockup/connect';
import { products } from '@/mockup/data/productTable';
import { switchDevMode } from '@/runtime/devMode';
import type { AnyRecord } from '@/utils/data/typeTests';
import { fakeApi, METHODS } from './fakeApi';

// Jest hoists this call above the imports, so the modules loaded there already get the replaced
// function. The spread keeps the other exports of the module real.
jest.mock('@/utils/time/durations', () => ({
  ...jest.requireActual('@/utils/time/durations'),
  // Resolves at once, so code that awaits it does not slow the tests down.
  awaitSomeTime: async () => {},
}));

setUpSandbox();

/**
 * Matches a string of whatever length, the empty one too.
 */
const text = expect.any(String);
/**
 * Matches everything but null and undefined, so 0, false and an empty list pass as well.
 */
const some = expect.anything();
/**
 * Passes when an entry at any position fits, not just the one at index 0. The psrItems row relies
 * on this: its `rejected: true` is met by the fourth submission alone.
 */
const first = (entry: object) => expect.arrayContaining([expect.objectContaining(entry)]);
const tile = { id: some, towar_id: some, name: text, img: expect.stringMatching(/^http/) };

/** The endpoint that a name stands in for, what the app must get out of the answer, and the parameters. */
const CALLS: Record<string, [key: EndpointKey, expected: object, params?: object]> = {
  products: ['product:get', { products: first(tile) }],
  homepage: ['extraBanner:get', { raw: { homepage: { men: some } } }],
  sort_orders: ['sortOrder:get', { sort: { new: text, price_asc: text } }],
  designers: ['designer:get', { designers: first({ id: some, name: text }) }],
  categories: ['category:get', { categories: first({ id: 378, subcats: first({ main_id: 378 }) }) }],
  search: ['search', { designers: first({ title: text }) }, { q: 'a' }],
  orderReturn: ['orderReturn:post', { pdf: text, returnServiceName: 'ups' }],
  order_create: ['order:post', { order: { id: 255_255, total_with_prepaid: 0.2 } }],
  log_out: ['authLogout:post', { directive: 'logout' }],
  register: ['userData:post', { authenticated: false, user: null }, { email: 'a@b.example', pass: 'secret' }],
  log_in: ['authLogin:post', { authenticated: true }, { login: 'a@b.example', pass: 'secret' }],
  authUsernamesFromHash: ['authUsernamesFromHash:get', { first_name: text }],
  authChangePassword: ['authChangePassword:post', { result: 'ok' }],
  translation: ['translation:get', { translations: { xy: { nav: { home: 'XY' } } } }],
  benefitCode: ['benefitCode:get:1', { code: text, endDate: text }],
  checkPrepaidCard: ['checkPrepaidCard:post', { is_ok: true, card_amount: 21.37 }],
  prepaidCardRemindPin: ['prepaidCardRemindPin:post', { ok: true }],
  extraOfferAfterSuccessfullOrder: ['hotelPromoCode:get', { code: text, date_formatted: text }],
  getAvailableDays: ['privateShoppingDays:get', { dates: some }],
  makeAppointment: ['privateShoppingForm:post', { success: true }],
  exponeaCart: ['exponeaCart:get', { total_quantity: 2 }],
  exponeaCartItem: ['exponeaCartItem:get:1', { categories_id: { length: 3 } }],
  psrFormValues: [
    'psrFormValues:get',
    { values: { color: first({ name: text }), designer: first({ id: some }) } },
  ],
  psrParticipate: ['psrParticipate:post', { isParticipated: true }],
  psrCheckIsParticipated: ['psrCheckIsParticipated:get', { isParticipated: some }],
  psrProduct: ['psrProduct:get:7', { product: { id: 7, name: text, status: text, images: { length: 8 } } }],
  psrItems: ['psrItems:get', { items: first({ title: text, img: text, status: text, rejected: true }) }],
  psrOrders: ['psrOrders:get', { orders: first({ items: first({ title: text, count: 1 }) }) }],
  psrBalance: ['psrBalance:get', { balance: { amount: 4321, currency: 'PLN' } }],
};

/**
 * The cart and favs rows share this one product, so what one call adds, a later call can find,
 * change and remove.
 */
const variant = { towar_id: products()[0]?.towar_id };
const query = { q: 'a' };

/** These answer in the app's own records and stand in for no endpoint. In this order each finds what it needs. */
const OWN_CALLS: Record<string, [field: string, params?: AnyRecord]> = {
  products_results_info: ['price_max'],
  product_details: ['product', variant],
  add_to_cart: ['products', variant],
  cart_set_product_count: ['items', { ...variant, count: 2 }],
  replace_cart_item: ['items', { ...variant, old_towar_id: variant.towar_id }],
  get_cart: ['products'],
  remove_from_cart: ['items', variant],
  empty_cart: ['items'],
  add_to_favs: ['products', variant],
  replace_favs_item: ['items', variant],
  get_favs: ['products'],
  remove_from_favs: ['items', variant],
  empty_favs: ['items'],
  favs_lists_add: ['lists', { name: 'Coats' }],
  get_favs_lists: ['lists'],
  favs_lists_remove: ['lists'],
  search_suggestions_shop: ['suggestions', query],
  search_suggestions_designers: ['suggestions', query],
  search_suggestions_countries: ['suggestions', query],
  restore_pass: ['error', { email: 'nobody@mail.example' }],
  log_in_by_token: ['error', { login: 'nobody@mail.example' }],
  psrCart: ['cart'],
  psrSellProduct: [''],
};

test('the two tables leave no name out', () => {
  // Both sides are sorted because the order of registration does not matter here. A name missing
  // from the tables fails, and so does a row whose method is gone.
  expect(Object.keys({ ...CALLS, ...OWN_CALLS }).sort()).toEqual([...METHODS.keys()].sort());
});

// The rows run inside one test because the mock cart and favs live in module state and carry over
// from call to call. Run alone, cart_set_product_count could throw for want of a line.
test('the names without an endpoint answer', async () => {
  createTestStore();
  for (const [name, [field, params = {}]] of Object.entries(OWN_CALLS)) {
    // The third argument is the answer that the method's data is merged into. It starts with empty
    // data, so a field found later comes from the method.
    const outcome = await fakeApi._call(name, params, { status: 200, data: {} });
    // The name stands on both sides so that a failed comparison shows which method it was. A
    // refusal fails here, since it puts `error` beside `data`; restore_pass and log_in_by_token
    // must report theirs inside `data`.
    expect([name, outcome?.res]).toEqual([
      name,
      { status: 200, data: field ? expect.objectContaining({ [field]: some }) : {} },
    ]);
  }
});

// Jest runs this before the first test, although it stands below two of them.
beforeAll(async () => {
  config.dev.dev_UUIDs.push('simulated-device');
  await switchDevMode(true);
  fakeApiLoader.provide(async () => connectMockData().fakeApi);
});

// Each entry is a name with its tuple; `%s` takes the name for the title.
test.each(Object.entries(CALLS))(
  '%s passes the reading of its endpoint',
  async (name, [key, expected, params]) => {
    createTestStore();
    await apiInstance.init();
    // Keeps the part before the first colon: 'benefitCode:get:1' gives 'benefitCode'.
    const [endpoint = ''] = key.split(':');
    // Replaces the lists instead of adding to them, so one endpoint at a time is faked. For the
    // first row, 'product' is answered by the method 'products'.
    Object.assign(config.api, {
      fake_methods: [endpoint],
      fake_method_names: { [endpoint]: name },
      fake_api_fail_control: 1e12,
    });
    const client = await createApiClient().init();
    // Only the listed fields are compared, and the answer may hold more. `{ length: 3 }` checks
    // the size of a list without naming its entries.
    expect(await client.call(key, params)).toMatchObject(expected);
  },
);
