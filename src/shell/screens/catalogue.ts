import type { ScreenTable } from './types';

export const catalogueScreens = {
  product_list: {
    load: async () =>
      (await import('@/screens/catalogue/product-list/ProductsListScreen')).ProductsListScreen,
    extraOptions: { noShadow: true },
  },
  code_scanner: {
    load: async () => (await import('@/screens/catalogue/code-scanner/CodeScannerScreen')).CodeScannerScreen,
  },
} satisfies ScreenTable;
