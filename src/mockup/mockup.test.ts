/*
 * Checks the mock data and the fake API built on it, from the tables up to the client. The first
 * tests read the mock modules directly; the cart and login tests send named calls to the fake API,
 * where later calls depend on what earlier ones stored. The last test goes through a real client
 * to see which calls still reach the server.
 */
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { countBy, range, uniq } from 'es-toolkit';
import { createApiClient } from '@/api/client/apiInstance';
import { fakeApiLoader } from '@/api/ports';
import { config } from '@/config/config';
import { switchDevMode } from '@/runtime/devMode';
import type { AnyRecord } from '@/utils/data/typeTests';
import { products } from './data/productTable';
import { fakeApi } from './fakeApi/fakeApi';
import { fakeDesigners, shortOf } from './fakeDesigners';
import { createFilterCycler } from './filterCycler';
import { LegacyHomepage } from './LegacyHomepageMock';
import { categoryNameOf } from './mockCategories';
import { mockColors } from './mockColors';
import { mockDesigners } from './mockDesigners';
import { mockProducts } from './mockProducts';

const sandbox = setUpSandbox();
/**
 * Goes straight to the fake API, past the client, and unwraps `res`. Without an answer the result
 * is undefined, hence the `?.` in the tests.
 */
const call = async (name: string, params: AnyRecord = {}) =>
  (await fakeApi._call(name, params, { status: 200, data: {} }))?.res;

beforeEach(() => createTestStore());

test('the sets have their sizes, and agree with one another', () => {
  const designers = mockDesigners.get();
  expect(uniq(designers.map(({ id }) => id))).toHaveLength(167);
  // An empty `cats` joins to '', so 35 designers have no category. Only these three groups are
  // checked, 82 designers of the 167.
  expect(countBy(designers, ({ cats }) => cats.join())).toMatchObject({ '277,378': 43, '': 35, '621': 4 });
  expect(designers.filter(({ desc }) => !desc)).toHaveLength(3);
  // A limit of 0 falls back to a page of 10, while `count` still tells the whole table.
  expect(mockProducts.get({ limit: 0 })).toMatchObject({
    count: products().length,
    products: { length: 10 },
  });
  expect(fakeDesigners.get().every(({ img }) => img)).toBe(true);
  expect(mockColors.get().map(({ info }) => info?.pl)).toEqual(mockColors.get().map(({ name }) => name));
  // Id 0 is a real colour. A filter tested for truth instead of `undefined` would drop it and
  // count the whole table.
  expect(mockProducts.get({ color_id: 0 }).count).toBe(mockColors.get(0)?.prods.length);
  expect(mockProducts.lightList().find(({ is_sale }) => is_sale)?.discount).toMatchObject({ perc: 70 });
});

test('an unknown id finds a fallback product, and an invalid one nothing', () => {
  // With n records, id n + 2 is not in the table and falls back to row (n + 2) % n = 2. For 'x'
  // the remainder is NaN, which is no row, so the result is empty.
  expect(mockProducts.getProduct(products().length + 2).id).toBe(products()[2]?.id);
  expect(mockProducts.getProduct('x')).toEqual({});
});

// The first two titles show that letter case does not matter and that the word may stand anywhere.
test.each([
  ['Wełniany płaszcz', 'Płaszcz'],
  ['MOKASYNY z logo', 'Mokasyny'],
  ['Ala x Ola bluza', 'Uncategorized'],
  ['Czarny', 'Uncategorized'],
])('"%s" is in %s', (title, name) => {
  expect(categoryNameOf(title)).toBe(name);
});

test.each([
  ['One. And more.', 'One...'],
  ['Only one.', 'Only one'],
  ['', '..'],
])('"%s" is shortened to "%s"', (desc, short) => {
  expect(shortOf(desc)).toBe(short);
});

test('the filter cycle has nine steps', () => {
  const next = createFilterCycler();
  // Ten draws from one cycler: index 9 must equal index 0, which shows that the cycle starts again
  // after nine.
  const steps = range(10)
    .map(next)
    .map(({ designers, sort, categories }) => `${designers} ${sort} ${categories}`);
  expect([steps[0], steps[4], steps[7], steps[8], steps[9]]).toEqual([
    '3 recommended 277',
    '15 price,desc 277',
    '15 price,asc 378',
    '1 recommended 277',
    '3 recommended 277',
  ]);
});

test('the demonstration page draws twelve banners, and old banners keep their push links', () => {
  const homepage = new LegacyHomepage();
  expect(homepage.get().map(({ filters }) => filters?.length)).toEqual([
    4,
    undefined,
    1,
    1,
    1,
    1,
    1,
    1,
    1,
    1,
  ]);
  expect(homepage.getNextBan().title).toBe('Buty');

  // The same banner without and with a link. Only the linked one gets a push filter, with the
  // link's url as its payload.
  const banner = { image: 'a.jpg', title1: 'sale', title2: 'now on' };
  expect(
    homepage.geFromOldAPI([banner, { ...banner, link: { type: 'payload', url: 'sale:1' } }]),
  ).toMatchObject([
    { lay: 'blur', title: 'Sale', desc: 'Now on', filters: [undefined] },
    { filters: [{ as_push: { data: { payload: 'sale:1' } } }] },
  ]);
  // An empty list replaces the banners already loaded instead of leaving them.
  homepage.geFromOldAPI([]);
  expect(homepage.get()).toEqual([]);
});

test('the fake cart keeps its lines, and a failed change leaves them', async () => {
  const towar_id = products()[0]?.towar_id;
  await call('add_to_cart', { towar_id });
  // The rejected change must leave no trace: the cart read next still has one line with count 1,
  // in `items` and `products` alike.
  await expect(call('cart_set_product_count', { towar_id: 1, count: 2 })).rejects.toThrow();
  expect((await call('get_cart'))?.data).toMatchObject({
    items: [{ towar_id, count: 1 }],
    products: [{ towar_id, count: 1 }],
  });
});

test('a registered user logs in, and only the issued token logs in again', async () => {
  const login = 'ola@mail.example';
  await call('register', { email: login, pass: 'secret' });
  // A wrong password is an ordinary answer with an error in its data, not a rejection as in the
  // cart.
  expect((await call('log_in', { login, pass: 'wrong' }))?.data).toEqual({ error: 'login.bad_credentials' });
  const token = (await call('log_in', { login, pass: 'secret' }))?.data.login_token;
  expect((await call('log_in_by_token', { login, token }))?.data.authenticated).toBe(true);
  expect((await call('log_in_by_token', { login, token: 'other' }))?.data.error).toBe(
    'login.bad_credentials',
  );
  // Two different passwords give a 409 answer that still resolves, so the status is checked here
  // and not a throw.
  expect(await call('authChangePassword', { password: 'a', password_again: 'b' })).toMatchObject({
    status: 409,
    data: {},
  });
});

test('listed endpoints come from the mocks, and the rest from the server', async () => {
  config.dev.dev_UUIDs.push('simulated-device');
  await switchDevMode(true);
  // The entry has no ":get", yet it covers 'designer:get'.
  Object.assign(config.api, { fake_methods: ['designer'], fake_api_fail_control: 1e12 });
  fakeApiLoader.provide(async () => fakeApi);
  const client = await createApiClient().init();

  expect(await client.call('designer:get', {}, 'designers')).toHaveLength(fakeDesigners.get().length);
  await client.call('category:get', {});
  // The sandbox records what reached the server: nothing for the mocked designers, one request for
  // the unlisted category.
  expect([await sandbox.requests('designer:get'), await sandbox.requests('category:get')]).toMatchObject([
    { length: 0 },
    { length: 1 },
  ]);
});
