/*
 * Renders the quick-pay button in a sandbox store and checks when it is offered and what a press
 * leads to. The tests reach the payment method through `Payments`, as the button does, so they can
 * question it or mark it ready from outside. Purchases run through the real order path: the
 * sandbox holds, alters or lists the requests, and the loader's callback shows that the purchase
 * has ended.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { inModal, TestModalHost } from '@test/modals';
import { decideOnSheet } from '@test/payments';
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import type { QuickPayButtonProps } from '@/components/product/quick-pay/QuickPaySlot';
import { Payments } from '@/payments/Payments';
import { QuickPayButton } from './QuickPayButton';

const sandbox = setUpSandbox();

// The store takes this one for totals up to 5000.
const KEY = 'p24_paypo';
const QUICK_PAY = { name: /^Buy with/ };

beforeEach(() => apiInstance.init());

const findMethod = () => Payments.getAllMethods('PL').find(({ id }) => id === KEY);

function renderButton(prod: QuickPayButtonProps['prod']) {
  // Stands in for `hideLoader`, which is called on success and on failure alike, so waiting for it
  // covers both endings.
  const ends = jest.fn();
  renderWithStore(
    <>
      <TestModalHost />
      <QuickPayButton prod={prod} showLoader={jest.fn()} hideLoader={ends} />
    </>,
    {
      user: { authenticated: true, id: 7, country_id: 'PL' },
      user_data: { addresses: [{ id: 501, country_id: 'PL', is_main: true }] },
      order: { payment_methods: { quick_buy: { android: KEY }, enabled_methods: [KEY] } },
    },
  );
  return ends;
}

/**
 * The button is drawn only for a usable method, so a press before the method is ready would find
 * nothing to press.
 */
async function pressQuickPay() {
  await waitFor(() => expect(findMethod()?.isReady()).toBe(true));
  fireEvent.press(screen.getByRole('button', QUICK_PAY));
}

test.each<[string, QuickPayButtonProps['prod'], boolean]>([
  ['a cap', { towar_id: 5, price: 100 }, true],
  ['a coat', { towar_id: 6, price: 6000 }, false],
  ['two gift cards', { prepaid_card_buy: [{ amount: 3000 }, { amount: 3000 }] }, false],
])('%s is offered by its own price, whatever a checkout beneath costs', async (_, prod, isOffered) => {
  renderButton(prod);
  await waitFor(() => expect(findMethod()?.db_data?.max_pln).toBe(5000));
  // The question uses a total on the other side of the 5000 limit. For the cap at 100 it asks
  // about 6000 and gets no, yet the button must appear; for the coat at 6000 it asks about 100 and
  // gets yes, yet the button must stay away.
  const inCheckout = isOffered ? 6000 : 100;
  expect(findMethod()?.isAvailable('PL', inCheckout)).toBe(!isOffered);
  act(() => findMethod()?.setReady());
  expect(screen.queryAllByRole('button', QUICK_PAY)).toHaveLength(isOffered ? 1 : 0);
});

test('a question about another total, asked while the order is being placed, stops no payment', async () => {
  await sandbox.seed('loggedIn', 'member');
  await sandbox.hold('order:post');
  const ends = renderButton({ towar_id: sampleProduct('cheap').variantId, price: 100 });
  await pressQuickPay();
  await sandbox.waitForRequest('order:post');
  // The order request is still held here, so this refusal for 6000 falls between ordering and
  // paying for goods that cost 100.
  findMethod()?.isAvailable('PL', 6000);
  await sandbox.release('order:post');
  await decideOnSheet('approve');
  await waitFor(() => expect(ends).toHaveBeenCalled());
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'paid' }]);
});

test('nothing is ordered when the delivery makes the total too high for the method', async () => {
  const delivery = { id: 1, name: 'Courier', price: 15 };
  await sandbox.fault('defaultDeliveryType:get', { body: { delivery } });
  // At 4990 the button is still offered, but the courier's 15 makes 5005, which is over 5000. The
  // refusal comes while the request is being prepared, before anything is posted.
  const ends = renderButton({ towar_id: 5, price: 4990 });
  await pressQuickPay();
  await waitFor(() => inModal().getByText(/unexpected error/));
  expect(ends).toHaveBeenCalled();
  expect(await sandbox.requests('order:post')).toEqual([]);
});
