/*
 * Gives the order history as a list, and tells whether it is loaded.
 */
import type { RootState } from '@/store/rootReducer';
import { listItems } from '@/utils/data/emptyList';

export const selectOrders = (state: RootState) => listItems(state.order.orders);
export const selectOrdersLoaded = (state: RootState) => state.order.orders.length > 0;
