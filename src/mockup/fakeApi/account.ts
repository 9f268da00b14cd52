/*
 * Answers the account and order calls without a server. log_in hands out a random token and
 * remembers whose it is, log_in_by_token accepts it for that login alone, and register adds to the
 * same users that the other methods look up.
 */
import { fakeReturnResponse } from '@/api/fake/fakeReturnResponse';
import { getFullUrl } from '@/config/fullUrl';
import { settings } from '@/config/settings';
import { fakeUsers } from '@/mockup/fakeUsers';
import type { AnyRecord } from '@/utils/data/typeTests';
import { md5, randomToken } from '@/utils/secrets/tokens';
import { type FakeMethods, refuse } from './method';

const ORDER_ID = 255_255;
const BAD_CREDENTIALS = { error: 'login.bad_credentials' };
const NO_SUCH_USER = { error: 'login.user_not_found' };

/**
 * Held in memory, so a token from before a restart is answered with bad credentials.
 */
const loginsByToken = new Map<unknown, unknown>();

function logIn({ login, pass }: AnyRecord) {
  // Without the test for a password, a call with neither login nor password would match settings
  // that are not set.
  const isDeveloper = Boolean(pass) && login === settings.fakeLogin && pass === settings.fakePassword;
  if (!isDeveloper && !fakeUsers.checkPass(login, pass)) return BAD_CREDENTIALS;
  const login_token = randomToken(32);
  loginsByToken.set(login_token, login);
  return { authenticated: true, user: fakeUsers.get(login), login_token };
}

function logInByToken({ login, token }: AnyRecord) {
  const user = fakeUsers.get(login);
  if (!user) return NO_SUCH_USER;
  return loginsByToken.get(token) === login
    ? { authenticated: true, user, login_token: token }
    : BAD_CREDENTIALS;
}

/**
 * The same order each time, with the session derived from its id. The promo_code key appears only
 * when a code was given.
 */
const order = (code: unknown) => ({
  summary: 0.2,
  delivery: 0,
  total: 0.2,
  total_with_prepaid: 0.2,
  currency: 'PLN',
  payment: 'ApplePay',
  id: ORDER_ID,
  session: md5(String(ORDER_ID)),
  payUrl: getFullUrl(`/saferpay/pay?order_id=${ORDER_ID}`),
  ...(code ? { promo_code: code } : {}),
});

export const accountMethods: FakeMethods = {
  order_create: { run: ({ code }) => ({ order: order(code) }) },
  orderReturn: { run: () => ({ ...fakeReturnResponse }) },
  log_in: { ms: 5000, run: logIn },
  log_in_by_token: { run: logInByToken },
  log_out: { ms: 500, run: () => ({ directive: 'logout' }) },
  restore_pass: {
    ms: 500,
    run: ({ email }) => (fakeUsers.get(email) ? { user: fakeUsers.get(email) } : NO_SUCH_USER),
  },
  register: {
    ms: 1500,
    run(params) {
      // The email serves as the login, unless the call brings a login of its own, which wins
      // because it is spread later. The new user is not signed in and has to call log_in.
      fakeUsers.push({ login: params.email, ...params });
      return { authenticated: false, user: null };
    },
  },
  authUsernamesFromHash: { run: () => ({ first_name: 'Hanna', last_name: 'Przykładowa' }) },
  authChangePassword: {
    run: ({ password, password_again }) =>
      password === password_again ? { result: 'ok' } : refuse('Passwords do not match', 409),
  },
};
