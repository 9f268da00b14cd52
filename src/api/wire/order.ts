/*
 * Readers for orders, the progress of an order, returns and hotel offers. Some are finished
 * `shape` readers, while the constants ending in `Fields` are bare field maps that still have to
 * be passed to `shape`. A damaged field is usually just left undefined; those under `needed` or
 * `intact` make the whole record unreadable.
 */
import { isBoolean } from '@/utils/data/typeTests';
import { address } from './account';
import type { Flag } from './common';
import {
  date,
  either,
  entriesOf,
  flag,
  id,
  intact,
  needed,
  number,
  numeric,
  or,
  plain,
  type Read,
  type Reader,
  recordOf,
  type Shape,
  shape,
  text,
  texts,
} from './readers';

/**
 * Quantity and discount are converted, so "2" gives 2, but the prices may still be text.
 */
const item = shape({
  id,
  /** In order lines this is the variant id. */
  product_id: id,
  towar_grupowanie_id: id,
  product_name: text,
  designer_id: id,
  designer_string: text,
  photo: text,
  gallery_bg: text,
  size: text,
  color: text,
  quantity: number,
  final_price: numeric,
  without_discount_price: numeric,
  /** A percentage. */
  discount: number,
  sum_price: numeric,
  currency: text,
  can_return: flag,
  is_return: flag,
  return_qty: numeric,
  return_sum_price: numeric,
  return_reason: text,
  return_date: date,
});
export type WireOrderItem = Read<typeof item>;

/**
 * `entriesOf` takes the items as a list or as a keyed record, whose keys are dropped, and skips
 * unreadable ones.
 */
export const order = shape({
  id: needed(id),
  created_at: date,
  status: text,
  status_text_color: text,
  is_cancelled: flag,
  is_rejected: flag,
  is_realized: flag,
  is_psr: flag,
  items: entriesOf(item),
  delivery_address: address,
  payment_method: text,
  mobile_data: shape({ payment_type: text, app_type: text, app_version: text }),
  currency: text,
  amount: numeric,
  summary: numeric,
  delivery_price: numeric,
  discount: numeric,
  oc_discount: numeric,
  wku_used: numeric,
  delivery_method: text,
  delivery_method_id: id,
  delivery_number: text,
  track_package_url: text,
  can_return: flag,
  is_return: flag,
  return_code: text,
  return_code_expiration_date: date,
});
export type WireOrder = Read<typeof order>;

/** Unlike other flags, it takes no unknown word for a yes. */
const paid: Reader<Flag> = (value) => flag(isBoolean(value) ? value : number(value));

/** The day and the time may come apart. */
const reachedAt = either(date, (value) => date(texts(value)?.join(' ')));

/**
 * A status with a zero date keeps its key with null, where `recordOf` alone would drop it. A pair
 * such as ["2024-05-01", "12:30"] gives "2024-05-01 12:30". In `is_paid`, a word such as "ok"
 * spoils the whole record, while null or an empty text just leaves it undefined.
 */
export const orderStatusFields = {
  /** Status key to the date on which it was reached, oldest first. */
  order_status: recordOf(or(null, reachedAt)),
  is_paid: intact(paid),
  message: text,
};
export type WireOrderStatus = Shape<typeof orderStatusFields>;

/**
 * A reason without a title gets an empty one, but without an id it is unreadable.
 */
export const returnReason = shape({ id: needed(id), title: or('', text), is_comment: flag });
export type WireReturnReason = Read<typeof returnReason>;

export const orderReturnFields = { pdf: text, returnLabel: text, returnServiceName: text };
export type WireOrderReturn = Shape<typeof orderReturnFields>;

/**
 * `plain` lets the discount be a number or any text, so it is not ready for arithmetic.
 */
export const hotelOfferFields = {
  code: text,
  discount: plain,
  valid_until: date,
  date,
  date_format: text,
  url: text,
  hotel_url: text,
  translations_prefix: text,
};
export type WireHotelOffer = Shape<typeof hotelOfferFields>;
