/*
 * Checks the text made for a value, and the filtering, paging and splitting of a list.
 */
import { jsonText } from './jsonText';
import { filterEntries, MOST_COPIED, nextPage, sharesOf } from './paging';

// Entries are matched as JSON text, so `^"` meets the opening quote. The last pattern has an
// unclosed bracket and falls back to a plain search.
test.each([
  ['/^"c/i', ['Coat', 'cap']],
  ['/a/g', ['Coat', 'cap', '/(a/']],
  ['coat', ['Coat']],
  ['/(a/', ['/(a/']],
])('the filter %s keeps %j', (filter, kept) => {
  expect(filterEntries(['Coat', 'cap', '/(a/'], filter)).toEqual(kept);
});

test('a view masks secrets, wraps a plain value and survives a cycle', () => {
  const cycle: Record<string, unknown> = {};
  cycle.self = cycle;
  expect(jsonText({ password: 'velvet' }).text).not.toContain('velvet');
  expect(jsonText(5).text).toBe('{\n\t"[number]": 5\n}');
  expect(jsonText(cycle)).toEqual({ failed: true, text: expect.stringContaining('[JSON parse ERROR]: ') });
});

test('the next page stops at the end, and a long text is copied in parts', () => {
  // 10 + 10 is held at 25 - 10 = 15, which keeps the last page full.
  expect(nextPage({ from: 10, to: 20 }, 25)).toEqual({ from: 15, to: 25 });
  // 2.25 + 0.25 rounds up to 3 shares of two entries.
  expect(sharesOf([1, 2, 3, 4, 5, 6], 2.25 * MOST_COPIED)).toEqual([
    [1, 2],
    [3, 4],
    [5, 6],
  ]);
});

test('a logged error shows its text', () => {
  expect(jsonText([new Error('offline')]).text).toContain('Error: offline');
});
