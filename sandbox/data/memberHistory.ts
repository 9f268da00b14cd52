import type { Variant } from '@sandbox/catalogue/product';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { requireVariant } from '@sandbox/catalogue/stock';
import { photoOf } from '@sandbox/catalogue/wire';
import type { WireAddress } from '@/api/wire/account';
import type { WireResaleItem } from '@/api/wire/resale';
import { sampleAccounts } from './sampleAccounts';

const DAY_MS = 24 * 3600 * 1000;

const daysAgo = (days: number) =>
  new Date(Date.now() - days * DAY_MS).toISOString().slice(0, 19).replace('T', ' ');

export const variantOf = (...sample: Parameters<typeof sampleProduct>) =>
  requireVariant(sampleProduct(...sample).variantId);

export function memberAddresses(): WireAddress[] {
  const { firstName, lastName, email, phone } = sampleAccounts.member;
  const person = {
    first_name: firstName,
    last_name: lastName,
    email_address: email,
    phone,
    country_id: 'PL',
  };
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
      house_number: null,
      zip_code: '81-701',
      city: 'Sopot',
      is_main: false,
      is_default: false,
    },
  ];
}

function resaleItem(
  id: number,
  days: number,
  { product, size }: Variant,
  main_status: string,
  display_status: string,
): WireResaleItem {
  return {
    id,
    date: daysAgo(days),
    main_status,
    display_status,
    items: {
      name: product.title.en,
      designer: product.designer.name,
      size,
      price: product.model.price / 2,
      currency: 'PLN',
      images: [photoOf(product), photoOf(product, 1)],
    },
  };
}

export const memberResaleItems = () => [
  resaleItem(901, 2, variantOf('soldOut', 'S'), 'REPORTED', 'Awaiting review'),
  resaleItem(902, 20, variantOf('bag'), 'EXPOSED', 'On sale'),
  resaleItem(903, 90, variantOf('sale', '38'), 'COMPLETED', 'Sold'),
];
