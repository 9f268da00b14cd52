import type { Numeric } from '@/api/wire/common';
import type { WireOrder, WireOrderItem } from '@/api/wire/order';
import type { Id } from '@/utils/data/ids';
import type { UserAddress } from './account';
import type { Discount } from './product';

export type OrderItemRecord = Omit<
  WireOrderItem,
  | 'towar_grupowanie_id'
  | 'product_name'
  | 'designer_id'
  | 'designer_string'
  | 'photo'
  | 'size'
  | 'color'
  | 'quantity'
  | 'final_price'
  | 'without_discount_price'
  | 'discount'
> & {
  towar_id?: Id;
  /** The group id. */
  product_id?: Id;
  title?: string;
  designer: { id: Id | null; name: string };
  img?: string;
  img_big?: string;
  img_medium?: string;
  gallery_bg: string;
  size: { id: null; name?: string };
  color: { id: null; name?: string };
  count?: number;
  price?: Numeric;
  old_price?: Numeric;
  is_sale: boolean;
  discount: Discount | null;
};

export type OrderRecord = Omit<
  WireOrder,
  | 'created_at'
  | 'status'
  | 'items'
  | 'delivery_address'
  | 'is_cancelled'
  | 'is_rejected'
  | 'is_realized'
  | 'status_text_color'
> & {
  date?: string;
  /** Days since `date`. */
  date_diff?: number;
  status_text?: string;
  status_text_color: string | null;
  /** Present when the store has cancelled or rejected the order. */
  is_closed?: true;
  /** The display text. */
  payment_method: string;
  address: UserAddress;
  items?: OrderItemRecord[];
};

export type OrderStatusEntry = {
  /** A status code, or a name in the shopper's language. */
  key: string;
  /** Absent until the status is reached. */
  date?: string | null;
  desc?: string;
  color?: string;
};

export type PromoCode = { id: string; code: string; name?: string; discount?: Numeric };

export type PostOrderOffer = {
  code?: string;
  discount?: Numeric;
  date_formatted: string;
  url: string;
  translations_prefix: string;
};
