import { randomBytes } from 'node:crypto';
import { type Account, accounts, findAccount, requireLogin, wireUser } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { type Device, deviceState } from '@sandbox/core/device';
import { badRequest } from '@sandbox/core/errors';

const MIN_PASSWORD_LENGTH = 8;
const FIRST_REGISTERED_ID = 2001;

/** The accounts that asked for a new password, by the hash of the link that each was sent. */
const resets = deviceState(() => new Map<string, Account>());

function newPassword({ input, refuse }: Call) {
  const password = input.text('password');
  if (password !== input.text('password_again'))
    refuse('The two passwords differ.', 'Podane hasła różnią się od siebie.');
  if (password.length < MIN_PASSWORD_LENGTH)
    refuse('The password must have at least 8 characters.', 'Hasło musi mieć co najmniej 8 znaków.');
  return password;
}

const accountToReset = ({ device, input, refuse }: Call) =>
  resets(device).get(input.text('hash', '')) ??
  refuse('This link has expired. Please ask for a new one.', 'Ten link wygasł. Poproś o nowy.');

const profile = ({ input }: Call) => ({
  firstName: input.text('first_name'),
  lastName: input.text('last_name'),
  sexId: input.number('sex_id'),
  newsletter: input.flag('newsletter_confirm'),
});

export const account = defineArea({
  routes: {
    /** The sandbox sends no e-mail, so the account needs no confirmation. */
    'userData:post': (call) => {
      const { device, input, refuse } = call;
      const email = input.email('email_address');
      if (!input.flag('rules_confirm') || !input.flag('discount_rules'))
        badRequest('The terms were not accepted');
      if (findAccount(device, email))
        refuse(
          'An account with this e-mail address already exists.',
          'Konto z tym adresem e-mail już istnieje.',
        );
      const { all } = accounts(device);
      const phone = input.text('phone', '') || null;
      all.push({
        ...profile(call),
        id: FIRST_REGISTERED_ID + all.length,
        email,
        phone,
        password: newPassword(call),
      });
      return { authenticated: false };
    },

    'userData:put': (call) => {
      const changed = Object.assign(requireLogin(call), profile(call));
      if ('phone' in call.input.raw) changed.phone = call.input.text('phone', '') || null;
      return { user: wireUser(changed, call) };
    },

    'userData:delete': (call) => {
      requireLogin(call);
      return {
        message: call.t({
          en: 'We have received your request. Your account will be deleted within 14 days.',
          pl: 'Przyjęliśmy Twoje zgłoszenie. Konto zostanie usunięte w ciągu 14 dni.',
        }),
      };
    },

    'authUpdatePassword:post': (call) => {
      const owner = requireLogin(call);
      if (call.input.text('old_password') !== owner.password)
        call.refuse('The current password is incorrect.', 'Obecne hasło jest nieprawidłowe.');
      owner.password = newPassword(call);
      return { result: true };
    },

    /** The answer does not tell whether the account exists. */
    'authForgotPassword:post': ({ device, input }) => {
      const owner = findAccount(device, input.email('email_address'));
      if (owner) resets(device).set(randomBytes(16).toString('hex'), owner);
      return { result: true };
    },

    'authUsernamesFromHash:get': (call) => {
      const { firstName, lastName } = accountToReset(call);
      return { first_name: firstName, last_name: lastName };
    },

    'authChangePassword:post': (call) => {
      accountToReset(call).password = newPassword(call);
      resets(call.device).delete(call.input.text('hash'));
      return { result: true };
    },
  },

  scenarios: {
    /** The path of the link in the latest e-mail about a forgotten password. */
    resetPasswordLink: (device: Device) => `/guard/forgot_password/${[...resets(device).keys()].at(-1)}`,
  },
});
