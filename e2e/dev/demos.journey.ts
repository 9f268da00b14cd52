/*
 * Exercises the developer demos: the widget catalogue and the screens that try out payment
 * providers. Each test goes in through openDemo, which starts the app as a developer before
 * opening the route, and then works with press for buttons on the page and choose for buttons in a
 * dialog. Payments are decided in such dialogs by approving, declining or cancelling, and the
 * outcome is read from the screen or from the requests the sandbox received.
 */
import { expect, type Page } from '@playwright/test';
import { testCards } from '@sandbox/payments/testCards';
import type { App } from '../support/app';
import { test } from '../support/journey';

/**
 * A text name matches any part of a label, so several buttons may fit. Taking the last in document
 * order avoids the error Playwright raises for an ambiguous click.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().click();
/**
 * The exact name matters: matching is otherwise by part and ignores case, so "Card" would also
 * find "Gift card".
 */
const choose = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();
/**
 * Hidden matches are dropped before the first is taken. In the other order a hidden copy could be
 * picked and then filtered out, leaving nothing.
 */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

async function openDemo(app: App, route: string) {
  await app.start({ developer: true });
  await app.open(`ostrel://navigate/${route}`);
}

test('the widget catalogue opens at its buttons, and finds a section by chip and by search', async ({
  app,
  page,
  capture,
}) => {
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await openDemo(app, 'demo');
  await expect(heading('OstrelButton')).toBeInViewport();
  await capture('demo');

  await page.getByRole('tab', { name: 'Order Status' }).click();
  await expect(heading('Order Status')).toBeInViewport();

  await page.getByRole('searchbox').first().fill('psr');
  await press(page, 'PSR Form');
  await expect(heading('PSR Form')).toBeInViewport();
  // The chip has to follow the search result: selected, and scrolled to where it can be seen.
  await expect(page.getByRole('tab', { name: 'PSR Form', selected: true })).toBeInViewport();
});

test('the card demo pays in parts, with the amount from its settings', async ({ app, page, capture }) => {
  await openDemo(app, 'adyen_test');
  await press(page, 'Settings');
  // The amount is in minor units, so 2500 means 25.00 PLN. The gift card covers 4.00 of it, and
  // the dialog after its approval asks for the remaining 21.00.
  await page.getByRole('textbox', { name: 'Amount' }).fill('2500');
  await capture('adyen-settings');
  await press(page, 'Save');

  await press(page, 'Partial Payment Checkout');
  await press(page, 'Drop-in');
  await choose(page, 'Gift card');
  await choose(page, 'Approve');
  await expect(page.getByRole('alertdialog')).toContainText('21.00 PLN');
  await choose(page, 'Card');
  await choose(page, 'Approve');
  await expect(shown(page, 'Authorised')).toBeVisible();
});

test('the card demo renews a cancelled session, and pays with a stored and a typed card', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await openDemo(app, 'adyen_test');
  await press(page, 'Sessions Checkout');
  await press(page, 'Drop-in');
  await choose(page, 'Cancel');
  await choose(page, 'OK');
  // Waits for the second session setup: one for the session that was cancelled, one for its
  // renewal. Pressing Drop-in sooner could meet the old session.
  await sandbox.waitForRequest('/adyen/sessions/setup', 2);
  await press(page, 'Drop-in');
  await choose(page, 'BLIK');
  await choose(page, 'Decline');
  await expect(shown(page, 'Refused')).toBeVisible();

  await app.open('ostrel://navigate/adyen_test');
  await press(page, 'Advanced Checkout');
  await press(page, /1111/);
  await expect(page.getByRole('alertdialog')).toContainText('Authorised');
  await choose(page, 'OK');
  await capture('adyen-advanced');
  await press(page, 'Back');

  await press(page, 'Clientside Encryption');
  await page.getByRole('textbox', { name: 'Card number' }).fill(testCards.needs3DS);
  await page.getByRole('textbox', { name: 'Security code' }).fill('737');
  await capture('adyen-card');
  // Anchored to the start of the label, so that a name with "pay" further on, such as "Partial
  // Payment Checkout", does not match.
  await press(page, /^pay/i);
  await choose(page, 'Approve');
  await expect(shown(page, 'Authorised')).toBeVisible();
});

test('the payment test screens reach their providers', async ({ app, page, sandbox, capture }) => {
  await openDemo(app, 'p24');
  await press(page, 'Transfer passage');
  await expect(page.getByRole('alertdialog')).toContainText('4.06 PLN');
  await choose(page, 'Approve');
  await capture('p24');

  await app.open('ostrel://navigate/tpay_test');
  await press(page, 'Screenless Raty Pekao payment');
  // The wait returns the recorded request, and the match looks at the channel alone, leaving its
  // other parameters free.
  expect((await sandbox.waitForRequest('/tpay/screenless')).params).toMatchObject({ channelId: 80 });
  await capture('tpay');

  await app.open('ostrel://navigate/test_payments');
  await press(page, 'Get for PL');
  await press(page, /^BLIK/);
  await capture('test-payments');
  await choose(page, 'Cancel');
});
