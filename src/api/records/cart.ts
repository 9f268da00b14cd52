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
