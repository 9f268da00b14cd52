/*
 * Logs a device in by password or by token, and out again. Both ways in go through one function
 * that finds the account, tests the proof and makes the account current for the device.
 */
import { randomUUID } from 'node:crypto';
import {
  type Account,
  accountState,
  accounts,
  findAccount,
  requireLogin,
  sampleAccount,
  wireUser,
} from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import type { SampleAccount } from '@sandbox/data/sampleAccounts';

/**
 * Belongs to the account, not to the login. Logging out leaves it alone, so the app can use it to
 * log in again later.
 */
const loginToken = accountState(() => randomUUID());

function logIn(call: Call, login: string, isProven: (account: Account) => boolean) {
  const account = findAccount(call.device, login);
  // An unknown login and a failed proof give the same answer, and neither changes who is logged
  // in.
  if (!account || !isProven(account)) {
    return call.refuse(
      'The e-mail address or password is incorrect.',
      'Nieprawidłowy adres e-mail lub hasło.',
    );
  }
  accounts(call.device).current = account;
  return { authenticated: true, user: wireUser(account, call), login_token: loginToken(account) };
}

export const login = defineArea({
  routes: {
    'authLogin:post': (call) => {
      const password = call.input.text('password');
      return logIn(call, call.input.text('user'), (account) => account.password === password);
    },

    'log_in_by_token:get': (call) => {
      // Compares with the token that an earlier login returned for this account.
      const token = call.input.text('token');
      return logIn(call, call.input.text('login'), (account) => loginToken(account) === token);
    },

    'authLogout:post': ({ device }) => {
      accounts(device).current = undefined;
      return { authenticated: false };
    },

    'userData:get': (call) => ({ user: wireUser(requireLogin(call), call) }),
  },

  scenarios: {
    /** On the server alone: the app learns of a login only by making it. */
    loggedIn(device: Device, sample: SampleAccount) {
      accounts(device).current = sampleAccount(device, sample);
    },
    sessionExpired(device: Device) {
      // Ends the session without a call from the app, which finds out at its next request that
      // needs a login.
      accounts(device).current = undefined;
    },
  },
});
