/*
 * Ties the order history, order details and return routes to screens that are imported on demand;
 * only the history asks the wrapper for no shadow.
 */
import type { ScreenTable } from './types';

export const ordersScreens = {
  orders: {
    load: async () => (await import('@/screens/orders/history/UserOrdersScreen')).UserOrdersScreen,
    extraOptions: { noShadow: true },
  },
  order_details: {
    load: async () =>
      (await import('@/screens/orders/details/UserOrderDetailsScreen')).UserOrderDetailsScreen,
  },
  order_refund: {
    load: async () => (await import('@/screens/orders/return/UserOrderReturnScreen')).UserOrderReturnScreen,
  },
} satisfies ScreenTable;
