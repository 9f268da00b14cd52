import type { AppThunk } from '@/store/thunk';
import { userActions } from '@/store/user/actions';

/** Rejects with the text to show, also when the server refuses the login without giving a reason. */
export const logIn =
  (login: string, password: string): AppThunk<void> =>
  async (dispatch) => {
    const { authenticated } = await dispatch(userActions.logIn(login, password, true));
    if (!authenticated) throw 'login.failed';
  };
