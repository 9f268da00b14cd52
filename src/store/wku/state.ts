import type { Flag, Numeric } from '@/api/wire/common';

/** A gift card that waits to be bought. Its id ends in ".wku". */
export type WKUCartCard = { amount: number; wku_id: string };

export type PrepaidCardInfo = {
  number?: string;
  balance?: Numeric;
  currency?: string;
  expiration_date?: string;
  is_ok?: Flag;
  extra_info?: string;
};

export type WkuState = {
  cards_in_cart: WKUCartCard[];
  /** The card whose balance was last looked up. */
  last_card_info: PrepaidCardInfo;
};

export const initialWku: WkuState = { cards_in_cart: [], last_card_info: {} };
