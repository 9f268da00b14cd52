/*
 * Checks which earlier orders make `createOrder` ask before sending another, and what it keeps in
 * storage about them. `order` dispatches a request through the current store, which `logIn`
 * replaces; `orderAndAnswer` also mounts a dialog host and presses a button. Notes of orders go to
 * local storage, so they outlast a change of store within a test and are removed before the next.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import type { Fault } from '@sandbox/control/interference';
import { inModal, pressInModal, TestModalHost } from '@test/modals';
import { guestsAddress } from '@test/orders';
import { createTestStore, renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, screen, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { action } from '@/store/action';
import { USER } from '@/store/actionTypes';
import type { AppDispatch } from '@/store/thunk';
import { createOrder } from './createOrder';

const sandbox = setUpSandbox();
const { variantId } = sampleProduct('cheap');
const other = sampleProduct('coat').variantId;
const FIRST = 50_001;

const request: OrderCreateRequest = {
  cart: { [variantId]: 1 },
  delivery_type_id: 1,
  payment_method_name: 'tpay_blik',
  user_address: guestsAddress,
};

let dispatch: AppDispatch;

beforeEach(async () => {
  await apiInstance.init();
  // The tests order the same goods, so a note left by one would bring a question into another.
  await LocalStorage.removeItem('recent_orders');
  ({ dispatch } = createTestStore());
  await sandbox.seed('country', 'PL');
  await sandbox.seed('stock', variantId, 100);
});

afterEach(() => jest.restoreAllMocks());

function logIn(id: number) {
  ({ dispatch } = createTestStore({ user: { authenticated: true, id } }));
}

/**
 * Reads `dispatch` when called, so an order after `logIn` belongs to the new shopper. The spread
 * leaves the shared request unchanged.
 */
const order = (changes?: Partial<OrderCreateRequest>) =>
  dispatch(createOrder(() => ({ ...request, ...changes })));

/**
 * The promise stays pending until the button is pressed, so it is awaited last. The mounted tree
 * only shows the question; the order itself goes through `dispatch`, not through that tree's
 * store.
 */
async function orderAndAnswer(question: RegExp, button: string, changes?: Partial<OrderCreateRequest>) {
  renderWithStore(<TestModalHost />);
  const ordering = order(changes);
  await waitFor(() => inModal().getByText(question));
  await pressInModal(button);
  const placed = await act(() => ordering);
  screen.unmount();
  return placed;
}

test.each<[string, Fault]>([
  ['dropped', { drop: true }],
  ['malformed', { malformed: 'html' }],
  ['a server error in its own words', { status: 502 }],
  ['without an order', { body: { message: 'ok' } }],
  ['without an amount to pay', { body: { order: { id: FIRST, currency: 'PLN' } } }],
])('an order whose answer is %s is not repeated unasked', async (_, fault) => {
  // The server takes the order but spoils its answer, so the note written before sending keeps its
  // state 'unanswered', and the next call has to ask.
  await sandbox.fault('order:post', { ...fault, takesEffect: true, times: 1 });
  await expect(order()).rejects.toMatch(/may have been placed/);

  expect(await orderAndAnswer(/got no answer/, 'Cancel')).toBeUndefined();
  // Counts requests, not orders: after a no, nothing may even be sent.
  expect(await sandbox.requests('order:post')).toHaveLength(1);
});

// A refusal in plain words turns the note to 'unpaid', which needs no question, even when the
// status is 200. No order was made, so the next one still gets the number `FIRST`.
test.each([200, 422])('a plain refusal with status %d is followed by a new order', async (status) => {
  await sandbox.fault('order:post', { status, body: { error: 'Sold out' }, times: 1 });
  await expect(order()).rejects.toBe('Sold out');
  expect(await order()).toMatchObject({ id: FIRST });
});

// Neither the payment method nor the quantity tells orders apart here, and one shared product is
// enough for a question.
test.each<[string, Partial<OrderCreateRequest>]>([
  ['paid in another way', { payment_method_name: 'paypal' }],
  ['in another quantity', { cart: { [variantId]: 2 } }],
  ['among others', { cart: { [other]: 1, [variantId]: 1 } }],
])('the same goods %s take a question', async (_, changes) => {
  await order();
  await sandbox.fault('order:post', { status: 422, times: 1 });
  // The rejection comes after the yes, from the refused post. The next question must still name
  // the first order, whose note the refusal may not touch.
  await expect(orderAndAnswer(/order #50001/, 'Place a new order', changes)).rejects.toBeDefined();
  // The refused order cost nothing, but the first may have.
  expect(await orderAndAnswer(/order #50001/, 'Place a new order', changes)).toMatchObject({ id: FIRST + 1 });
});

test('one question names each order that may have cost money', async () => {
  // One after the other, as a second order during the first is rejected as under way, and so that
  // the numbers are 50001 and 50002.
  for (const variant of [variantId, other]) await order({ cart: { [variant]: 1 } });
  // Both lost requests still make orders, 50003 and 50004, so the third yes yields 50005, which is
  // `FIRST + 4`.
  await sandbox.fault('order:post', { drop: true, takesEffect: true, times: 2 });
  const both = { cart: { [other]: 1, [variantId]: 1 } };
  const again = (question: RegExp) => orderAndAnswer(question, 'Place a new order', both);
  await expect(again(/order #50001 .*order #50002 /s)).rejects.toBeDefined();
  await expect(again(/#50002 .*An order .* got no answer/s)).rejects.toBeDefined();
  expect(await again(/#50002 .*More than one order .* got no answer/s)).toMatchObject({ id: FIRST + 4 });
});

test('a question that is lost with the app’s screens counts as a no, and blocks no later order', async () => {
  await order();
  renderWithStore(<TestModalHost />);
  const ordering = order();
  await waitFor(() => inModal().getByText(/order #50001/));
  // Takes the host away while the question is open. The call must still settle, or `isOrdering`
  // would stay set and the next order would be rejected.
  screen.unmount();
  expect(await ordering).toBeUndefined();
  expect(await order({ cart: { [other]: 1 } })).toMatchObject({ id: FIRST + 1 });
});

test('an order begun by a member is not sent after their logout', async () => {
  const member = createTestStore({ user: { authenticated: true, id: 7 } });
  // The logout happens while the request is being prepared, after the shopper was noted. The check
  // before sending sees the change and gives up before anything is posted.
  const ordering = createOrder(() => {
    member.dispatch(action(USER.LOGOUT));
    return request;
  });
  expect(await member.dispatch(ordering)).toBeUndefined();
  expect(await sandbox.requests('order:post')).toEqual([]);
});

// Digests depend on the shopper, so a member's search also covers those of a guest; without them
// the order made before the login would go unnoticed.
test('a login brings the guest’s cart along, and the question about it', async () => {
  await order();
  logIn(7);
  expect(await orderAndAnswer(/order #50001/, 'Cancel')).toBeUndefined();
});

test('other goods, another shopper and the next day need no question', async () => {
  // Must come before the first order: a guest's order would be found for members 7 and 8 alike.
  logIn(7);
  await order();
  await order({ cart: { [other]: 1 } });
  logIn(8);
  await order();
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 24 * 3_600_000);
  // No dialog is answered in this test, so the number 50004 shows that all four orders went out
  // unasked.
  expect(await order()).toMatchObject({ id: FIRST + 3 });
});

// The order is noted twice, as 'unanswered' before sending and as 'unconfirmed' after the answer,
// yet one entry remains. It has one digest, as the cart holds one product, and the exact match
// rules out further fields such as an address.
test('of a request only digests are stored, with the order’s number and state', async () => {
  await order();
  expect(await LocalStorage.getItem('recent_orders')).toEqual([
    {
      lines: [expect.stringMatching(/^[\da-f]{32}$/)],
      id: FIRST,
      state: 'unconfirmed',
      at: expect.any(Number),
    },
  ]);
});
