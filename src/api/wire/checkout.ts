import type { AddressFields } from './account';
import type { Flag, Id, IdName, Numeric } from './common';

/** Variant id to count. */
export type CartCounts = Record<string, number>;

export type WireDeliveryType = IdName & {
  time?: string;
  price: Numeric;
  price_cod?: Numeric;
  desc?: string;
  /** Pick-up in one of the shops. */
  is_personal?: Flag;
  sklep_id?: Id;
  additional_data?: Record<string, unknown>;
};

export type WirePaymentMethods = {
  enabled_methods: string[];
  disabled_methods: string[];
  sort_order: string[];
  quick_buy: { ios?: string | null; android?: string | null };
};

export type WirePaymentMethod = {
  /** The id that an order is placed with. */
  id: Id;
  name?: string;
  logo_fn?: string | null;
  /** The kind of note shown when the method is chosen, and the key of its text. */
  extra_info?: string | boolean | null;
  extra_info_key?: string | null;
  disabled?: Flag;
  /** Bounds of the order's total; 0 is no bound. */
  min_pln?: Numeric | null;
  max_pln?: Numeric | null;
};

export type WireApplePayVerdict = { status?: string; data?: { token?: string; payUrl?: string } };

export type WireShop = IdName & { address?: string };

export type WireFoundation = IdName & { description?: string; logo?: string | null };

export type WirePromoCode = { code: string; label: string; discount: Numeric };

export type OrderGift = { gift_note?: string; address?: AddressFields & { friendly_name?: string } };

export type OrderSummaryRequest = {
  code?: string | null;
  country_id?: string;
  gift?: OrderGift | null;
  cart?: CartCounts;
  use_ostrel_club?: Flag;
  with_delivery?: Flag;
  delivery_type_id?: Id;
  is_psr?: Flag;
  prepaid_card_buy?: { amount: number }[];
};

export type WireOrderSummary = {
  without_discounts: Numeric;
  without_gift?: Numeric;
  /** After discounts, without the delivery. */
  summary: Numeric;
  code_discount?: Numeric;
  ostrel_club_discount?: Numeric;
  currency: string;
  deliveryPrice?: Numeric;
  duties?: Numeric;
  show_calculate_duties_button?: Flag;
  potential_points_oc?: Numeric;
};

export type OrderCreateRequest = {
  cart: CartCounts;
  delivery_type_id?: Id;
  delivery_address_id?: Id;
  payment_method_id?: Id;
  payment_method_name?: string;
  use_ostrel_club?: Flag;
  code?: string;
  /** The pick-up shop. */
  sklep_id?: Id;
  /** The parcel locker. */
  paczkomat?: IdName & { address: { line1: string; line2: string } };
  gift?: OrderGift;
  /** A guest's address. */
  user_address?: AddressFields;
  /** Where refunds of a cash-on-delivery order go. */
  account_number?: string;
  prepaid_cards_pay?: { amount: Numeric; number: string; pin: string; use: Numeric | boolean }[];
  invoice?: Record<string, unknown>;
  is_psr?: Flag;
  prepaid_card_buy?: { amount: number }[];
  foundation_id?: Id;
  /** Made by the quick pay button. */
  quick_order?: Flag;
};

export type WireCreatedOrder = {
  id: Id;
  summary: Numeric;
  delivery?: Numeric;
  currency: string;
  promo_code?: string | null;
  total: Numeric;
  /** What is left to pay after gift cards. */
  total_with_prepaid: Numeric;
  /** The payment method's name. */
  payment?: string;
  /** By which the providers know the order. */
  session?: string;
  payUrl?: string;
  createdAt?: string;
  date?: string;
};
