import type { WireAddress } from './account';
import type { Flag, Id, Numeric } from './common';

export type WireOrderItem = {
  id: Id;
  /** In order lines this is the variant id. */
  product_id: Id;
  towar_grupowanie_id: Id;
  product_name: string;
  designer_id?: Id | null;
  designer_string?: string | null;
  photo?: string;
  gallery_bg?: string;
  size?: string;
  color?: string;
  quantity: Numeric;
  final_price: Numeric;
  without_discount_price?: Numeric;
  /** A percentage. */
  discount?: Numeric;
  sum_price?: Numeric;
  currency?: string;
  can_return?: Flag;
  is_return?: Flag;
  return_qty?: Numeric;
  return_sum_price?: Numeric;
  return_reason?: string;
  return_date?: string;
};

export type WireOrder = {
  id: Id;
  created_at: string;
  status: string;
  status_text_color?: string | null;
  is_cancelled?: Flag;
  is_rejected?: Flag;
  is_realized?: Flag;
  is_psr?: Flag;
  items?: WireOrderItem[];
  delivery_address?: WireAddress;
  payment_method?: string;
  mobile_data?: { payment_type?: string; app_type?: string; app_version?: string } | null;
  currency: string;
  amount?: Numeric;
  summary: Numeric;
  delivery_price?: Numeric;
  discount?: Numeric;
  oc_discount?: Numeric;
  wku_used?: Numeric;
  delivery_method?: string;
  delivery_method_id?: Id;
  delivery_number?: string | null;
  track_package_url?: string | null;
  can_return?: Flag;
  is_return?: Flag;
  return_code?: string | null;
  return_code_expiration_date?: string | null;
};

export type WireOrderStatus = {
  /** Status key to the date on which it was reached, oldest first. */
  order_status?: Record<string, string | null>;
  is_paid?: Flag;
  message?: string | null;
};

export type WireReturnReason = { id: Id; title: string; is_comment?: Flag };

export type WireOrderReturn = { pdf?: string; returnLabel?: string; returnServiceName?: string };

export type WireHotelOffer = {
  code: string;
  discount: Numeric;
  valid_until?: string;
  date?: string;
  date_format?: string;
  url?: string;
  hotel_url?: string;
  translations_prefix?: string;
};
