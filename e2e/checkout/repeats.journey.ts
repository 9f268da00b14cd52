/*
 * Checks that the same goods are not ordered or paid twice unless the shopper agrees, by spoiling
 * or delaying chosen sandbox answers. beforeEach puts a cap in the cart and installs the clock; a
 * journey then starts the app, sends the form through order, decides on the payment sheet and may
 * answer a question about a repeat. The proof lies largely in the sandbox's records: the
 * order:post requests, and orderPayments, which has an entry per order and not per attempt. Faults
 * and holds last until they are cleared, released or used up, so their place among the steps
 * matters.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { button, fillIn, heading } from '../account/steps';
import { test } from '../support/journey';
import {
  agree,
  answerAboutRepeat,
  approvePayment,
  choose,
  decideOnSheet,
  expectFailure,
  fillGuestAddress,
  ORDER,
  outwaitPayment,
  placeOrder,
  shownTotal,
} from './orderSteps';

const [cap, boots] = [sampleProduct('cheap'), sampleProduct('sale')];
/**
 * As a fault body this replaces the real status answer, so an order looks unpaid to the app even
 * when the sandbox has recorded its payment.
 */
const UNPAID = { body: { order_status: { New: null }, is_paid: false } };
/**
 * The first order of a journey gets number 50001 and the next 50002, so the number in a question
 * tells which order it is about.
 */
const UNCONFIRMED = /order #50001 .* not confirmed yet/;

const paid = (page: Page) => heading(page, 'Payment was successful');
const thanks = (page: Page) => page.getByText(/We will email you as soon as the courier/);
const googlePay = (page: Page) => button(page, /Google Pay/);
/**
 * With 200 seen and 300 due, the text must read "has changed from 200 zł to 300 zł".
 */
const newTotal = (page: Page, seen: number, due: number) =>
  page.getByText(new RegExp(`has changed from ${seen} zł to ${due} zł`));

async function order(page: Page, method = 'Google Pay') {
  await choose(page, /^Courier/);
  await choose(page, method);
  await agree(page);
  await placeOrder(page);
}

// The clock has to be in place before a journey starts the app, or the waiting time on the status
// screen could not be moved later.
test.beforeEach(async ({ page, sandbox }) => {
  await sandbox.seed('inCart', cap.variantId);
  await page.clock.install();
});

test('an approved payment that the store is slow to confirm is not taken again', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.fault('orderStatus:get:id', UNPAID);
  await app.start({ link: ORDER, loggedIn: true });
  await order(page);
  await approvePayment(page);
  await expectFailure(page);
  // The payment may have gone through, so the failure screen must not offer to take it again.
  await expect(googlePay(page)).toBeHidden();

  // One line of the new order is enough.
  await sandbox.seed('inCart', boots.variantId);
  await app.restart();
  await app.open(ORDER);
  await order(page);
  // A ratio of 1 asks for the whole text to be on screen, not just a part of it.
  await expect(page.getByText(UNCONFIRMED)).toBeInViewport({ ratio: 1 });
  await capture('second-order');
  await answerAboutRepeat(page, UNCONFIRMED, 'Cancel');
  await expect(button(page, 'Order with mandatory payment')).toBeEnabled();
  expect(await sandbox.requests('order:post')).toHaveLength(1);
  // The endpoint is used for more than payments, so the requests are narrowed by id. A single one
  // shows that the second order did not reach the payment step.
  expect((await sandbox.requests('adyen:post:id')).filter(({ id }) => id === 'payments')).toHaveLength(1);
});

test('a payment whose answer was lost is neither offered again nor repeated unasked', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.fault('orderStatus:get:id', UNPAID);
  await app.start({ link: ORDER, loggedIn: true });
  await order(page);
  await expect(page.getByRole('alertdialog', { name: /Test payment/ })).toBeVisible();
  // takesEffect lets the sandbox carry out the payment although its answer is dropped. The fault
  // is set only when the sheet is open, so that the steps leading up to it still get their
  // answers.
  await sandbox.fault('adyen:post:id', { drop: true, takesEffect: true });
  await approvePayment(page);
  await expectFailure(page);
  await expect(googlePay(page)).toBeHidden();
  await button(page, 'Close').click();

  await app.open(ORDER);
  await order(page);
  await answerAboutRepeat(page, UNCONFIRMED, 'Cancel');
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'paid' }]);
});

test('goods that a paid order leaves in the cart are not ordered again unasked, and leave it in the end', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.fault('cart:delete', { status: 503 });
  await app.start({ link: ORDER, loggedIn: true });
  await order(page);
  await approvePayment(page);
  await expect(paid(page)).toBeVisible();
  // This first removal fails with 503 and leaves the cap in the cart, which is what makes the next
  // checkout a repeat.
  await sandbox.waitForRequest('cart:delete');
  await button(page, 'Close').click();
  await expect(paid(page)).toHaveCount(0);
  // Once its screen is closed, the order takes nothing more out of the cart.
  await page.clock.fastForward(10_000);

  await app.open(ORDER);
  await order(page);
  await answerAboutRepeat(page, /already paid for order #50001/, 'Place a new order');
  await approvePayment(page);
  await expect(paid(page)).toBeVisible();
  await sandbox.waitForRequest('cart:delete', 2);
  // An exact count of two means one try from each order. Had the closed first order kept trying
  // during the ten seconds, there would be more.
  expect(await sandbox.requests('cart:delete')).toHaveLength(2);
  await sandbox.clearFaults();
  // The shop accepts removals again, and the jump brings on the second order's next try. That
  // third request is the one that empties the cart.
  await page.clock.fastForward(10_000);
  await sandbox.waitForRequest('cart:delete', 3);
  await button(page, 'Close').click();
  await app.open('ostrel://navigate/cart');
  await expect(page.getByText('Shopping bag is empty')).toBeVisible();
});

test('a quick purchase is asked about only while it is unconfirmed, though its screen be closed', async ({
  app,
  page,
  sandbox,
}) => {
  // With the status held back, the screen is sure to be closed before the first order is
  // confirmed.
  await sandbox.hold('orderStatus:get:id');
  await app.start({ link: `ostrel://open/product/${sampleProduct('bag').groupId}`, loggedIn: true });
  await googlePay(page).click();
  await approvePayment(page);
  await expect(heading(page, 'Payment processing')).toBeVisible();
  await button(page, 'Close').click();
  await sandbox.release('orderStatus:get:id');
  await sandbox.waitForRequest('orderStatusHistory:get:id');

  // The first purchase has been confirmed by now, so the second goes through without a question.
  // From here on the status stays unpaid, which leaves order 50002 in doubt and makes the third
  // purchase ask.
  await sandbox.fault('orderStatus:get:id', UNPAID);
  await googlePay(page).click();
  await approvePayment(page);
  await expect(heading(page, 'Payment processing')).toBeVisible();
  await button(page, 'Close').click();

  await googlePay(page).click();
  await answerAboutRepeat(page, /order #50002 .* not confirmed yet/, 'Place a new order');
  await decideOnSheet(page, 'Cancel');
  // All three purchases became orders, the last one too, although its payment was cancelled.
  expect(await sandbox.seed('orderPayments')).toHaveLength(3);
});

test('while an order is under way, neither another checkout nor quick pay sends anything', async ({
  app,
  page,
  sandbox,
}) => {
  // The first order stays under way until the release near the end, so both other attempts meet it
  // unfinished.
  await sandbox.hold('order:post');
  await app.start({ link: 'ostrel://navigate/cart', loggedIn: true });
  await button(page, 'Proceed to checkout').click();
  await order(page);
  await sandbox.waitForRequest('order:post');
  await button(page, 'Back').click();
  await button(page, 'Proceed to checkout').click();
  await order(page);
  await expect(page.getByRole('alert')).toContainText('still being placed');

  // Quick pay asks for its delivery first, and must not wait out the other order there.
  await sandbox.hold('defaultDeliveryType:get');
  await button(page, 'Back').click();
  await button(page, 'Close').click();
  await app.open(`ostrel://open/product/${sampleProduct('bag').groupId}`);
  await googlePay(page).click();
  // The notice has a single button, which the click relies on: Playwright refuses to click when a
  // locator matches several elements.
  await page
    .getByRole('alertdialog', { name: /still being placed/ })
    .getByRole('button')
    .click();

  await sandbox.release('order:post');
  // The sheet that opens after the release belongs to the first order. The one paid entry below
  // shows that the other attempts left no order behind.
  await approvePayment(page);
  await expect(paid(page)).toBeVisible();
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'paid' }]);
});

test('a checkout opened while an order was being placed does not order the same goods unasked', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.hold('order:post');
  await app.start({ link: 'ostrel://navigate/cart', loggedIn: true });
  await button(page, 'Proceed to checkout').click();
  // The payment on delivery is chosen before the account number can be filled in. order chooses it
  // again, which leaves the radio button checked.
  await choose(page, 'Payment upon delivery');
  await fillIn(page, { 'Enter account number': 'PL6110901014' });
  await order(page, 'Payment upon delivery');
  await sandbox.waitForRequest('order:post');
  await button(page, 'Back').click();
  await button(page, 'Proceed to checkout').click();
  await choose(page, 'Online payment');
  await order(page, 'BLIK');
  await expect(page.getByRole('alert')).toContainText('still being placed');

  await sandbox.release('order:post');
  await expect(thanks(page)).toBeVisible();
  await sandbox.waitForRequest('cart:delete');
  await page.keyboard.press('Escape');
  await expect(thanks(page)).toBeHidden();
  // The second checkout is still filled in beneath the closed message, so it only has to be sent
  // again. The first order is now complete, and the app asks instead of refusing.
  await placeOrder(page);
  await answerAboutRepeat(page, /order #50001 .* to be paid on delivery/, 'Cancel');
  expect(await sandbox.requests('order:post')).toHaveLength(1);
});

test('goods that a guest took from the bag before an order left it are not ordered again unasked', async ({
  app,
  page,
  sandbox,
}) => {
  // The removal from the cart comes only after this held request is answered, so the guest can
  // open a second checkout with the same goods still in the bag.
  await sandbox.hold('order:get:id');
  await app.start({ link: ORDER });
  await fillGuestAddress(page);
  await choose(page, 'Payment upon delivery');
  await fillIn(page, { 'Enter account number': 'PL6110901014' });
  await order(page, 'Payment upon delivery');
  await button(page, 'Continue shopping').click();
  await expect(thanks(page)).toBeHidden();
  await app.open('ostrel://navigate/cart');
  await button(page, 'Proceed to checkout').click();
  await expect(button(page, 'Continue as a guest')).toBeVisible();

  await sandbox.release('order:get:id');
  // The goods have now been asked out of the cart, but the open checkout still carries them. The
  // question must therefore depend on what is being ordered and not on what the cart holds.
  await sandbox.waitForRequest('cart:delete');
  await button(page, 'Continue as a guest').click();
  await fillGuestAddress(page);
  await choose(page, 'Online payment');
  await order(page, 'BLIK');
  await answerAboutRepeat(page, /order #50001 .* to be paid on delivery/, 'Cancel');
  expect(await sandbox.requests('order:post')).toHaveLength(1);
});

test('an order that the store has cancelled is never paid', async ({ app, page, sandbox }) => {
  await app.start({ link: ORDER, loggedIn: true });
  await order(page);
  await decideOnSheet(page, 'Decline');
  await expectFailure(page);
  await expect(googlePay(page)).toBeVisible();

  await sandbox.seed('orderCancelled', 50_001);
  // The checks made so far are counted first, so the wait below is for two new ones that follow
  // the press and not for older requests.
  const checks = (await sandbox.requests('order:get:id')).length;
  await googlePay(page).click();
  await sandbox.waitForRequest('order:get:id', checks + 2);
  // A button can also be missing while the screen is busy. Once no progress bar is visible, its
  // absence is the final state.
  await expect(page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
  await expect(googlePay(page)).toBeHidden();
  await button(page, 'Close').click();

  await app.open(ORDER);
  await order(page);
  await approvePayment(page);
  await expect(paid(page)).toBeVisible();
  // The cancelled order keeps its failed payment, and the later approval belongs to a new order.
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'failed' }, { payment: 'paid' }]);
});

test('cash on delivery is no success after a server error, and once accepted takes its goods out of the cart', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // The order is recorded although the answer is a 503, and times: 1 lets the next attempt
  // through.
  await sandbox.fault('order:post', { status: 503, takesEffect: true, times: 1 });
  await app.start({ link: ORDER });
  await fillGuestAddress(page);
  await choose(page, 'Payment upon delivery');
  await fillIn(page, { 'Enter account number': 'PL6110901014' });
  await order(page, 'Payment upon delivery');
  await expect(page.getByRole('alert')).toContainText('may have been placed');
  await capture('order-in-doubt');
  await expect(thanks(page)).toBeHidden();

  // The total is read before prices rise, since it is the old figure that the notice must quote
  // beside the new one.
  const total = await shownTotal(page);
  await sandbox.seed('raisePrices', 100);
  await placeOrder(page);
  await answerAboutRepeat(page, /got no answer/, 'Place a new order');
  await expect(newTotal(page, total, total + 100)).toBeInViewport({ ratio: 1 });
  await capture('new-total');
  await button(page, 'Accept').click();
  await expect(thanks(page)).toBeVisible();
  await expect(page.getByText(`To pay on delivery: ${total + 100}`)).toBeVisible();
  await capture('cash-on-delivery');
  await sandbox.waitForRequest('cart:delete');
  await button(page, 'Continue shopping').click();
  await expect(heading(page, 'Shop')).toBeVisible();
  await expect(thanks(page)).toBeHidden();

  await sandbox.seed('inCart', boots.variantId);
  await app.open(ORDER);
  await fillGuestAddress(page);
  await choose(page, 'Online payment');
  await order(page, 'BLIK');
  await approvePayment(page);
  // Index 2 is the third order: the first got the 503 and the second was accepted at the new
  // total. toEqual allows no extra keys, so the boots alone show that the cap has left the cart.
  expect((await sandbox.requests('order:post'))[2]?.params.cart).toEqual({ [boots.variantId]: 1 });
});

test('cash on delivery at a new total that the shopper turns down still stands, and says so', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ link: ORDER, loggedIn: true });
  await choose(page, 'Payment upon delivery');
  await fillIn(page, { 'Enter account number': 'PL6110901014' });
  await choose(page, /^Courier/);
  await agree(page);
  // The steps of order are written out here so that the price can rise after the form is complete
  // and before it is sent. The shopper has then agreed to the old total.
  await sandbox.seed('raisePrices', 100);
  await placeOrder(page);
  await button(page, 'Decline').click();
  await expectFailure(page);
  await expect(page.getByText(/order still stands/)).toBeVisible();
  await capture('total-declined');
  // Turning the new total down takes nothing out of the cart, even though the order stands.
  expect(await sandbox.requests('cart:delete')).toEqual([]);
});

test('a declined last piece is paid from the status screen, once', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // With one piece in stock, the declined order holds the last cap, so the second attempt has to
  // pay that same order.
  await sandbox.seed('stock', cap.variantId, 1);
  await app.start({ link: ORDER, loggedIn: true });
  await order(page);
  await decideOnSheet(page, 'Decline');
  await expectFailure(page);
  await expect(googlePay(page)).toBeVisible();
  await capture('pay-again');

  // The fault starts after the decline, so only the approved payment looks unconfirmed. The status
  // screen must then wait without offering the button again.
  await sandbox.fault('orderStatus:get:id', UNPAID);
  await googlePay(page).click();
  await approvePayment(page);
  await expect(heading(page, 'Payment processing')).toBeVisible();
  await expect(googlePay(page)).toBeHidden();

  await sandbox.clearFaults();
  await expect(paid(page)).toBeVisible({ timeout: 30_000 });
  // A single paid entry shows that the decline and the approval belong to one order.
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'paid' }]);
});

test('a Tpay payment that takes more than a minute on its sheet is still awaited', async ({
  app,
  page,
  sandbox,
}) => {
  // The fault answers as if a payment had been created, but nothing is recorded. The order
  // therefore stays unpaid after the approval, until the journey marks it as paid itself.
  await sandbox.fault('/tpay/transactions', { body: { type: 'paymentCreated', transactionId: 'T1' } });
  await app.start({ link: ORDER, loggedIn: true });
  await order(page, 'BLIK');
  await approvePayment(page);
  await sandbox.waitForRequest('orderStatusHistory:get:id');
  await outwaitPayment(page);
  // One more status request after the minute has passed shows that the app is still asking. Only
  // then does the heading say something about a late payment.
  const asked = (await sandbox.requests('orderStatus:get:id')).length;
  await sandbox.waitForRequest('orderStatus:get:id', asked + 1);
  await expect(heading(page, 'Payment processing')).toBeVisible();

  await sandbox.seed('orderPaid', 50_001);
  await page.clock.fastForward(10_000);
  await expect(paid(page)).toBeVisible({ timeout: 30_000 });
});

test('a last piece whose Tpay payment was declined can be paid again, once the shopper says so', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  // A locator is looked up at the time of use, so both can be defined before the app has started.
  const blik = button(page, 'BLIK');
  const question = page.getByRole('alertdialog', { name: /may still be confirmed/ });
  // Needs the BLIK button to be visible, which it is only once the payment is overdue. The
  // question has to be answered before the payment sheet opens.
  async function payAgain(decision: 'Approve' | 'Cancel') {
    await blik.click();
    await question.getByRole('button', { name: 'Retry payment' }).click();
    await decideOnSheet(page, decision);
  }
  await sandbox.seed('stock', cap.variantId, 1);
  await app.start({ link: ORDER, loggedIn: true });
  await order(page, 'BLIK');
  await decideOnSheet(page, 'Decline');
  await expect(heading(page, 'Payment processing')).toBeVisible();
  // The app does not learn of the decline, so it must treat the payment as possibly on its way and
  // offer no second one yet.
  await expect(blik).toBeHidden();

  await outwaitPayment(page);
  await expect(blik).toBeVisible({ timeout: 30_000 });
  await expect(heading(page, 'Payment processing')).toBeVisible();
  await capture('overdue-payment');
  await blik.click();
  await expect(question).toBeInViewport({ ratio: 1 });
  await capture('overdue-payment-question');
  await question.getByRole('button', { name: 'Cancel' }).click();

  // A cancelled retry must lead back to waiting with the button still on offer, because the next
  // call presses it again.
  await payAgain('Cancel');
  await expect(heading(page, 'Payment processing')).toBeVisible();
  await payAgain('Approve');
  await expect(paid(page)).toBeVisible();
  // The sheet was declined, cancelled and approved in turn, yet there is one entry, as all three
  // attempts were for the same order.
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'paid' }]);
});
