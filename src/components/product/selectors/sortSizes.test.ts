/*
 * Each row is written in the expected order, reversed, and must come back as written.
 */
import { sortedSizes } from './sortSizes';

test.each([
  'XS S M L XL',
  'XS/S S/M L/XL',
  '6M 18M 2Y 10Y',
  'UK8 UK10',
  '37 37,5 38.5 100',
  'M 40 Large Small',
])('%s is in order', (order) => {
  const sizes = order.split(' ').map((name) => ({ name }));
  expect(sortedSizes([...sizes].reverse())).toEqual(sizes);
});
