/*
 * Checks which rows valueRows makes of a server answer, and in what order, with the answers passed
 * through psrItem first.
 */
import { psrItem } from '@/api/answers/resale';
import { valueRows } from './valueRows';

const rowsOf = (items: object, submission = {}) =>
  valueRows(psrItem({ id: 1, main_status: 'exposed', ...submission, items: { currency: 'PLN', ...items } }));

test('the texts that the seller entered get rows, in the order of the answer', () => {
  const rows = rowsOf({
    color: 'BLACK',
    title: 'Coat',
    designer: { id: 1, name: 'Arvenne' },
    size: 38,
    sku: 'x',
  });
  // designer yields no row because its value is neither text nor number, and sku because it is not
  // among the shown keys.
  expect(rows.map(({ label, text }) => `${label} ${text}`)).toEqual([
    'Color Black',
    'Product name Coat',
    'Size 38',
  ]);
});

test('a payout splits the price into two rows, of which the first can be edited', () => {
  expect(rowsOf({ price: 100, price_to_return: 73.17 }, { can_edit_price: 1 })).toMatchObject([
    { key: 'sale_price', editable: true },
    { key: 'price_get', text: expect.stringMatching(/73.17/) },
  ]);
  // Without can_edit_price the flag becomes false, not undefined.
  expect(rowsOf({ price: 100 }, { edit_price_tooltip: 'Later' })).toMatchObject([
    { label: 'Your price', editable: false, tooltip: 'Later' },
  ]);
});
