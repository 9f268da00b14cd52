import type { AddressFields } from '@/api/wire/account';
import type { WireCartProduct } from '@/api/wire/cart';
import type { Flag, Id, Numeric } from '@/api/wire/common';
import type { ExtraProps } from './product';

export type CartLine = { towar_id: Id; count: number };

/** A line of the cart or the favourites. Its `id` is the group id. */
export type CartProduct = Omit<WireCartProduct, 'price' | 'old_price' | 'stock'> &
  ExtraProps & { price: number; old_price: number; stock: number; gallery_bg: string };

export type CartAnswer = {
  items: CartLine[];
  products: CartProduct[];
  tm: number;
  show_calculate_duties_button: Flag;
  total_duties: Numeric;
};

export type FavsAnswer = {
  /** Variant ids. */
  items: Id[];
  products: CartProduct[];
  /** The same list as `products`. */
  prods: CartProduct[];
  tm: number;
  count: number;
};

export type GiftWrapRecord = {
  gift_note?: string;
  /** 1: to the shopper's own address; 2: to the person in `form_vals`. Without it no wrap is chosen. */
  addr_to?: 1 | 2;
  form_vals?: AddressFields & { friendly_name?: string };
};
