import { apiInstance } from '@/api/client/apiInstance';
import type { StoreAccess } from '@/store/thunk';
import { userActions } from '@/store/user/actions';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { isLoggingIn, watchShopper } from '@/store/user/shopperTurn';

/**
 * Ends a login that only the server still holds, as after damage to the stored state. The app does not take
 * it over: nothing says that whoever holds the phone is its owner.
 */
export async function endForgottenLogin({ dispatch, getState }: StoreAccess) {
  const known = apiInstance.session.takeTokenInfo();
  if (!apiInstance.token || selectIsLoggedIn(getState())) return;
  const isSameShopper = watchShopper();
  const { sf_guard_user_id } = known ?? (await apiInstance.call('authToken:get'));
  if (!sf_guard_user_id || !isSameShopper()) return;
  // The login that the server reports may be one whose answer is still on its way.
  if (isLoggingIn()) return;
  await dispatch(userActions.logOut(true));
  apiInstance.flushCache('*');
}
