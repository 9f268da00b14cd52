/*
 * Builds sample input for trying Przelewy24 payments: a transaction factory, a cart and an Apple
 * Pay request. The transaction is made per call, while the cart and the Apple Pay values are built
 * once, when the module loads.
 */
import { range, sumBy } from 'es-toolkit';
import type { P24Params } from '@/payments/przelewy24/P24Payment';
import { md5, randomToken } from '@/utils/secrets/tokens';

const AMOUNT = 3;

const randomHex = (length: number) => md5(randomToken()).slice(0, length);

/**
 * A function, because the session id must differ between payments: two 12-character pieces and a
 * hyphen make 25 characters.
 */
export const testTransaction = (amount = AMOUNT): P24Params => ({
  sessionId: `${randomHex(12)}-${randomHex(12)}`,
  amount,
  currency: 'PLN',
  description: 'Test payment',
  email: 'test@ostrel.example',
  client: 'Jan Testowy',
  address: 'Testowa 1',
  zip: '00-001',
  city: 'Warszawa',
  phone: '+48220000000',
  country: 'PL',
  language: 'pl',
});

/**
 * Numbers run from 0 to 3, so item 3 costs 103 and its targetAmount is 206.
 */
export const passageCart = range(4).map((number) => ({
  name: `Test item ${number}`,
  description: `Test description ${number}`,
  number,
  quantity: 2,
  price: 100 + number,
  targetAmount: 2 * (100 + number),
}));

export const passageAmount = sumBy(passageCart, ({ price }) => price);

export const applePayRequest = { amount: AMOUNT, currency: 'PLN', description: 'Test payment' };

export const applePayItems = [
  { itemDescription: 'First test item', amount: AMOUNT + 1 },
  { itemDescription: 'Second test item', amount: AMOUNT + 3 },
];
