/*
 * Pins down what a search finds: ids, statuses and names by any part, in any case, but a currency
 * only in full, so "pln" matches and "pl" does not.
 */
import { orderOf, wireLine } from '@test/orders';
import { filterOrders } from './historyRules';

const orders = [
  orderOf({ id: 1042, items: [wireLine(1), wireLine(2)] }),
  orderOf({ id: 2077, status: 'Cancelled', currency: 'EUR' }),
];

test.each([
  ['207', [2077]],
  ['CANCEL', [2077]],
  ['coat', [1042]],
  ['aver', [1042]],
  ['pln', [1042]],
  ['pl', []],
  ['', [1042, 2077]],
])('the search "%s" keeps %j', (query, ids) => {
  expect(filterOrders(orders, query).map(({ id }) => id)).toEqual(ids);
});
