/*
 * Describes the account requests: login, registration, profile, passwords and country. Each
 * creator gives `standardCall` an endpoint, the `keys` of the answer and the action type under
 * which the reducers see it. The two logins are also wrapped in `asLogin`, which counts them as
 * under way until they settle.
 */
import type { Registration } from '@/api/endpoints/account';
import type { WireUser } from '@/api/wire/account';
import type { Flag } from '@/api/wire/common';
import { USER } from '@/store/actionTypes';
import type { OnError } from '@/store/call/outcome';
import { report } from '@/store/call/report';
import { standardCall } from '@/store/call/standardCall';
import type { Id } from '@/utils/data/ids';
import { isString } from '@/utils/data/typeTests';
import { saltyToken } from '@/utils/secrets/tokens';
import { asLogin } from './shopperTurn';

/**
 * `register` takes the omitted fields as arguments of their own. It spreads this data after
 * `email` and `pass`, so a field of the same name would override them.
 */
type RegistrationData = Omit<Registration, 'email' | 'pass' | 'agreements'>;

const LOGIN_TOKEN_LENGTH = 32;

/** The server can refuse a login without an error. Stored as a login, the refusal would empty the guest's cart. */
function accepted<Answer extends { authenticated?: Flag }>(answer: Answer): Answer {
  // A missing flag is refused just like a false one.
  if (!answer.authenticated) throw 'login.failed';
  return answer;
}

/**
 * A bad id is reported, yet the request still goes out and its outcome is handled like that of any
 * other call.
 */
function setCountry<E extends OnError>(country_id: Id, on_error?: E) {
  // A number fails this check as well as an empty string: 5 is reported with type 'number', ''
  // with type 'string'.
  if (!isString(country_id) || !country_id) {
    const error = new Error('setCountry: invalid country_id');
    report(error, {
      country_id,
      type: typeof country_id,
      json: JSON.stringify(country_id),
      stack: error.stack,
    });
  }
  return standardCall({
    endpoint: 'country:post',
    params: { country_id },
    type: USER.UPDATE_COUNTRY,
    on_error,
  });
}

export const userActions = {
  setCountry,

  // `asLogin` spans the whole request, so `isLoggingIn` is already true while the server knows of
  // the login and the store does not.
  logIn: <E extends OnError>(login: string, pass: string, on_error?: E) =>
    asLogin(
      standardCall({
        endpoint: 'authLogin:post',
        params: { login, pass, token: saltyToken(pass, login, LOGIN_TOKEN_LENGTH) },
        keys: ['authenticated', 'user', 'login_token'],
        type: USER.LOGIN,
        payload_transformer: accepted,
        on_error,
      }),
    ),

  // Differs from `logIn` only in endpoint and credentials. Both give USER.LOGIN, so the reducers
  // treat them alike.
  logInByToken: <E extends OnError>(login: string, token: string, on_error?: E) =>
    asLogin(
      standardCall({
        endpoint: 'log_in_by_token',
        params: { login, token },
        keys: ['authenticated', 'user', 'login_token'],
        type: USER.LOGIN,
        payload_transformer: accepted,
        on_error,
      }),
    ),

  // The user, address book and gift card reducers go back to their initial state on USER.LOGOUT
  // without reading the payload.
  logOut: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'authLogout:post', keys: ['authenticated'], type: USER.LOGOUT, on_error }),

  restorePass: <E extends OnError>(email_address: string, on_error?: E) =>
    standardCall({
      endpoint: 'authForgotPassword:post',
      params: { email_address },
      type: USER.RESTORE_PASS,
      on_error,
    }),

  register: <E extends OnError>(
    email: string,
    pass: string,
    data: RegistrationData,
    agreements: Registration['agreements'],
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'userData:post',
      params: { email, pass, ...data, agreements },
      keys: ['authenticated', 'user'],
      type: USER.REGISTER,
      on_error,
    }),

  // A phone given as the number 600100200 is sent as '600100200'. The `?.` leaves a missing one
  // undefined, where String() would send the text 'undefined'.
  updateAccount: <E extends OnError>(
    { phone, ...data }: Omit<WireUser, 'phone'> & { phone?: string | number },
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'userData:put',
      params: { ...data, phone: phone?.toString() },
      keys: ['user'],
      type: USER.UPDATE,
      on_error,
    }),

  // Shares USER.UPDATE with `updateAccount`, so the answer is merged over the stored record, and
  // fields it lacks keep their old values.
  loadData: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'userData:get', keys: ['user'], type: USER.UPDATE, on_error }),

  deleteAccount: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'userData:delete', keys: ['message'], type: USER.DELETE_ACCOUNT, on_error }),

  changePassword: <E extends OnError>(
    password: string,
    password_again: string,
    old_password: string,
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'authUpdatePassword:post',
      params: { password, password_again, old_password },
      keys: ['result'],
      type: USER.CHANGE_PASSWORD,
      on_error,
    }),

  // The `hash` takes the place of the old password that `changePassword` asks for; the action type
  // is the same.
  changePasswordFromReset: <E extends OnError>(
    password: string,
    password_again: string,
    hash: string,
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'authChangePassword:post',
      params: { password, password_again, hash },
      keys: ['result'],
      type: USER.CHANGE_PASSWORD,
      on_error,
    }),

  // The names go into the user record while `authenticated` stays as it was, so a guest can have a
  // name.
  getUserNameFromHash: <E extends OnError>(hash: string, on_error?: E) =>
    standardCall({
      endpoint: 'authUsernamesFromHash:get',
      params: { hash },
      keys: ['first_name', 'last_name'],
      type: USER.USER_NAMES,
      on_error,
    }),
};
