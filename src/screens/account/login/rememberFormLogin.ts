import { preferencesActions } from '@/store/main/preferencesActions';
import type { AppThunk } from '@/store/thunk';
import { isRememberedAccount, rememberLogin } from '@/store/user/keychain';

const { useBiometricalLogin: setQuickLogin } = preferencesActions;

/** Keeps a typed password for quick login. Another account's switches that off, or the owner's face would open it. */
export const rememberFormLogin =
  (login: string, password: string): AppThunk<void> =>
  async (dispatch) => {
    if (!(await isRememberedAccount(login))) dispatch(setQuickLogin(false));
    await rememberLogin(login, password);
  };
