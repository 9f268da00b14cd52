/*
 * Ties the name of each order call to the type of its request and, where the answer is read, to
 * the readers of its fields. A row may add a function that turns the fields read into what callers
 * get, as the order rows do with `orderRecord`; the other rows hand the fields over as they were
 * read.
 */
import { hotelOffer, orderRecord, orderStatuses } from '@/api/answers/orders';
import type { OrderItemRecord } from '@/api/records/order';
import type { Flag } from '@/api/wire/common';
import {
  hotelOfferFields,
  order,
  orderReturnFields,
  orderStatusFields,
  returnReason,
  type WireReturnReason,
} from '@/api/wire/order';
import { answerList, date, either, id, needed, number, oneOf, shape } from '@/api/wire/readers';
import type { Id } from '@/utils/data/ids';
import { endpoint, mayLack } from './endpoint';

/**
 * Each item is an `OrderItemRecord` with the return's own fields added, of which only `return_qty`
 * is compulsory.
 */
export type OrderReturnRequest = {
  order_id: Id;
  items: (OrderItemRecord & {
    order_item_id?: Id;
    return_qty: number;
    return_reason_id?: Id;
    return_comment?: string;
    selected_reason?: WireReturnReason & { towar_id?: Id; comment?: string };
  })[];
};

/**
 * Shared by the status and the status history rows, so a change here reaches both.
 */
const status = endpoint().reads(orderStatusFields, (answer) => ({
  ...mayLack('message')(answer),
  statuses: orderStatuses(answer),
}));

/**
 * A key must not recur in another group of endpoints: the table spreads the groups into one
 * object, where the later of two equal keys silently wins.
 */
export const orderEndpoints = {
  'order:get': endpoint<{ page: number; perPage: number; sort: Id }>().reads(
    { orders: answerList(order), count: number },
    ({ orders, count }) => ({ count, orders: orders.map(orderRecord) }),
  ),
  'order:get:id': endpoint<{ full: Flag; is_psr?: Flag }>().reads({ order: needed(order) }, (answer) => ({
    order: orderRecord(answer.order),
  })),
  'userOrderIds:get': endpoint().reads({ ids: answerList(id) }),
  'orderStatus:get:id': status,
  'orderStatusHistory:get:id': status,
  /** Null says that there is no order, so it must not stand in for an unreadable one. */
  'lastMobileOrder:get': endpoint<{ realized: Flag }>().reads({
    order: needed(either(shape({ id, created: date, realized: date }), oneOf(null))),
  }),
  'orderReturnReason:get': endpoint().reads({ reasons: answerList(returnReason) }),
  'orderReturn:post': endpoint<OrderReturnRequest>().reads(orderReturnFields),
  /** With the suffix "returnCode". */
  'order:post:id': endpoint<{ order_id: Id; [field: string]: unknown }>(),
  'hotelPromoCode:get': endpoint<{ order_id: Id }>().reads(hotelOfferFields, hotelOffer),
};
