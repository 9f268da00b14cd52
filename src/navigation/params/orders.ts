/*
 * Types the order routes, whose parameters are all optional.
 */
import type { Id } from '@/utils/data/ids';
import type { NoParams } from './common';

export type OrdersParams = {
  orders: NoParams;
  order_details: { order_id?: Id; is_psr?: boolean };
  order_refund: { order_id?: Id };
};
