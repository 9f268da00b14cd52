import type { CartProduct } from '@/api/records/cart';

/** A line that can be bought, with five in stock. */
export const cartProduct = (changes: Partial<CartProduct> = {}): CartProduct => ({
  id: 10,
  towar_id: 1,
  title: 'Coat',
  designer: { id: 1, name: 'Averel' },
  price: 100,
  old_price: 100,
  currency: 'PLN',
  stock: 5,
  gallery_bg: '#fff',
  isLV: false,
  _extra_props_prepared: true,
  ...changes,
});
