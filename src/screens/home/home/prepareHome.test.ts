/*
 * Checks what is made ready before the home tab appears, with a test store, sandboxed requests and
 * a mocked image prefetch. The store prefers category 277, men, so the category of the stored page
 * decides whether a request is needed.
 */
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { Image } from 'expo-image';
import { apiInstance } from '@/api/client/apiInstance';
import { action } from '@/store/action';
import { MAIN } from '@/store/actionTypes';
import { mainActions } from '@/store/main/actions';
import { prepareHome } from './prepareHome';

const sandbox = setUpSandbox();
const prefetch = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);

const pageOf = (category: string) => ({
  category,
  banners: {},
  items: [{ title: 'Hello' }, { img: 'https://cdn.example/a.jpg' }],
});
const storeWith = (category: string) =>
  createTestStore({ main: { homepage: pageOf(category), preferences: { default_category: 277 } } });

beforeEach(async () => {
  await apiInstance.init();
  // Otherwise an answer cached by one test could serve the next, and no request would be made.
  mainActions.flushCache(['getHomepageV2']);
  prefetch.mockClear();
});

test('the page of an earlier run needs only its first picture', async () => {
  await prepareHome(storeWith('men'));
  expect(await sandbox.requests('homepageV2:get')).toEqual([]);
  expect(prefetch.mock.calls[0]?.[0]).toEqual(['https://cdn.example/a.jpg']);
});

test("another department's page is replaced, and the new one's picture fetched", async () => {
  const store = storeWith('women');
  await prepareHome(store);
  expect(store.getState().main.homepage.category).toBe('men');
  expect(prefetch.mock.calls[0]?.[0]).toEqual([expect.stringContaining('/media/editorial/')]);
});

test('a late answer leaves alone the page that the tab has stored meanwhile', async () => {
  const store = storeWith('women');
  const preparing = prepareHome(store);
  // `prepareHome` has noted the women's page before it first waits, so this dispatch lands between
  // the request and its answer. The stored page is then a different object and the answer is
  // refused.
  store.dispatch(action(MAIN.HOMEPAGE_BANNERS, pageOf('kids')));
  await preparing;
  expect(store.getState().main.homepage.category).toBe('kids');
});
