/*
 * Reads single values of the main state, so that callers need not know where the preferences lie.
 */
import { constants } from '@/config/constants';
import type { RootState } from '@/store/rootReducer';

export const selectPreferences = (state: RootState) => state.main.preferences;
/**
 * Null until a user update or a country choice stores one; `selectHasResale` builds on this value
 * and handles the null itself.
 */
export const selectCountryId = (state: RootState) => state.main.preferences.country_id;
export const selectCurrencyId = (state: RootState) => state.main.preferences.currency_id;
export const selectDefaultCategory = (state: RootState) => state.main.preferences.default_category;
export const selectIsOnline = (state: RootState) => state.main.online;

/** The pre-owned programme is open in the shopper's country. */
export const selectHasResale = (state: RootState) =>
  constants.COUNTRIES_WITH.PSR.includes(selectCountryId(state) ?? '');
