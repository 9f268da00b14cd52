/*
 * Checks the row rules in tables: which notice leads, which options are offered and which typed
 * texts are accepted. A table row names only the fields that differ from cartProduct's defaults,
 * so the first two notices rest on its stock: 5 pieces pass and 6 are over_stock.
 */
import { cartProduct } from '@test/cartProduct';
import { noticesOf, optionsOf, readCount } from './rowRules';

/**
 * One size is sold out and the other is not, which is what size_no_stock needs. Two entries are
 * also enough for the change options.
 */
const sizes = [
  { id: 1, name: 'S', stock: 0 },
  { id: 2, name: 'M', stock: 2 },
];

test.each([
  [{}, 5, false, undefined],
  [{}, 6, false, 'over_stock'],
  [{ is_delay: true, stock: 0 }, 1, false, 'is_delay'],
  [{ is_delay: true, stock: 0 }, 1, true, 'no_stock'],
  [{ only_store_availability: true, stock: 0 }, 1, false, 'not_online'],
  [{ stock: 0, sizes }, 1, false, 'size_no_stock'],
  [{ stock: 0, sizes, is_psr: true }, 1, false, 'psr_unavailable'],
  [{ stock: 0, is_wku: true }, 0, false, undefined],
])('%j with %i pieces (in an order: %s) has the notice %s', (changes, count, inOrder, notice) => {
  const line = cartProduct({ ...changes, notifications: [{ text: 'From the shop' }] });
  // Every line carries a server notice too, which must follow the app's own.
  const own = notice ? [`cart.item_error.${notice}`] : [];
  expect(noticesOf(line, count, inOrder).map(({ text }) => text)).toEqual([...own, 'From the shop']);
});

test.each([
  [{ sizes }, {}, 'buy-now move-to-favs change-size select-product remove-item'],
  [{ colors: sizes }, { orderItem: true }, 'move-to-favs change-color remove-item'],
  [{}, { available: false }, 'notify-available find-common select-product remove-item'],
  [{ is_wku: true }, { withoutBuyAction: true }, 'buy-now remove-item'],
  [{ is_wku: true }, { orderItem: true }, 'remove-item'],
])('%j in the row %j offers: %s', (changes, row, options) => {
  expect(optionsOf({ data: cartProduct(changes), available: true, ...row }).join(' ')).toBe(options);
});

test('a typed count is a whole number from 1 up to the stock', () => {
  // Number() would accept "1.5" and "1e0", so these two show that only plain digits pass.
  for (const text of ['', '0', '-2', '1.5', '1e0', 'two']) expect(readCount(text, 5)).toBe('wrong_value');
  expect([' 5', '6'].map((text) => readCount(text, 5))).toEqual([5, 'over_stock']);
});
