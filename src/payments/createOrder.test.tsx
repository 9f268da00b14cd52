/*
 * Runs `createOrder` against a sandboxed server to check when an order is sent, looked up, given
 * again or asked about. Setup gives each test a new request and a mounted dialog host; `order`
 * sends that request, and `answer` does so where a question must be answered first. The memory of
 * sent orders outlasts a test, while order numbers start again at `FIRST`, so `FIRST + 1` in a
 * result means that a second order was made.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import type { Fault } from '@sandbox/control/interference';
import { inModal, pressInModal, TestModalHost } from '@test/modals';
import { createTestStore, renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, screen, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import type { AppDispatch } from '@/store/thunk';
import { createOrder } from './createOrder';
import { forgetOrder } from './earlierOrder';

const sandbox = setUpSandbox();
const FIRST = 50_001;
const UNCONFIRMED = /couldn’t confirm your order/;

let dispatch: AppDispatch;
let request: OrderCreateRequest;
/**
 * Never reset: the first test to run orders 1 piece, the next one 2. It must stay below the 50
 * that one test puts in its other cart.
 */
let bought = 0;

beforeEach(async () => {
  await apiInstance.init();
  apiInstance.flushCache('*');
  ({ dispatch } = renderWithStore(<TestModalHost />).store);
  const { variantId } = sampleProduct('cheap');
  await sandbox.seed('country', 'PL');
  await sandbox.seed('stock', variantId, 100);
  request = {
    // Each test orders goods of its own, as orders are remembered by them.
    cart: { [variantId]: ++bought },
    delivery_type_id: 1,
    payment_method_name: 'tpay_blik',
    user_address: {
      first_name: 'Ewa',
      last_name: 'Bór',
      email_address: 'ewa@ostrel.example',
      street: 'Jedwabna',
      street_number: '9',
      zip_code: '00-001',
      city: 'Warszawa',
      country_id: 'PL',
      phone: '+48500100400',
    },
  };
});

afterEach(() => jest.restoreAllMocks());

const TERMS = { address: { id: 501, street: 'Jedwabna' }, total: 100 };
const order = (changes?: Partial<OrderCreateRequest>, terms = TERMS) =>
  createOrder(dispatch, { ...request, ...changes }, terms);
const ordersMade = async () => (await sandbox.seed('orderPayments')).length;
/**
 * The order is made although its answer is spoilt, and only the first post is hit.
 */
const loseAnswer = (fault: Fault = { drop: true }) =>
  sandbox.fault('order:post', { ...fault, takesEffect: true, times: 1 });

/**
 * The order cannot finish before the button is pressed, so its promise is kept and awaited only
 * once the dialog has gone.
 */
async function answer(question: RegExp, button: string, start: () => ReturnType<typeof order>) {
  let ordering: ReturnType<typeof order> | undefined;
  act(() => {
    ordering = start();
  });
  await waitFor(() => inModal().getByText(question), { timeout: 20_000 });
  await pressInModal(button);
  await waitFor(() => expect(screen.queryByTestId('modal')).toBeNull());
  return act(async () => ordering);
}

test.each<[string, Fault]>([
  ['dropped', { drop: true }],
  ['malformed', { malformed: 'html' }],
  ['an error', { status: 500 }],
  ['without an amount to pay', { body: { order: { id: FIRST, currency: 'PLN' } } }],
])('an order whose answer is %s is found, and is not paid on a guess', async (_, fault) => {
  await loseAnswer(fault);
  expect(await order()).toMatchObject({ order: { id: FIRST }, isPayable: false });

  // A found order is not payable, so even an equal request within the retry window leads to the
  // question.
  expect(await answer(/already placed order #50001/, 'Cancel', order)).toBeUndefined();
  expect(await ordersMade()).toBe(1);
});

test('an older order of the same goods is not taken for one that never arrived', async () => {
  await order();
  // With the first order out of memory, the next call sends a request. Its loss makes no order, so
  // the latest number still equals `previousId` and the lookup says 'none'.
  forgetOrder(FIRST);
  await sandbox.fault('order:post', { drop: true, times: 1 });

  await expect(order()).rejects.toMatch(UNCONFIRMED);
  expect(await order()).toMatchObject({ order: { id: FIRST + 1 }, isPayable: true });
});

test('while the server cannot say what became of an order, only the shopper can send another', async () => {
  await loseAnswer();
  // Lets the lookup before the post through, so `previousId` is known to be null. Were it
  // undefined, the last call could not claim `FIRST`.
  await sandbox.fault('lastMobileOrder:get', { times: 1 });
  await sandbox.fault('lastMobileOrder:get', { status: 500 });
  await expect(order()).rejects.toMatch(UNCONFIRMED);
  expect(await answer(/can’t check/, 'Cancel', order)).toBeUndefined();

  await sandbox.clearFaults();
  expect(await order()).toMatchObject({ order: { id: FIRST } });
  expect(await ordersMade()).toBe(1);
});

test('an unpaid order is given again for the same request, but not to be paid twice', async () => {
  const first = await order();
  expect(await order()).toEqual(first);

  await sandbox.seed('orderPaid', FIRST);
  expect(await order()).toEqual({ ...first, isPayable: false });
  expect(await ordersMade()).toBe(1);
});

// Each case defeats one condition for giving the order again: an equal purchase, a known status,
// an age of at most 14 minutes.
test.each<[string, () => Promise<Partial<OrderCreateRequest>>]>([
  ['another method is chosen', async () => ({ payment_method_name: 'paypal' })],
  ['its status is unknown', () => sandbox.fault('orderStatus:get:id', { status: 500 }).then(() => ({}))],
  [
    'it is too old to pay',
    async () => {
      const later = Date.now() + 15 * 60_000;
      jest.spyOn(Date, 'now').mockReturnValue(later);
      return {};
    },
  ],
])('the shopper is asked before an unpaid order is followed by another when %s', async (_, arrange) => {
  await order();
  const changes = await arrange();
  const second = await answer(/already placed/, 'Place a new order', () => order(changes));
  expect(second).toMatchObject({ order: { id: FIRST + 1 }, isPayable: true });
});

// The terms are no part of the key, so the earlier order is still found, but the purchases are no
// longer equal.
test.each([
  ['its saved address was edited', { ...TERMS, address: { id: 501, street: 'Lniana' } }],
  ['its price has changed', { ...TERMS, total: 80 }],
])('an unpaid order is not given again when %s', async (_, terms) => {
  await order();
  expect(await answer(/already placed/, 'Cancel', () => order({}, terms))).toBeUndefined();
});

test('an order paid long ago does not pass for a new purchase of its goods', async () => {
  await order();
  await sandbox.seed('orderPaid', FIRST);
  // The spy calls through until its value is set, so the argument is the real time plus 15
  // minutes. Past the window the status is not even asked for.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 15 * 60_000);
  const second = await answer(/already placed/, 'Place a new order', order);
  expect(second).toMatchObject({ order: { id: FIRST + 1 }, isPayable: true });
});

test('a later order that holds the same goods is not taken for a refused one', async () => {
  await sandbox.fault('order:post', { status: 500, times: 1 });
  await expect(order()).rejects.toBeDefined();
  // Takes the number `FIRST` with the same variant. The lookup compares no quantities, so only
  // `isOvertaken` keeps this order from passing for the refused one.
  await order({ cart: { [sampleProduct('cheap').variantId]: 50 } });
  expect(await order()).toMatchObject({ order: { id: FIRST + 1 }, isPayable: true });
});

test('an order is not given to the next shopper on the phone', async () => {
  await order();
  // The memory stays, but the buyer is part of its key, so nothing earlier is found for user 7.
  ({ dispatch } = createTestStore({ user: { authenticated: true, id: 7 } }));
  expect(await order()).toMatchObject({ order: { id: FIRST + 1 } });
});
