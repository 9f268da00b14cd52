import {
  anyRecord,
  date,
  either,
  flag,
  id,
  listOf,
  needed,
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

const addressFields = {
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
};

export const address = shape({ ...addressFields, id });
export type WireAddress = Read<typeof address>;

/** An entry of the address book. An order names it by its id alone. */
export const bookAddress = shape({ ...addressFields, id: needed(id) });
export type WireBookAddress = Read<typeof bookAddress>;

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
