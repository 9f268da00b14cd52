/*
 * Field readers for a prepaid card's amount and expiry; a date of only zeros reads as none.
 */
import { date, flag, numeric, type Shape, text } from './readers';

export const prepaidCardFields = {
  is_ok: flag,
  card_amount: numeric,
  currency: text,
  expiration_date: date,
  /** A label, ">>" and a value. */
  extra_info: text,
  message: text,
};
export type WirePrepaidCard = Shape<typeof prepaidCardFields>;
