import type { OrderItemRecord, OrderRecord, OrderStatusEntry, PostOrderOffer } from '@/api/records/order';
import type { Flag, Id, ListOrRecord } from '@/api/wire/common';
import type {
  WireHotelOffer,
  WireOrder,
  WireOrderReturn,
  WireOrderStatus,
  WireReturnReason,
} from '@/api/wire/order';
import type { Endpoint, NoParams } from './endpoint';

export type OrderReturnRequest = {
  order_id: Id;
  items: (OrderItemRecord & {
    order_item_id: Id;
    return_qty: number;
    return_reason_id?: Id;
    return_comment?: string;
    selected_reason?: WireReturnReason & { towar_id: Id; comment?: string };
  })[];
};

type Status = Endpoint<NoParams, WireOrderStatus & { statuses: OrderStatusEntry[] }, WireOrderStatus>;

export type OrderEndpoints = {
  'order:get': Endpoint<
    { page: number; perPage: number; sort: Id },
    { orders: OrderRecord[]; count: number },
    { orders: ListOrRecord<WireOrder>; count: number }
  >;
  'order:get:id': Endpoint<{ full: Flag; is_psr?: Flag }, { order: OrderRecord }, { order: WireOrder }>;
  'userOrderIds:get': Endpoint<NoParams, { ids: Id[] }>;
  'orderStatus:get:id': Status;
  'orderStatusHistory:get:id': Status;
  'lastMobileOrder:get': Endpoint<
    { realized: Flag },
    { order: { id: Id; created?: string; realized?: string | null } | null }
  >;
  'orderReturnReason:get': Endpoint<NoParams, { reasons: WireReturnReason[] }>;
  'orderReturn:post': Endpoint<OrderReturnRequest, WireOrderReturn>;
  /** With the suffix "returnCode". */
  'order:post:id': Endpoint<{ order_id: Id; [field: string]: unknown }>;
  'hotelPromoCode:get': Endpoint<{ order_id: Id }, PostOrderOffer, WireHotelOffer>;
};
