/*
 * Ties the private shopping form and its success screen to their routes, each in a module imported
 * on demand.
 */
import type { ScreenTable } from './types';

export const privateShoppingScreens = {
  private_shopping: {
    load: async () =>
      (await import('@/screens/private-shopping/PrivateShoppingScreen')).PrivateShoppingScreen,
  },
  private_shopping_success: {
    load: async () =>
      (await import('@/screens/private-shopping/PrivateShoppingSuccessScreen')).PrivateShoppingSuccessScreen,
  },
} satisfies ScreenTable;
