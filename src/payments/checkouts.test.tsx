/*
 * Plays whole checkouts against the sandbox server and compares what the app reports with what the
 * server holds or was sent. A shared starter picks a method from the registry, seeds an unpaid
 * order and starts the payment; helpers then act as the shopper on the sheet, page or card form.
 * The reports fill up as the attempt ends, so tests wait on them, or read them at once to show
 * that nothing came. Many cases turn on one rule: a payment that may have been taken without the
 * app knowing is reported as a success with 'in_progress'.
 */
import type { Fault } from '@sandbox/control/interference';
import { testCards } from '@sandbox/payments/testCards';
import { pressInModal } from '@test/modals';
import { frontScreen, openRoutes } from '@test/navigation';
import {
  checkoutOf,
  decideOnPage,
  decideOnSheet,
  loadInWebView,
  pressBarButton,
  renderPaymentHosts,
  startCheckout,
} from '@test/payments';
import { setUpSandbox } from '@test/sandbox';
import { act, screen, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import type { CheckoutData } from '@/api/records/payment';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ADYEN_CANCELED } from '@/platform/adyen/types';
import { openTestSheets } from '@/platform/browser/testSheet.fake';
import type { Decision } from '@/platform/browser/testSheetTypes';
import { os } from '@/platform/os/os';
import { setFakeOs } from '@/platform/os/os.fake';
import { all_logs } from '@/utils/log/buffer';
import { debugRegistry, getGlobalMe } from '@/utils/log/debug';
import { adyenHost } from './adyen/host';
import type { Outcome } from './attempt';
import { recentOrders } from './ordering/recentOrders';
import { Payments } from './Payments';
import { entryOf, type PaymentKey } from './table/payments';

// Offers the developers' methods too.
jest.mock('@/utils/log/debug', () => ({ ...jest.requireActual('@/utils/log/debug'), DEBUG: true }));

const sandbox = setUpSandbox();

beforeAll(() => apiInstance.init());

beforeEach(renderPaymentHosts);

async function begin(
  key: PaymentKey,
  { currency = 'PLN', ...changes }: Partial<CheckoutData> & { currency?: string } = {},
) {
  // A method tied to no platform is tested as on Android.
  const platform = entryOf(key).platform ?? 'android';
  setFakeOs(platform);
  // A wallet that one system has refused stays off, so each system gets a country, and so a set, of its own.
  const country = platform === 'ios' ? 'DE' : 'PL';
  const method = Payments.getAllMethods(country).find(({ id }) => id === key);
  if (!method) throw new Error(`The registry has no "${key}"`);
  method.reset();
  // A device wallet stays unavailable until its native check has settled, so starting without this
  // wait could meet a method that is still off.
  await waitFor(() => expect(method.isAvailable(country) && method.isReady()).toBe(true));
  // The total of 1299.99 is what the provider requests below carry as 129_999, in hundredths.
  const order = await sandbox.seed('unpaidOrder', key, 1299.99, currency);
  // The changes go last, so a test can replace the whole order_data, for example to drop its pay
  // address.
  return { order, reports: startCheckout(method, { ...checkoutOf(order), ...changes }) };
}

const cardForm = () => frontScreen().props as ScreenProps<'internal_payment'>;
/**
 * Types the number as a form would show it. A space follows four digits only if another digit
 * comes next, so 1234567812345678 becomes '1234 5678 1234 5678' with no space at the end.
 */
const payByCard = (number: string) =>
  cardForm().onPay?.(
    {
      owner: 'Jan Testowy',
      number: number.replace(/\d{4}\B/g, '$& '),
      month: '07',
      year: '2031',
      cvv: '737',
    },
    frontScreen().id,
  );

/**
 * The ways a shopper can settle a payment. Each takes the same three decisions, so the table of
 * methods below can name its way by key.
 */
const shopper = {
  sheet: decideOnSheet,
  page: decideOnPage,
  async pageWithFinish(decision: Decision) {
    await decideOnPage(decision);
    if (decision !== 'cancel') await pressBarButton(/finish/i);
  },
  // The pay page opens only once the server has accepted the sheet's payment, so after a decline
  // or a cancel there is no page to finish.
  async sheetThenPage(decision: Decision) {
    await decideOnSheet(decision);
    if (decision !== 'approve') return;
    await loadInWebView(`${os.sandboxOrigin}/p24/payment_app_success`);
    await pressBarButton(/finish/i);
  },
  async cardWith3DS(decision: Decision) {
    // Read before the charge starts, because the bank's page is the front screen once it has
    // opened.
    const { onFinish } = cardForm();
    // Not awaited yet: the charge settles only after the decision on the bank's page, so waiting
    // here would hang.
    const charge = payByCard(testCards.needs3DS);
    await decideOnPage(decision);
    const { paid } = (await act(async () => charge)) ?? {};
    // The check is strict: a charge that resolves to nothing leaves paid undefined, which fails
    // even where false is expected.
    expect(paid).toBe(decision === 'approve');
    onFinish?.(Boolean(paid));
  },
};

/**
 * Methods that one decision on a test sheet settles, with no page or button after it.
 */
const ON_SHEETS: PaymentKey[] = [
  'applepay_p24',
  'przelewy24',
  'p24_paypo',
  'p24_blik',
  'adyen',
  'applepay_adyen',
  'googlepay_adyen',
  'blik_adyen',
  'cards_adyen',
  'test_adyen',
  'tpay_all',
  'tpay_applepay',
  'tpay_blik',
  'tpay_cards',
  'tpay_googlepay',
  'tpay_transfer',
  'tpay_paypo',
  'tpay_raty',
];

// 18 methods on sheets and 4 with a way of their own, each with three decisions, make 66 cases.
describe.each<[PaymentKey, keyof typeof shopper]>([
  ...ON_SHEETS.map((key): [PaymentKey, 'sheet'] => [key, 'sheet']),
  ['paypal', 'page'],
  ['cards', 'pageWithFinish'],
  ['applepay_old', 'sheetThenPage'],
  ['p24_cards', 'cardWith3DS'],
])('%s', (key, way) => {
  // Each row holds the shopper's decision, the outcome that the app reports and the payment state
  // that the server keeps.
  test.each<[Decision, Outcome, string]>([
    ['approve', 'success', 'paid'],
    ['decline', 'failed', 'failed'],
    // This one's module does not tell a dismissed sheet from a failure.
    ['cancel', key === 'applepay_old' ? 'failed' : 'cancel', 'awaiting'],
  ])('%s is reported once, and leaves the order as it should', async (decision, usual, payment) => {
    // Tpay reports a transaction as created, and never how it ends.
    const outcome = key.startsWith('tpay') && decision === 'decline' ? 'success' : usual;
    const { reports } = await begin(key);
    await shopper[way](decision);
    await waitFor(() => expect(reports).not.toEqual([]));

    // The server's state is checked apart from the report, as the two may differ: a declined Tpay
    // payment is 'failed' here although the app has reported a success.
    expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment }]);
    // Comparing the whole list also proves that there was a single report. The values are left
    // out, since they differ by provider.
    expect(reports.map(([reported]) => reported)).toEqual([outcome]);
    // Neither a sheet nor a web view may be left open once the outcome is known.
    expect(openTestSheets).toEqual([]);
    expect(openRoutes().flat()).not.toContain('webview_modal');
  });
});

test('cash on delivery succeeds at once, and the test method as the developer chooses', async () => {
  // Read without a wait, so cash on delivery has to report before the starter returns.
  expect((await begin('cod')).reports).toEqual([['success', 'cod']]);
  const { reports } = await begin('test');
  await pressInModal('FAILED');
  await waitFor(() => expect(reports).toEqual([['failed', 'SYMULOWANY WYNIK FAILED']]));
});

test.each<PaymentKey>(['cod', 'paypal', 'cards', 'przelewy24', 'p24_cards'])(
  '%s fails without a pay address',
  async (key) => {
    // There is no payUrl here, and each of these methods has to notice that before it shows
    // anything.
    const order_data = { id: 1, summary: 1, total: 1, total_with_prepaid: 1, currency: 'PLN' };
    expect((await begin(key, { order_data })).reports).toEqual([['failed', 'Invalid payment data']]);
  },
);

test('a pay page on a foreign host fails, as the web view would never show it', async () => {
  const order_data = {
    id: 1,
    summary: 1,
    total: 1,
    total_with_prepaid: 1,
    currency: 'PLN',
    payUrl: 'https://other.example/pay',
  };
  expect((await begin('paypal', { order_data })).reports).toEqual([['failed', undefined]]);
});

test('closing a pay page that has just succeeded is no cancellation', async () => {
  const { reports } = await begin('paypal');
  await decideOnPage('approve');
  // Closes the page through the debug handle without waiting for the report. A cancellation that
  // came after the success would be dropped, as an attempt keeps its first report only.
  await act(async () => (getGlobalMe('wvs') as { close(): void }).close());
  await waitFor(() => expect(reports).toEqual([['success', undefined]]));
});

test('a second payment’s page opens in sight, and the one whose page lay covered may have been paid', async () => {
  const first = await begin('paypal');
  act(() => void NavigationService.openModal('cart'));
  const second = await begin('paypal');
  // One web view is left, above the cart. The first payment's page, which lay under the cart, is
  // gone.
  expect(openRoutes()).toEqual([['home'], ['cart'], ['webview_modal']]);
  // The first page was closed by the app and not by the shopper, who may have paid on it already,
  // so this is neither a cancellation nor a failure.
  expect(first.reports).toEqual([['success', 'in_progress']]);

  await decideOnPage('approve');
  await waitFor(() => expect(second.reports).toEqual([['success', undefined]]));
});

test('a forced read of the registry leaves a running payment alone', async () => {
  const { reports } = await begin('cards_adyen');
  // The attempt holds its own handlers, so reading the registry anew must not cut off the sheet
  // that is already open.
  Payments.getMethods('PL', true);
  await decideOnSheet('approve');
  await waitFor(() => expect(reports).toEqual([['success', 'Authorised']]));
});

describe('Przelewy24', () => {
  test.each<[PaymentKey, string, object]>([
    ['przelewy24', 'PLN', { merchantId: 10001, method: undefined, channel: undefined }],
    ['p24_blik', 'PLN', { merchantId: 10001, method: 154, channel: undefined }],
    ['p24_paypo', 'EUR', { merchantId: 10002, method: 227, channel: 1 }],
  ])('%s in %s picks its merchant, method and channel', async (key, currency, expected) => {
    await begin(key, { currency });
    await decideOnSheet('approve');
    // These three are taken out for an exact comparison, where undefined means that the field was
    // not set. The rest is only matched in part.
    const { merchantId, method, channel, ...rest } = (
      await sandbox.waitForRequest('/przelewy24/transactions')
    ).params;
    expect({ merchantId, method, channel }).toEqual(expected);
    expect(rest).toMatchObject({
      amount: 129_999,
      client: 'Jan Testowy',
      address: 'Testowa 1',
      timeLimit: 15,
    });
  });

  test('a currency without a merchant fails', async () => {
    const { reports } = await begin('przelewy24', { currency: 'CHF' });
    // The text has to name the currency, so that the log tells which merchant is lacking.
    await waitFor(() => expect(reports).toEqual([['failed', expect.stringContaining('CHF')]]));
  });

  test('a card is sent to the provider alone, and a refusal leaves the outcome to the status screen', async () => {
    const { order, reports } = await begin('p24_cards');
    expect(await payByCard(testCards.declined)).toEqual({ paid: false, info: 'payments.card.info_failed' });
    expect(await payByCard(testCards.approved)).toEqual({ paid: true, info: 'payments.card.info_success' });
    // Index 1 is the approved card, as the declined one was posted first. The date joins month
    // '07' and year '2031' into '072031'.
    expect((await sandbox.requests('/przelewy24/api/v1/card/pay'))[1]?.params).toEqual({
      transactionToken: order.session,
      cardNumber: testCards.approved,
      cardDate: '072031',
      cvv: '737',
      clientName: 'Jan Testowy',
    });
    // Neither the refusal nor the accepted card ends the attempt. Only finishing the form does,
    // and then with 'in_progress', not with a final success.
    expect(reports).toEqual([]);
    cardForm().onFinish?.(true);
    expect(reports).toEqual([['success', 'in_progress']]);

    // Gathers what developers can read, the log buffer and the providers' debug globals, into one
    // string to search for card digits and keys. Globals with other names add just false.
    const forDevelopers = JSON.stringify([
      all_logs,
      Object.keys(debugRegistry).map((name) => /^(p24|adyen|tpay)/.test(name) && getGlobalMe(name)),
    ]);
    expect(forDevelopers).not.toMatch(/4242|sandbox-(card-key|crc|secret)|sandboxkey/);
  });

  // A step without a fault is a declined card, which the server answers properly. The other steps
  // use the approved card and break the answer.
  const refusal = undefined;
  const lost = { drop: true, takesEffect: true };

  // One charge without a clear answer marks the order as possibly paid, whether a refusal comes
  // before or after it. A refusal alone does not.
  test.each<[string, (Fault | undefined)[], boolean]>([
    ['a refusal', [refusal], false],
    ['a refusal after a card that got no answer', [lost, refusal], true],
    ['a card that got no answer after a refusal', [refusal, lost], true],
    ['a server that breaks down', [{ status: 500, body: { error: 'Internal error' } }], true],
  ])('whether an order may have cost money after %s', async (_, faults, mayHaveCost) => {
    const { order } = await begin('p24_cards');
    // The session stands in for the order's lines, so that the search below is made with the same
    // lines as the note.
    const lines = [String(order.session)];
    await recentOrders.note({ lines, id: order.id, state: 'unconfirmed', at: Date.now() });
    for (const fault of faults) {
      // Limited to one request, so that each fault meets its own card and the next step starts
      // afresh.
      if (fault) await sandbox.fault('/przelewy24/api/v1/card/pay', { ...fault, times: 1 });
      await payByCard(fault ? testCards.approved : testCards.declined);
    }
    expect(await recentOrders.findCostly(lines, Date.now())).toHaveLength(mayHaveCost ? 1 : 0);
  });

  test('leaving the form after a charge that got no answer is no cancellation', async () => {
    const { reports } = await begin('p24_cards');
    await sandbox.fault('/przelewy24/api/v1/card/pay', { drop: true });
    // The lost answer comes back as a result with an error, not as a rejection, so the form stays
    // usable and can still be left.
    expect(await payByCard(testCards.approved)).toHaveProperty('error');
    cardForm().onCancel?.();
    expect(reports).toEqual([['success', 'in_progress']]);
  });

  test('a second card’s bank page closes the first one’s form, and not its own', async () => {
    const first = await begin('p24_cards');
    // Left unawaited, because nobody ever decides on this first bank page.
    void payByCard(testCards.needs3DS);
    await screen.findByTestId('web-view');
    act(() => void NavigationService.openModal('cart'));
    const second = await begin('p24_cards');
    void payByCard(testCards.needs3DS);
    await waitFor(() => expect(first.reports).toEqual([['success', 'in_progress']]));
    // The second payment keeps both its form and its bank page above the cart, while the first
    // one's form has been closed.
    expect(openRoutes()).toEqual([['home'], ['cart'], ['internal_payment'], ['webview_modal']]);

    await decideOnPage('approve');
    await waitFor(() => expect(second.reports).toEqual([['success', 'in_progress']]));
  });

  test.each([{ body: {} }, { status: 500 }])(
    'without a transaction token no card data is posted: %j',
    async (fault) => {
      const { reports } = await begin('p24_cards');
      // Set after the form has opened and still in time, as the token is fetched only when a card
      // is submitted.
      await sandbox.fault('/p24/pay', fault);
      expect(await payByCard(testCards.approved)).toMatchObject({ paid: false });
      expect(reports).toEqual([['failed', expect.any(String)]]);
      expect(await sandbox.requests('/przelewy24/api/v1/card/pay')).toEqual([]);
    },
  );
});

describe('Adyen', () => {
  test('a wallet pays through the shop, with its own header and the shop’s key', async () => {
    const { order, reports } = await begin('googlepay_adyen');
    await decideOnSheet('approve');
    await waitFor(() => expect(reports).toEqual([['success', 'Authorised']]));
    const requests = await sandbox.requests('adyen:post:id');
    // The list of methods comes first and the payment second. A wallet that is authorised at once
    // needs no request for details.
    expect(requests.map(({ id }) => id)).toEqual(['paymentMethods', 'payments']);
    expect(requests[1]).toMatchObject({
      headers: { 'x-standalone-googlepay': 'true', 'x-api-key': 'sandbox-apikey' },
      params: {
        reference: String(order.id),
        amount: { value: 129_999, currency: 'PLN' },
        channel: 'Android',
        shopperLocale: 'en-US',
      },
    });
  });

  // Only the 422 is a clear refusal, so only it fails. After a 502, a page of HTML or a dropped
  // connection the money may be gone, and the result stays open. 'Pending' is an answer and counts
  // as a success.
  test.each([
    [{ body: { resultCode: 'Pending' } }, 'success', 'Pending'],
    [{ status: 422 }, 'failed', "Network Error 422: 'Unknown error'"],
    [{ status: 502 }, 'success', 'in_progress'],
    [{ malformed: 'html' as const }, 'success', 'in_progress'],
    [{ drop: true }, 'success', 'in_progress'],
  ])('the answer %j is reported as %s', async (fault, outcome, value) => {
    const { reports } = await begin('blik_adyen');
    // The list of methods comes through the same endpoint, so the fault has to wait until the
    // sheet is up, or it would hit that request instead of the payment.
    await waitFor(() => expect(openTestSheets).toHaveLength(1));
    await sandbox.fault('adyen:post:id', fault);
    await decideOnSheet('approve');
    await waitFor(() => expect(reports).toEqual([[outcome, value]]));
  });

  test('details that are turned down after the bank’s page are no refusal of the payment', async () => {
    const { reports } = await begin('cards_adyen');
    await waitFor(() => expect(openTestSheets).toHaveLength(1));
    await sandbox.fault('adyen:post:id', { status: 401 });
    const details = { details: { redirectResult: 'approve' } };
    // Calls the host's handler directly, with an empty component, to reach the details step
    // without a payment before it. A refusal clears the doubt only for the payment request itself.
    await act(async () => adyenHost.current()?.onAdditionalDetails(details, { handle() {}, hide() {} }));
    expect(reports).toEqual([['success', 'in_progress']]);
  });

  test('a sheet closed while its payment is on the way is no cancellation', async () => {
    const { reports } = await begin('blik_adyen');
    await waitFor(() => expect(openTestSheets).toHaveLength(1));
    await sandbox.hold('adyen:post:id');
    await decideOnSheet('approve');
    // The payment request is still held at this point, so the attempt is in doubt and the
    // cancellation turns into 'in_progress'.
    act(() => adyenHost.current()?.onError({ message: 'Closed', errorCode: ADYEN_CANCELED }));
    // The late answer finds the attempt over and must add no second report.
    await sandbox.release('adyen:post:id');
    expect(reports).toEqual([['success', 'in_progress']]);
  });

  // A cancellation by the shopper is taken at its word even while the bank has the payment. Any
  // other error there leaves the payment in doubt.
  test.each([
    ['unknown', 'success', 'in_progress'],
    [ADYEN_CANCELED, 'cancel', 'Closed'],
  ])('a sheet closed by "%s" while the bank has the payment ends in %s', async (errorCode, ...report) => {
    const { reports } = await begin('cards_adyen');
    await waitFor(() => expect(openTestSheets).toHaveLength(1));
    const atBank = jest.fn();
    const card = { paymentMethod: { type: 'scheme', decision: 'approve' } };
    await act(async () => adyenHost.current()?.onSubmit(card, { handle: atBank, hide() {} }));
    // The SDK being given an action shows that the payment is now with the bank, which is the
    // state the error has to meet.
    await waitFor(() => expect(atBank).toHaveBeenCalled());
    act(() => adyenHost.current()?.onError({ message: 'Closed', errorCode }));
    expect(reports).toEqual([report]);
  });

  test('a checkout that the SDK cannot start fails', async () => {
    const silenced = jest.spyOn(console, 'error').mockImplementation();
    // Set before the start, unlike the faults above, because here the list of methods is the
    // request to spoil.
    await sandbox.fault('adyen:post:id', { body: { paymentMethods: [] } });
    const { reports } = await begin('blik_adyen');
    await waitFor(() =>
      expect(reports).toEqual([['failed', expect.stringContaining('Unknown payment method')]]),
    );
    silenced.mockRestore();
  });
});

describe('Tpay', () => {
  // Only a completed payment passes on its transaction id as a success; a created one is still
  // open. A result type that the app does not handle fails, and so does a server error.
  test.each([
    [{ body: { type: 'paymentCreated', transactionId: 'T1' } }, 'success', 'in_progress'],
    [{ body: { type: 'paymentCompleted', transactionId: 'T1' } }, 'success', 'T1'],
    [{ body: { type: 'paymentCancelled', transactionId: 'T1' } }, 'cancel', 'T1'],
    [{ body: { type: 'tokenizationCompleted' } }, 'failed', 'Unhandled Tpay result'],
    [{ status: 500 }, 'failed', 'Error: The test provider answered 500'],
  ])('the result %j is reported as %s', async (fault, outcome, value) => {
    await sandbox.fault('/tpay/transactions', fault);
    const { reports } = await begin('tpay_blik');
    await decideOnSheet('approve');
    await waitFor(() => expect(reports).toEqual([[outcome, value]]));
  });

  test('PayPo sends the payer’s address', async () => {
    // With an empty title the description is made from the order. The address is partial on
    // purpose: a missing street is sent as an empty text, a lone first name makes up the whole
    // name, and the country is filled in.
    await begin('tpay_paypo', { title: '', address: { city: 'Sopot', first_name: 'Ewa' } });
    await decideOnSheet('approve');
    expect((await sandbox.waitForRequest('/tpay/transactions')).params).toMatchObject({
      kinds: ['payPo'],
      description: 'Order 50001',
      payerContext: { payer: { name: 'Ewa', address: { address: '', city: 'Sopot', countryCode: 'PL' } } },
    });
  });
});
