/*
 * Checks the order summary and the way the order helper carries variant and count changes into an
 * order's lines. The helper runs against a small in-memory host, whose mocks record what it asks
 * the screen to do.
 */
import { cartProduct } from '@test/cartProduct';
import { calculateSummary } from './calculateSummary';
import { createOrderHelper, type OrderLinesState } from './OrderHelper';

test('the summary matches ids as text and counts only products that have a line', () => {
  const products = [
    { towar_id: 42, price: '12.5' },
    { towar_id: 7, price: 99 },
    { towar_id: 8, price: 'soon' },
  ];
  const lines = ['42', '8', '9'].map((towar_id) => ({ towar_id, count: 2 }));
  expect(calculateSummary(products, lines)).toBe(25);
});

/**
 * Builds new state for each test, so that no change leaks from one into the next.
 */
function setUp() {
  let state: OrderLinesState = {
    order_cart: [cartProduct({ towar_id: 1 }), cartProduct({ towar_id: 2 })],
    order_cart_counts: [
      { towar_id: '1', count: 3 },
      { towar_id: '2', count: 1 },
    ],
  };
  const host = {
    initial_state: { order_cart: [], order_cart_counts: [] },
    getState: () => state,
    setState(change: Partial<OrderLinesState>) {
      // Replaces the state at once, as the helper reads it back right after setting it.
      state = { ...state, ...change };
    },
    checkCountryId: jest.fn(),
    updateOrderSummary: jest.fn(() => state.order_cart_counts),
    loadAllData: jest.fn(),
    loadInitialCart: jest.fn(),
  };
  return { host, helper: createOrderHelper<OrderLinesState>(host) };
}

test('a new variant keeps its count, and the screen waits for the reload', async () => {
  const { host, helper } = setUp();
  await helper.refresh(1, 5);
  expect(host.checkCountryId).toHaveBeenCalledWith(true, [
    { towar_id: '5', count: 3 },
    { towar_id: '2', count: 1 },
  ]);
  // The mocked `checkCountryId` does not end the waiting, so the mark set by `refresh` is still
  // there.
  expect(host.getState().waiting_for).toBe('change_variant');
});

test('a line changed to a variant that is ordered already joins it with all its pieces', async () => {
  const { host, helper } = setUp();
  await helper.refresh(1, 2);
  // 3 pieces of the old variant and 1 of the new make 4, in a single line.
  expect(host.checkCountryId).toHaveBeenCalledWith(true, [{ towar_id: '2', count: 4 }]);
});

test('the summary is asked for with the new counts, and a count of 0 drops the product', () => {
  const { host, helper } = setUp();
  helper.changeCount({ towar_id: 2 }, 4);
  helper.changeCount({ towar_id: 1 }, 0);
  expect(host.updateOrderSummary).toHaveLastReturnedWith([{ towar_id: '2', count: 4 }]);
  expect(host.getState().order_cart).toMatchObject([{ towar_id: 2 }]);
});
