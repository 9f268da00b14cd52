import { config } from '@/config/config';
import { setCountry } from '@/i18n/language';
import { secureStore } from '@/platform/secureStore/secureStore';
import { USER } from '@/store/actionTypes';
import { STORE_REHYDRATE } from '@/store/baseActionTypes';
import { fakeServerState, storeChecklist, storeNavigation, storeUpdates } from '@/store/ports';
import type { RootState } from '@/store/rootReducer';
import type { AppDispatch } from '@/store/thunk';
import { forgetLogin, rememberOwner } from '@/store/user/keychain';
import { attempt } from './attempt';
import { updateUserLang } from './language';
import type { SeenAction } from './seenAction';
import { updateBugsnagUser } from './updateBugsnagUser';

/** An entry of its own, beside the remembered password of quick login. */
export const LOGIN_TOKEN_KEY = 'ostrel.login_token';

export async function keepLoginToken({ type, payload }: SeenAction) {
  // The iOS keychain outlives a reinstall, which starts as a guest.
  const startsAsGuest = type === STORE_REHYDRATE && !payload?.user?.authenticated;
  if (type === USER.LOGOUT || startsAsGuest) await secureStore.remove(LOGIN_TOKEN_KEY);
  if (type !== USER.LOGIN || !payload.login_token) return;
  const entry = { username: payload.user?.email_address, password: payload.login_token };
  await secureStore.set(LOGIN_TOKEN_KEY, JSON.stringify(entry));
}

/** A password outlasts its login only for quick login, which stays bound to the account that switched it on. */
export async function settleRememberedLogin({ type, payload }: SeenAction, { main, user }: RootState) {
  if (type === STORE_REHYDRATE) {
    if (!payload?.user?.authenticated && !payload?.main?.preferences.biometrical_login) await forgetLogin();
  } else if (type === USER.LOGOUT) {
    if (!main.preferences.biometrical_login) await forgetLogin();
    else if (user.email_address) await rememberOwner(user.email_address);
  }
}

function countryIn({ type, payload }: SeenAction) {
  if (type === STORE_REHYDRATE || type === USER.UPDATE) return payload?.user?.country_id;
  return type === USER.UPDATE_COUNTRY ? payload.country_id : undefined;
}

export function applyCountry(action: SeenAction) {
  const country_id = countryIn(action);
  if (!country_id) return;
  setCountry({ country_id });
  const checklist = storeChecklist.get();
  if (!checklist.isMarked('country')) checklist.mark('country', country_id);
}

/** The deployment depends on who is logged in, so updates are looked for at start and after a login. */
export async function checkCodePushRelatedInfo({ type, payload }: SeenAction) {
  if (type !== STORE_REHYDRATE && type !== USER.LOGIN) return;
  const user = payload?.user;
  if (!user && type === USER.LOGIN) return;
  await storeUpdates
    .get()
    .loadCodePushConfigs({ email_address: user?.email_address, first_name: user?.first_name });
  await storeUpdates.get().syncPackage();
}

export function resumeSession({ main, user, cart, favs }: Partial<RootState>, dispatch: AppDispatch) {
  attempt('Stored language', () => updateUserLang(main?.preferences, dispatch));
  attempt('User tab icon', () => storeNavigation.get().setTabbarUserIcon(user?.sex_id));
  updateBugsnagUser(undefined, user);
  if (config.api.use_fake_api) attempt('Fake API', () => fakeServerState.get().seed({ cart, favs }));
}
