/*
 * Ties the product page, the availability notice and the size guide to screens that are imported
 * on demand.
 */
import type { ScreenTable } from './types';

export const productScreens = {
  product_show: {
    load: async () => (await import('@/screens/product/page/ProductsSingleScreen')).ProductsSingleScreen,
    // The bar is hidden and drawn behind, which pairs with withoutSafeArea below. The button list
    // is given as empty, not left out.
    options: () => ({ topBar: { visible: false, drawBehind: true, title: { text: '' }, rightButtons: [] } }),
    extraOptions: { noShadow: true, withoutSafeArea: true },
  },
  notify_when_available: {
    load: async () => (await import('@/screens/product/notify/ProductsNotifyScreen')).ProductsNotifyScreen,
  },
  size_guide: {
    load: async () => (await import('@/screens/product/size-guide/SizeGuideScreen')).SizeGuideScreen,
  },
} satisfies ScreenTable;
