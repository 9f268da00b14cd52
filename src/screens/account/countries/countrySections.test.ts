/*
 * Checks how countries are grouped and searched, including the letters left without a match.
 */
import { countrySections } from './countrySections';

const countries = [
  { country_id: 'LV', name: 'Łotwa', currency_id: 'EUR' },
  { country_id: 'PL', name: 'Polska', currency_id: 'PLN' },
  { country_id: 'LT', name: 'Litwa', currency_id: 'EUR' },
];

// Comparing entries also checks the order of letters and rows: 'Łotwa' files under L, after
// 'Litwa'. 'eu' is merely part of a code, so it finds nothing.
test.each([
  ['', { L: ['LT', 'LV'], P: ['PL'] }],
  ['OLS', { L: [], P: ['PL'] }],
  ['eur', { L: ['LT', 'LV'], P: [] }],
  ['eu', { L: [], P: [] }],
])('the search for "%s" goes by parts of names and by whole currency codes', (query, expected) => {
  const sections = Object.entries(countrySections(countries, query));
  expect(sections.map(([letter, rows]) => [letter, rows.map(({ id }) => id)])).toEqual(
    Object.entries(expected),
  );
});
