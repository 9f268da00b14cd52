import { useEffect } from 'react';
import { useAppStore } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import type { AppThunk } from '@/store/thunk';
import { userDataActions } from '@/store/userData/actions';
import { selectAddressesLoaded } from '@/store/userData/selectors';

const loadAddressData: AppThunk<void> = async (dispatch, getState) => {
  if (!selectAddressesLoaded(getState())) await dispatch(userDataActions.getAddresses());
  await dispatch(mainActions.getCountries());
  if (getState().main.us_states.length === 0) await dispatch(mainActions.getUsStates(false));
  if (getState().main.canadian_states.length === 0) await dispatch(mainActions.getUsStates(true));
};

/** Refreshes the countries, and loads the addresses and the states that the store lacks. */
export function useAddressData() {
  const store = useAppStore();
  useEffect(() => void store.dispatch(loadAddressData), [store]);
}
