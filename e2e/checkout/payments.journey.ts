/*
 * Runs the payment methods through cancel, failure and success, then covers the card form on its
 * own. The tables pair a method's key and visible name with a Way, the function that carries out a
 * decision on that method's payment screen, so one test body serves them all. beforeEach fills the
 * cart, order sends the form, and the sandbox's payment records confirm the result. The clock is
 * installed before the app starts wherever a journey later moves time.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { testCards } from '@sandbox/payments/testCards';
import { button, fillIn, heading } from '../account/steps';
import { test } from '../support/journey';
import { agree, choose, decideOnSheet, expectFailure, fillCard, ORDER, placeOrder } from './orderSteps';

type Decision = 'Approve' | 'Decline' | 'Cancel';
type Way = (page: Page, decision: Decision) => Promise<void>;

const onSheet: Way = decideOnSheet;

/**
 * The Approve button inside the frame is awaited even for a cancel, so the payment page has loaded
 * before anyone leaves it. Cancel has no button in the frame here: it is the app's own Back,
 * outside the iframe.
 */
const onPage: Way = async (page, decision) => {
  const frame = page.frameLocator('iframe');
  await expect(frame.getByRole('button', { name: 'Approve' })).toBeVisible();
  await (decision === 'Cancel'
    ? button(page, 'Back')
    : frame.getByRole('button', { name: decision })
  ).click();
};

/** The last is offered only abroad, so its journey has the sandbox offer it at home. */
const METHODS: [key: string, name: RegExp, way: Way][] = [
  ['tpay_blik', /BLIK/, onSheet],
  ['tpay_cards', /card/i, onSheet],
  ['tpay_transfer', /transfer/, onSheet],
  ['tpay_paypo', /PayPo/, onSheet],
  ['tpay_raty', /instalments/, onSheet],
  ['paypal', /PayPal/, onPage],
  ['cards_adyen', /card/i, onSheet],
];
const PLATFORMS: ['android' | 'ios', (typeof METHODS)[number]][] = [
  ['android', ['googlepay_adyen', /Google Pay/, onSheet]],
  ['ios', ['applepay_adyen', /Apple Pay/, onSheet]],
];

async function order(page: Page, method: RegExp) {
  await choose(page, /^Courier/);
  await choose(page, method);
  await agree(page);
  await placeOrder(page);
}

test.beforeEach(({ sandbox }) => sandbox.seed('inCart', sampleProduct('cheap').variantId));

for (const [platform, wallet] of PLATFORMS) {
  // One wallet and the seven shared methods give eight journeys per platform, sixteen in all.
  for (const [key, name, decide] of [wallet, ...METHODS]) {
    test(`${key} on ${platform} is cancelled, fails for a new order, and is paid again`, async ({
      app,
      page,
      sandbox,
      capture,
    }) => {
      // Three payments in one journey.
      test.slow();
      // Enabling this key alone also keeps the /card/i pattern to one row, as tpay_cards is
      // matched by the same pattern.
      if (key === 'cards_adyen') await sandbox.seed('paymentMethods', { enabled_methods: [key] });
      await page.clock.install();
      await app.start({ loggedIn: true, platform });

      await app.open(ORDER);
      await order(page, name);
      await decide(page, 'Cancel');
      await expectFailure(page);
      await button(page, 'Close').click();

      // After a cancel the same goods are a new order, with no question.
      await app.open(ORDER);
      await order(page, name);
      // Tpay never tells the app of a decline, so its order is cancelled once more.
      await decide(page, key.startsWith('tpay') ? 'Cancel' : 'Decline');
      await expectFailure(page);
      await expect(button(page, name)).toBeVisible();
      if (key === 'tpay_blik' && platform === 'android') await capture('payment-failed');

      // On the failure screen the method's button pays the existing order again; no new order form
      // is filled in.
      await button(page, name).click();
      await decide(page, 'Approve');
      await expect(heading(page, 'Payment was successful')).toBeVisible();
      // Three payment attempts leave two entries, because entries follow orders: the first order
      // was cancelled and stays awaiting, while the second failed once and was then paid.
      expect(await sandbox.seed('orderPayments')).toMatchObject([
        { method: key, payment: 'awaiting' },
        { method: key, payment: 'paid' },
      ]);
    });
  }
}

test('the card form takes a second card after a lost connection, and no card is kept anywhere', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const cvv = '7391';
  await sandbox.seed('paymentMethods', { enabled_methods: ['p24_cards'] });
  await sandbox.fault('/przelewy24/api/v1/card/pay', { drop: true });
  await app.start({ link: ORDER, loggedIn: true });
  await order(page, /card/i);

  await fillCard(page, testCards.declined, cvv);
  await button(page, /^Pay\b/).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await capture('card-form');

  await sandbox.clearFaults();
  // Only the number is filled in again. The name, CVV, expiry date and consent must have survived
  // the lost connection for this second attempt to go through.
  await fillIn(page, { 'Card number': testCards.approved });
  await button(page, /^Pay\b/).click();
  await button(page, 'Finish').click();
  await expect(heading(page, 'Payment was successful')).toBeVisible();

  const kept = await page.evaluate(() => {
    const { crashLog, analyticsEvents, marketing } = window.phone;
    return JSON.stringify([
      { ...localStorage },
      { ...sessionStorage },
      crashLog,
      analyticsEvents,
      marketing.events,
    ]);
  });
  // Card details have to travel in the card/pay request, so that one is left out of the search.
  const sentToShop = (await sandbox.requests()).filter(({ endpoint }) => !endpoint.includes('card/pay'));
  // The patterns look for the first twelve digits, with or without spaces. The CVV must stand in
  // quotes, so 7391 inside a longer number does not count. The optional backslash catches JSON
  // stored as a string, where the value reads \"7391\" once it is serialised again.
  expect(kept + JSON.stringify(sentToShop)).not.toMatch(
    new RegExp(`4242 ?4242 ?4242|4000 ?0000 ?0000|"${cvv}\\\\?"`),
  );
});

test('a card approved after the form has stopped waiting is not asked for again', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.seed('paymentMethods', { enabled_methods: ['p24_cards'] });
  await page.clock.install();
  await app.start({ link: ORDER, loggedIn: true });
  await order(page, /card/i);
  await fillCard(page, testCards.needs3DS, '123');
  await button(page, /^Pay\b/).click();
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Approve' })).toBeVisible();
  // The frames finish loading before the clock jumps, so the five minutes age the form's wait and
  // not a page that is still loading.
  await Promise.all(page.frames().map((frame) => frame.waitForLoadState()));

  await page.clock.fastForward('05:00');
  await onPage(page, 'Approve');
  await expect(heading(page, 'Payment was successful')).toBeVisible();
  await expect(button(page, /^Pay\b/)).toBeHidden();
});
