/*
 * Checks that a price of 0 is still drawn, while a dash, an empty string and null draw no amount.
 */
import { renderWithStore } from '@test/renderWithStore';
import { screen } from '@testing-library/react-native';
import { Price } from './Price';

test.each([
  ['120.50', true],
  [0, true],
  ['-', false],
  ['', false],
  [null, false],
])('the price %j is drawn: %s', async (price, isDrawn) => {
  await renderWithStore(<Price prod={{ price, currency: 'PLN' }} />);
  expect(screen.queryByText(/zł/) !== null).toBe(isDrawn);
});
