/*
 * Checks that a flag matches whether it is sent as a boolean, number or text.
 */
import { filterData, filterOption, getPureFilters } from './localFilters';

const records = [{ id: 1, is_sale: false }, { id: 2, is_sale: 0 }, { id: 3 }, { id: 4, is_sale: '1' }];

test.each([
  [false, [1, 2]],
  [undefined, [4]],
])('a flag equal to %s matches in any spelling, and a missing one never', (equals, ids) => {
  // A section switched off leaves undefined behind, which both functions must ignore.
  const choice = {
    discounts: filterOption({ key: 'only_regular', prop: 'is_sale', equals }),
    cleared: undefined,
  };
  expect(filterData(records, choice).map(({ id }) => id)).toEqual(ids);
  expect(getPureFilters(choice)).toEqual({ is_sale: equals ?? true });
});
