import type { AddressFields } from '@/api/wire/account';
import type { WireCartProduct } from '@/api/wire/cart';
import type { Flag, Numeric } from '@/api/wire/common';
import type { Id } from '@/utils/data/ids';
import type { ExtraProps } from './product';

export type CartLine = { towar_id: Id; count: number };

/** A line of the favourites. Its `id` is the group id. */
export type FavProduct = WireCartProduct &
  ExtraProps & {
    /** Not a number when the server gives none: such a line is neither in stock nor sold out. */
    stock: number;
    gallery_bg: string;
  };

/** A line of the cart. */
export type CartProduct = FavProduct & { towar_id: Id };

export type CartAnswer = {
  items?: CartLine[];
  products?: CartProduct[];
  tm?: Numeric;
  show_calculate_duties_button: Flag;
  total_duties: Numeric;
};

export type FavsAnswer = {
  /** Variant ids. */
  items?: Id[];
  products: FavProduct[];
  /** The same list as `products`. */
  prods: FavProduct[];
  tm?: Numeric;
  count: number;
};

export type GiftWrapRecord = {
  gift_note?: string;
  /** 1: to the shopper's own address; 2: to the person in `form_vals`. Without it no wrap is chosen. */
  addr_to?: 1 | 2;
  form_vals?: AddressFields & { friendly_name?: string };
};
