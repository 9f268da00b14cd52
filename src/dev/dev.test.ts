/*
 * Tests the helpers behind the developer screens: timing statistics, link comparison, landing
 * rows, grid columns and size formatting.
 */
import { landingParams, rowsOf } from './landing-test/landingParams';
import { formatFact } from './launcher/deviceFacts';
import { columnsFor } from './screens/PaletteGrid';
import { getStats } from './timer/points';
import { normalise, UrlComparison } from './url-tests/UrlComparison';

test('the average is of the real durations, over the newest run of one kind', () => {
  const point = (start: number, end: number, diff: string) => ({ start, end, diff });
  const points = [
    { run: false },
    point(500, 2000, '1.50s'),
    { ...point(0, 9, '9ms'), type: 'other' },
    point(0, 500, '500ms'),
    { run: true },
  ];
  // 1500 ms and 500 ms give the total of 2.00s over two points; the 9 ms point of another type
  // lies between them and isn't counted.
  expect(getStats(points)).toEqual({ avg: '1000.00ms', total: '2.00s', count: 2 });
});

test('links are compared whatever their order, and only differences are reported', () => {
  const comparison = new UrlComparison();
  comparison.logUrlRes(
    'a',
    'products',
    normalise('ostrel://open/products/b:2,1/a:1'),
    normalise('ostrel://open/products/a:1/b:1,2'),
  );
  // Here the expected link is undefined, which prints as an empty line. The pair logged before it
  // must leave no trace in the summary.
  comparison.logUrlRes('b', 'order', normalise(undefined), 'x');
  expect(comparison.logSummary()).toBe('Kategoria linku: order\n\nLink:\nb\nPowinien być:\n\nJest:\nx');
});

test.each([
  [undefined, [[1], [2], [3, 4], [5, 6, 7]]],
  ['b', [[1], [2], [8, 4], [5, 6, 7]]],
  ['d', [[8, 9, 10], [11]]],
])('the landing variant %s has the rows %j', (mod, rows) => {
  // Each button is reduced to the number in its text, so 8 marks one created after the seven
  // shared buttons.
  expect(
    rowsOf(landingParams(mod).bottom.buttons).map((row) => row.map(({ text }) => Number(text.split('#')[1]))),
  ).toEqual(rows);
});

test('grids and sizes', () => {
  expect([columnsFor(24, 6), columnsFor(13, 6)]).toEqual([8, 6]);
  // Exactly 1024 is the edge case: it still reads as bytes.
  expect([formatFact('getFreeDisk', 1024), formatFact('getTotalMemory', 3.5 * 1024 ** 3)]).toEqual([
    '1024.00 B',
    '3.50 GB',
  ]);
});
