import type { Flag, Id, IdName, Numeric } from './common';

export type WireRecommendedPrice = { amount: Numeric; accepted?: Flag; declined?: Flag };

/** What the seller entered. */
export type WireResaleDetails = {
  name?: string;
  title?: string;
  description?: string;
  category?: string | IdName;
  designer?: string | IdName;
  size?: string | IdName;
  color?: string | IdName;
  condition?: string | IdName;
  measurements?: string;
  composition?: string;
  price?: Numeric;
  price_to_return?: Numeric;
  currency?: string;
  images?: string | string[];
  img?: string;
};

export type WireResaleItem = {
  id?: Id;
  orderId?: Id;
  date?: string;
  /** "reported", "exposed", "completed" or "rejected", in any letter case. */
  main_status: string;
  display_status?: string;
  arrived?: Flag;
  is_waiting_for_decision?: Flag;
  can_edit_price?: Flag;
  edit_price_tooltip?: string | false;
  /** In the server's spelling. */
  recomended_price?: WireRecommendedPrice | null;
  items: WireResaleDetails;
};

export type WireResaleOption = IdName & {
  color?: string;
  subcats?: WireResaleOption[];
  children?: Id[];
  parent?: Id | null;
};

export type WireResaleFormValues = { values: Record<string, WireResaleOption[] | string> };

export type WireResaleBalance = { amount: Numeric; currency: string };

export type WireResaleOrderLine = {
  designer?: { name: string };
  title: string;
  color?: string | { name: string };
  size?: string | { name: string };
  img?: string;
  count: number;
  /** Of one piece. */
  price: Numeric;
  currency: string;
};

/** An order of pre-owned products. */
export type WireResaleOrder = {
  orderId: Id;
  status?: string;
  date: string;
  rejected?: Flag;
  arrived?: Flag;
  items: WireResaleOrderLine[];
};
