/*
 * Checks what becomes of answers still on their way when the shopper logs out. Three requests are
 * held in the sandbox, the logout runs, and only then are they released. The store must stay
 * without the addresses and the cart, yet take the countries.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { apiInstance } from '@/api/client/apiInstance';
import { cartActions } from '@/store/cart/actions';
import { mainActions } from '@/store/main/actions';
import { userDataActions } from '@/store/userData/actions';
import { userActions } from './actions';

const sandbox = setUpSandbox();

test("of the answers that arrive after a logout, only those that are everyone's are stored", async () => {
  await apiInstance.init();
  await sandbox.seed('loggedIn', 'member');
  await sandbox.seed('inCart', sampleProduct('cheap').variantId);
  const { dispatch, getState } = createTestStore({ user: { authenticated: true } });
  const held = ['userAddress:get', 'cart:get', 'country:get'] as const;
  for (const endpoint of held) await sandbox.hold(endpoint);

  // Not awaited yet: the answers are held, so waiting here would never end.
  const answers = Promise.all([
    dispatch(userDataActions.getAddresses(true)),
    dispatch(cartActions.loadAll()),
    dispatch(mainActions.getCountries()),
  ]);
  // All three must have begun before the logout. One that began later would belong to the new
  // turn.
  for (const endpoint of held) await sandbox.waitForRequest(endpoint);
  await dispatch(userActions.logOut(true));
  for (const endpoint of held) await sandbox.release(endpoint);

  const [{ addresses }, products] = await answers;
  // The callers still get their data, which shows that the answers were not empty and only the
  // storing was skipped.
  expect(addresses).not.toEqual([]);
  expect(products).toHaveLength(1);
  expect(getState()).toMatchObject({ user_data: { addresses: [] }, cart: { items: [] } });
  expect(getState().main.countries).not.toEqual([]);
});
