/*
 * Tries the payment status rules on plain values, without a server or a screen. The tables cover
 * which view is chosen as time passes and when a payment may be started again. They work by small
 * changes to shared base values, so a row shows just what makes its case differ.
 */
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { fake_order_data } from '@/payments/testCheckout';
import { canPayAgain, chooseView, initialStatus, isCashOnDelivery, type StatusState } from './statusRules';

/**
 * A history with one entry and a firm `false`: the server has answered, and the payment is not
 * there.
 */
const unpaid = { is_paid: false, statuses: [{ key: 'new', date: null }] };
const payable = { ...initialStatus, ...unpaid, is_open: true };
/**
 * Together with `payable` this passes `canPayAgain`. The tests below change it to find what makes
 * the offer disappear.
 */
const declined: PaymentStatusParams = {
  status: 'failed',
  payment_method_id: 'paypal',
  checkout_data: { ...fake_order_data, placed_at: Date.now() },
};

// The columns are the params, the changes to the state, the seconds since the report, the outcome
// and the polling interval. A failed payment is awaited for 10 s, so 9 gives 3000 and 11 gives a
// failure; method 1008 gets a minute. A reported success stays pending for one minute, or for 1440
// with PayPal and Tpay. Two errors are tolerated, and a third ends the waiting.
test.each<[PaymentStatusParams, Partial<StatusState>, number, string, number?]>([
  [{ status: 'failed' }, { ...unpaid, is_paid: true }, 1, 'success', undefined],
  [{ status: 'success' }, {}, 300, 'in_progress', undefined],
  [{ status: 'failed' }, unpaid, 9, 'in_progress', 3000],
  [{ status: 'failed' }, unpaid, 11, 'failed', undefined],
  [{ status: 'failed', payment_method_id: 1008 }, unpaid, 59, 'in_progress', 3000],
  [{ status: 'success' }, unpaid, 59, 'in_progress', 10_000],
  [{ status: 'success' }, unpaid, 61, 'failed', undefined],
  [{ status: 'success', payment_method_id: 'paypal' }, unpaid, 3600, 'in_progress', 10_000],
  [{ status: 'in_progress', payment_method_id: 'tpay_blik' }, unpaid, 3600, 'in_progress', 10_000],
  [{ status: 'success' }, { errors: ['a', 'a'] }, 5, 'in_progress', 3000],
  [{ status: 'success' }, { errors: ['a', 'a', 'a'] }, 5, 'unknown', undefined],
])('%j with %j after %d s is %s', (params, state, seconds, outcome, pollIn) => {
  const view = chooseView(params, { ...initialStatus, ...state }, seconds * 1000);
  expect([view.outcome, view.pollIn]).toEqual([outcome, pollIn]);
});

// The window is 14 minutes, hence 13 and 15. Number 154 fails because the key must start with a
// non-digit, and a missing method becomes an empty key, which fails the same pattern.
test.each([
  ['tpay_blik', 13, true],
  ['tpay_blik', 15, false],
  [154, 1, false],
  ['p24_cards', 1, false],
  ['cod', 1, false],
  [undefined, 1, false],
])('paying again by %s after %d minutes: %s', (payment_method_id, minutes, isOffered) => {
  const checkout_data = { ...fake_order_data, placed_at: Date.now() - minutes * 60_000 };
  expect(canPayAgain({ ...declined, payment_method_id, checkout_data }, payable)).toBe(isOffered);
});

// The first three rows fail on the payment itself, through `isRepeatable`; the last two fail on
// the order's state.
test.each<[PaymentStatusParams, Partial<StatusState>]>([
  [{ status: 'success' }, {}],
  [{ status: 'in_progress' }, {}],
  [{ status: 'success', payment_method_id: 'tpay_blik' }, {}],
  [{}, { is_open: false }],
  [{}, { is_paid: true }],
])('paying again is not offered for %j with %j', (params, state) => {
  expect(canPayAgain({ ...declined, ...params }, { ...payable, ...state })).toBe(false);
});

test('cash on delivery is confirmed only for an order that the app has placed', () => {
  expect(isCashOnDelivery({ msg: 'cod', checkout_data: fake_order_data })).toBe(true);
  expect(isCashOnDelivery({ msg: 'cod', order: { id: 1 } })).toBe(false);
});
