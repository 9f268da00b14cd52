/*
 * Builds the calls about placed orders: details, lists, status, returns and the offer shown
 * afterwards. `orderActions` joins them with the checkout half, so callers use one object for the
 * whole course of an order. Most members return a `standardCall` thunk, while `resetOrders` is a
 * plain action and `flushCache` a direct function.
 */
import type { OrderReturnRequest } from '@/api/endpoints/orders';
import type { ParamsOf } from '@/api/endpoints/table';
import type { Flag } from '@/api/wire/common';
import { action } from '@/store/action';
import { ORDER } from '@/store/actionTypes';
import { flushCache } from '@/store/call/flushCache';
import type { OnError } from '@/store/call/outcome';
import { standardCall } from '@/store/call/standardCall';
import type { Id } from '@/utils/data/ids';
import { checkoutActions } from './checkoutActions';

type OrderReference = { id: Id; is_psr?: Flag };

function getOrder<E extends OnError>(order: OrderReference | Id, on_error?: E) {
  // A bare id stands for an order without the `is_psr` flag, so `getOrder(7)` equals `getOrder({
  // id: 7 })`.
  const { id, is_psr }: OrderReference = typeof order === 'object' ? order : { id: order };
  // Shares its endpoint with `getOrders`; the `id` makes it a request for one order, and the
  // answer is read from `order` instead of `orders`.
  return standardCall({
    endpoint: 'order:get',
    id,
    params: { full: true, is_psr },
    keys: 'order',
    type: ORDER.GET,
    on_error,
  });
}

/**
 * The checkout actions are spread first, so a member of the same name added below would replace
 * theirs.
 */
export const orderActions = {
  ...checkoutActions,
  getOrder,

  // Defaults fill each missing field on its own: `{ page: 2 }` asks for page 2 with 15 orders and
  // sort 0.
  getOrders: <E extends OnError>(
    { page = 1, perPage = 15, sort = 0 }: Partial<ParamsOf<'order:get'>> = {},
    on_error?: E,
  ) =>
    standardCall({
      endpoint: 'order:get',
      params: { page, perPage, sort },
      keys: ['orders', 'count'],
      type: ORDER.LIST,
      // The requested sort is added to the payload so that whoever stores the list also knows
      // which order it is in.
      payload_transformer: (answer) => ({ ...answer, sort_order: sort }),
      on_error,
    }),

  getOrderIds: <E extends OnError>(on_error?: E) =>
    standardCall({ endpoint: 'userOrderIds:get', keys: 'ids', type: ORDER.IDS, on_error }),

  getStatus: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'orderStatus:get',
      id,
      keys: ['statuses', 'is_paid'],
      type: ORDER.STATUS,
      on_error,
    }),

  getStatusTimeline: <E extends OnError>(id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'orderStatusHistory:get',
      id,
      keys: ['statuses', 'message'],
      type: ORDER.STATUS_TIMELINE,
      on_error,
    }),

  getLastMobileOrder: <E extends OnError>(realized = false, on_error?: E) =>
    standardCall({
      endpoint: 'lastMobileOrder:get',
      params: { realized },
      keys: 'order',
      type: 'ORDER/--lastMobileOrder--',
      on_error,
    }),

  getOrderReturnReasons: <E extends OnError>(on_error?: E) =>
    standardCall({
      endpoint: 'orderReturnReason:get',
      keys: ['reasons'],
      type: ORDER.RETURN_REASONS,
      on_error,
    }),

  orderReturn: <E extends OnError>(params: OrderReturnRequest, on_error?: E) =>
    standardCall({ endpoint: 'orderReturn:post', params, type: ORDER.RETURN, on_error }),

  // Posts to the same endpoint as `create`; the `id` and the `returnCode` postfix set the two
  // apart. `order_id` serves as the id and also stays in the parameters.
  overrideReturnCode: <E extends OnError>(params: ParamsOf<'order:post:id'>, on_error?: E) =>
    standardCall({
      endpoint: 'order:post',
      id: params.order_id,
      postfix: 'returnCode',
      params,
      type: ORDER.OVERRIDE_RETURN_CODE,
      on_error,
    }),

  getExtraOffer: <E extends OnError>(order_id: Id, on_error?: E) =>
    standardCall({
      endpoint: 'hotelPromoCode:get',
      params: { order_id },
      keys: ['code', 'discount', 'date_formatted', 'url', 'translations_prefix'],
      type: 'ORDER/--extraOfferAfterSuccessfullOrder--',
      on_error,
    }),

  // Makes no request; the payload is an empty object.
  resetOrders: () => action(ORDER.RESET, {}),

  /** Not an action: call it directly. */
  flushCache,
};
