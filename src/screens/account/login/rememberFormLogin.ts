import { preferencesActions } from '@/store/main/preferencesActions';
import type { AppThunk } from '@/store/thunk';
import { userActions } from '@/store/user/actions';
import { isRememberedAccount, rememberLogin } from '@/store/user/keychain';

const { useBiometricalLogin: setQuickLogin } = preferencesActions;

/** Rejects with the text to show, also when the server refuses the login without giving a reason. */
export const logIn =
  (login: string, password: string): AppThunk<void> =>
  async (dispatch) => {
    const { authenticated } = await dispatch(userActions.logIn(login, password, true));
    if (!authenticated) throw 'login.failed';
  };

/** Keeps a typed password for quick login. Another account's switches that off, or the owner's face would open it. */
export const rememberFormLogin =
  (login: string, password: string): AppThunk<void> =>
  async (dispatch) => {
    if (!(await isRememberedAccount(login))) dispatch(setQuickLogin(false));
    await rememberLogin(login, password);
  };
