import { textOf } from '@/utils/data/conversions';
import type { Id } from '@/utils/data/ids';
import type { AddressFields } from './account';
import type { Flag, IdName, Numeric } from './common';
import {
  anyRecord,
  choice,
  date,
  either,
  flag,
  id,
  intact,
  needed,
  numeric,
  type Read,
  type Shape,
  shape,
  text,
  texts,
  unread,
} from './readers';

/** Variant id to count. */
export type CartCounts = Record<string, number>;

const deliveryFields = {
  ...choice,
  time: text,
  price: numeric,
  price_cod: numeric,
  desc: text,
  /** Pick-up in one of the shops. */
  is_personal: flag,
  sklep_id: id,
  additional_data: anyRecord,
};

/** Offered without its price, a delivery would look free. */
export const deliveryType = shape({ ...deliveryFields, price: needed(numeric) });
export type WireDeliveryType = Read<typeof deliveryType>;

/** Quick pay shows no delivery price: its amount is that of the created order. */
export const defaultDelivery = shape(deliveryFields);
export type WireDefaultDelivery = Read<typeof defaultDelivery>;

export const paymentMethodsFields = {
  enabled_methods: texts,
  disabled_methods: texts,
  sort_order: texts,
  quick_buy: shape({ ios: text, android: text }),
};
export type WirePaymentMethods = Shape<typeof paymentMethodsFields>;

export const paymentMethodFields = {
  /** The id that an order is placed with. */
  id,
  name: text,
  logo_fn: text,
  /** The kind of note shown when the method is chosen, and the key of its text. */
  extra_info: either(textOf, flag),
  extra_info_key: text,
  disabled: flag,
  /** Bounds of the order's total; 0 is no bound. */
  min_pln: numeric,
  max_pln: numeric,
};
export type WirePaymentMethod = Shape<typeof paymentMethodFields>;

export const applePayVerdictFields = { status: text, data: shape({ token: text, payUrl: text }) };
export type WireApplePayVerdict = Shape<typeof applePayVerdictFields>;

export const shop = shape({ ...choice, address: text });
export type WireShop = Read<typeof shop>;

export const foundation = shape({ ...choice, description: text, logo: text });
export type WireFoundation = Read<typeof foundation>;

export const promoCode = shape({ code: needed(text), label: text, discount: numeric });
export type WirePromoCode = Read<typeof promoCode>;

export const orderSummary = shape({
  without_discounts: numeric,
  without_gift: numeric,
  /** After discounts, without the delivery. */
  summary: needed(numeric),
  code_discount: numeric,
  ostrel_club_discount: numeric,
  currency: needed(text),
  deliveryPrice: numeric,
  duties: intact(numeric),
  show_calculate_duties_button: flag,
  potential_points_oc: numeric,
});
export type WireOrderSummary = Read<typeof orderSummary>;

export const createdOrder = shape({
  id: needed(id),
  summary: numeric,
  delivery: numeric,
  currency: needed(text),
  promo_code: text,
  total: unread,
  /** What is left to pay after gift cards. */
  total_with_prepaid: needed(numeric),
  /** The payment method's name. */
  payment: unread,
  /** By which the providers know the order. */
  session: text,
  payUrl: text,
  createdAt: date,
  date,
});
export type WireCreatedOrder = Read<typeof createdOrder>;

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
