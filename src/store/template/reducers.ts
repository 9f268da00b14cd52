/*
 * Keeps the access gate's state in two slices: language and lock, which start from the config, and
 * the gate's login. Neither reducer touches its state on an action it does not know.
 */
import { config } from '@/config/config';
import type { StoreAction } from '@/store/action';
import { AUTH, SET_LANGUAGE, SET_LOCKED } from '@/store/baseActionTypes';
import type { AppSliceState, AuthState } from './state';

const signedOut: AuthState = { authorized: false, error: false };

export function appReducer(
  state: AppSliceState = { lang: config.app.lang, locked: config.app.secure },
  { type, payload }: StoreAction,
): AppSliceState {
  if (type === SET_LANGUAGE) return { ...state, lang: payload.lang };
  return type === SET_LOCKED ? { ...state, locked: payload.locked } : state;
}

export function authReducer(state = signedOut, { type, payload }: StoreAction): AuthState {
  switch (type) {
    case AUTH.LOGIN:
      // Holds the token itself and not just true; a new login also clears the last error.
      return { authorized: payload.token, error: false };
    case AUTH.LOGIN_FAILED:
      return { authorized: false, error: payload.error };
    case AUTH.LOGOUT:
      return signedOut;
    default:
      return state;
  }
}
