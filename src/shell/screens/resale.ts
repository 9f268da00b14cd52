/*
 * Ties the resale routes to screens that are imported on demand, and states for some of them
 * whether a swipe may close the sheet. Entries that say nothing about swiping leave that setting
 * unset, which is not the same as false.
 */
import type { ScreenTable } from './types';

/**
 * Takes the answer once and returns the options function that the table needs; that function
 * builds a new object on each call.
 */
const swipeToDismiss = (allowed: boolean) => () => ({ modal: { swipeToDismiss: allowed } });

export const resaleScreens = {
  psr_participate: {
    load: async () =>
      (await import('@/screens/resale/participate/PSRParticipateScreen')).PSRParticipateScreen,
    options: swipeToDismiss(true),
  },
  psr_sell_item: {
    // The item form and its selector below both refuse the swipe, while the participate and
    // success screens allow it. A route that joins this flow has to choose explicitly.
    load: async () => (await import('@/screens/resale/sell/PSRSellItemScreen')).PSRSellItemScreen,
    options: swipeToDismiss(false),
  },
  psr_sell_item_tips: {
    load: async () => (await import('@/screens/resale/tips/PSRSellItemTipsScreen')).PSRSellItemTipsScreen,
  },
  psr_sell_subscreen: {
    load: async () =>
      (await import('@/screens/resale/selector/PSRSellItemSelectorScreen')).PSRSellItemSelectorScreen,
    options: swipeToDismiss(false),
  },
  psr_sell_item_success: {
    load: async () =>
      (await import('@/screens/resale/success/PSRSellItemSuccessScreen')).PSRSellItemSuccessScreen,
    options: swipeToDismiss(true),
  },
  psr_edit_item_value: {
    load: async () => (await import('@/screens/resale/edit-value/EditItemValueScreen')).EditItemValueScreen,
  },
  psr_items: {
    load: async () => (await import('@/screens/resale/items/PSRItemsScreen')).PSRItemsScreen,
    extraOptions: { noShadow: true },
  },
  psr_item_details: {
    load: async () => (await import('@/screens/resale/details/PSRItemDetailsScreen')).PSRItemDetailsScreen,
  },
  psr_orders: {
    load: async () => (await import('@/screens/resale/orders/PSROrdersScreen')).PSROrdersScreen,
    extraOptions: { noShadow: true },
  },
} satisfies ScreenTable;
