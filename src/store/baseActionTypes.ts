import { REHYDRATE } from 'redux-persist';

export const SET_LANGUAGE = 'SET_LANGUAGE';
export const SET_LOCKED = 'SET_LOCKED';
export const AUTH = {
  LOGIN: 'AUTH_LOGIN',
  LOGOUT: 'AUTH_LOGOUT',
  LOGIN_FAILED: 'AUTH_LOGIN_FAILED',
} as const;
export const SAMPLE = { HELLO: 'SAMPLE_HELLO', ECHO: 'SAMPLE_ECHO', ERROR: 'SAMPLE_ERROR' } as const;

/** Hands the stored state to the store at start-up. */
export const STORE_REHYDRATE: typeof REHYDRATE = REHYDRATE;
