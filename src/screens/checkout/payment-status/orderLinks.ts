/*
 * Opens the order list or one order's details from a payment's status, letting `isPsrOrder` pick
 * the list and the details' `is_psr` flag.
 */
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { getStore } from '@/store/store';
import { isPsrOrder } from './statusRules';

export const navToOrders = (params: PaymentStatusParams) =>
  NavigationService.navigate(isPsrOrder(params) ? 'psr_orders' : 'orders');

/**
 * Login is read from the store at the moment of the call. A guest, or params without an order id,
 * goes nowhere.
 */
export function navToDetails(params: PaymentStatusParams) {
  const order_id = params.order?.id;
  if (order_id && getStore().getState().user.authenticated)
    NavigationService.navigate('order_details', { order_id, is_psr: isPsrOrder(params) });
}
