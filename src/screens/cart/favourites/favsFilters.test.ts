/*
 * Checks that the filter for regular prices takes products that say they are not on sale, and
 * leaves out those that say nothing.
 */
import { cartProduct } from '@test/cartProduct';
import { filterOption } from '@/components/product/selectors/localFilters';
import { filterFavourites } from './favsFilters';

test('a favourite that does not say whether it is on sale is not taken for a regular one', () => {
  const products = ([false, 0, 1, undefined] as const).map((is_sale, id) => cartProduct({ id, is_sale }));
  const discounts = filterOption({ key: 'only_regular', prop: 'is_sale', equals: false });
  // Ids 0 and 1 carry false and 0, which both count as not on sale. Id 2 is on sale, and id 3 is
  // undefined, so it matches neither.
  expect(filterFavourites(products, { discounts }).map(({ id }) => id)).toEqual([0, 1]);
});
