/*
 * Checks the home loader's fallbacks, overlapping loads and closing, along with the two helpers
 * that pick categories. `startOn` opens a loader on a fake host that holds each request until the
 * test answers or fails it, so tests decide the order of the answers. What the loader reports
 * gathers in `seen`: its latest state, the categories stored and the failures passed on.
 */
import type { Homepage } from '@/store/main/state';
import { createHomeLoader, getHomeCat, type HomeState } from './homeLoader';
import { otherCategories } from './otherCategories';

const [WOMEN, MEN, KIDS] = [378, 277, 621];

function startOn(cat_id: number) {
  const requests: {
    category: string;
    answer: (blocks?: number) => Promise<void>;
    fail: () => Promise<void>;
  }[] = [];
  const seen = { state: { cat_id } as HomeState, stored: [] as string[], toasts: [] as unknown[] };
  // A timer fires after the pending promise callbacks, so by then the loader has handled an answer
  // and has sent any follow-up request.
  const settled = () => new Promise<void>((resolve) => setTimeout(resolve));

  const loader = createHomeLoader(seen.state, {
    categoryName: getHomeCat,
    fetchPage: (category, isWanted) =>
      new Promise((resolve, reject) => {
        requests.push({
          category,
          answer(blocks = 1) {
            const page: Homepage = { category, banners: {}, items: Array(blocks).fill({ lay: '-' }) };
            // As in the real host, the loader is asked before the page is stored, and the promise
            // resolves either way.
            if (isWanted(page)) seen.stored.push(category);
            resolve(page);
            return settled();
          },
          fail() {
            reject('api.error.50x');
            return settled();
          },
        });
      }),
    // The state is replaced inside the same `seen` object, so tests that have destructured `seen`
    // still read the latest.
    onChange: (state) => Object.assign(seen, { state }),
    onKeptPage: (failure) => seen.toasts.push(failure),
  });
  // `start` sends its request before it returns, so `requests[0]` is there at once.
  return { loader, requests, seen, stop: loader.start() };
}

test('a failed page gives way to the women’s, and an empty one there is the error', async () => {
  const { requests, seen } = startOn(MEN);
  await requests[0]?.fail();
  // No blocks make an empty page, which the loader treats as a failure. As this is already the
  // women's page, there is nothing left to fall back on.
  await requests[1]?.answer(0);

  expect(requests.map(({ category }) => category)).toEqual(['men', 'women']);
  expect(seen).toMatchObject({
    state: { cat_id: WOMEN, fatalError: 'webview.load_iframe_error' },
    stored: [],
  });
});

test.each(['answer', 'fail'] as const)(
  'a late %s for a category since left changes nothing',
  async (outcome) => {
    const { loader, requests, seen } = startOn(KIDS);
    loader.switchCat(MEN);
    await requests[1]?.answer();
    await requests[0]?.[outcome]();

    // Two requests, not three: a late failure for the kids' page must not start the fallback to
    // the women's.
    expect(requests).toHaveLength(2);
    expect(seen).toMatchObject({
      state: { cat_id: MEN, loading: false, page: { category: 'men' } },
      stored: ['men'],
    });
  },
);

test('a failed refresh is reported and leaves the page', async () => {
  const { loader, requests, seen } = startOn(MEN);
  await requests[0]?.answer();
  loader.refresh();
  // The men's page is already loaded, so this failure goes to `onKeptPage` rather than into
  // `fatalError`.
  await requests[1]?.fail();

  expect(seen.state).toMatchObject({
    cat_id: MEN,
    refreshing: false,
    fatalError: undefined,
    page: { category: 'men' },
  });
  expect(seen.toasts).toEqual(['api.error.50x']);
});

test('the answer to a closed screen is not stored', async () => {
  const { requests, seen, stop } = startOn(WOMEN);
  stop();
  await requests[0]?.answer();
  expect(seen.stored).toEqual([]);
});

test('the preference wins over the category, and women stand in for an unknown one', () => {
  // The preference is lowercased, "Men" to "men", and 1 is no category id.
  expect([getHomeCat(KIDS, 'Men'), getHomeCat(KIDS), getHomeCat(1)]).toEqual(['men', 'kids', 'women']);
});

test.each<[Parameters<typeof otherCategories>[0], string[]]>([
  [{ kids: 'k.jpg', women: 'w.jpg', men: { img: 'm.jpg' } }, ['m.jpg', 'k.jpg']],
  [{ women: 'w.jpg', men: 'm.jpg' }, ['m.jpg']],
  [undefined, []],
])('the women’s page offers the other categories of %j', (banners, pictures) => {
  // The order follows the ids, men 277 before kids 621, not the order of the banners. A banner may
  // be a plain string or an object with `img`.
  expect(otherCategories(banners, WOMEN).map(({ img }) => img)).toEqual(pictures);
});
