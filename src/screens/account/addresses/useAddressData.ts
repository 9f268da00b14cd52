import { mainActions } from '@/store/main/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { userDataActions } from '@/store/userData/actions';
import { selectAddressesLoaded } from '@/store/userData/selectors';

/** Rejects only for want of what the screens cannot do without: the addresses, and any countries at all. */
const loadAddressData: AppThunk<void> = async (dispatch, getState) => {
  if (!selectAddressesLoaded(getState())) await dispatch(userDataActions.getAddresses(true));
  await dispatch(mainActions.getCountries(getState().main.countries_for_delivery.length === 0));
  if (getState().main.us_states.length === 0) await dispatch(mainActions.getUsStates(false));
  if (getState().main.canadian_states.length === 0) await dispatch(mainActions.getUsStates(true));
};

/** Refreshes the countries, and loads the addresses and the states that the store lacks. */
export const useAddressData = () => useReloadable(loadAddressData);
