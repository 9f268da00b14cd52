/*
 * Serves the product list by searching, sorting and then cutting out one page, and lets a test set
 * the stock of a variant on one device.
 */
import { searchProducts, sortProducts } from '@sandbox/catalogue/search';
import { requireVariant, setStock } from '@sandbox/catalogue/stock';
import { wireProduct } from '@sandbox/catalogue/wire';
import { defineArea } from '@sandbox/core/area';
import type { Device } from '@sandbox/core/device';
import type { Id } from '@/utils/data/ids';

const PAGE_SIZE = 30;

export const products = defineArea({
  routes: {
    'product:get': (call) => {
      const found = sortProducts(call, searchProducts(call));
      // Only the requested page is converted for the wire, while count is the number of matches on
      // all pages.
      return {
        products: call.input.page(found, PAGE_SIZE).map((product) => wireProduct(call, product)),
        count: found.length,
      };
    },
  },

  scenarios: {
    stock(device: Device, variantId: Id, stock: number) {
      setStock(device, requireVariant(variantId), stock);
    },
  },
});
