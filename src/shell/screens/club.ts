/*
 * Ties the club routes to screens that are imported on demand; the membership screen is the one
 * entry that also asks the wrapper for no shadow.
 */
import type { ScreenTable } from './types';

export const clubScreens = {
  ostrel_club: {
    load: async () => (await import('@/screens/club/membership/OstrelClubScreen')).OstrelClubScreen,
    extraOptions: { noShadow: true },
  },
  oc_benefits: {
    load: async () => (await import('@/screens/club/benefits/OCBenefitsScreen')).OCBenefitsScreen,
  },
  oc_lp: {
    load: async () => (await import('@/screens/club/landing/OCLandingPageScreen')).OCLandingPageScreen,
  },
} satisfies ScreenTable;
