/*
 * Reads whole rows as text, with the currency coming from the surrounding `Summary` unless the row
 * names its own.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Summary } from './Summary';
import { SummaryRow } from './SummaryRow';

// The text '0' is truthy and keeps its row, while the number 0 leaves it out. An empty currency
// still overrides PLN, so no amount appears.
test.each<[ComponentProps<typeof SummaryRow>, RegExp]>([
  [{ value: 25, negative: true }, /^Row\s*-25.00 zł\s*$/],
  [{ value: '25.50' }, /^Row\s*25.50 zł\s*$/],
  [{ value: '0', negative: true }, /^Row\s*0.00 zł\s*$/],
  [{ value: 5, currency: 'EUR' }, /^Row\s*5.00 €\s*$/],
  [{ value: 5, currency: '' }, /^Row\s*$/],
  [{ value: '2 days' }, /^Row\s*2 days\s*$/],
  [{ title: true }, /^Row\s*$/],
  [{ value: 0 }, /^$/],
])('the row %j reads %s', (props, text) => {
  render(
    <Summary currency="PLN">
      <SummaryRow translated label="Row" {...props} />
    </Summary>,
  );
  expect(screen.root).toHaveTextContent(text);
});

// Label and amount are separate texts, and `upper` reaches only the first.
test('capitals are for the label, not for the currency', () => {
  render(<SummaryRow translated label="Total" value={1000} currency="PLN" upper />);
  expect(screen.getByText('Total')).toHaveStyle({ textTransform: 'uppercase' });
  expect(screen.getByText(/zł/)).not.toHaveStyle({ textTransform: 'uppercase' });
});
