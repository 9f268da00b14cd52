/*
 * Describes how to read the answers of the login, profile, address, favourite designer and
 * notification endpoints. Readers for a user, an address and a notification are combined into a
 * table keyed by endpoint and method. `checkAnswer` merges this table with the others and uses the
 * matching entry to read an answer field by field.
 */
import type { AccountEndpoints } from '@/api/endpoints/account';
import type { WireAddress, WireNotification, WireUser } from '@/api/wire/account';
import type { Id } from '@/api/wire/common';
import { designers } from './catalogue';
import { type AnswerShapes, idOrNull, ids, neededId, textOrEmpty, textOrNull, texts } from './common';
import {
  anyRecord,
  boolean,
  either,
  entriesOf,
  flag,
  id,
  listOf,
  needed,
  nullable,
  shape,
  text,
  textOrFlag,
} from './readers';

/**
 * The id is the one field marked as needed. If an answer holds a user that cannot be read,
 * `checkAnswer` throws and no half-known user gets through.
 */
const user = shape<WireUser>({
  id: neededId,
  email_address: textOrEmpty,
  first_name: text,
  last_name: text,
  phone: textOrNull,
  sex_id: idOrNull,
  country_id: textOrNull,
  currency_id: textOrNull,
  newsletter_confirm: flag,
});

/**
 * No field is marked as needed, so an address with gaps can still be read.
 */
export const address = shape<WireAddress>({
  id,
  first_name: text,
  last_name: text,
  email_address: text,
  street: text,
  street_number: text,
  house_number: textOrNull,
  zip_code: text,
  city: text,
  country_id: text,
  us_state_id: idOrNull,
  phone: text,
  is_main: flag,
  is_default: flag,
  paczkomat: textOrNull,
  paczkomat_address1: textOrNull,
  paczkomat_address2: textOrNull,
});

/**
 * The two actions differ in form: the first is a text or a free record, the second a list of
 * entries that need both an id and a text.
 */
const notification = shape<WireNotification>({
  id: neededId,
  title: text,
  content: text,
  date: textOrEmpty,
  photo_fn: textOrNull,
  action1: nullable(either(text, anyRecord)),
  action2: nullable(listOf(shape<{ id: Id; text: string }>({ id: neededId, text: needed(text) }))),
  wasRead: flag,
  allStatuses: texts,
  iconName: text,
});

/**
 * Shared by reading, adding, changing and deleting, since each of these calls answers with an
 * address list.
 */
const addresses = { addresses: listOf(address) };
const inbox = { notifications: entriesOf(notification) };

/**
 * The ":id" ending belongs to calls whose path has a second part, so deleting with and without an
 * id needs two entries. A key that matches no call has no effect, and that call's answer then
 * passes unchecked.
 */
export const accountShapes: AnswerShapes<AccountEndpoints> = {
  'authLogin:post': { user, login_token: text },
  'log_in_by_token:get': { user, login_token: text, authenticated: boolean },
  'authLogout:post': { authenticated: boolean },
  'authUpdatePassword:post': { result: textOrFlag },
  'authChangePassword:post': { result: textOrFlag },
  'authUsernamesFromHash:get': { first_name: textOrEmpty, last_name: textOrEmpty },
  'userData:get': { user },
  'userData:post': { user, authenticated: flag },
  'userData:put': { user },
  'userData:delete': { message: textOrEmpty },
  'userAddress:get': addresses,
  'userAddress:post': addresses,
  'userAddress:put:id': addresses,
  'userAddress:delete': addresses,
  'userAddress:delete:id': addresses,
  'userAddressSetDefault:put:id': addresses,
  'favDesigner:get': { designers },
  'favDesigner:post': { designers },
  'favDesigner:delete:id': { designers },
  'favDesignerIds:get': { ids },
  'notification:get': inbox,
  'notificationReadAll:post': inbox,
  'notificationStatus:post': { saved: flag, id: idOrNull },
};
