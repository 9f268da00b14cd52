/*
 * Drives the checkout model without rendering a screen. Each test starts from a new store with one
 * cap in the sandbox's cart, and opens a checkout over a mocked host. It then acts through the
 * checkout's methods and checks the order's state, the host's calls or the requests that the
 * sandbox recorded. Login and remembered preferences are dispatched before the checkout opens,
 * because loading reads them then. Work runs in the background, so a test awaits `untilIdle`
 * before it reads a total.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleCards } from '@sandbox/checkout/prepaidCards';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { constants } from '@/config/constants';
import { setConfigs } from '@/config/overlay';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { PaymentTpayBase } from '@/payments/tpay/PaymentTpayBase';
import { clearCartData } from '@/screens/checkout/payment-status/clearCartData';
import { cartActions } from '@/store/cart/actions';
import type { AppStore } from '@/store/createAppStore';
import { preferencesActions } from '@/store/main/preferencesActions';
import { userActions } from '@/store/user/actions';
import { wkuActions } from '@/store/wku/actions';
import { createCheckout } from './createCheckout';
import { readParams } from './inputs';
import { getDataForOrderCreate } from './requests';
import { settled } from './rules';

const sandbox = setUpSandbox();
const [cap, coat] = [sampleProduct('cheap'), sampleProduct('coat', 'M')];
const [COURIER, LOCKER] = [1, 11];
const { saveOrderPreference } = preferencesActions;

let store: AppStore;
/**
 * Starts as a no-op, so that `afterEach` can call it even when no checkout was opened.
 */
let close = () => {};

beforeEach(async () => {
  await apiInstance.init();
  // Without this, an answer cached in one test could serve the next, and its request would not
  // reach the sandbox.
  apiInstance.flushCache('*');
  await LocalStorage.removeItem('recent_orders');
  store = createTestStore({ user: { country_id: 'PL' } });
  await sandbox.seed('inCart', cap.variantId);
});

afterEach(() => {
  // Ends only the checkout opened last. A test that opens two has to keep the first one's closer
  // itself.
  close();
  setConfigs({});
});

const logIn = (who: 'member' | 'customer') =>
  store.dispatch(userActions.logIn(sampleAccounts[who].email, sampleAccounts[who].password));

/**
 * Without `params` there are no handed-over lines, so the checkout loads them from the sandbox's
 * cart.
 */
async function open(params?: Parameters<typeof readParams>[0]) {
  const host = {
    isInFront: () => true,
    commitGuestForm: jest.fn(),
    showInvalidInfo: jest.fn(),
    openStatus: jest.fn(),
    backToCart: jest.fn(),
  };
  const checkout = createCheckout(store, readParams(params), host);
  // Set before the wait, so that a checkout whose loading fails the test is still closed.
  close = checkout.open();
  await checkout.untilIdle();
  // `total` and `state` are functions because a change puts a new order in the session. An order
  // kept from before would show old values.
  const total = () => checkout.getOrder().getOrderInfo().totalPrice;
  return { checkout, host, total, state: () => checkout.getOrder().state };
}

async function openForCod() {
  store.dispatch(saveOrderPreference('payment_method_id', 'cod'));
  store.dispatch(saveOrderPreference('delivery_method_id', COURIER));
  store.dispatch(saveOrderPreference('account_number', 'PL123'));
  await logIn('member');
  const opened = await open();
  // Being idle is not enough here: the remembered method is chosen only once it can pay, which may
  // come after the loading.
  await waitFor(() => expect(opened.checkout.getOrder().isCod()).toBe(true));
  return opened;
}

/** Tpay's channels come once all else has loaded. BLIK was the last order's method. */
async function openBeforeBlik() {
  store.dispatch(saveOrderPreference('payment_method_id', 'tpay_blik'));
  store.dispatch(saveOrderPreference('delivery_method_id', COURIER));
  await logIn('member');
  // With no channels cached, BLIK cannot pay while the checkout loads. The channel is put in
  // afterwards without telling the checkout, so the test decides what makes it notice.
  PaymentTpayBase.channelsCache = [];
  const opened = await open();
  PaymentTpayBase.channelsCache = [{ id: constants.TPAY_CHANNELS.BLIK.id }];
  return opened;
}

/**
 * The parameters of the order requests that reached the sandbox. An empty list proves that a press
 * sent nothing.
 */
const sentOrders = async () => (await sandbox.requests('order:post')).map(({ params }) => params);

test('cash on delivery is not offered with a delivery whose price for it is unknown', async () => {
  const order = (await openForCod()).checkout.getOrder();
  const { quote } = order.state;
  // The courier here has a plain price of 9 and none for cash on delivery. The rules then keep the
  // method and drop the delivery, not the other way round.
  const unpriced = settled(
    order.with({ quote: quote && { ...quote, deliveryTypes: [{ id: COURIER, name: '', price: 9 }] } }),
  );
  expect(unpriced.state).toMatchObject({ payment_method_id: 'cod', delivery_method_id: null });
});

test('remembered choices are priced, and go with the logout', async () => {
  const { total } = await openForCod();
  // 24.99 is the courier with the cash on delivery fee. A later test expects 14.99 once gift cards
  // pay, so the fee is 10.00.
  expect(total()).toBeCloseTo(cap.price + 24.99);

  await store.dispatch(userActions.logOut());
  expect(store.getState().main.preferences.order).toEqual({});
});

test('cash on delivery drops a locker, and gives way to the earlier method above its limit', async () => {
  await logIn('member');
  const { checkout, state } = await open();
  checkout.setDeliveryType(LOCKER);
  // Chosen before cash on delivery, so that there is an earlier method to return to.
  checkout.setPaymentMethod('paypal');
  checkout.switchPaymentType('cod');
  await checkout.untilIdle();
  expect(state()).toMatchObject({ payment_method_id: 'cod', delivery_method_id: null });

  // A hundred caps take the total above the limit for cash on delivery.
  checkout.lines.changeCount({ towar_id: cap.variantId }, 100);
  await checkout.untilIdle();
  await waitFor(() => expect(state().payment_method_id).toBe('paypal'));
});

test('a remembered method that comes late is chosen as soon as it can pay', async () => {
  const { checkout, state } = await openBeforeBlik();
  expect(state().payment_method_id).toBeNull();
  // Calls the listener that the checkout put on the pending method. Its empty change runs the
  // rules at once, so the next line needs no wait.
  checkout.getOrder().findPayment('tpay_blik')?.setReady();
  expect(state().payment_method_id).toBe('tpay_blik');
});

test('a remembered method that comes with the press is shown before it pays', async () => {
  const { checkout, host, state } = await openBeforeBlik();
  await checkout.placeOrder(jest.fn());
  // The press finds the method but does not pay with it: the payment card is shown once and no
  // order goes out.
  expect([host.showInvalidInfo.mock.calls, await sentOrders()]).toEqual([[['payment']], []]);
  expect(state().payment_method_id).toBe('tpay_blik');
});

test('a checkout that was open when an order took its goods out of the cart asks before ordering them', async () => {
  const { checkout: earlier } = await openForCod();
  // The next `open` overwrites `close`, so the first checkout's closer is kept here.
  const closeEarlier = close;
  const { checkout, host } = await open();
  await checkout.placeOrder(jest.fn());
  await waitFor(() => expect(host.openStatus).toHaveBeenCalled());
  // Takes the ordered goods out of the cart in the store that both checkouts share, while the
  // earlier one still lists them.
  expect(await store.dispatch(clearCartData(host.openStatus.mock.lastCall[0]))).toBe(true);

  // Without a dialog host the question counts as declined.
  const done = jest.fn();
  await earlier.placeOrder(done);
  closeEarlier();
  // Declining ends the press with no error text, hence `undefined`. The single order is the later
  // checkout's.
  expect([done.mock.calls, await sentOrders()]).toEqual([[[undefined]], [expect.anything()]]);
});

test('a press during a refresh orders nothing, and two presses after it order once', async () => {
  const { checkout, host, total } = await openForCod();
  // Keeps the new summary unanswered, so that the press falls in the middle of the refresh.
  await sandbox.hold('orderSummary:post');
  checkout.switchPromoCode('BIRTHDAY15');
  const done = jest.fn();
  const early = checkout.placeOrder(done);
  // The early press is awaited only after this, so the changed total arrives while it is still
  // under way.
  await sandbox.release('orderSummary:post');
  await early;
  expect([done.mock.calls, await sentOrders()]).toEqual([[['order.error.total_changed']], []]);

  // Both presses start before either has finished, and must still lead to one order.
  await Promise.all([checkout.placeOrder(jest.fn()), checkout.placeOrder(jest.fn())]);
  expect(await sentOrders()).toEqual([
    expect.objectContaining({ code: 'BIRTHDAY15', account_number: 'PL123' }),
  ]);
  await waitFor(() => expect(host.openStatus).toHaveBeenCalledTimes(1));
  expect(host.openStatus.mock.calls[0][0]).toMatchObject({
    status: 'success',
    msg: 'cod',
    order: { total: total() },
  });
});

test('an order whose answer is lost is not sent again, and frees the screen', async () => {
  const { checkout, state } = await openForCod();
  // The request arrives but its answer is lost. The fault works once, so a second attempt would
  // get through and show up as a second order.
  await sandbox.fault('order:post', { drop: true, times: 1 });
  const done = jest.fn();
  await checkout.placeOrder(done);

  expect(await sentOrders()).toHaveLength(1);
  expect(done).toHaveBeenCalledWith(expect.stringMatching(/\w/));
  expect(state().placing).toBe(false);
});

test('a gift wrap that the server would not price is never left out unasked', async () => {
  const { checkout, total } = await openForCod();
  // Only the first summary with the gift fails. The next one is answered, which lets the later
  // press go through.
  await sandbox.fault('orderSummary:post', { status: 500, times: 1 });
  store.dispatch(cartActions.setGift({ addr_to: 1, gift_note: 'For you' }));
  await checkout.untilIdle();
  const done = jest.fn();
  await checkout.placeOrder(done);
  expect([done.mock.calls, await sentOrders()]).toEqual([[['order.error.gift_not_added']], []]);
  // The address that asked for the wrap is gone, but the shopper's note is kept.
  expect(store.getState().cart.gift).toEqual({ gift_note: 'For you' });

  await checkout.untilIdle();
  await checkout.placeOrder(jest.fn());
  expect((await sentOrders())[0]).not.toHaveProperty('gift');
  // The amount due has to equal the total on the screen, so no unpriced wrap is charged.
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ due: total() }]);
});

test('an incomplete order is not sent, and its first incomplete card is shown', async () => {
  await logIn('member');
  const { checkout, host, state } = await open();
  await checkout.placeOrder(jest.fn());
  checkout.setDeliveryType(COURIER);
  await checkout.placeOrder(jest.fn());

  // Each press names one card. The first lacks both delivery and payment and shows shipping; the
  // second lacks only payment.
  expect(host.showInvalidInfo.mock.calls).toEqual([['shipping'], ['payment']]);
  expect(state().mark_invalid).toBe(true);
  expect(await sentOrders()).toEqual([]);
});

test('the welcome code applies by itself until it is turned off, and a dead remembered code is erased', async () => {
  // The server refuses this code, so loading replaces the remembered one with null.
  store.dispatch(saveOrderPreference('user_promocode', { code: 'EXPIRED' }));
  await logIn('customer');
  const { checkout, total, state } = await open();
  expect(total()).toBeCloseTo(cap.price * 0.9);
  // With one cap and no delivery chosen, the line's price after 10 percent off is also the total.
  expect(state().quote?.discounted_items).toMatchObject([{ discount: 10, price: total() }]);
  expect(store.getState().main.preferences.order.user_promocode).toBeNull();

  // Switching to the code already in use turns it off.
  checkout.switchPromoCode('WELCOME10');
  await checkout.untilIdle();
  expect([total(), state().quote?.discounted_items]).toEqual([cap.price, []]);
});

test('an order of gift cards alone goes by e-mail, without the welcome code or an invoice', async () => {
  setConfigs({ app: { wku: { enabled: true } } });
  await logIn('customer');
  store.dispatch(wkuActions.addToCart(500));
  store.dispatch(saveOrderPreference('fv_needed', true));
  store.dispatch(saveOrderPreference('fv_data', JSON.stringify({ company_name: 'Wilk' })));
  const wku_ids = store.getState().wku.cards_in_cart.map(({ wku_id }) => wku_id);
  // Empty lists still count as handed over, so the cap in the sandbox's cart is not loaded and the
  // order holds just the gift card.
  const { checkout, host, total } = await open({ products: [], counts: [], wku_ids });
  expect([
    total(),
    checkout.getOrder().getCurrentDelivery(),
    checkout.getOrder().getPromocodeString(),
  ]).toEqual([500, { id: 9 }, undefined]);
  expect(getDataForOrderCreate(checkout.getOrder()).invoice).toBeUndefined();

  // Removing the last card empties the order, and the screen is sent back once, however many
  // changes follow.
  store.dispatch(wkuActions.removeFromCartMulti(wku_ids));
  expect(host.backToCart).toHaveBeenCalledTimes(1);
});

test('gift cards that cover the total replace the method, until the total moves', async () => {
  await logIn('member');
  const { checkout, state } = await open();
  const { number, pin } = sampleCards.large;
  checkout.setPaymentMethod('paypal');
  await checkout.untilIdle();
  expect(await checkout.giftCards.checkAndSaveCard(number, '0000')).toMatch(/incorrect/);
  await checkout.giftCards.checkAndSaveCard(number, pin);
  // The typed number is trimmed before it is compared, so spaces do not let the same card in
  // twice.
  expect(await checkout.giftCards.checkAndSaveCard(` ${number} `, pin)).toBe('order.gift_card.already_used');
  // 1000 is more than the order costs, so it is cut to the cap's price.
  checkout.giftCards.saveAmount(number, 1000);
  expect(state()).toMatchObject({ payment_method_id: 'prepaid_card', prepaid_cards: [{ use: cap.price }] });

  // The courier's price moves the total. The card's amount falls back to 0 and the earlier method
  // returns.
  checkout.setDeliveryType(COURIER);
  await checkout.untilIdle();
  expect(state()).toMatchObject({ payment_method_id: 'paypal', prepaid_cards: [{ use: 0 }] });
  expect(store.getState().main.preferences.order.prepaid_card).toEqual({ number });
});

test('gift cards that cover an order for cash on delivery pay it, without the fee', async () => {
  const { checkout, state, total } = await openForCod();
  const { number, pin } = sampleCards.large;
  await checkout.giftCards.checkAndSaveCard(number, pin);
  checkout.giftCards.saveAmount(number, 1000);
  expect(total()).toBeCloseTo(cap.price + 14.99);
  // Of the 1000 asked for, the card pays the cap and 14.99, since the fee goes with the method it
  // replaces.
  expect(state()).toMatchObject({ payment_method_id: 'prepaid_card', prepaid_cards: [{ use: total() }] });

  checkout.giftCards.saveAmount(number, 0);
  expect(state().payment_method_id).toBe('cod');
  checkout.giftCards.saveAmount(number, 1000);
  await checkout.placeOrder(jest.fn());
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ method: 'prepaid_card', due: 0 }]);
});

test('each method’s record is asked for once', async () => {
  await logIn('member');
  await open();
  const asked = (await sandbox.requests('paymentMethod:get:id')).map(({ id }) => id);
  // A set drops repeats, so the two lists are equal only when no id was requested twice.
  expect(asked).toEqual([...new Set(asked)]);
});

test('an address abroad reloads the ordered lines, and only those, in its prices', async () => {
  await sandbox.seed('inCart', coat.variantId);
  // Counts without products: the whole cart is loaded, and only the coat is kept from it.
  const counts = [{ towar_id: coat.variantId, count: 1 }];
  const { checkout } = await open({ counts });

  checkout.saveGuestAddress({ country_id: 'DE' });
  await checkout.untilIdle();
  expect(checkout.getOrder().state.order_cart).toMatchObject([{ price: 1600, currency: 'EUR' }]);
  expect(checkout.getOrder().getOrderInfo()).toMatchObject({ totalPrice: 1600, currency: 'EUR' });
});

test('a cart that fails to load can be asked for again', async () => {
  // Without `times` the fault lasts until it is cleared, so it has to be cleared before the retry.
  await sandbox.fault('cart:get', { status: 500 });
  await logIn('member');
  const { checkout, state, total } = await open();
  expect(state().load_error).toBeTruthy();

  await sandbox.clearFaults();
  checkout.retryLoad();
  await checkout.untilIdle();
  expect([state().load_error, total()]).toEqual([null, cap.price]);
});

test('duties calculated as 0 end the duties step', async () => {
  const order_summary = {
    without_discounts: 85,
    summary: 85,
    currency: 'USD',
    duties: 0,
    show_calculate_duties_button: 1,
  };
  // The fault stays in place, so the recalculation is also answered with duties of 0. The step
  // must end on the calculation itself, not on an amount above 0.
  await sandbox.fault('orderSummary:post', { body: { order_summary } });
  const { checkout } = await open();
  checkout.setDeliveryType(COURIER);
  await checkout.untilIdle();
  expect(checkout.getOrder().needsDuties()).toBe(true);

  await checkout.calculateDuties();
  expect(checkout.getOrder().needsDuties()).toBe(false);
});
