/*
 * Runs the access gate's language, lock and login, along with three sample calls. The requests go
 * straight to `apiInstance` under `runtimeKey` names, and their outcome is dispatched as plain
 * actions.
 */
import { apiInstance } from '@/api/client/apiInstance';
import { runtimeKey } from '@/api/client/endpointKey';
import { config } from '@/config/config';
import { setLocale } from '@/i18n/language';
import { action } from '@/store/action';
import { AUTH, SAMPLE, SET_LANGUAGE, SET_LOCKED } from '@/store/baseActionTypes';
import type { AppThunk } from '@/store/thunk';
import { token } from '@/utils/secrets/tokens';

/* The access gate's. The shop's own `appActions` are in `store/main`, and its login is in `userActions`. */

const PASSWORD_TOKEN_LENGTH = 16;
const ECHOED = { login: 'sample', pass: 'abcdefgh', lorem: 'ipsum' };

export const appActions = {
  setLang:
    (lang: string): AppThunk<void> =>
    async (dispatch) => {
      // The locale changes first, so whatever reacts to the action already finds the new one.
      setLocale(lang);
      dispatch(action(SET_LANGUAGE, { lang }));
    },

  /** With both gates in use, the lock gives way to the login. */
  unlock: (): AppThunk<void> => async (dispatch, getState) => {
    // From 'both' the first unlock leads to 'login'. In any other case the `&&` gives false, which
    // opens the lock.
    const hasLoginLeft = config.app.secure === 'both' && getState().app.locked === 'both';
    dispatch(action(SET_LOCKED, { locked: hasLoginLeft && 'login' }));
  },
};

export const authActions = {
  logIn:
    (
      login: string,
      password: string,
      onSuccess?: () => void,
      onFailure?: (error: string) => void,
    ): AppThunk<void> =>
    async (dispatch) => {
      try {
        // It travels as a GET, and an earlier answer must not stand in for this one.
        apiInstance.flushCache('*');
        const answer = await apiInstance.call(runtimeKey('login'), {
          login,
          pass: token(password, PASSWORD_TOKEN_LENGTH),
        });
        // An answer without a token is a refusal. The throw lands in the catch below, so refusals
        // and failed requests both end in LOGIN_FAILED.
        if (!answer.token) throw answer.error ?? 'login.failed';
        dispatch(action(AUTH.LOGIN, { token: String(answer.token) }));
      } catch (failure) {
        dispatch(action(AUTH.LOGIN_FAILED, { error: String(failure) }));
        return onFailure?.(String(failure));
      }
      // Stands outside the try, so that an error thrown by the callback is not taken for a failed
      // login.
      onSuccess?.();
    },

  logOut:
    (onDone?: () => void): AppThunk<void> =>
    async (dispatch) => {
      // The login is cleared only after the answer. If the call rejects, neither the action nor
      // `onDone` follows.
      await apiInstance.call(runtimeKey('logout'));
      dispatch(action(AUTH.LOGOUT));
      onDone?.();
    },
};

/** Calls that show how the API is used. */
export const sampleActions = {
  hello: (): AppThunk<void> => async (dispatch) => {
    const answer = await apiInstance.call(runtimeKey('hello'), {}, 'token').catch(() => undefined);
    dispatch({ type: SAMPLE.HELLO, payload: { token: answer } });
  },

  echo: (): AppThunk<void> => async (dispatch) => {
    // The answer itself is dropped: success gives 'ok' and failure gives undefined.
    const res = await apiInstance.call(runtimeKey('echo'), ECHOED).then(
      () => 'ok',
      () => undefined,
    );
    dispatch({ type: SAMPLE.ECHO, payload: { res } });
  },

  error: (): AppThunk<void> => async (dispatch) => {
    const error = await apiInstance.call(runtimeKey('error')).then(
      () => 'ok',
      () => 'error',
    );
    dispatch({ type: SAMPLE.ERROR, payload: { error } });
  },
};
