/*
 * Describes the cart slice and its starting value, which cartReducer also returns as it is on
 * login and logout, so nothing may modify it in place.
 */
import type { CartLine, GiftWrapRecord } from '@/api/records/cart';
import type { Flag, Numeric } from '@/api/wire/common';
import type { Id } from '@/utils/data/ids';

export type GiftInfo = {
  is_available?: Flag;
  price?: Numeric | null;
  price_for_user?: Numeric | null;
  threshold?: Numeric | null;
  /**
   * Absent at first; the reducer fills it in when gift info arrives.
   */
  free_cost?: Numeric;
};

export type CartState = {
  items: CartLine[];
  selectedItems: CartLine[];
  /** The server's time stamp of the cart. */
  tm?: Numeric;
  /**
   * The towar_id of the last added product.
   */
  last_added: Id | null;
  from_batch_action: boolean;
  gift: GiftWrapRecord | null;
  gift_available: boolean;
  gift_info: GiftInfo;
  duties: { show_calculate_button: boolean; total: Numeric };
};

export const initialCart: CartState = {
  items: [],
  selectedItems: [],
  tm: 0,
  last_added: null,
  from_batch_action: false,
  gift: null,
  gift_available: false,
  gift_info: { is_available: false, price: null, price_for_user: null, threshold: null },
  duties: { show_calculate_button: false, total: 0 },
};
