/*
 * Walks the whole way of a customer, from the first start through a purchase to the order history.
 * The steps come from `startAndLogIn` and `buyABag`, which take a callback for the screens they
 * reach, and each test decides there what to check or capture. The other tests follow the same
 * purchase with differently worded answers, look at the choice of an address, and compare the
 * events that are reported.
 */
import { expect } from '@playwright/test';
import { button } from '../account/steps';
import { ORDER } from '../checkout/orderSteps';
import { test } from '../support/journey';
import { accessibilityFaults, cutTitles } from './inspect';
import { bag, buyABag, startAndLogIn, WORDS } from './road';

/** Each phone looks for one kind of fault, on every screen. */
const PHONES = [
  { name: 'accessible', language: 'en', platform: 'android', width: 390, findFaults: accessibilityFaults },
  { name: 'narrow', language: 'en', platform: 'android', width: 320, findFaults: cutTitles },
  { name: 'narrow-polish-ios', language: 'pl', platform: 'ios', width: 320, findFaults: cutTitles },
] as const;

for (const { name, language, platform, width, findFaults } of PHONES) {
  test.describe(name, () => {
    // Gives `en-PL` or `pl-PL`: the language changes while the region stays Poland.
    test.use({ locale: `${language}-PL`, viewport: { width, height: 844 } });

    test('from the first start to the order history', async ({ app, page, sandbox, capture }) => {
      // Triples the time limit, as every screen on the road is examined and captured.
      test.slow();
      async function atScreen(screen: string) {
        // Asked again, since a screen that is still fading in has paler colours.
        await expect.poll(() => findFaults(page), { message: screen, timeout: 60_000 }).toEqual([]);
        await capture(`road-${name}-${screen}`);
      }
      await startAndLogIn({ app, page }, WORDS[language], platform, atScreen);
      await buyABag({ app, page }, WORDS[language], atScreen);

      // Read from the sandbox, since the order's number is needed to find it in the history.
      const [order] = await sandbox.seed('orderPayments');
      expect(order).toMatchObject({ payment: 'paid' });
      await app.open('ostrel://navigate/orders');
      await expect(page.getByRole('button', { name: `#${order?.id}` })).toBeVisible();
      await atScreen('orders');
    });
  });
}

test('the road is the same when the server words its answers otherwise', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  test.slow();
  // Has to come before the start, so that the first answers are changed too. The same steps and
  // English words must then still fit.
  await sandbox.answerInOtherForms();
  const atScreen = (screen: string) => capture(`road-other-forms-${screen}`);
  await startAndLogIn({ app, page }, WORDS.en, 'android', atScreen);
  await buyABag({ app, page }, WORDS.en, atScreen);

  const [order] = await sandbox.seed('orderPayments');
  expect(order).toMatchObject({ payment: 'paid' });
  await app.open('ostrel://navigate/orders');
  await expect(page.getByRole('button', { name: `#${order?.id}` })).toBeVisible();
});

test('the choice of an address in the checkout is accessible', async ({ app, page, sandbox, capture }) => {
  await sandbox.seed('inCart', bag.variantId);
  await app.start({ loggedIn: 'member', link: ORDER });
  await button(page, 'Edit: Shipping address').click();
  await expect(page.getByRole('radio', { name: /Sopot/ })).toBeVisible();
  // Asked repeatedly, because colours that are still fading in can fail the contrast check for a
  // moment.
  await expect.poll(() => accessibilityFaults(page), { timeout: 60_000 }).toEqual([]);
  await capture('road-accessible-addresses');
});

test('a purchase is told to marketing and analytics, step by step', async ({ app, page }) => {
  await app.start({ loggedIn: 'member' });
  await buyABag({ app, page }, WORDS.en);
  // Puts both logs into short lists. A marketing event is its name with its step or action, as in
  // 'cart_update add', and an analytics event is its page name or, without one, its own name.
  const told = () =>
    page.evaluate(() => ({
      marketing: window.phone.marketing.events
        .map(({ name, properties }) => [name, properties.step_title ?? properties.action].join(' ').trim())
        // The summary is told again after every choice that changes it.
        .filter((event) => event !== 'checkout summary'),
      analytics: window.phone.analyticsEvents.map(({ name, params }) => params?.page_name ?? name),
    }));

  // Compares full lists in order, so a missing, doubled or misplaced event fails. It polls because
  // the last events may come after the purchase is already shown as paid.
  await expect.poll(told).toEqual({
    marketing: [
      'view_category',
      'view_item',
      'cart_update add',
      'checkout shipping_method',
      'checkout payment_method',
      'cart_update remove',
    ],
    analytics: ['product_list', 'product_show', 'cart', 'order', 'ecommerce_purchase', 'payment_status'],
  });
});
