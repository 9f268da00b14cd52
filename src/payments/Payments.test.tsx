/*
 * Runs the registry and single payment methods against a sandboxed server, with the native SDK
 * calls replaced where a test needs a certain answer. Asking a method about a new country or
 * currency starts its record's request, so the tests ask first, wait for the ready or error state,
 * and then check the answers. The registry's methods, the store and the cache of Tpay's channels
 * are shared state that can outlive a test. Hence the hooks clear what would change a later
 * result, and the tests with fake timers or another locale put these back at their end.
 */
import { checkoutOf, startCheckout } from '@test/payments';
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { config } from '@/config/config';
import { setLocale } from '@/i18n/language';
import { AdyenNativeModule } from '@/platform/adyen/adyen';
import { tpay } from '@/platform/tpay/tpay';
import { switchDevMode } from '@/runtime/devMode';
import { orderActions } from '@/store/order/actions';
import { getStore } from '@/store/store';
import { AdyenCheckoutWrapper } from './adyen/AdyenCheckoutWrapper';
import { PaymentAdyenCards } from './adyen/PaymentAdyen';
import { PaymentAdyenGooglePay } from './adyen/wallets';
import { PaymentPrepaidCard } from './offline/PaymentPrepaidCard';
import type { Payment } from './Payment';
import { Payments } from './Payments';
import { PaymentPayPal } from './pay-page/methods';
import { paymentsBus } from './paymentsBus';
import { PaymentP24PayPo } from './przelewy24/transfers';
import { fake_order_data } from './testCheckout';
import { PaymentTpayAll, PaymentTpayBlik, PaymentTpayTransfer } from './tpay/methods';
import { PaymentTpayBase } from './tpay/PaymentTpayBase';
import { prepareTpay } from './tpay/prepareTpay';

const sandbox = setUpSandbox();

beforeAll(() => apiInstance.init());
// Several tests count the requests for a record, so an answer kept from an earlier test must not
// stand in for one.
beforeEach(() => apiInstance.flushCache('paymentMethod'));
afterEach(() => jest.restoreAllMocks());

const keysOf = (methods: Payment[]) => methods.map(({ id }) => id);

/**
 * A new method remembers no code, so this first question starts the load. A failed load leaves
 * `isReady` false, and the wait then fails.
 */
async function loaded<Method extends Payment>(method: Method, code = 'PL') {
  method.isAvailable(code);
  await waitFor(() => expect(method.isReady()).toBe(true));
  return method;
}

/**
 * The first read builds the methods and the second asks each whether it is available, which starts
 * the loads. A method in error counts as settled, because it does not become ready. Comparing ids
 * makes a failed wait name the methods still pending.
 */
async function settled(country: string) {
  const methods = Payments.getAllMethods(country);
  Payments.getMethods(country);
  await waitFor(() =>
    expect(keysOf(methods.filter((method) => !method.isReady() && !method.error))).toEqual([]),
  );
  return methods;
}

describe('the registry', () => {
  test('keeps a set for each country, without the developers’ and the other system’s methods', async () => {
    const methods = await settled('PL');
    // One method for each key of the class table, offered or not.
    expect(methods).toHaveLength(29);
    // A read returns a new array, so the sameness shows in its elements and not in the list.
    expect(Payments.getAllMethods('PL')[0]).toBe(methods[0]);
    expect(Payments.getAllMethods('DE')[0]).not.toBe(methods[0]);
    // Asked again after settling, as a wallet is not offered until the device has answered.
    const offered = keysOf(Payments.getMethods('PL'));
    expect(offered).toHaveLength(18);
    expect(offered.filter((key) => /test|applepay/.test(key))).toEqual([]);
  });

  test('puts the server’s order before the table’s', async () => {
    await sandbox.seed('paymentMethods', { sort_order: ['tpay_blik', 'tpay_cards'] });
    await getStore().dispatch(orderActions.getPaymentMethods({}, true));
    const keys = keysOf(Payments.getAllMethods('PL')).filter((key) => /^tpay|android/.test(key));
    // The server's list gives tpay_blik position 0 and tpay_cards position 1. The other two are
    // not in it and keep the table's `ord`, which lies below 0 for test_android and between the
    // two for tpay_applepay.
    expect(keys.slice(0, 4)).toEqual(['test_android', 'tpay_blik', 'tpay_applepay', 'tpay_cards']);
  });

  test('names in the shopper’s language the methods that the server does not name', async () => {
    const methods = await settled('PL');
    // The name is worked out at every call, so the same methods answer in the new language without
    // a reload.
    const names = () =>
      methods.filter(({ id }) => /^(cod|tpay_(raty|transfer))$/.test(id)).map((method) => method.getName());
    expect(names()).toEqual(['Online bank transfer', 'Pekao instalments', 'Cash on delivery']);
    setLocale('pl');
    expect(names()).toEqual(['Przelew online', 'Raty Pekao', 'Cash on delivery']);
    setLocale('en');
  });
});

describe('a method', () => {
  test('is offered within the server’s bounds for the total of each question alone', async () => {
    const payPo = await loaded(new PaymentP24PayPo('p24_paypo'));
    // Both bounds are inclusive: 10 and 5000 pass, 9.99 and 5000.01 do not. A total of 0 counts as
    // no total, and the last question shows that no earlier total is remembered.
    const totals = [9.99, 10, 5000, 5000.01, 0, undefined];
    expect(totals.map((total) => payPo.isAvailable('PL', total))).toEqual([
      false,
      true,
      true,
      false,
      true,
      true,
    ]);
    // Seven questions about PL make one request, since only a changed code reloads the record.
    expect(await sandbox.requests('paymentMethod:get:id')).toMatchObject([
      { id: '227', params: { countryId: 'PL' } },
    ]);
  });

  test('limited to a currency is not limited by a country', async () => {
    const giftCard = new PaymentPrepaidCard();
    // EUR is refused as a currency, while DE is a country and so does not touch the currency rule.
    expect(['EUR', 'DE', 'PLN'].map((code) => giftCard.isAvailable(code))).toEqual([false, true, true]);
    // Each code differs from the one before it, so each loads the record, even the refused EUR:
    // `loadData` checks the entry without a code.
    await waitFor(async () => expect(await sandbox.requests('paymentMethod:get:id')).toHaveLength(3));
  });

  test('whose record failed to load cancels a checkout with the error, and loads again', async () => {
    // The fault serves one request, so the reload after the checkout succeeds.
    await sandbox.fault('paymentMethod:get:id', { status: 422, body: { error: 'Closed today' }, times: 1 });
    const payPal = new PaymentPayPal('paypal').prepare();
    const onError = jest.fn();
    payPal.onError(onError);
    await waitFor(() => expect(onError).toHaveBeenCalledWith('Closed today'));
    // The cancel is reported at once. The error is handed over as a value before the reset clears
    // it and starts the second load, which the next line waits for.
    expect(startCheckout(payPal, fake_order_data)).toEqual([['cancel', 'Closed today']]);
    await waitFor(() => expect(payPal.getPaymentId()).toBe(999));
  });

  test('draws a placeholder, without a request, until its record is loaded', async () => {
    const payPal = new PaymentPayPal('paypal');
    const Row = ({ title }: { title: string }) => <Text>{title}</Text>;
    // `render` asks `isAvailable` without a code, which starts no load. The placeholder's title
    // then replaces the one given here.
    renderWithStore(<View>{payPal.render({ Component: Row, props: { title: ({ name }) => name } })}</View>);
    expect(screen.getByText('...')).toBeTruthy();
    expect(await sandbox.requests('paymentMethod:get:id')).toEqual([]);
    // The loaded record reaches the row through its ready listener, which redraws it, hence `act`.
    await act(() => payPal.loadData());
    expect(screen.getByText('PayPal')).toBeTruthy();
  });

  test('of Adyen shows its host to a developer, and to nobody else', async () => {
    await switchDevMode(false);
    renderWithStore(<AdyenCheckoutWrapper />);
    // The mark reads developer mode when it is drawn and does not subscribe to it, so every count
    // renders anew. No record is needed, as this `render` skips the availability checks.
    const marks = () =>
      renderWithStore(<View>{new PaymentAdyenCards('cards_adyen').render()}</View>).queryAllByTestId(
        'adyen-host',
      );
    expect(marks()).toHaveLength(0);
    config.dev.dev_UUIDs.push('simulated-device');
    await switchDevMode(true);
    expect(marks()).toHaveLength(1);
    await switchDevMode(false);
  });

  test('without its SDK or a key is not offered', () => {
    const transfer = new PaymentTpayTransfer('tpay_transfer');
    // The baseline: nothing has been awaited, and a missing record does not stand in the way.
    expect(transfer.isAvailable('PL')).toBe(true);
    const withoutKey = jest.replaceProperty(transfer.config.config ?? {}, 'clientSecret', '');
    expect(transfer.isAvailable('PL')).toBe(false);
    // The key is put back first, so that the last refusal can come from the SDK alone.
    withoutKey.restore();
    jest.spyOn(tpay, 'isLinked').mockReturnValue(false);
    expect(transfer.isAvailable('PL')).toBe(false);
  });
});

describe('a wallet', () => {
  // Each row holds the device's answer, whether the wallet is then offered, and the error it
  // keeps. The answers are functions, so the rejection arises only when the wallet asks.
  test.each([
    [async () => true, true, null],
    [async () => false, false, 'Cannot make GooglePay payment'],
    [() => Promise.reject('No wallet'), false, 'No wallet'],
  ])('waits for the device’s answer, and announces it (%#)', async (answer, available, error) => {
    jest.spyOn(AdyenNativeModule, 'canMakePayments').mockImplementation(answer);
    const wallet = new PaymentAdyenGooglePay('googlepay_adyen');
    const [onReady, onChecked] = [jest.fn(), jest.fn()];
    // Subscribed before the question, so that the announcement cannot be missed.
    paymentsBus.once('native-check:done', onChecked);
    wallet.onReady(onReady);
    expect(wallet.isAvailable('PL')).toBe(false);
    expect(onReady).not.toHaveBeenCalled();

    // A refusal reaches the ready listeners too, with false, so whoever waits for the wallet can
    // go on.
    await waitFor(() => expect(onReady.mock.calls).toEqual([[available]]));
    expect(onChecked).toHaveBeenCalledWith({ id: 'googlepay_adyen', available });
    expect(wallet.error).toBe(error);
  });

  test('that is late with its answer keeps nobody waiting, and is offered once it comes', async () => {
    jest.useFakeTimers();
    // Holds the promise's resolver, so that the test decides when the device answers.
    let answer = (_canPay: boolean) => {};
    const promise = new Promise<boolean>((resolve) => {
      answer = resolve;
    });
    jest.spyOn(AdyenNativeModule, 'canMakePayments').mockReturnValue(promise);
    const wallet = new PaymentAdyenGooglePay('googlepay_adyen');
    // Asks from inside the listener, so the recorded results show what a screen would learn at
    // that moment.
    const onReady = jest.fn(() => wallet.isAvailable());
    wallet.onReady(onReady);
    wallet.isAvailable('PL');
    await jest.advanceTimersByTimeAsync(5000);
    expect(onReady.mock.results).toEqual([{ type: 'return', value: false }]);

    answer(true);
    // Moves the clock by nothing, but lets the promise's callbacks run.
    await jest.advanceTimersByTimeAsync(0);
    expect(onReady).toHaveLastReturnedWith(true);
    // Restoring the mocks does not bring back the real timers.
    jest.useRealTimers();
  });

  test('whose question fails at the checkout reports a failure', async () => {
    const wallet = await loaded(new PaymentAdyenGooglePay('googlepay_adyen'));
    // Replaced only after the wallet is ready, so the checkout passes the availability check and
    // the rejection comes from its own question. That makes it a failure and not a cancel.
    jest.spyOn(AdyenNativeModule, 'canMakePayments').mockRejectedValue('No wallet');
    const reports = startCheckout(wallet, checkoutOf(fake_order_data.order_data));
    await waitFor(() => expect(reports).toEqual([['failed', 'No wallet']]));
  });
});

describe('Tpay’s channels', () => {
  beforeEach(() => {
    // The cache is static, so it is common to the Tpay methods and lasts from test to test.
    PaymentTpayBase.channelsCache = null;
  });

  test('are fetched once, at the first question with a total, and then limit the amounts', async () => {
    // The real function is taken before the spy replaces it. The replacement passes the question
    // on only once `configure` has been called, which makes the test depend on that order.
    const [configure, askSdk] = [jest.spyOn(tpay, 'configure'), tpay.getAvailablePaymentChannels];
    jest
      .spyOn(tpay, 'getAvailablePaymentChannels')
      .mockImplementation(async () =>
        configure.mock.calls.length > 0 ? askSdk() : { message: 'Too early' },
      );
    const blik = await loaded(new PaymentTpayBlik('tpay_blik'));
    const onReady = jest.fn();
    // `onReady` would report the loaded method at once and spoil the count below.
    blik.addListener('ready', onReady);
    // Without a total no channels are needed. The first 500 starts the fetch, and the second finds
    // it under way and starts no other.
    expect([undefined, 500, 500].map((total) => blik.isAvailable('PL', total))).toEqual([true, false, false]);
    await waitFor(() => expect(onReady).toHaveBeenCalledTimes(1));
    // The upper limit is inclusive: 50,000 passes and 50,000.01 does not.
    expect([500, 50_000, 50_000.01].map((total) => blik.isAvailable('PL', total))).toEqual([
      true,
      true,
      false,
    ]);
    expect(await sandbox.requests('/tpay/channels')).toHaveLength(1);
  });

  test('that cannot be fetched leave only the methods that need none', async () => {
    await sandbox.fault('/tpay/channels', { status: 500 });
    // Resolves even though the request fails.
    await PaymentTpayBase.prefetchTpayChannels();
    const methods = [
      await loaded(new PaymentTpayBlik('tpay_blik')),
      new PaymentTpayTransfer('tpay_transfer'),
      new PaymentTpayAll('tpay_all'),
    ];
    expect(keysOf(methods.filter((method) => method.isAvailable('PL', 500)))).toEqual([
      'tpay_transfer',
      'tpay_all',
    ]);
  });

  test('that are late hold the checkout up for a few seconds only', async () => {
    jest.useFakeTimers();
    let answer = (_answer: { channels: [] }) => {};
    const promise = new Promise<{ channels: [] }>((resolve) => {
      answer = resolve;
    });
    jest.spyOn(tpay, 'getAvailablePaymentChannels').mockReturnValue(promise);
    const onPrepared = jest.fn();
    void prepareTpay('PL').then(onPrepared);
    await jest.advanceTimersByTimeAsync(5000);
    // The channels are still pending here, so the preparation has stopped waiting for them.
    expect(onPrepared).toHaveBeenCalled();

    answer({ channels: [] });
    await jest.advanceTimersByTimeAsync(0);
    // A late answer is still kept for later questions.
    expect(PaymentTpayBase.channelsCache).toEqual([]);
    jest.useRealTimers();
  });
});
