/*
 * Exercises the shopping routes through the sandbox as the app would call them: catalogue, search,
 * country rules, cart and the move from guest to account. Two helpers shorten the common calls,
 * list for a product query and add for a cart line. Samples are looked up by name, so the tests
 * don't depend on generated ids.
 */
import { allProducts } from '@sandbox/catalogue/catalogue';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { setUpSandbox } from '@test/sandbox';

const sandbox = setUpSandbox();
const WOMEN = 378;

/**
 * The query is spread after the default category, so a test can replace it, as the one for the
 * bag's EAN does.
 */
async function list(query: object) {
  const { products = [], count } = await sandbox.call('product:get', { category: [WOMEN], ...query });
  return { products, count };
}

/**
 * Fields in rest go beside the products, which is how is_psr picks the pre-owned cart.
 */
const add = (towar_id: unknown, count = 1, rest = {}) =>
  sandbox.call('cart:post', { products: [{ towar_id, count }], ...rest });

test('the catalogue is large, its ids are unique and its designers span the alphabet', async () => {
  // Product and variant ids go into one list, so the check also catches a product sharing an id
  // with a variant.
  const ids = allProducts().flatMap((product) => [product.id, ...product.variants.map(({ id }) => id)]);
  const { designers } = await sandbox.call('designer:get');
  expect((await list({})).count).toBeGreaterThan(3000);
  expect(new Set(ids).size).toBe(ids.length);
  expect(new Set(designers.map(({ slug }) => slug?.[0])).size).toBe(26);
});

test('a list is filtered, sorted and paged in the currency of the country', async () => {
  await sandbox.seed('country', 'DE');
  const query = { isSale: 1, size: 'M;38', color: [216], priceTo: 600, sort: 'price_desc', perPage: 5 };
  // Two pages of five must give ten different ids below, which shows that the pages neither
  // overlap nor run short.
  const pages = [await list({ ...query, page: 1 }), await list({ ...query, page: 2 })];
  const products = pages.flatMap((page) => page.products);
  const prices = products.map(({ price }) => Number(price));

  expect(new Set(products.map(({ id }) => id)).size).toBe(10);
  // The sort works on a copy, as sorting prices itself would make the comparison always pass. It
  // also covers the step from the first page to the second.
  expect(prices).toEqual([...prices].sort((a, b) => b - a));
  // The prices descend, so checking the first one covers the rest.
  expect(prices[0]).toBeLessThanOrEqual(600);
  for (const product of products) {
    expect(product).toMatchObject({ is_sale: true, currency: 'EUR', color: { name: 'Black' } });
    // One of the wanted sizes must be in stock; being listed with a stock of 0 is not enough.
    expect(product.sizes?.some(({ name, stock }) => ['M', '38'].includes(name) && stock)).toBe(true);
  }
  // The separate count must agree with the list under the same filters.
  const { count } = await sandbox.call('productResultsCount:get', { category: [WOMEN], ...query });
  expect(count).toBe(pages[0]?.count);
});

test.each([
  [{ string: 'averel aurel' }, 'coat'],
  [{ string: 'PŁASZCZ aurelia' }, 'coat'],
  [{ ean: sampleProduct('bag').ean, category: [277] }, 'bag'],
  [{ is_psr: 1 }, 'preOwned'],
  [{ designerSlug: ['lune-voyage'], categorySlug: ['kobiety-torby'] }, 'partnerBrand'],
] as const)('the query %j leads with the sample %s', async (query, name) => {
  // Only the first product is compared, so other matches may follow it.
  expect((await list(query)).products[0]?.towar_grupowanie_id).toBe(sampleProduct(name).groupId);
});

test.each(['shoes', 'bags', 'clothing', 'accessories'])(
  '"%s" finds what its suggestion counts',
  async (q) => {
    const { categories = [] } = await sandbox.call('searchSuggestion:get', { q, sex: 'women' });
    expect((await list({ string: q })).count).toBe(categories[0]?.cnt);
  },
);

test('abroad there are neither pre-owned pieces nor cash on delivery', async () => {
  // Gives two booleans: whether any pre-owned piece is listed, and whether payment method 1006 is
  // enabled.
  const offer = async () => [
    Boolean((await list({ is_psr: 1 })).count),
    !(await sandbox.call('paymentMethod:get:id', {}, { id: 1006 })).disabled,
  ];
  // Before the country is changed both are on offer, so the later pair of false comes from the
  // change.
  expect(await offer()).toEqual([true, true]);
  await sandbox.seed('country', 'DE');
  expect(await offer()).toEqual([false, false]);
});

test('the cart keeps to the stock, and takes all of a request or none of it', async () => {
  // Size L has one piece left and S has none.
  const [last, soldOut] = ['L', 'S'].map((size) => sampleProduct('soldOutSize', size).variantId);
  await expect(add(last, 2)).rejects.toThrow('422 Only 1 left');
  await expect(add(last, 0)).rejects.toThrow('400');
  // The L piece alone would fit. It is put first so that the empty cart below proves it was not
  // kept when S failed.
  const products = [last, soldOut].map((towar_id) => ({ towar_id, count: 1 }));
  await expect(sandbox.call('cart:post', { products })).rejects.toThrow('sold out');
  expect((await sandbox.call('cart:get')).items).toEqual([]);
});

test('changing a size joins the lines, and only a change shows in a poll', async () => {
  const [small, large] = ['S', 'L'].map((size) => sampleProduct('coat', size).variantId);
  await add(small, 2);
  // This tm is taken after both additions, so the poll that follows has nothing new and returns
  // just the tm.
  const { tm } = await add(large);
  expect(await sandbox.call('cartIfChanged:get', { tm })).toEqual({ tm });
  await sandbox.call('cart:put:id', { towar_id: large }, { id: small });
  // Two of S changed to L join the one L already there, making a single line of three.
  expect((await sandbox.call('cartIfChanged:get', { tm })).items).toEqual([{ id: large, count: 3 }]);
});

test('an account takes over the lists of a guest, with pre-owned pieces apart', async () => {
  const [coat, preOwned] = [sampleProduct('coat', 'M'), sampleProduct('preOwned')];
  const { email, password } = sampleAccounts.customer;
  // The piece goes into the pre-owned cart, so after login the ordinary cart is empty and the
  // other holds one line.
  await add(preOwned.variantId, 1, { is_psr: 1 });
  await sandbox.call('favProduct:post', { products: [{ tgId: coat.groupId, size: 'M' }] });

  await sandbox.call('authLogin:post', { user: email, password });
  expect((await sandbox.call('cart:get')).items).toEqual([]);
  expect((await sandbox.call('cart:get', { is_psr: 1 })).items).toHaveLength(1);
  // The favourite was saved as a group and a size, and comes back as the id of the variant in that
  // size.
  expect((await sandbox.call('favProductNew:get')).items).toEqual([coat.variantId]);

  await sandbox.call('authLogout:post');
  // The guest's favourites moved to the account and were not copied, so nothing is left after
  // logout.
  expect((await sandbox.call('favProductNew:get')).items).toEqual([]);
});
