/*
 * Holds the shopper's record, with `authenticated` beside the user fields from the server. Answers
 * are merged over what is stored, while a logout puts the guest back in place of everything.
 */
import type { WireUser } from '@/api/wire/account';
import type { StoreAction } from '@/store/action';
import { USER } from '@/store/actionTypes';

export type UserRecord = WireUser & { authenticated: boolean };

type Credentials = { login?: unknown; pass?: unknown; password?: unknown };

const guest: UserRecord = { authenticated: false };

/**
 * Keeps login and passwords out of the store. The default lets an answer without a `user` add
 * nothing.
 */
const withoutCredentials = ({ login, pass, password, ...user }: WireUser & Credentials = {}) => user;

export function userReducer(state = guest, { type, payload }: StoreAction): UserRecord {
  switch (type) {
    case USER.LOGIN:
      // `authenticated` comes last, so no field of `user` can override it.
      return {
        ...state,
        ...withoutCredentials(payload.user),
        authenticated: Boolean(payload.authenticated),
      };
    case USER.LOGOUT:
      return guest;
    case USER.UPDATE:
      return { ...state, ...withoutCredentials(payload.user) };
    case USER.UPDATE_COUNTRY:
      return { ...state, country_id: payload.country_id, currency_id: payload.currency_id };
    case USER.USER_NAMES:
      return { ...state, first_name: payload.first_name, last_name: payload.last_name };
    default:
      return state;
  }
}
