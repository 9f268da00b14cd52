/*
 * Loads the cart and favourites screens on demand; dev.ts reuses the cart entry for its cart_stack
 * route.
 */
import type { ScreenTable } from './types';

export const cartScreens = {
  cart: { load: async () => (await import('@/screens/cart/cart/CartScreen')).CartScreen },
  favs: { load: async () => (await import('@/screens/cart/favourites/FavsScreen')).FavsScreen },
} satisfies ScreenTable;
