/*
 * Runs the real API client against the sandbox to check that answers fit what the app reads. A new
 * client is started for each test, then calls go through it while the sandbox is also asked
 * directly for its request log or for an order. The first test walks through a whole session, and
 * the others check single results in detail.
 */
import { setUpSandbox } from '@test/sandbox';
import { OstrelApiTransformer } from '@/api/answers/OstrelApiTransformer';
import { runtimeKey, withId } from '@/api/client/endpointKey';
import { ShopApiClient } from '@/api/client/ShopApiClient';
import type { Endpoints } from '@/api/endpoints/table';
import { apiHost } from '@/api/ports';
import { OstrelRequestTransformer } from '@/api/requests/OstrelRequestTransformer';
import { connectMockData } from '@/mockup/connect';
import { os } from '@/platform/os/os';
import type { Id } from '@/utils/data/ids';
import { sampleProduct } from './catalogue/sampleProducts';
import { sampleAccounts } from './data/sampleAccounts';

const sandbox = setUpSandbox();
const { email, password } = sampleAccounts.member;

/**
 * The host is provided before the client is created and initialised. Its stubs do nothing, and
 * they refuse staging.
 */
async function startClient() {
  apiHost.provide({ markReady() {}, isStagingEligibleUser: () => false, showMarkdownAlert() {} });
  return new ShopApiClient().init();
}

test('the app reads the answers of a whole visit without a warning', async () => {
  const client = await startClient();
  // Two sizes of one coat, so that the cart row can exchange one variant for the other.
  const [coat, larger] = [sampleProduct('coat', 'M'), sampleProduct('coat', 'L')];
  const filters = {
    categories: [378],
    sizes: ['M', 'L'],
    colors: [220],
    price: { from: 0, to: 9000 },
    is_new: true,
  };
  // The rows form one session and their order matters: login precedes the account rows, the coat
  // is put in the cart before it is exchanged for the larger size, that size is then deleted, and
  // logout comes last. The optional third entry is the id for rows ending in ':id'.
  const visit: [key: keyof Endpoints, params?: object, id?: Id][] = [
    ['appMainConfig:get'],
    ['appConfig:get'],
    ['translation:get', { timestamp: 1, langs: ['pl', 'en'] }],
    ['country:get', { for_delivery_address: true }],
    ['authLogin:post', { login: email, pass: password }],
    ['userData:get'],
    ['notification:get'],
    ['category:get', { newBanners: true }],
    ['editorialLink:get', { category: 378 }],
    ['designer:get', { is_sale: true }],
    ['chosenDesigner:get', { category: 277 }],
    ['favDesigner:post', { designer_id: coat.designerId }],
    ['homepageV3:get', { category: 'men', new: 1 }],
    ['landingPageV3:get', { slug: 'inside-the-atelier' }],
    ['search:get', { q: 'coat' }],
    ['product:get', { ...filters, limit: 30, offset: 0 }],
    ['productResultsCount:get', filters],
    ['productResultsSummary:get', { filters }],
    ['size:get', { filters }],
    ['color:get'],
    ['season:get', { is_sale: true }],
    ['discount:get'],
    ['sortOrder:get'],
    ['product:get:id', { type: 'ean' }, coat.ean],
    ['productColorVariants:get:id', {}, coat.variantId],
    ['cart:post', { towar_id: coat.variantId }],
    ['cart:put:id', { towar_id: larger.variantId }, coat.variantId],
    ['cartIfChanged:get', { tm: 0 }],
    ['exponeaCart:get'],
    ['cart:delete', { towar_ids: [String(larger.variantId)] }],
    ['favProduct:post', { towar_id: { tgId: coat.groupId, size: 'M' } }],
    ['favProductNew:get'],
    ['favProductIfChangedNew:get', { tm: 0, count: 0 }],
    ['favProduct:delete:id', {}, coat.groupId],
    ['exponeaCartItem:get:id', {}, coat.groupId],
    ['userAddress:get'],
    ['order:get', { page: 1, perPage: 15 }],
    ['psrItems:get'],
    ['authLogout:post'],
  ];

  // The calls are awaited one by one, because running them in parallel would lose the order of the
  // visit.
  for (const [row, params, id] of visit) {
    // 'product:get:id' yields 'product' and 'get'. The last part is dropped here, and `withId`
    // builds the key from the first two and the actual id.
    const [name = '', method = ''] = row.split(':');
    const key = runtimeKey(id === undefined ? row : withId(`${name}:${method}`, id));
    const answer = await client.call(key, OstrelRequestTransformer.transform(name, params, method, id));
    // The row stands on both sides so that a failure names its endpoint. An answer without a
    // warning counts as an empty list.
    expect([row, answer.warning ?? []]).toEqual([row, []]);
  }
  // Checks the sandbox's own log as well, which also covers requests that the client made by
  // itself.
  expect((await sandbox.requests()).filter(({ status }) => status !== 200)).toEqual([]);
});

test('a tile gets its discount, and a picture that the sandbox serves', async () => {
  const client = await startClient();
  const [product] = await client.call('product:get', { tgId: [sampleProduct('sale').groupId] }, 'products');
  // With an empty answer the tile is undefined, and the next expectation fails instead of this
  // line throwing.
  const tile = product && OstrelApiTransformer.product(product, 'list', true);

  // The discount follows from the two prices: 4000 - 2800 = 1200, which is 30 percent of 4000.
  expect(tile).toMatchObject({ price: 2800, old_price: 4000, discount: { amount: 1200, perc: 30 } });
  expect(tile?.img_big).toMatch(`${os.sandboxOrigin}/media/products/lg/`);
  // A well-formed address proves little, so the picture is fetched and its type checked.
  expect((await fetch(String(tile?.img_big))).headers.get('Content-Type')).toBe('image/svg+xml');
});

test('the old home banners and the renewal of a return code are answered', async () => {
  const client = await startClient();
  connectMockData();
  const renew = (orderId: Id) => client.call(withId('order:post', orderId, 'returnCode'));
  // Asks the sandbox directly, so the date does not depend on how the client reads orders. A
  // missing date becomes an empty string, which sorts before any other text in the comparison
  // below.
  const expiry = async () =>
    (await sandbox.call('order:get:id', {}, { id: 47811 })).order.return_code_expiration_date ?? '';
  // These fields go to the client as they are, whereas the visit passes `login` and `pass` through
  // the request transformer first.
  await client.call('authLogin:post', { user: email, password });
  // Must be read before the renewal, as the test compares the two dates.
  const before = await expiry();

  await renew(47811);

  expect((await expiry()) > before).toBe(true);
  // The rejection is a plain string, not an Error, so `toBe` compares the exact text.
  await expect(renew(48213)).rejects.toBe('This order has no return code.');
  expect(await client.call('extraBanner:get', {}, 'homepage')).toMatchObject([
    { filters: [{ as_push: { data: { payload: 'new:378' } } }] },
  ]);
});
