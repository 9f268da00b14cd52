/*
 * Ties the gift card routes, for purchase, balance and PIN reminder, to screens that are imported
 * on demand. No entry sets options or wrapper flags, so the success screen is declared just like
 * the form before it.
 */
import type { ScreenTable } from './types';

export const giftCardsScreens = {
  wku: {
    load: async () =>
      (await import('@/screens/gift-cards/purchase/VirtualGiftCardScreen')).VirtualGiftCardScreen,
  },
  wku_check_balance: {
    load: async () =>
      (await import('@/screens/gift-cards/balance/WKUCheckBalanceScreen')).WKUCheckBalanceScreen,
  },
  wku_remind_pin: {
    load: async () => (await import('@/screens/gift-cards/remind-pin/WKURemindPinScreen')).WKURemindPinScreen,
  },
  wku_remind_pin_success: {
    load: async () =>
      (await import('@/screens/gift-cards/remind-pin/WKURemindPinSuccessScreen')).WKURemindPinSuccessScreen,
  },
} satisfies ScreenTable;
