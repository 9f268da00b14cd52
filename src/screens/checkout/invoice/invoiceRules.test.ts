/*
 * Checks how a delivery address becomes invoice data and how stored invoices become a list to
 * choose from.
 */
import { copiedFrom, previouslyUsed } from './invoiceRules';

test.each([
  [{ street: 'Długa', street_number: '5', house_number: '2' }, 'Długa 5/2'],
  [{ street: 'Długa', street_number: '5' }, 'Długa 5'],
  [null, ''],
])('the address %j is copied as one line', (address, street) => {
  expect(copiedFrom(address)).toMatchObject({ street, company_name: '', nip: '' });
});

test('earlier invoices are offered newest first, each company once, without the unreadable', () => {
  const saved = (company_name: string, nip: string) => JSON.stringify({ company_name, nip });
  // Alfa is saved with 1 and later with 3: the later one stays and comes first, before Beta's 2.
  const offered = previouslyUsed([saved('Alfa', '1'), '', saved('Beta', '2'), '{', saved('Alfa', '3')]);
  expect(offered.map(({ nip }) => nip)).toEqual(['3', '2']);
});
