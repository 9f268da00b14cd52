/*
 * Makes chosen calls to the server fail and checks that the user always has a way on. Most tests
 * run through `underEachFault`, which sets one fault at a time and passes its index to the attempt
 * and the check. Usually round 0 starts the app or fills a form, and later rounds only press
 * again. All faults are cleared when it returns, so the test can try once more and expect success.
 * Orders are judged by the sandbox's own list of payments as well as by the screen.
 */
import { expect, type Page } from '@playwright/test';
import type { SandboxControl } from '@sandbox/control/client';
import type { Target } from '@sandbox/control/interference';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { testCards } from '@sandbox/payments/testCards';
import { button, heading, logIn } from '../account/steps';
import {
  agree,
  answerAboutRepeat,
  approvePayment,
  choose,
  fillCard,
  fillGuestAddress,
  ORDER,
  placeOrder,
} from '../checkout/orderSteps';
import { test } from '../support/journey';
import { bag, buyABag, WORDS } from './road';
import { ASIDES, FAULTS, LOADS, OTHERS, SCREENS } from './roadRequests';

/**
 * Takes a placeholder for a text too, and passes over matches that are in the document but hidden.
 */
const shown = (page: Page, text: string) =>
  page.getByText(text).or(page.getByPlaceholder(text)).filter({ visible: true }).first();
const loaders = (page: Page) => page.getByRole('progressbar').filter({ visible: true });
const retryButton = (page: Page) => button(page, /try again|retry/i).first();
const toasts = (page: Page) => page.evaluate(() => window.phone.shownToasts.length);

/** For each fault in turn: runs the attempt, and ends once the target has been asked and has failed. */
async function underEachFault(
  sandbox: SandboxControl,
  target: Target,
  attempt: (nth: number) => Promise<unknown>,
  check: (nth: number) => Promise<unknown>,
) {
  // Counts only requests that a fault has hit, so a good answer to the same target does not pass
  // for a failure.
  const failures = async () => (await sandbox.requests(target)).filter(({ faulted }) => faulted).length;
  for (const [nth, fault] of Object.values(FAULTS).entries()) {
    // Stays until `clearFaults`, so requests that the app repeats by itself fail as well.
    await sandbox.fault(target, fault);
    // The log grows from round to round, so each round needs a count above the one it began with.
    const before = await failures();
    await attempt(nth);
    await expect.poll(failures).toBeGreaterThan(before);
    await check(nth);
    // Comes after the check, which has to see the app while the call still fails.
    await sandbox.clearFaults();
  }
}

/**
 * The three checks belong together: a message is shown, the retry can be pressed, and no loader is
 * left turning.
 */
async function expectWayOn(page: Page) {
  await expect(page.getByRole('alert').first()).toBeVisible();
  await expect(retryButton(page)).toBeEnabled();
  await expect(loaders(page)).toHaveCount(0);
}

async function fillOrder(page: Page, method: string | RegExp = 'BLIK') {
  await choose(page, /^Courier/);
  await choose(page, method);
  await agree(page);
}

/**
 * `toMatchObject` also compares the length of a list, so a second order fails here even if it was
 * not paid.
 */
async function expectOnePaidOrder(page: Page, sandbox: SandboxControl) {
  await expect(heading(page, WORDS.en.paid)).toBeVisible();
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'paid' }]);
}

/**
 * Every endpoint that these tests know of. A purchase that asks for another one fails below until
 * it is added to one of the lists.
 */
const LISTED: string[] = [...Object.values(ASIDES).flat(), ...LOADS.map(([, target]) => target), ...OTHERS];

for (const [group, targets] of Object.entries(ASIDES)) {
  for (const [name, fault] of Object.entries(FAULTS)) {
    test(`a purchase goes through with its asides ${name}: the ${group}`, async ({ app, page, sandbox }) => {
      // Set before the start and left in place, so the whole purchase has to do without these
      // calls.
      for (const target of targets) await sandbox.fault(target, fault);
      await app.start({ loggedIn: true });
      await buyABag({ app, page }, WORDS.en);
      await expectOnePaidOrder(page, sandbox);

      // Proves that each target was really asked. Otherwise the test would also pass if the app
      // had stopped calling it.
      for (const target of targets) await sandbox.waitForRequest(target);
      const asked = (await sandbox.requests()).map(({ endpoint }) => endpoint);
      // The report of an empty answer begins with an underscore.
      expect(asked.filter((endpoint) => !LISTED.includes(endpoint) && !endpoint.startsWith('_'))).toEqual([]);
    });
  }
}

test.describe('with a bag in the cart', () => {
  test.beforeEach(({ sandbox }) => sandbox.seed('inCart', bag.variantId));

  for (const [screen, target] of LOADS) {
    test(`${screen} says that ${target} failed, and loads at a later try`, async ({
      app,
      page,
      sandbox,
      capture,
    }) => {
      const { link, text, loggedIn } = SCREENS[screen];
      await sandbox.seed('paymentMethods', { enabled_methods: ['tpay_blik'] });
      await underEachFault(
        sandbox,
        target,
        (nth) => (nth === 0 ? app.start({ link, loggedIn }) : retryButton(page).click()),
        () => expectWayOn(page),
      );
      await capture(`failed-${screen}-${target.replaceAll(':', '-')}`);
      // The last fault is cleared by now, so this press must bring the content.
      await retryButton(page).click();
      await expect(shown(page, text)).toBeVisible();
    });
  }

  test('a product whose answer is lost is not called gone', async ({ app, page, sandbox }) => {
    await underEachFault(
      sandbox,
      'product:get:id',
      (nth) => (nth === 0 ? app.start({ link: SCREENS.product.link }) : app.open(SCREENS.product.link)),
      // An error in the server's own words cannot be told from its "no such product".
      async (nth) => {
        // In round 0 the server's error is shown like a missing product, and the test leaves by
        // the button offered there. Round 1 goes back so that the link can be opened afresh, and
        // round 2 stays on the failed screen for the retry below.
        if (nth === 0) return button(page, 'Continue shopping').click();
        await expectWayOn(page);
        if (nth === 1) await button(page, 'Back').click();
      },
    );
    await retryButton(page).click();
    await expect(button(page, WORDS.en.add).last()).toBeEnabled();
  });

  test('a product that could not be added is added by a later press', async ({ app, page, sandbox }) => {
    await app.start({ link: SCREENS.product.link });
    const sheet = page.getByTestId('modal');
    // The first press opens the sheet, and the second, inside it, sends the request.
    async function add() {
      await button(page, WORDS.en.add).last().click();
      await sheet.getByRole('button', { name: WORDS.en.add }).click();
    }

    await underEachFault(sandbox, 'cart:post', add, async (nth) => {
      // Toasts add up over the rounds: more than 0 after the first, more than 2 after the third.
      await expect.poll(() => toasts(page)).toBeGreaterThan(nth);
      // A sheet left open would stand in the way of the next round's first press.
      await expect(sheet).toBeHidden();
      // The bag still counts just the item that was seeded, so the failed addition was not taken
      // for done.
      await expect(button(page, /^Shopping bag/).first()).toContainText('1');
    });
    await add();
    await expect(sheet).toContainText('Product was added to the cart!');
  });

  test('a login that fails keeps what was typed, and the cart', async ({ app, page, sandbox }) => {
    await app.start({ link: SCREENS.cart.link });
    await button(page, WORDS.en.checkout).click();
    await button(page, 'Log in and check out').click();
    // Without `exact`, the name would also match "Log in and check out".
    const submit = () => page.getByRole('button', { name: 'Log in', exact: true }).click();
    // The account is typed only in round 0. Later rounds just submit, which can work only if the
    // form has kept its fields.
    await underEachFault(
      sandbox,
      'authLogin:post',
      (nth) => (nth === 0 ? logIn(page, sampleAccounts.member) : submit()),
      (nth) =>
        expect(page.getByRole('alert')).toContainText(
          [/server failed/, /Empty response/, /couldn’t reach/][nth] ?? '',
        ),
    );
    await submit();
    // The login has to lead back to the cart with its item still there.
    await expect(button(page, WORDS.en.checkout)).toBeVisible();
    await expect(shown(page, SCREENS.cart.text)).toBeVisible();
  });

  test('an order that never arrives keeps what was typed', async ({ app, page, sandbox, capture }) => {
    await app.start({ link: ORDER });
    await fillGuestAddress(page);
    await fillOrder(page);
    // After an order with an unknown outcome the app asks before it sends another, and the test
    // chooses a new one.
    async function orderAgain() {
      await placeOrder(page);
      await answerAboutRepeat(page, /got no answer/, 'Place a new order');
    }
    await underEachFault(
      sandbox,
      'order:post',
      (nth) => (nth === 0 ? placeOrder(page) : orderAgain()),
      async (nth) => {
        await expect(page.getByRole('alert')).toContainText(nth === 0 ? 'server failed' : 'couldn’t confirm');
        await expect(loaders(page)).toHaveCount(0);
        // Exactly one request for each press: an order that the app repeated by itself could be
        // placed twice.
        expect(await sandbox.requests('order:post')).toHaveLength(nth + 1);
      },
    );
    await capture('failed-order');

    await orderAgain();
    await approvePayment(page);
    await expectOnePaidOrder(page, sandbox);
    // The address was typed once, before the first failure, so its street in the last request
    // shows that the form was kept.
    expect((await sandbox.requests('order:post')).at(-1)?.params).toMatchObject({
      user_address: { street: 'Jedwabna' },
    });
  });

  for (const [key, name, target] of [
    ['tpay_blik', 'BLIK', '/tpay/transactions'],
    ['cards_adyen', /card/i, 'adyen:post:id'],
  ] as const) {
    test(`the goods are ordered anew and paid once after ${target} has failed`, async ({
      app,
      page,
      sandbox,
    }) => {
      await sandbox.seed('paymentMethods', { enabled_methods: [key] });
      await app.start({ loggedIn: true });
      // Starts from the order screen every time, because each failed round has already created an
      // order of its own.
      async function order() {
        await app.open(ORDER);
        await fillOrder(page, name);
        await placeOrder(page);
      }

      await underEachFault(
        sandbox,
        target,
        async () => {
          await order();
          // The card's sheet opens only after the call that fails.
          if (key === 'tpay_blik') await approvePayment(page);
        },
        async (nth) => {
          // Round 0 leaves order 50001, round 1 leaves 50002 and round 2 leaves 50003.
          await expect(shown(page, `#${50_001 + nth}`)).toBeVisible();
          await button(page, 'Close').click();
        },
      );
      await order();
      await approvePayment(page);
      await expect(heading(page, WORDS.en.paid)).toBeVisible();
      const orders = await sandbox.seed('orderPayments');
      // The fourth order is the only one paid; the three whose payment failed must not be charged
      // later.
      expect(orders.filter(({ payment }) => payment === 'paid')).toMatchObject([{ id: 50_004 }]);
    });
  }

  test('without the channels of one provider, other methods are offered', async ({ app, page, sandbox }) => {
    // The choice of PayPal is itself the check, since it succeeds only if the method is offered
    // despite the fault.
    await underEachFault(
      sandbox,
      '/tpay/channels',
      () => app.start({ link: ORDER, loggedIn: true }),
      () => choose(page, 'PayPal'),
    );
  });

  test('a card whose charge fails stays in its form, and a lost transaction ends on its order', async ({
    app,
    page,
    sandbox,
  }) => {
    await sandbox.seed('paymentMethods', { enabled_methods: ['p24_cards'] });
    await app.start({ link: ORDER, loggedIn: true });
    await fillOrder(page, /card/i);
    await placeOrder(page);
    await fillCard(page, testCards.approved, '123');
    const pay = button(page, /^Pay\b/);
    // The card was filled in once above, so the second press works only if the form has kept it.
    for (const [nth, fault] of [FAULTS.malformed, FAULTS.dropped].entries()) {
      await sandbox.fault('/przelewy24/api/v1/card/pay', { ...fault, times: 1 });
      await pay.click();
      // The alert of the first round may still be on the screen. Waiting for the second request
      // keeps it from being taken for the new one.
      await sandbox.waitForRequest('/przelewy24/api/v1/card/pay', nth + 1);
      await expect(page.getByRole('alert')).toContainText('An unexpected error');
      await expect(loaders(page)).toHaveCount(0);
    }

    // The charge itself is no longer disturbed; now the call after it fails.
    await sandbox.fault('/p24/pay', FAULTS.failed);
    await pay.click();
    // Either ending will do, the order's own page or the button that finishes the payment.
    await expect(shown(page, '#50001').or(button(page, 'Finish')).first()).toBeVisible();
    // The payment stays open, and there is still only one order.
    expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'awaiting' }]);
  });

  test('a pay page that fails or is cut off is loaded again', async ({ app, page, sandbox }) => {
    await sandbox.fault('/paypal/pay', FAULTS.failed);
    await app.start({ link: ORDER, loggedIn: true });
    await fillOrder(page, 'PayPal');
    await placeOrder(page);
    await expectWayOn(page);

    // Not sooner: the false clock hides a frame's HTTP status.
    await page.clock.install();
    // Ends the earlier fault first, so that the retry meets only the dropped connection.
    await sandbox.clearFaults();
    await sandbox.fault('/paypal/pay', FAULTS.dropped);
    await retryButton(page).click();
    // The first load is already in the log, so the retry's request is the second. It must be out
    // before the clock is moved.
    await expect.poll(async () => (await sandbox.requests('/paypal/pay')).length).toBeGreaterThan(1);
    // Lets the app's own wait run out without thirty real seconds passing.
    await page.clock.fastForward(30_000);
    await expectWayOn(page);

    await sandbox.clearFaults();
    await retryButton(page).click();
    await page.frameLocator('iframe').getByRole('button', { name: 'Approve' }).click();
    await expectOnePaidOrder(page, sandbox);
  });

  test('a payment whose status is unknown is asked about again', async ({ app, page, sandbox, capture }) => {
    // Installed before the start, so that the app's timers run on the false clock from the
    // beginning.
    await page.clock.install();
    await app.start({ link: ORDER, loggedIn: true });
    await fillOrder(page, 'Google Pay');
    await placeOrder(page);
    await underEachFault(
      sandbox,
      'orderStatus:get:id',
      (nth) => (nth === 0 ? approvePayment(page) : retryButton(page).click()),
      async () => {
        // The screen gives a payment ten seconds before it says anything but "processing".
        await page.clock.fastForward(10_000);
        await expectWayOn(page);
      },
    );
    await capture('failed-status');

    await retryButton(page).click();
    await expectOnePaidOrder(page, sandbox);
  });
});

test.describe('without a token', () => {
  // Requests give up waiting for one, and their refusal starts the next handshake.
  test.use({ expectedErrors: [/status of 410/] });

  test('the app opens once a handshake succeeds', async ({ app, page, sandbox }) => {
    // Each fault is good for one request, so the first handshakes fail one after another, each in
    // its own way.
    for (const fault of Object.values(FAULTS)) await sandbox.fault('authHello:post', { ...fault, times: 1 });
    await page.clock.install();
    await app.start({ waitForTabs: false });
    // Each pass moves the clock five seconds on, firing the timers on the way, and presses the
    // retry if there is one. The button may vanish between the look and the click, so the click
    // gives up soon and the next pass tries again.
    await expect(async () => {
      await page.clock.runFor(5000);
      if (await retryButton(page).isVisible()) await retryButton(page).click({ timeout: 1000 });
      await expect(shown(page, SCREENS.home.text)).toBeVisible({ timeout: 100 });
    }).toPass({ intervals: [0], timeout: 100_000 });
    // Three handshakes were made to fail, so the app can only have opened at the fourth or later.
    expect((await sandbox.requests('authHello:post')).length).toBeGreaterThan(3);
  });
});

test('a history with fewer orders than it counts comes to an end', async ({ app, page, sandbox }) => {
  // The answer promises two orders but holds one with a usable id. A list that loaded until it had
  // two would never stop.
  await sandbox.fault('order:get', { body: { count: 2, orders: [{ id: 48_190 }, { id: {} }] } });
  await app.start({ link: SCREENS.orders.link, loggedIn: true });
  await expect(shown(page, SCREENS.orders.text)).toBeVisible();
  await expect(loaders(page)).toHaveCount(0);
});
