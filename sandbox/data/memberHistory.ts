import type { Variant } from '@sandbox/catalogue/product';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { requireVariant } from '@sandbox/catalogue/stock';
import { photoOf } from '@sandbox/catalogue/wire';
import { sumBy } from 'es-toolkit';
import type { WireAddress } from '@/api/wire/account';
import type { WireOrder, WireOrderItem } from '@/api/wire/order';
import type { WireResaleItem } from '@/api/wire/resale';
import { sampleAccounts } from './sampleAccounts';

const DAY_MS = 24 * 3600 * 1000;

const daysAgo = (days: number) =>
  new Date(Date.now() - days * DAY_MS).toISOString().slice(0, 19).replace('T', ' ');

const variantOf = (...sample: Parameters<typeof sampleProduct>) =>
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

const orderItem = (id: number, { id: variantId, size, product }: Variant): WireOrderItem => ({
  id,
  product_id: variantId,
  towar_grupowanie_id: product.id,
  product_name: product.title.en,
  designer_id: product.designer.id,
  designer_string: product.designer.name,
  photo: photoOf(product),
  size,
  color: product.colour.name.en,
  quantity: 1,
  final_price: product.price,
  without_discount_price: product.model.price,
  sum_price: product.price,
  currency: 'PLN',
});

function order(
  id: number,
  days: number,
  variants: Variant[],
  state: Partial<WireOrder> & { status: string },
): WireOrder {
  const total = sumBy(variants, ({ product }) => product.price);
  return {
    id,
    created_at: daysAgo(days),
    items: variants.map((variant, index) => ({
      ...orderItem(id * 10 + index, variant),
      can_return: state.can_return,
    })),
    delivery_address: memberAddresses()[0],
    delivery_method: 'Courier',
    delivery_price: 0,
    payment_method: 'BLIK',
    currency: 'PLN',
    amount: total,
    summary: total,
    ...state,
  };
}

/** Newest first. */
export const memberOrders = () => [
  order(48_213, 1, [variantOf('bag')], { status: 'In preparation' }),
  order(47_950, 9, [variantOf('coat', 'S'), variantOf('sale', '38')], {
    status: 'Delivered',
    is_realized: true,
    can_return: true,
  }),
  order(45_102, 75, [variantOf('soldOutSize', 'S')], { status: 'Cancelled', is_cancelled: true }),
];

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
