/*
 * Ties the catalogue routes, from the product list to the filters, to screens that are imported
 * when their load is called. Bar settings and wrapper flags sit beside the loader, so they can be
 * read without fetching the screen. The filters route is the one that also builds a button, which
 * is why the button helper is imported statically.
 */
import { generateButton } from '@/navigation/setup/buttons';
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
  shop: {
    load: async () => (await import('@/screens/catalogue/shop/ShopScreen')).ShopScreen,
    extraOptions: { noShadow: true },
  },
  designers: {
    load: async () => (await import('@/screens/catalogue/designers/DesignersScreen')).DesignersScreen,
    extraOptions: { noShadow: true },
  },
  designers_list: {
    load: async () => (await import('@/screens/catalogue/designers-list/DesignersList')).DesignersList,
    extraOptions: { noShadow: true },
  },
  sale_designers_list: {
    // A module of its own beside DesignersList, so opening one list does not by itself import the
    // other.
    load: async () =>
      (await import('@/screens/catalogue/designers-list/SaleDesignersList')).SaleDesignersList,
    extraOptions: { noShadow: true },
  },
  filters: {
    load: async () => (await import('@/screens/catalogue/filters/FiltersScreen')).FiltersScreen,
    // The button is made inside the function, so each opening gets a new one; built at import
    // time, it would be fixed before the language is settled.
    options: () => ({
      topBar: {
        rightButtons: [generateButton({ id: 'clearAllFilters', text: 'actions.clear_all', upper: false })],
      },
    }),
  },
  filters_select: {
    load: async () =>
      (await import('@/screens/catalogue/filter-values/FiltersSelectScreen')).FiltersSelectScreen,
  },
} satisfies ScreenTable;
