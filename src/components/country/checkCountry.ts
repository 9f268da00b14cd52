import { noop } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { DeviceLocale } from '@/config/deviceInfo';
import { setCountry } from '@/i18n/language';
import { initChecklist } from '@/navigation/initChecklist';
import { mainActions } from '@/store/main/actions';
import type { RootState } from '@/store/rootReducer';
import type { StoreAccess } from '@/store/thunk';
import { userActions } from '@/store/user/actions';
import { Logger } from '@/utils/log/logger';

/** Until the list has loaded, every country counts as served. */
const isServed = ({ main: { countries } }: RootState, id: string) =>
  countries.length === 0 || countries.some(({ country_id }) => country_id === id);

async function chooseCountry(id: string, { dispatch, getState }: StoreAccess) {
  if (isServed(getState(), id) && apiInstance._checkIsOnline()) {
    if ((await dispatch(userActions.setCountry(id))) !== undefined) return;
    // Only the list tells a country that is not served from a request that merely failed.
    if (getState().main.countries.length === 0) await dispatch(mainActions.getCountries(noop));
  }
  if (!isServed(getState(), id)) apiInstance._trigger('invalid_country');
}

async function settleCountry(store: StoreAccess) {
  const state = store.getState();
  const { country_id } = state.user;
  if (country_id && isServed(state, country_id)) setCountry({ country_id });
  else await chooseCountry(state.main.preferences.country_id || DeviceLocale.getCountry(), store);
}

let running: Promise<void> | undefined;

/** Makes sure that a shop country is chosen: the account's, the stored one, or else the device's region. */
export function checkCountry(store: StoreAccess) {
  running ??= settleCountry(store)
    .catch(Logger.warn)
    .then(() => {
      running = undefined;
      if (!initChecklist.getChecklist().country) initChecklist.mark('country', 'Error: no country was set');
    });
  return running;
}
