/*
 * Checks how options are filtered, sorted and compared, and how high their lists may get.
 */
import { heightBudget, snapToRows } from './heightBudget';
import { deriveOptions, haveSameOptions } from './shownOptions';

const options = [
  { id: 12, name: 'S', rank: 2 },
  { id: '3', name: 'S', rank: 10, url: '/black' },
  { id: 5, name: 'BLACK', rank: 2 },
];

test.each([
  [{}, [5, '3', 12]],
  [{ sorted: false }, [12, '3', 5]],
  [{ sorted: 'rank' }, [5, 12, '3']],
  [{ qString: ' Bla ' }, [5, '3']],
  [{ qString: '12' }, []],
])('with %j the options are %j', (inputs, ids) => {
  // The query '12' finds nothing because that id is a number, and only texts are searched.
  expect(deriveOptions(options, inputs).map(({ id }) => id)).toEqual(ids);
});

test('equal options in another order are the same list', () => {
  expect(haveSameOptions(options, options.map((option) => ({ ...option })).reverse())).toBe(true);
  expect(haveSameOptions(options, options.slice(1))).toBe(false);
});

// Two rows make 84, so a row is 42 and a step 41: 300 needs 8 steps, 328, less 6.
test.each([
  [300, 12, 322],
  [10, 2, 84],
  [300, 4, 300],
])('%d points for %d rows become %d', (height, rows, budget) => {
  expect(snapToRows(height, rows)).toBe(budget);
});

test('lists that share a card get between a fifth and seven tenths of it', () => {
  // Four rows of 20 are a share of 0.2, of 6 about 0.7, and of 5 0.8, cut to 0.7.
  const budget = (fullCount: number) => heightBudget(4, { count: 2, fullCount });
  expect(budget(100)).toBe(budget(20));
  expect(budget(20)).toBeLessThan(budget(6));
  expect(budget(5)).toBe(budget(6));
});
