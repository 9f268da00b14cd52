/*
 * Checks the rules of the product page on small records that hold just the fields in question: the
 * offer in the button bar, the variant a record is loaded by, the promo labels and the share link.
 */
import { variantIdOf } from './fetchProduct';
import { offerOf, promoLabels } from './productRules';
import { shareLink } from './shareProduct';

const soldOut = [{ id: 1, name: 'S', stock: 0 }];
const cart = { kind: 'cart', title: 'actions.add_to_cart', disabled: false, quickPay: false };

// The rows also fix which rule wins. Sold-out sizes change the cart title, but together with
// is_psr they remove the offer. Store-only gives way to an appointment for isLV, and to a disabled
// cart button when a sold-out text is set.
test.each([
  [{}, { ...cart, quickPay: true }],
  [{ is_psr: true }, cart],
  [{ button_title: 'Pre-order' }, { ...cart, title: 'Pre-order' }],
  [{ sizes: soldOut }, { ...cart, title: 'product.notify_when_available.label' }],
  [{ sizes: soldOut, is_psr: true }, { kind: 'nothing' }],
  [{ only_store_availability: true }, { kind: 'store_only' }],
  [{ only_store_availability: true, isLV: true }, { kind: 'appointment' }],
  [
    { only_store_availability: true, adidas_soldout: 'Soon' },
    { ...cart, title: 'Soon', disabled: true },
  ],
])('the button bar of %j', (product, offer) => {
  expect(offerOf(product)).toEqual(offer);
});

// A towar_id wins over the id. Without one, 7 becomes "Lu.7", and is_sh goes before is_lv, turning
// "SH7" into "Sh.7". An id alone gives undefined.
test.each([
  [{ id: 7, towar_id: 70, is_lv: true }, 70],
  [{ id: 7, is_lv: true }, 'Lu.7'],
  [{ id: 'SH7', is_sh: true, is_lv: true }, 'Sh.7'],
  [{ id: 7 }, undefined],
])('%j is loaded by the variant %s', (record, id) => {
  expect(variantIdOf(record)).toBe(id);
});

test('a promo code wins over the descriptions, which come singly or in a record', () => {
  const promo_description = { a: 'One', b: { text: 'Two', color: 'red' } };
  expect(promoLabels({ promo_code: { text: '-10%', code: 'TEN' }, promo_description })).toEqual([
    { text: '-10%', code: 'TEN' },
  ]);
  // A promo text without a code does not count, so the descriptions are used, and the bare string
  // "One" is wrapped as a label.
  expect(promoLabels({ promo_code: { text: '-10%' }, promo_description })).toEqual([
    { text: 'One' },
    promo_description.b,
  ]);
  expect(promoLabels({ promo_description: [promo_description.b] })).toEqual([promo_description.b]);
});

// The country is lower-cased in the path.
test('a share link names the kind of product, and its group when there is no slug', () => {
  const link = new URL(shareLink({ product_id: 'SH7', isLV: false, is_psr: true }, 'PL'));
  expect(link.pathname).toBe('/pl/sh/item-SH7');
  expect(link.searchParams.get('utm_medium')).toBe('app-product-share');
});
