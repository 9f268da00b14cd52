/*
 * Keeps the home page, the country and state lists, the app flags and the shopper's preferences.
 * Cases that touch preferences go through `prefer`, which merges changes into the current ones.
 * The currency follows the country, so it is worked out both when the countries arrive and when
 * the user changes, whichever comes last.
 */
import type { CountryRecord } from '@/api/records/catalogue';
import { constants } from '@/config/constants';
import type { StoreAction } from '@/store/action';
import { APP, MAIN, ORDER, PREFERENCES, USER } from '@/store/actionTypes';
import { isString } from '@/utils/data/typeTests';
import { initialMain, type MainState, type Preferences } from './state';

const MOST_INVOICE_ADDRESSES = 25;

/**
 * Sorts a copy, because `sort` works in place and would alter the action's payload.
 */
const sortedByName = <Named extends { name: string }>(list: Named[]) =>
  [...list].sort((a, b) => a.name.localeCompare(b.name));

/**
 * Gives null when the country is not in the list, as while the list is still empty.
 */
const currencyOf = (countries: CountryRecord[], countryId: string | null) =>
  countries.find(({ country_id }) => country_id === countryId)?.currency_id ?? null;

export function mainReducer(state = initialMain, { type, payload }: StoreAction): MainState {
  const { preferences } = state;
  const prefer = (changes: Partial<Preferences>) => ({
    ...state,
    preferences: { ...preferences, ...changes },
  });

  switch (type) {
    case APP.ONLINE_STATUS:
      return { ...state, online: payload.online };
    case APP.WELCOME_COMPLETE:
      return { ...state, first_launch: false };
    case APP.SEARCH_IS_FOCUSED:
      return { ...state, search_is_focused: payload.is_focused };
    case APP.REMOTE_CONFIG:
      return { ...state, remote_config: { ...state.remote_config, ...payload } };
    case APP.CLEAR_CATALOGUE:
      return { ...state, homepage: {} };
    case MAIN.HOMEPAGE_BANNERS:
      // The older loader sends a bare list and the newer one a whole page; wrapping the list gives
      // both an `items` field.
      return { ...state, homepage: Array.isArray(payload) ? { items: payload } : payload };
    case MAIN.COUNTRIES:
      // The user may have been stored before the countries came, so the currency is looked up
      // again for the remembered country.
      return {
        ...prefer({ currency_id: currencyOf(payload, preferences.country_id) }),
        countries: sortedByName(payload),
      };
    case MAIN.COUNTRIES_FOR_DELIVERY:
      return { ...state, countries_for_delivery: sortedByName(payload) };
    case MAIN.US_STATES:
      return {
        ...state,
        [payload.is_canadian ? 'canadian_states' : 'us_states']: sortedByName(payload.states),
      };
    case PREFERENCES.DEFAULT_CATEGORY:
      // Choosing a category also ends the first launch, just as completing the welcome does.
      return { ...prefer({ default_category: payload.id }), first_launch: false };
    case PREFERENCES.APP_LANG:
      return prefer({ lang: payload.lang });
    case PREFERENCES.BIOMETRICAL_LOGIN:
      return prefer({ biometrical_login: payload });
    case PREFERENCES.BIOTYPE:
      return prefer({ bioType: payload.bioType ?? null });
    case PREFERENCES.SET_LAY:
      return prefer({ lay: payload || 'grid' });
    case ORDER.SAVE_PREFERENCES: {
      const order = { ...preferences.order, [payload.key]: payload.val };
      if (payload.key !== 'fv_data') return prefer({ order });
      // Clearing `fv_data` sends null, which the filters drop along with empty texts, so the list
      // keeps its earlier entries. With 25 stored, a new text makes 26 and the slice below drops
      // the oldest.
      const invoices = [...preferences.fv_addresses, payload.val].filter(isString).filter(Boolean);
      return prefer({ order, fv_addresses: invoices.slice(-MOST_INVOICE_ADDRESSES) });
    }
    case USER.UPDATE: {
      const country_id = payload.user?.country_id || preferences.country_id;
      // The loaded country list decides first, then the currency sent with the user, then the one
      // already stored.
      const currency_id =
        currencyOf(state.countries, country_id) || payload.user?.currency_id || preferences.currency_id;
      return prefer({ country_id, currency_id });
    }
    case USER.LOGOUT:
      // Clears the checkout choices and invoice data, which belong to the shopper; language,
      // country and layout stay.
      return prefer({ order: {}, fv_addresses: [] });
    case USER.UPDATE_COUNTRY:
      return prefer({ country_id: payload.country_id, currency_id: payload.currency_id });
    case USER.LOGIN: {
      // A missing or unmapped `sex_id` finds no category, and then the same state object is
      // returned, so nothing counts as changed.
      const category = constants.SEX_CATEGORY_IDS[Number(payload.user?.sex_id)];
      return category && category !== preferences.default_category
        ? prefer({ default_category: category })
        : state;
    }
    default:
      return state;
  }
}
