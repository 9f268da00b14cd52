/*
 * Declares the account rows of the endpoint table, covering login, user data, addresses, favourite
 * designers and notifications. The type argument of a row fixes what callers send. Where a row
 * names fields, they are read from the answer first, and a builder, if there is one, then shapes
 * what callers receive.
 */
import { notificationRecords } from '@/api/answers/account';
import { type AddressFields, bookAddress, notification, user, type WireUser } from '@/api/wire/account';
import { designer } from '@/api/wire/catalogue';
import type { Flag } from '@/api/wire/common';
import { answerList, flag, id, intact, text, unread } from '@/api/wire/readers';
import type { Id } from '@/utils/data/ids';
import { endpoint, mayLack } from './endpoint';

/**
 * The `authLogin:post` builder works out `authenticated` from the user's id, so an answer without
 * a user gives false whatever else it holds. A token left undefined becomes an empty string.
 */
export type LoginAnswer = { authenticated: Flag; user?: WireUser; login_token: string };

/**
 * Sent with `userData:post`. Its builder takes either the server's flag or a user id as a sign of
 * being logged in, and turns a missing user into null, so that callers can tell it from a record.
 */
export type Registration = {
  email: string;
  pass: string;
  first_name?: string;
  last_name?: string;
  phone?: string;
  sex?: Id;
  agreements?: { agreement_rules?: Flag; agreement_newsletter?: Flag; agreement_rules_promo?: Flag };
};

/**
 * Two rows extend this: one proves the right to change the password with the old password, the
 * other with a hash.
 */
type NewPassword = { password: string; password_again: string };

type AddressForm = AddressFields & { is_main?: Flag };

/**
 * Rows that save or delete an address read the same list as the row that fetches it, so a change
 * to these fields affects them all.
 */
const addresses = { addresses: answerList(bookAddress) };
const designers = { designers: answerList(designer) };

/**
 * Fetching the inbox and marking it all as read share this row. The builder returns the
 * notifications alone.
 */
const inbox = endpoint().reads({ notifications: answerList(notification) }, ({ notifications }) => ({
  notifications: notificationRecords(notifications),
}));

/**
 * A key ending in ":id" takes the item's id in that place: "userAddress:put:7" is sent as PUT to
 * "userAddress/7".
 */
export const accountEndpoints = {
  'authLogin:post': endpoint<{ login: string; pass: string; token: string }>().reads(
    { user, login_token: text },
    ({ user, login_token = '', ...answer }): LoginAnswer => ({
      ...answer,
      authenticated: Boolean(user?.id),
      user,
      login_token,
    }),
  ),
  'log_in_by_token:get': endpoint<{ login: string; token: string }>().reads({
    user,
    login_token: text,
    authenticated: flag,
  }),
  'authLogout:post': endpoint().reads({ authenticated: flag }),
  'authForgotPassword:post': endpoint<{ email_address: string }>(),
  'authUpdatePassword:post': endpoint<NewPassword & { old_password: string }>().reads({ result: unread }),
  'authChangePassword:post': endpoint<NewPassword & { hash: string }>().reads({ result: unread }),
  'authUsernamesFromHash:get': endpoint<{ hash: string }>().reads({ first_name: text, last_name: text }),
  'userData:get': endpoint().reads({ user: intact(user) }),
  'userData:post': endpoint<Registration>().reads({ user, authenticated: flag }, (answer) => ({
    ...answer,
    authenticated: Boolean(answer.authenticated || answer.user?.id),
    user: answer.user ?? null,
  })),
  'userData:put': endpoint<WireUser>().reads({ user: intact(user) }),
  'userData:delete': endpoint().reads({ message: text }),
  'userAddress:get': endpoint().reads(addresses),
  'userAddress:post': endpoint<AddressForm>().reads(addresses),
  'userAddress:put:id': endpoint<AddressForm>().reads(addresses),
  'userAddress:delete': endpoint().reads(addresses),
  'userAddress:delete:id': endpoint().reads(addresses),
  'userAddressSetDefault:put:id': endpoint().reads(addresses),
  'favDesigner:get': endpoint().reads(designers),
  'favDesigner:post': endpoint<{ designer_id: Id }>().reads(designers),
  'favDesigner:delete:id': endpoint().reads(designers),
  'favDesignerIds:get': endpoint().reads({ ids: answerList(id) }),
  'notification:get': inbox,
  'notificationReadAll:post': inbox,
  'notificationStatus:post': endpoint<{ status: string; notification_data: object }>().reads(
    { saved: flag, id },
    mayLack('saved', 'id'),
  ),
};
