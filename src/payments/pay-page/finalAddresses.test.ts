/*
 * Runs sample addresses through the pattern pairs of `finalPage` and `backOnShop` and compares the
 * outcome read from each pair.
 */
import { backOnShop, finalPage } from './finalAddresses';

const SHOP = 'https://www.ostrel.example';

/**
 * Failure is tried first because the success pattern ignores the query:
 * `payment_complete?token=1&error=declined` matches both.
 */
const verdict = ([success, failure]: ReturnType<typeof finalPage>, url: string) =>
  failure.exec(url) ? 'failure' : success.exec(url) ? 'success' : 'open';

test.each([
  [`${SHOP}/pl/paypal/payment_complete?token=1`, 'success'],
  [`${SHOP}/paypal/payment_complete?token=1&error=declined`, 'failure'],
  [`${SHOP}/paypal/pay?return=/paypal/payment_complete/`, 'open'],
  [`${SHOP}/paypal/payment_completely_different`, 'open'],
  ['https://www.paypal.com/paypal/payment_complete', 'open'],
  [`${SHOP}.other.example/paypal/payment_complete`, 'open'],
])('for a pay page, %s means %s', (url, expected) => {
  expect(verdict(finalPage('paypal/payment_complete'), url)).toBe(expected);
});

// The third address quotes the shop's error page in its query, yet stays open because its own
// origin is the provider's.
test.each([
  [`${SHOP}/p24/return`, 'success'],
  [`${SHOP}/p24/return?error=1`, 'failure'],
  [`https://secure.przelewy24.pl/3ds?back=${SHOP}/error`, 'open'],
])('for 3-D Secure, %s means %s', (url, expected) => {
  expect(verdict(backOnShop('https://secure.przelewy24.pl/api/v1/card/pay'), url)).toBe(expected);
});
