import { sortedSizes } from './sortSizes';

test.each(['XS S M L XL', '4Y 6Y 10Y', '37 37,5 38.5 100', 'M 40 Large Small'])('%s is in order', (order) => {
  const sizes = order.split(' ').map((name) => ({ name }));
  expect(sortedSizes([...sizes].reverse())).toEqual(sizes);
});
