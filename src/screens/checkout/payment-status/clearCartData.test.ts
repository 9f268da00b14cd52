/*
 * Runs the cart clean-up against the sandbox while the account changes under it. Each test places
 * an order, holds the answer to `order:get:id`, starts `clearCartData`, logs somebody in or out
 * and then releases the answer. The number of `cart:delete` requests tells whether goods were
 * taken out of a cart.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { guestsAddress } from '@test/orders';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { apiInstance } from '@/api/client/apiInstance';
import type { OrderCreateRequest } from '@/api/wire/checkout';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { createOrder } from '@/payments/ordering/createOrder';
import { checkoutDataOf } from '@/payments/ordering/payOrder';
import { userActions } from '@/store/user/actions';
import { clearCartData } from './clearCartData';

const sandbox = setUpSandbox();
const { variantId } = sampleProduct('cheap');
const { email, password } = sampleAccounts.member;
const { customer } = sampleAccounts;
const order_data: OrderCreateRequest = {
  cart: { [variantId]: 1 },
  delivery_type_id: 1,
  delivery_address_id: 501,
  payment_method_name: 'cod',
  account_number: 'PL123',
};

beforeEach(async () => {
  await apiInstance.init();
  // An order noted by an earlier test could make `createOrder` ask its question about the same
  // goods.
  await LocalStorage.removeItem('recent_orders');
});

test('after a logout the next shopper’s bag is left alone, and the member is asked about theirs', async () => {
  const { dispatch } = createTestStore();
  await dispatch(userActions.logIn(email, password));
  const order = await dispatch(createOrder(() => order_data));
  if (!order) throw new Error('Nothing was ordered');
  // The hold has to stand before the clean-up starts, or the answer could arrive ahead of the
  // logout.
  await sandbox.hold('order:get:id');
  const cleaning = dispatch(clearCartData({ order, order_data, checkout_data: checkoutDataOf(order, {}) }));
  // Once this request is out, the clean-up has passed its first `isBuyersCart` check. The logout
  // therefore falls between the two checks, and the second one has to stop the removal.
  await sandbox.waitForRequest('order:get:id');
  await dispatch(userActions.logOut());
  await sandbox.release('order:get:id');
  await cleaning;
  expect(await sandbox.requests('cart:delete')).toEqual([]);

  // The clean-up gave up before `noteCleared`, so the member's order still counts as not cleared
  // and the same goods raise the question.
  await dispatch(userActions.logIn(email, password));
  // Without a dialog host the question counts as declined.
  expect(await dispatch(createOrder(() => order_data))).toBeUndefined();
});

/**
 * These thunks are made once and shared by the rows, each of which dispatches them to a store of
 * its own.
 */
const member = userActions.logIn(email, password, true);
const other = userActions.logIn(customer.email, customer.password, true);
const logout = userActions.logOut(true);

// A row holds the steps before the order, the steps while the clean-up waits, and the expected
// number of removals. In the last row the buyer logs out and another member logs in, so nothing
// may be deleted.
test.each([
  ['a guest who logs in', [], [member], 1],
  ['a guest who logs in and out', [], [member, logout], 0],
  ['a member who logs in again', [member], [logout, member], 1],
  ['a member after whom another logs in', [member], [logout, other], 0],
])('the paid goods of %s leave only the bag that they are in', async (_, before, meanwhile, removals) => {
  const { dispatch } = createTestStore();
  for (const step of before) await dispatch(step);
  const order = await dispatch(createOrder(() => ({ ...order_data, user_address: guestsAddress })));
  await sandbox.hold('order:get:id');
  const cleaning = dispatch(clearCartData({ order, order_data }));
  await sandbox.waitForRequest('order:get:id');
  for (const step of meanwhile) await dispatch(step);
  await sandbox.release('order:get:id');
  await cleaning;
  expect(await sandbox.requests('cart:delete')).toHaveLength(removals);
});
