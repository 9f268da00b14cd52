import type { CartLine } from '@/api/records/cart';
import type { AddressFields } from '@/api/wire/account';
import type { Flag, Id, Numeric } from '@/api/wire/common';

export type GiftWrapRecord = {
  gift_note?: string;
  /** 1: to the shopper's own address; 2: to the person in `form_vals`. Without it no wrap is chosen. */
  addr_to?: 1 | 2;
  form_vals?: AddressFields & { friendly_name?: string };
};

export type GiftInfo = {
  is_available: Flag;
  price: Numeric | null;
  price_for_user: Numeric | null;
  threshold: Numeric | null;
  free_cost?: Numeric;
};

export type CartState = {
  items: CartLine[];
  selectedItems: CartLine[];
  /** The server's time stamp of the cart. */
  tm: number;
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
