/*
 * Checks the cart's rules as plain functions, with no store or screen. The tests on tabs and
 * orders share one `content` that has a line in each list, and the tab table varies it by
 * replacing single lists.
 */
import { cartProduct } from '@test/cartProduct';
import {
  type CartContent,
  getGiftPrice,
  hasPromocodeForNewUser,
  orderParams,
  shownTab,
  whyCantCheckOut,
} from './cartRules';

/**
 * Products 1 and 2 are given numeric ids while their counts carry strings, so the lookups have to
 * match across both types. Product 3 has a count too, yet must stay out of an order.
 */
const content: CartContent = {
  availableCart: [cartProduct({ towar_id: 1 }), cartProduct({ towar_id: 2 })],
  unavailableCart: [cartProduct({ towar_id: 3, stock: 0 })],
  psrCart: [cartProduct({ towar_id: 'Sh.4' })],
  wkuItems: [cartProduct({ towar_id: 'a.wku' })],
  cartCounts: ['1', '2', '3'].map((towar_id) => ({ towar_id, count: 2 })),
  psrCartCounts: [{ towar_id: 'Sh.4', count: 1 }],
};

// With `availableCart` empty, the gift card alone still keeps the available list in front; with
// the card gone as well, index 0 falls through to the unavailable one.
test.each([
  [{}, 1, 1, 'psr'],
  [{ psrCart: [] }, 1, 0, 'available'],
  [{ unavailableCart: [] }, 0, 1, 'available'],
  [{ availableCart: [] }, 0, 0, 'available'],
  [{ availableCart: [], wkuItems: [] }, 0, 0, 'unavailable'],
])('with %j the tabs %i and %i show the %s list', (changes, mainIndex, index, tab) => {
  expect(shownTab({ ...content, ...changes }, mainIndex, index)).toBe(tab);
});

// Without ids every card goes along, even in a pre-owned order. With ids only the named ones do,
// so [2] leaves the card behind.
test.each([
  [false, undefined, ['1', '2'], ['a.wku']],
  [false, [2], ['2'], []],
  [false, ['a.wku'], [], ['a.wku']],
  [true, undefined, ['Sh.4'], ['a.wku']],
])('an order (pre-owned: %s) of %j takes the lines %j and the cards %j', (isPsr, ids, lines, cards) => {
  const { products, counts, wku_ids } = orderParams(content, isPsr, ids);
  expect(products.map(({ towar_id }) => String(towar_id))).toEqual(lines);
  expect(counts.map(({ towar_id }) => towar_id)).toEqual(lines);
  expect(wku_ids).toEqual(cards);
});

test('checkout is refused with every reason, and gift cards alone pass', () => {
  // A stock of 1 is not negative, so the first reason comes from the sold-out flag and the third
  // from a count of 2.
  const products = [cartProduct({ stock: 1, adidas_soldout: true, only_store_availability: true })];
  expect(whyCantCheckOut({ products, counts: content.cartCounts })).toEqual([
    "Product 'Coat' is unavailable",
    "Product 'Coat' is only available in stationary sales",
    "Product 'Coat' is unavailable in the selected quantity",
  ]);
  expect(whyCantCheckOut({ products: [], counts: [] })).toEqual(['Shopping bag is empty']);
  expect(whyCantCheckOut({ products: [], counts: [], wku_ids: ['a.wku'] })).toEqual([]);
});

// Reaching the threshold exactly is enough: 499.99 pays 30, 500 pays 0.01. The shopper's own price
// goes before both, even when it is 0.
test.each([
  [null, 499.99, 30],
  [null, 500, 0.01],
  [0, 100, 0],
  [12, 900, 12],
  [12, 0, 0],
])("with the shopper's own price %s, gift wrap on a sum of %d costs %d", (price_for_user, sum, price) => {
  const gift_info = { is_available: true, price: 30, threshold: 500, free_cost: 0.01, price_for_user };
  expect(getGiftPrice({ gift: { addr_to: 1 }, gift_info }, sum)).toBe(price);
  expect(getGiftPrice({ gift: null, gift_info }, sum)).toBe(0);
});

// In "110%" a digit stands before the 10, where the pattern wants white space.
test.each([
  ['Your 10% off', 10, true],
  ['Your 110% off', 10, false],
  ['Your 10% off', 15, false],
])('the code "%s" of %i percent is the welcome code: %s', (name, discount, expected) => {
  expect(hasPromocodeForNewUser([{ id: 'A', code: 'A', name, discount }])).toBe(expected);
});
