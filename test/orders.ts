/*
 * Builds order data for tests: lines stay in wire form, while whole orders go through the app's
 * own `orderRecord`.
 */
import { orderRecord } from '@/api/answers/orders';
import type { WireOrder, WireOrderItem } from '@/api/wire/order';

export const wireLine = (id: number, fields: Partial<WireOrderItem> = {}): WireOrderItem => ({
  id: id * 10,
  product_id: id,
  towar_grupowanie_id: id * 100,
  product_name: 'Wool Coat',
  designer_string: 'Averel',
  quantity: 1,
  final_price: '100',
  ...fields,
});

/**
 * `fields` are wire values, merged before the conversion.
 */
export const orderOf = (fields: Partial<WireOrder> = {}) =>
  orderRecord({
    id: 1042,
    created_at: '2025-03-07 09:05:00',
    status: 'Sent',
    currency: 'PLN',
    summary: 0,
    ...fields,
  });

export const guestsAddress = {
  first_name: 'Ewa',
  last_name: 'Bór',
  email_address: 'ewa@ostrel.example',
  street: 'Jedwabna',
  street_number: '9',
  zip_code: '00-001',
  city: 'Warszawa',
  country_id: 'PL',
  phone: '+48500100400',
};
