/*
 * Tests the paging of a product list against a source whose answers are given by hand. `open`
 * starts a pager and records each page request; a test then resolves or rejects requests by
 * number, in whatever order it needs, and compares the offsets asked for and the ids kept. Fake
 * timers make the waiting exact. The last two tests cover list rules that work on the pager's
 * products or on scroll positions.
 */
import { range } from 'es-toolkit';
import type { ProductFilters } from '@/api/records/filters';
import { getMergedFilters } from '@/components/product/query/getMergedFilters';
import { productsOfDesigner, restoreListPosition, rowHeight } from './listRules';
import { type ListSource, ProductPager } from './ProductPager';

/**
 * A page with fewer than three records is a short one.
 */
const LIMIT = 3;
/**
 * Has an id but none of the other fields that `raw` supplies, so no product can be made of it.
 */
const UNREADABLE = { product_id: 99 };
const settle = () => jest.advanceTimersByTimeAsync(0);

/**
 * Product 1 belongs to designer 11, product 2 to 12 and product 3 to 13. Product 3 also names 12
 * in `designer_ids`, which makes it a collaboration.
 */
const raw = (id: number) => ({
  product_id: id,
  towar_id: id * 10,
  price: { final_price: 100 },
  designer: { id: id + 10, nazwa: 'Aster' },
  designer_ids: id === 3 ? [12] : [],
});

async function open(filters: ProductFilters = {}) {
  // Holds the open promises in the order of the requests; the index is the request number used in
  // the tests.
  const asked: { params: ProductFilters; resolve(page: object): void; reject(text: string): void }[] = [];
  const source = {
    loadCatalogue: async () => undefined,
    merge: (query) => getMergedFilters(query, { categories: [], designers: [], defaultCategory: 378 }),
    loadPage: (params) => new Promise((resolve, reject) => asked.push({ params, resolve, reject })),
    hasProducts: jest.fn(async (_params: ProductFilters) => true),
    flushCache: jest.fn(),
    sendListView: jest.fn(),
  } satisfies ListSource;
  const pager = new ProductPager(source, filters, LIMIT);
  pager.start();
  await settle();

  async function answer(request: number, records: (number | object)[], count = 100) {
    // Lets a request that is about to go out reach `asked` first; the second wait lets the pager
    // take in the answer. The default count of 100 is too high to end a list by itself.
    await settle();
    const products = records.map((record) => (typeof record === 'number' ? raw(record) : record));
    asked[request]?.resolve({ products, count });
    await settle();
  }
  const ids = () => pager.getState().prods.map(({ id }) => id);
  const offsets = () => asked.map(({ params }) => params.offset);
  return { pager, source, asked, answer, ids, offsets };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a duplicate on the first page does not stop the paging', async () => {
  // The offset moves by the page size, not by the products kept: the first page leaves two ids,
  // yet the next request starts at 3. After six records the count of 6 is reached, and the last
  // `loadMore` asks for nothing.
  const { pager, source, answer, ids, offsets } = await open();
  await answer(0, [1, 2, 2], 6);
  pager.loadMore();
  await answer(1, [3, 4, 5], 6);
  pager.loadMore();
  await settle();

  expect(offsets()).toEqual([0, 3]);
  expect(ids()).toEqual([1, 2, 3, 4, 5]);
  expect(pager.getState()).toMatchObject({ finished: true, loading: false, count: 6 });
  expect(source.sendListView).toHaveBeenCalledTimes(1);
});

test('of five calls during one load, two wait and run one after the other', async () => {
  const { pager, answer, offsets } = await open();
  // Called while request 0 is still open. The two calls that wait become offsets 3 and 6; the
  // other three are dropped, so no offset 9 follows.
  range(5).forEach(pager.loadMore);
  await answer(0, [1, 2, 3]);
  expect(offsets()).toEqual([0, 3]);
  await answer(1, [4, 5, 6]);
  await answer(2, [7, 8, 9]);
  expect(offsets()).toEqual([0, 3, 6]);
  expect(pager.getState().loading).toBe(false);
});

test.each([
  ['is short', [4]],
  ['repeats the one before', [1, 2, 3]],
])('the list ends at a page that %s, whatever the count says', async (_name, page) => {
  const { pager, answer } = await open();
  // Queued behind the first page, so it becomes request 1 once that page is in.
  pager.loadMore();
  await answer(0, [1, 2, 3]);
  await answer(1, page);
  expect(pager.getState()).toMatchObject({ finished: true, loading: false });
});

test('answers and failures from before a refresh or new filters are dropped', async () => {
  const { pager, asked, answer, ids } = await open();
  // Four requests arise here: 0 is the first page, 1 the next page, 2 the refresh and 3 the new
  // filters. Requests 1 and 2 are settled after 3 was answered and must change neither the
  // products nor the error.
  pager.loadMore();
  await answer(0, [1, 2, 3]);
  pager.refreshList();
  await settle();
  await pager.setFilters({ sort: 'new' });
  await answer(3, [7, 8, 9]);

  await answer(1, [4, 5, 6]);
  asked[2]?.reject('api.error.50x');
  await settle();
  expect(asked[3]?.params).toEqual({ sort: 'new', categories: [378], designers: [], limit: 3, offset: 0 });
  expect(ids()).toEqual([7, 8, 9]);
  expect(pager.getState().error).toBeUndefined();
});

test('a failure stops the paging until a refresh starts from the first page', async () => {
  const { pager, asked, answer, offsets } = await open();
  pager.loadMore();
  await answer(0, [1, 2, 3]);
  asked[1]?.reject('api.error.50x');
  await settle();
  // Adds no request after the failure, as the offsets below show: the third one, 0, comes from the
  // refresh.
  pager.loadMore();
  expect(pager.getState()).toMatchObject({ error: 'api.error.50x', loading: false });

  pager.refreshList();
  await settle();
  expect(offsets()).toEqual([0, 3, 0]);
  expect(pager.getState().error).toBeUndefined();
});

test('an unreadable record reloads the list twice, and is skipped from then on', async () => {
  const { pager, source, answer, ids, offsets } = await open();
  // The first two answers each flush the cache and ask for offset 0 again. The third is accepted
  // without the unreadable record, which still counts towards the offset, so the next page starts
  // at 3 and not at 2.
  for (const request of range(3)) await answer(request, [1, UNREADABLE, 3]);
  pager.loadMore();
  await answer(3, [4, UNREADABLE, 6]);

  expect(source.flushCache).toHaveBeenCalledTimes(2);
  expect(offsets()).toEqual([0, 0, 0, 3]);
  expect(ids()).toEqual([1, 3, 4, 6]);
});

test('a first page with nothing readable ends in the error view, not on the loader', async () => {
  const { pager, answer } = await open();
  // Uses up both reloads; the third answer leaves no product to show.
  for (const request of range(3)) await answer(request, [UNREADABLE]);
  expect(pager.getState()).toMatchObject({ loading: false, error: 'products.list.load_error' });
});

test('the sale is probed only for a plain query of one designer, also after a reset', async () => {
  const { pager, source } = await open({ designers: [7] });
  // The mocked probe would always find products, so `isSaleProducts` turning false below comes
  // from the added size, not from the source.
  expect(source.hasProducts.mock.calls).toEqual([
    [{ categories: [378], designers: [7], is_new: false, is_sale: true, offset: 0, limit: 6 }],
  ]);
  expect(pager.getState().isSaleProducts).toBe(true);

  await pager.setFilters({ designers: [7], sizes: ['S'] });
  expect(pager.getState().isSaleProducts).toBe(false);

  // Brings back the filters the pager was opened with and holds `forceLoading` for 750 ms, tested
  // one millisecond before and at the end.
  pager.resetList();
  await jest.advanceTimersByTimeAsync(749);
  expect(pager.getState().forceLoading).toBe(true);
  await jest.advanceTimersByTimeAsync(1);
  expect(pager.getState()).toMatchObject({
    filters: { designers: [7] },
    isSaleProducts: true,
    forceLoading: false,
  });
});

test("a designer's list leaves out other designers' products, except collaborations", async () => {
  const { pager, answer } = await open();
  await answer(0, [1, 2, 3]);
  // Product 2 matches by its own designer, product 3 by the collaboration; product 1 has neither.
  expect(productsOfDesigner(pager.getState().prods, '12').map(({ id }) => id)).toEqual([2, 3]);
});

test('a change of layout keeps the same products in view, under a header too', () => {
  // Four grid rows hold the same eight products as eight list rows, at two to a row. The header's
  // 250 is left out of the conversion.
  const inGrid = 250 + 4 * rowHeight('grid');
  const inList = Math.round(250 + 8 * rowHeight('list'));
  expect(restoreListPosition(inGrid, 'list', 250)).toBe(inList);
  expect(restoreListPosition(inList, 'grid', 250)).toBe(Math.round(inGrid));
  // A position still within the header has no rows above it and stays as it is.
  expect(restoreListPosition(100, 'list', 250)).toBe(100);
});
