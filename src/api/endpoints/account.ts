import type { NotificationRecord } from '@/api/records/account';
import type { DesignerRecord } from '@/api/records/catalogue';
import type { AddressFields, WireAddress, WireNotification, WireUser } from '@/api/wire/account';
import type { Flag, Id } from '@/api/wire/common';
import type { Endpoint, NoParams } from './endpoint';

export type LoginAnswer = { authenticated: boolean; user: WireUser; login_token: string };

export type Registration = {
  email: string;
  pass: string;
  first_name?: string;
  last_name?: string;
  phone?: string;
  sex?: Id;
  agreements?: { agreement_rules?: Flag; agreement_newsletter?: Flag; agreement_rules_promo?: Flag };
};

type NewPassword = { password: string; password_again: string };

type Addresses<Params = NoParams> = Endpoint<Params, { addresses: WireAddress[] }>;

type FavDesigners<Params = NoParams> = Endpoint<Params, { designers: DesignerRecord[] }>;

type Inbox = Endpoint<
  NoParams,
  { notifications: NotificationRecord[] },
  { notifications: WireNotification[] }
>;

export type AccountEndpoints = {
  'authLogin:post': Endpoint<
    { login: string; pass: string; token: string },
    LoginAnswer,
    { user: WireUser; login_token?: string }
  >;
  'log_in_by_token:get': Endpoint<{ login: string; token: string }, LoginAnswer>;
  'authLogout:post': Endpoint<NoParams, { authenticated: boolean }>;
  'authForgotPassword:post': Endpoint<{ email_address: string }>;
  'authUpdatePassword:post': Endpoint<NewPassword & { old_password: string }, { result: Flag | string }>;
  'authChangePassword:post': Endpoint<NewPassword & { hash: string }, { result: Flag | string }>;
  'authUsernamesFromHash:get': Endpoint<{ hash: string }, { first_name: string; last_name: string }>;
  'userData:get': Endpoint<NoParams, { user: WireUser }>;
  'userData:post': Endpoint<
    Registration,
    { authenticated: boolean; user: WireUser | null },
    { authenticated?: Flag; user?: WireUser }
  >;
  'userData:put': Endpoint<Partial<WireUser>, { user: WireUser }>;
  'userData:delete': Endpoint<NoParams, { message: string }>;
  'userAddress:get': Addresses;
  'userAddress:post': Addresses<AddressFields & { is_main?: Flag }>;
  'userAddress:put:id': Addresses<AddressFields & { is_main?: Flag }>;
  'userAddress:delete': Addresses;
  'userAddress:delete:id': Addresses;
  'userAddressSetDefault:put:id': Addresses;
  'favDesigner:get': FavDesigners;
  'favDesigner:post': FavDesigners<{ designer_id: Id }>;
  'favDesigner:delete:id': FavDesigners;
  'favDesignerIds:get': Endpoint<NoParams, { ids: Id[] }>;
  'notification:get': Inbox;
  'notificationReadAll:post': Inbox;
  'notificationStatus:post': Endpoint<
    { status: string; notification_data: object },
    { saved: Flag; id: Id | null }
  >;
};
