import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { apiInstance, createApiClient } from '@/api/client/apiInstance';
import { fakeApiLoader } from '@/api/ports';
import { config } from '@/config/config';
import { connectMockData } from '@/mockup/connect';
import { switchDevMode } from '@/runtime/devMode';
import { METHODS } from './fakeApi';

jest.mock('@/utils/durations', () => ({
  ...jest.requireActual('@/utils/durations'),
  awaitSomeTime: async () => {},
}));

setUpSandbox();

const text = expect.any(String);
const some = expect.anything();
const first = (entry: object) => expect.arrayContaining([expect.objectContaining(entry)]);
const tile = { id: some, towar_id: some, name: text, img: expect.stringMatching(/^http/) };

/** The endpoint that a name stands in for, what the app must get out of the answer, and the parameters. */
const CALLS: Record<string, [key: string, expected: object, params?: object]> = {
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

/** These answer in the app's own records, and stand in for no endpoint. */
const OWN_ANSWERS =
  /cart$|^cart_|_cart_|favs|^search_|^(product_details|products_results_info|log_in_by_token|restore_pass|psrCart|psrSellProduct)$/;

test('the table below leaves no name out', () => {
  expect([...METHODS.keys()].filter((name) => !CALLS[name] && !OWN_ANSWERS.test(name))).toEqual([]);
});

beforeAll(async () => {
  config.dev.dev_UUIDs.push('simulated-device');
  await switchDevMode(true);
  fakeApiLoader.provide(async () => connectMockData().fakeApi);
});

test.each(Object.entries(CALLS))(
  '%s passes the reading of its endpoint',
  async (name, [key, expected, params]) => {
    createTestStore();
    await apiInstance.init();
    const [endpoint = ''] = key.split(':');
    Object.assign(config.api, {
      fake_methods: [endpoint],
      fake_method_names: { [endpoint]: name },
      fake_api_fail_control: 1e12,
    });
    const client = await createApiClient().init();
    expect(await client.call(key, params)).toMatchObject(expected);
  },
);
