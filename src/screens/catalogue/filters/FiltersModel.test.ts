/*
 * Runs the model with a test store against a sandbox that records requests and can hold them or
 * make them fail. `open` starts the load without waiting for it, so that a test can act while it
 * is under way. The cases cover the chips and the query that is sent, the reuse of a memo, answers
 * that arrive out of order, and failed loads.
 */
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { apiInstance } from '@/api/client/apiInstance';
import type { ProductFilters } from '@/api/records/filters';
import type { FiltersMemo } from '@/api/records/filterValues';
import { transform_filterParams } from '@/api/requests/filters';
import { prodsActions } from '@/store/prods/actions';
import { filterChips } from './chips';
import { FiltersModel } from './FiltersModel';

const sandbox = setUpSandbox();
const [MEN, MENS_CLOTHING, MENS_SHOES] = [277, 2770, 2771];

/**
 * `loaded` is wrapped in an object on purpose: awaiting `open` then does not wait for the load
 * too. The last memo the model saved is found in `list`.
 */
async function open(query: ProductFilters, memo?: FiltersMemo) {
  await apiInstance.init();
  // An answer cached by an earlier call could otherwise take the place of a request that a test
  // counts.
  apiInstance.flushCache('*');
  const store = createTestStore();
  await store.dispatch(prodsActions.getCategories(true));
  const list: { memo?: FiltersMemo } = { memo };
  const model = new FiltersModel(store, query, (saved) => {
    list.memo = saved;
  });
  const chips = () => filterChips(model, store.getState().prods.categories_by_id);
  const sent = () => transform_filterParams(model.prepareValuesForFilter());
  return { model, list, chips, sent, loaded: model.initFilters(memo) };
}

test('chips show the search text, the values in the order of the query and the price, and remove them', async () => {
  const query = {
    price: { from: 300 },
    sizes: ['M'],
    categories: [MEN, 'undefined'],
    q: 'coat',
    is_psr: false,
  };
  const { model, chips, sent, loaded } = await open(query);
  await loaded;
  // Clothing lies below the department, so of the two ids only 2770 stays, in the chips and in the
  // query.
  await model.getResults([MEN, MENS_CLOTHING], 'categories');
  expect(chips().map(({ name }) => name)).toEqual([
    '"coat"',
    'M',
    'Clothing',
    expect.stringMatching(/^From .*300/),
  ]);
  expect(sent()).toMatchObject({ category: ['2770'], priceFrom: 300, priceTo: undefined, sort: 'our_picks' });

  const narrowCount = model.getState().count ?? 0;
  // One press after another, so that each count is done before the next chip goes.
  for (const chip of chips()) await chip.onPress();
  expect(chips()).toEqual([]);
  expect(sent()).toMatchObject({ string: undefined, size: undefined, category: [MEN], priceFrom: undefined });
  expect(model.getState().count).toBeGreaterThan(narrowCount);
  // An empty category choice is replaced by the main category, so the last count still names the
  // department.
  expect((await sandbox.requests('productResultsCount:get')).at(-1)?.params.category).toEqual([String(MEN)]);
});

test('the whole price range is no filter, and a sort key without a value keeps the default away', async () => {
  // `sort` is present but undefined. The first test leaves the key out and gets "our_picks".
  const { model, sent, loaded } = await open({
    categories: [MEN],
    sort: undefined,
    price: { from: 300, to: 900 },
  });
  await loaded;
  const { price_min = 0, price_max = 0 } = model.getState().table.price.range ?? {};
  // The higher price comes first here, and the pair still counts as the whole range.
  await model.getResults([price_max, price_min], 'price');
  expect(sent()).toMatchObject({ priceFrom: undefined, priceTo: undefined, sort: undefined });

  model.toggleSelection('sort', 'new');
  // The sort holds a single value that a second press does not take away.
  model.toggleSelection('sort', 'new');
  expect(sent().sort).toBe('new');
});

test('a memo spares the loads for the same department and flags; clearing leaves the sale', async () => {
  const first = await open({ categories: [MEN], is_sale: true });
  await first.loaded;
  // The shoes belong to the same department, so the price parameters are equal and the memo fits,
  // in spite of the new search text.
  const again = await open({ categories: [MENS_SHOES], is_sale: true, q: 'boot' }, first.list.memo);
  await again.loaded;
  const priceLoads = async () =>
    (await sandbox.requests('productResultsSummary:get')).map(({ params }) => params);
  expect(await priceLoads()).toHaveLength(1);

  // The second call returns at once because the first has already set `waiting_for`, so one price
  // load is added and not two.
  await Promise.all([again.model.clearAll(), again.model.clearAll()]);
  expect(await priceLoads()).toHaveLength(2);
  expect(again.sent()).toMatchObject({ category: ['277'], isSale: false, string: undefined });

  // Another department changes the price parameters, and the memo no longer fits.
  const other = await open({ categories: [378] }, again.list.memo);
  await other.loaded;
  expect(await priceLoads()).toHaveLength(3);
});

test('a choice made during the second pass survives it, and a slow old count is dropped', async () => {
  // The colours belong to the second pass. Holding them keeps the load open after the selection
  // has been set from the query.
  await sandbox.hold('color:get');
  const { model, loaded } = await open({ categories: [MEN] });
  await sandbox.waitForRequest('color:get');
  await model.getResults([MENS_SHOES], 'categories');
  await sandbox.release('color:get');
  await loaded;
  expect(model.getState().selection.categories).toEqual(['2771']);

  const asked = (await sandbox.requests('productResultsCount:get')).length;
  // Only the slow count is held; the newer one gets through.
  await sandbox.hold('productResultsCount:get', { times: 1 });
  const slow = model.getResults([MENS_CLOTHING], 'categories');
  // Without this wait the next choice could overtake the slow count before it is sent, and the
  // hold would catch the wrong request.
  await sandbox.waitForRequest('productResultsCount:get', asked + 1);
  await model.getResults([], 'categories');
  const { count } = model.getState();
  await sandbox.release('productResultsCount:get');
  await slow;
  expect(model.getState().count).toBe(count);
});

// Sizes are the exception: their failure is swallowed, so the screen still becomes ready and keeps
// its memo.
test.each([
  ['sortOrder:get', { body: { sort: { new: 'Newest' } } }, 'app.error'],
  ['color:get', { body: { colors: 'none' } }, 'app.error'],
  ['productResultsCount:get', { status: 422 }, 'app.error'],
  ['size:get', { status: 422 }, undefined],
] as const)('%s answering %j ends the load in %s', async (key, fault, error) => {
  await sandbox.fault(key, fault);
  const { model, list, loaded } = await open({ categories: [MEN] });
  await loaded;
  expect(model.getState()).toMatchObject({ filters_error: error, filters_ready: !error });
  expect(Boolean(list.memo)).toBe(!error);
});

test('the first count failing late does not undo a newer one', async () => {
  // Resolves with the reject function of the mocked first count, so the test decides when that
  // count fails.
  const asked = new Promise<(failure: string) => void>((resolve) => {
    jest
      .spyOn(prodsActions, 'getProductsCount')
      .mockReturnValueOnce(() => new Promise((_, fail) => resolve(fail)));
  });
  const { model, loaded } = await open({ categories: [MEN] });
  const failFirst = await asked;
  await model.getResults([MENS_SHOES], 'categories');

  // A newer count has finished by now, so this failure must not put the screen into its error
  // state.
  failFirst('api.error.offline');
  await loaded;
  expect(model.getState()).toMatchObject({ filters_error: undefined, count: expect.any(Number) });
});
