import {
  anyRecord,
  date,
  either,
  flag,
  id,
  listOf,
  type Read,
  shape,
  text,
  texts,
  unlessEmpty,
} from './readers';

export const user = shape({
  id,
  email_address: text,
  first_name: text,
  last_name: text,
  phone: text,
  /** 1 for men, 2 for women. */
  sex_id: id,
  country_id: text,
  currency_id: text,
  newsletter_confirm: flag,
});
export type WireUser = Read<typeof user>;

export const address = shape({
  id,
  first_name: text,
  last_name: text,
  email_address: text,
  street: text,
  street_number: text,
  house_number: text,
  zip_code: text,
  city: text,
  country_id: text,
  us_state_id: id,
  phone: text,
  is_main: flag,
  is_default: flag,
  /** The parcel locker of an order delivered to one. */
  paczkomat: text,
  paczkomat_address1: text,
  paczkomat_address2: text,
});
export type WireAddress = Read<typeof address>;

/** What the address form asks for. */
export type AddressFields = Omit<WireAddress, 'id' | `is_${string}` | `paczkomat${string}`>;

export const notification = shape({
  id,
  title: text,
  content: text,
  date,
  photo_fn: text,
  /** A deep link, or the data record of a push message. */
  action1: unlessEmpty(either(text, anyRecord)),
  action2: listOf(shape({ id, text })),
  wasRead: flag,
  allStatuses: texts,
  iconName: text,
});
export type WireNotification = Read<typeof notification>;
