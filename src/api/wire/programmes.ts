import type { Flag, Numeric } from './common';

export type WirePrepaidCard = {
  is_ok: Flag;
  card_amount?: Numeric;
  currency?: string;
  expiration_date?: string;
  /** A label, ">>" and a value. */
  extra_info?: string;
  message?: string;
};

/** Day to the hours that are free on it. */
export type WirePrivateShoppingDays = { dates: Record<string, string[]> };
