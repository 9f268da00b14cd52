/*
 * Gives a screen the countries from the store together with the loading state, error and retry of
 * their request, which is skipped while any are stored.
 */
import { useAppSelector } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';

const loadCountries: AppThunk<void> = async (dispatch, getState) => {
  if (getState().main.countries.length === 0) await dispatch(mainActions.getCountries(true));
};

/** The stored countries, loaded when there are none. */
export function useCountries() {
  const countries = useAppSelector(({ main }) => main.countries);
  return { countries, ...useReloadable(loadCountries) };
}
