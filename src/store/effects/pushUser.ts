/*
 * Passes the user's identity, login status, sex and main category on to the push service, and the
 * sex also to the tab bar's icon. For one user the id goes first, then the email, then the tags;
 * after a rehydration the main category is saved alongside, without waiting for them.
 */
import type { WireUser } from '@/api/wire/account';
import { constants } from '@/config/constants';
import { PREFERENCES, USER } from '@/store/actionTypes';
import { STORE_REHYDRATE } from '@/store/baseActionTypes';
import { storeNavigation, storePush } from '@/store/ports';
import { attempt } from './attempt';
import type { SeenAction } from './seenAction';

async function saveUserDataToExternalProviders({ id, email_address }: Partial<WireUser>) {
  if (id) await storePush.get().saveUserId(id);
  if (email_address) await storePush.get().saveUserEmail(email_address);
}

async function saveUser(user: Partial<WireUser> = {}) {
  await attempt('Push user', () => saveUserDataToExternalProviders(user));
  // A `sex_id` without an entry in the table leaves the `sex` tag out, while `logged_in` is sent
  // either way.
  const sex = constants.SEX_IDS[Number(user.sex_id)]?.toLowerCase();
  attempt('User tab icon', () => storeNavigation.get().setTabbarUserIcon(user.sex_id));
  await storePush.get().saveTag({ logged_in: String(Boolean(user.id)), ...(sex && { sex }) });
}

async function saveMainCategory(id: number | null | undefined) {
  const name = constants.SHOP_CATEGORIES[Number(id)];
  if (name) await storePush.get().saveTag({ main_cat: name.toLowerCase() });
}

/** Keeps the push service's user and tags in step with the store. */
export function updatePushUser({ type, payload }: SeenAction): unknown {
  switch (type) {
    case STORE_REHYDRATE:
      return Promise.all([
        payload?.user && saveUser(payload.user),
        saveMainCategory(payload?.main?.preferences.default_category),
      ]);
    case USER.LOGIN:
    case USER.UPDATE:
      // Only undefined triggers the empty default of `saveUser`, so null is converted; the tag
      // then reads `logged_in: 'false'`.
      return saveUser(payload.user ?? undefined);
    case USER.LOGOUT:
      return storePush.get().saveTag({ logged_in: 'false' });
    case PREFERENCES.DEFAULT_CATEGORY:
      return saveMainCategory(payload.id);
    default:
      return undefined;
  }
}
