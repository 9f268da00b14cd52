/*
 * Sets how order, status and return answers are read. Nested readers build an order from its
 * items, address and payment data, and the table at the end ties plain field tables to endpoint
 * names. An order or return reason without an id drops out of its list, while lesser gaps are
 * filled with a fallback or left missing.
 */
import type { OrderEndpoints } from '@/api/endpoints/orders';
import type { WireOf } from '@/api/endpoints/table';
import type { WireOrder, WireOrderItem, WireReturnReason } from '@/api/wire/order';
import { address } from './account';
import { type AnswerShapes, idOrNull, ids, neededId, numericOrZero, textOrEmpty, textOrNull } from './common';
import {
  either,
  entriesOf,
  flag,
  id,
  listOf,
  nullable,
  number,
  numeric,
  oneOf,
  or,
  recordOf,
  shape,
  text,
} from './readers';

/**
 * No field here is `needed`, so a record without ids still counts as an item, with '' for its
 * first three ids. An amount sent as "12.50" keeps that form.
 */
const item = shape<WireOrderItem>({
  id: or('', id),
  product_id: or('', id),
  towar_grupowanie_id: or('', id),
  product_name: textOrEmpty,
  designer_id: idOrNull,
  designer_string: textOrNull,
  photo: text,
  gallery_bg: text,
  size: text,
  color: text,
  quantity: numericOrZero,
  final_price: numericOrZero,
  without_discount_price: numeric,
  discount: numeric,
  sum_price: numeric,
  currency: text,
  can_return: flag,
  is_return: flag,
  return_qty: numeric,
  return_sum_price: numeric,
  return_reason: text,
  return_date: text,
});

/**
 * An unreadable `summary` becomes 0, but an unreadable `amount` stays missing and can't be taken
 * for zero. Items sent as {"7": {...}} become a list of one, and the key 7 is lost.
 */
const order = shape<WireOrder>({
  id: neededId,
  created_at: textOrEmpty,
  status: textOrEmpty,
  status_text_color: textOrNull,
  is_cancelled: flag,
  is_rejected: flag,
  is_realized: flag,
  is_psr: flag,
  items: entriesOf(item),
  delivery_address: address,
  payment_method: text,
  mobile_data: nullable(
    shape<NonNullable<WireOrder['mobile_data']>>({ payment_type: text, app_type: text, app_version: text }),
  ),
  currency: textOrEmpty,
  amount: numeric,
  summary: numericOrZero,
  delivery_price: numeric,
  discount: numeric,
  oc_discount: numeric,
  wku_used: numeric,
  delivery_method: text,
  delivery_method_id: id,
  delivery_number: textOrNull,
  track_package_url: textOrNull,
  can_return: flag,
  is_return: flag,
  return_code: textOrNull,
  return_code_expiration_date: textOrNull,
});

/**
 * A record without an id is unreadable and isn't null either, so `order` is then left out of the
 * answer.
 */
const lastOrder = shape<NonNullable<WireOf<'lastMobileOrder:get'>['order']>>({
  id: neededId,
  created: text,
  realized: textOrNull,
});

const reason = shape<WireReturnReason>({ id: neededId, title: textOrEmpty, is_comment: flag });

/**
 * An unreadable status becomes null under its key instead of vanishing. For `is_paid`, null reads
 * as false.
 */
const status = { order_status: recordOf(textOrNull), is_paid: flag, message: textOrNull };

export const orderShapes: AnswerShapes<OrderEndpoints> = {
  'order:get': { orders: entriesOf(order), count: number },
  'order:get:id': { order },
  'userOrderIds:get': { ids },
  'orderStatus:get:id': status,
  'orderStatusHistory:get:id': status,
  // Null says that there is no order, so it must not stand in for an unreadable one.
  'lastMobileOrder:get': { order: either(lastOrder, oneOf(null)) },
  'orderReturnReason:get': { reasons: listOf(reason) },
  'orderReturn:post': { pdf: text, returnLabel: text, returnServiceName: text },
  'hotelPromoCode:get': {
    code: text,
    discount: numeric,
    valid_until: text,
    date: text,
    date_format: text,
    url: text,
    hotel_url: text,
    translations_prefix: text,
  },
};
