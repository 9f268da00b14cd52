/*
 * Builds the thunks that load the home page, countries, search results and landing pages, each
 * handing `standardCall` an endpoint, the keys of the answer and an action type. Both home-page
 * loaders end in `MAIN.HOMEPAGE_BANNERS`, which the main reducer stores as `homepage`: the older
 * one passes it as the type, the newer one dispatches it from its transformer so that a caller can
 * refuse the page. `mainActions` collects the operations, and its `flushCache` accepts two of
 * their names as well as endpoint keys.
 */
import { capitalize, noop } from 'es-toolkit';
import { runtimeKey } from '@/api/client/endpointKey';
import type { ParamsOf } from '@/api/endpoints/table';
import { fakeApiLoader } from '@/api/ports';
import type { CountryRecord, Suggestion, Suggestions } from '@/api/records/catalogue';
import type { HomeBlock } from '@/api/records/page';
import type { Flag } from '@/api/wire/common';
import { constants } from '@/config/constants';
import { action } from '@/store/action';
import { MAIN } from '@/store/actionTypes';
import { flushCache } from '@/store/call/flushCache';
import type { OnError, Outcome } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { AppThunk } from '@/store/thunk';
import type { Id } from '@/utils/data/ids';
import type { Homepage } from './state';

type HomepageQuery = {
  category?: Id | null;
  test_preview?: Flag;
  v3?: boolean;
  /** Asked when the page arrives. An unwanted one is returned but not stored. */
  isWanted?: (page: Homepage) => boolean;
};

type SuggestionParams = { categories?: Id[]; sex?: string };

type SuggestionsOf<Kind extends string> = Kind extends '' | 'shop' ? Suggestions : Suggestion[];

/**
 * Names missing from this map reach `flushCache` unchanged, so operation names and endpoint keys
 * can be mixed in one list.
 */
const CACHED_AS = new Map([
  ['getHomepage', 'extraBanner:get'],
  ['getHomepageV2', 'homepageV2:get'],
]);

function getHomepage<E extends OnError>(on_error?: E): AppThunk<Outcome<HomeBlock[], E>> {
  return async (dispatch) => {
    // The reader of the old banners comes with the mock data. Without it the call fails as unreadable.
    await fakeApiLoader.peek()?.().catch(noop);
    // The payload here is a bare list of blocks; the main reducer wraps it as `{ items }` to match
    // the newer page shape.
    return dispatch(
      standardCall({ endpoint: 'extraBanner:get', keys: 'homepage', type: MAIN.HOMEPAGE_BANNERS, on_error }),
    );
  };
}

function getHomepageV2<E extends OnError>(
  query: HomepageQuery | Id,
  on_error?: E,
): AppThunk<Outcome<Homepage, E>> {
  // A bare id is shorthand for a query with just a category: 5 becomes `{ category: 5 }`, with no
  // preview, no v3 and no `isWanted`.
  const { category, test_preview, v3, isWanted }: HomepageQuery =
    typeof query === 'object' ? query : { category: query };
  // A preview sends the current `performance.now()` as `cache_breaker`, so that its parameters
  // differ from those of an earlier preview. The main reducer has no case for the type given here;
  // storing the page is left to the transformer.
  return (dispatch) =>
    dispatch(
      standardCall({
        endpoint: v3 ? 'homepageV3:get' : 'homepageV2:get',
        params: {
          category,
          new: 1,
          test_preview,
          cache_breaker: test_preview ? performance.now() : undefined,
        },
        keys: 'homepage',
        type: '--MAIN.getHomepageV2--',
        payload_transformer(answer): Homepage {
          // The requested category is attached because the stored page must tell which main
          // category it belongs to.
          const page = { ...answer, category };
          // Without `isWanted` the page is stored. `??` replaces only a missing verdict, so an
          // explicit false still keeps the page out.
          if (isWanted?.(page) ?? true) dispatch(action(MAIN.HOMEPAGE_BANNERS, page));
          return page;
        },
        on_error,
      }),
    );
}

/**
 * Uses the same endpoint as the full list, told apart by the parameter. It needs its own type
 * because the full list also makes the reducer work out the currency.
 */
const getCountriesForDelivery = <E extends OnError>(on_error?: E) =>
  standardCall({
    endpoint: 'country:get',
    params: { for_delivery_address: true },
    keys: 'countries',
    type: MAIN.COUNTRIES_FOR_DELIVERY,
    on_error,
  });

/** Loads both lists, and resolves to the full one. */
function getCountries<E extends OnError>(on_error?: E): AppThunk<Outcome<CountryRecord[], E>> {
  return async (dispatch) => {
    // The delivery list is awaited and its result dropped. If `on_error` makes a failure reject,
    // the full list is not requested.
    await dispatch(getCountriesForDelivery(on_error));
    return dispatch(
      standardCall({ endpoint: 'country:get', keys: 'countries', type: MAIN.COUNTRIES, on_error }),
    );
  };
}

function getSearchSuggestions<Kind extends string, E extends OnError>(
  kind: Kind,
  text: string,
  params: SuggestionParams = {},
  on_error?: E,
) {
  const isShop = kind.toLowerCase() === 'shop';
  // Only a shop search derives `sex`, from the first category. Without categories the lookup finds
  // nothing and `params.sex` stays; a value found here overrides it, being spread last.
  const sex = isShop && constants.SHOP_CATEGORIES[Number(params.categories?.[0])]?.toLowerCase();
  // Shop searches use the plain endpoint and other kinds add their name: 'shop' gives
  // `searchSuggestion:get`, 'brand' would give `searchSuggestionBrand:get`.
  const endpoint = runtimeKey(`searchSuggestion${isShop ? '' : capitalize(kind)}:get`);
  // Each non-empty kind gets its own type, ending for example in `/SHOP`, so a reducer can keep
  // the results of different kinds apart.
  const type: string = kind ? `${MAIN.SEARCH_SUGGESTONS}/${kind.toUpperCase()}` : MAIN.SEARCH_SUGGESTONS;
  return standardCall({
    endpoint,
    params: { string: text, q: text, ...params, ...(sex && { sex }) },
    keys: 'suggestions',
    type,
    // The cast only narrows the type for the caller; nothing is checked or converted at run time.
    payload_transformer: (suggestions) => suggestions as SuggestionsOf<Kind>,
    on_error,
  });
}

export const mainActions = {
  getHomepage,
  getHomepageV2,
  getCountries,
  getCountriesForDelivery,
  getSearchSuggestions,

  getStory: <E extends OnError>(params: ParamsOf<'homepageStory:get'>, on_error?: E) =>
    standardCall({
      endpoint: 'homepageStory:get',
      params,
      keys: ['stories', 'timeout'],
      type: '--MAIN.getStory--',
      on_error,
    }),

  search: <E extends OnError>(q: string, on_error?: E) =>
    standardCall({
      endpoint: 'search',
      params: { q },
      keys: ['designers', 'categories', 'colors', 'collections'],
      type: MAIN.SEARCH,
      on_error,
    }),

  getUsStates: <E extends OnError>(isCanadian = false, on_error?: E) =>
    standardCall({
      endpoint: 'usState:get',
      params: { isCanadian },
      keys: 'states',
      type: MAIN.US_STATES,
      // The flag travels with the states because the reducer uses it to choose between
      // `canadian_states` and `us_states`.
      payload_transformer: (states) => ({ is_canadian: isCanadian, states }),
      on_error,
    }),

  getLandingPage: <E extends OnError>(slug: string, on_error?: E) =>
    standardCall({
      endpoint: 'landingPage:get',
      params: { slug },
      keys: ['img', 'text', 'buttons', 'buttonsHaveBg'],
      type: MAIN.LANDING_ONE,
      on_error,
    }),

  getLandingPageNew: <E extends OnError>(slug: string, on_error?: E) =>
    standardCall({
      endpoint: 'landingPageV2:get',
      params: { slug },
      keys: 'landing_page',
      type: MAIN.LANDING_NEW,
      on_error,
    }),

  /** Not an action: call it directly. Also takes the names of the two home-page operations. */
  flushCache: (names: string | readonly string[] = []) =>
    flushCache([names].flat().map((name) => CACHED_AS.get(name) ?? name)),
};
