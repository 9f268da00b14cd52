/*
 * Supplies the sample member's address book and looks up the catalogue variants that make up the
 * past orders. Name and contact details come from `sampleAccounts.member`, so the addresses match
 * the login.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { requireVariant } from '@sandbox/catalogue/stock';
import type { WireBookAddress } from '@/api/wire/account';
import { sampleAccounts } from './sampleAccounts';

export const variantOf = (...sample: Parameters<typeof sampleProduct>) =>
  requireVariant(sampleProduct(...sample).variantId);

export function memberAddresses(): WireBookAddress[] {
  const { firstName, lastName, email, phone } = sampleAccounts.member;
  const person = {
    first_name: firstName,
    last_name: lastName,
    email_address: email,
    phone,
    country_id: 'PL',
  };
  // The main address has to stay first, because past orders are delivered to the entry at index 0.
  return [
    {
      ...person,
      id: 501,
      street: 'Jaśminowa',
      street_number: '12',
      house_number: '4',
      zip_code: '00-540',
      city: 'Warszawa',
      is_main: true,
      is_default: true,
    },
    {
      ...person,
      id: 502,
      street: 'Bursztynowa',
      street_number: '7',
      zip_code: '81-701',
      city: 'Sopot',
      is_main: false,
      is_default: false,
    },
  ];
}
