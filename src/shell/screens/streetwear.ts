/*
 * Ties the streetwear club routes to screens that are imported on demand. The lottery is spread
 * over three routes with a component each, so whoever opens one has to pick the route that fits
 * the shopper's state.
 */
import type { ScreenTable } from './types';

export const streetwearScreens = {
  streetwear_club: {
    load: async () => (await import('@/screens/streetwear/home/StreetWearClubScreen')).StreetWearClubScreen,
    // Hides the top bar and lets the content take its space; the bottom tabs are not touched.
    options: () => ({ topBar: { drawBehind: true, visible: false } }),
    extraOptions: { noShadow: true },
  },
  streetwear_club_designer: {
    load: async () =>
      (await import('@/screens/streetwear/designer/StreetWearClubDesignerScreen'))
        .StreetWearClubDesignerScreen,
  },
  streetwear_club_info: {
    load: async () =>
      (await import('@/screens/streetwear/info/StreetWearClubInfoScreen')).StreetWearClubInfoScreen,
  },
  streetwear_club_lottery: {
    // The plain lottery route opens the screen for the time before the lottery;
    // StreetWearClubLotteryScreen belongs to the route that ends in final.
    load: async () =>
      (await import('@/screens/streetwear/lottery/StreetWearClubBeforeLotteryScreen'))
        .StreetWearClubBeforeLotteryScreen,
  },
  streetwear_club_lottery_final: {
    load: async () =>
      (await import('@/screens/streetwear/lottery/StreetWearClubLotteryScreen')).StreetWearClubLotteryScreen,
  },
  streetwear_club_lottery_unlogged: {
    // A separate route, so the choice by login state is made before opening and not by this table.
    load: async () =>
      (await import('@/screens/streetwear/lottery/StreetWearClubLotteryUnloggedScreen'))
        .StreetWearClubLotteryUnloggedScreen,
  },
  streetwear_club_product: {
    load: async () =>
      (await import('@/screens/streetwear/product/StreetWearClubProductScreen')).StreetWearClubProductScreen,
    options: () => ({ topBar: { title: { text: '' } } }),
  },
} satisfies ScreenTable;
