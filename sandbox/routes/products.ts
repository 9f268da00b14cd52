import { findByEan } from '@sandbox/catalogue/catalogue';
import { GIFT_CARD_ID, wireGiftCard } from '@sandbox/catalogue/giftCard';
import { searchProducts, sortProducts } from '@sandbox/catalogue/search';
import { requireVariant, setStock } from '@sandbox/catalogue/stock';
import { wireColours, wireFullProduct, wireProduct } from '@sandbox/catalogue/wire';
import { defineArea } from '@sandbox/core/area';
import type { Device } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import type { Id } from '@/api/wire/common';

const PAGE_SIZE = 30;

export const products = defineArea({
  routes: {
    'product:get': (call) => {
      const found = sortProducts(call, searchProducts(call));
      return {
        products: call.input.page(found, PAGE_SIZE).map((product) => wireProduct(call, product)),
        count: found.length,
      };
    },

    'product:get:id': (call) => {
      if (call.id === String(GIFT_CARD_ID)) return { product: wireGiftCard(call) };
      const variant = call.input.text('type', '') === 'ean' ? findByEan(call.id) : requireVariant(call.id);
      return { product: wireFullProduct(call, variant ?? notFound(`No product has the code "${call.id}"`)) };
    },

    'productColorVariants:get:id': (call) => wireColours(call, requireVariant(call.id)),
  },

  scenarios: {
    stock(device: Device, variantId: Id, stock: number) {
      setStock(device, requireVariant(variantId), stock);
    },
  },
});
