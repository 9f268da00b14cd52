import type { Flag, Id } from './common';

export type WireUser = {
  id: Id;
  email_address: string;
  first_name?: string;
  last_name?: string;
  phone?: string | null;
  /** 1 for men, 2 for women. */
  sex_id?: Id | null;
  country_id?: string | null;
  currency_id?: string | null;
  newsletter_confirm?: Flag;
};

export type AddressFields = {
  first_name?: string;
  last_name?: string;
  email_address?: string;
  street?: string;
  street_number?: string;
  house_number?: string | null;
  zip_code?: string;
  city?: string;
  country_id?: string;
  us_state_id?: Id | null;
  phone?: string;
};

export type WireAddress = AddressFields & {
  id?: Id;
  is_main?: Flag;
  is_default?: Flag;
  /** The parcel locker of an order delivered to one. */
  paczkomat?: string | null;
  paczkomat_address1?: string | null;
  paczkomat_address2?: string | null;
};

export type WireNotification = {
  id: Id;
  title?: string;
  content?: string;
  date: string;
  photo_fn?: string | null;
  /** A deep link, or the data record of a push message. */
  action1?: string | Record<string, unknown> | null;
  action2?: { id: Id; text: string }[] | null;
  wasRead?: Flag;
  allStatuses?: string[];
  iconName?: string;
};
