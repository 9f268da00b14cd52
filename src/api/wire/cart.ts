import type { Flag, Id, Numeric } from './common';
import type { WireProductBase } from './product';

/** A product as a line of the cart or the favourites. */
export type WireCartProduct = WireProductBase & {
  /** The group id. */
  id: Id;
  /** The variant id. */
  towar_id: Id;
  product_id?: Id;
  towar_grupowanie_id?: Id;
  img?: string;
  images?: string[];
  discount?: Numeric | { amount?: number; perc?: number } | false | null;
  discount_label?: string;
  is_available?: Flag;
  is_delay?: Flag;
  is_wku?: Flag;
  notifications?: { text: string; tooltip?: string; type?: string; icon?: string }[];
};

/** The answer to a poll leaves `items` out when nothing changed. */
export type WireCart = {
  /** `id` is the variant id. */
  items: { id: Id; count: Numeric }[];
  products?: WireCartProduct[];
  tm: number;
  show_calculate_duties_button?: Flag;
  total_duties?: Numeric;
};

export type WireFavs = {
  /** Variant ids. */
  items: Id[];
  products?: WireCartProduct[];
  tm: number;
  count?: Numeric;
};

export type WireGiftInfo = {
  is_available: Flag;
  price: Numeric | null;
  threshold: Numeric | null;
  promo_price: Numeric | null;
};

export type CartPostRequest = { products: { towar_id: Id; count: number }[]; is_psr?: Flag };

export type FavsPostRequest = {
  products: { tgId: Id; size?: string }[];
  filters: Record<string, unknown>;
  group?: Id;
  is_psr?: Flag;
};
