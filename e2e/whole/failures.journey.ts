import { expect, type Page } from '@playwright/test';
import type { Fault, Target } from '@sandbox/control/interference';
import { API_PATH } from '@sandbox/core/addresses';
import { mapValues } from 'es-toolkit';
import { isRecord } from '@/utils/typeTests';
import { button, heading } from '../account/steps';
import { agree, approvePayment, choose, fillGuestAddress, ORDER, placeOrder } from '../checkout/orderSteps';
import { test } from '../support/journey';
import { bag, WORDS } from './road';

const FAILED: Fault = { status: 500 };
const MALFORMED: Fault = { malformed: 'html' };
const DROPPED: Fault = { drop: true };

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const loaders = (page: Page) => page.getByRole('progressbar').filter({ visible: true });

/** Each screen with a text that proves it drawn. */
const SCREENS = {
  home: { link: undefined, text: 'The art of the coat' },
  list: { link: 'ostrel://open/products/categories:378', text: 'Odette' },
  product: { link: `ostrel://open/product/${bag.groupId}`, text: 'Odette' },
  cart: { link: 'ostrel://navigate/cart', text: 'Odette' },
  checkout: { link: ORDER, text: 'BLIK' },
  orders: { link: 'ostrel://navigate/orders', text: '48190' },
};
type Screen = keyof typeof SCREENS;

test.beforeEach(async ({ sandbox }) => {
  await sandbox.seed('inCart', bag.variantId);
});

const READS: [Screen, Target, Fault][] = [
  ['home', 'homepageV2:get', MALFORMED],
  ['list', 'product:get', DROPPED],
  ['checkout', 'orderSummary:post', FAILED],
  ['checkout', 'deliveryType:get', MALFORMED],
  ['checkout', 'availablePaymentMethods:get', DROPPED],
  ['checkout', 'paymentMethod:get:id', FAILED],
  ['orders', 'order:get', MALFORMED],
];

for (const [screen, target, fault] of READS) {
  test(`${screen} says that ${target} failed, and loads on a second try`, async ({
    app,
    page,
    sandbox,
    capture,
  }) => {
    const { link, text } = SCREENS[screen];
    await sandbox.seed('paymentMethods', { enabled_methods: ['tpay_blik'] });
    await sandbox.fault(target, fault);
    await app.start({ link, loggedIn: screen === 'orders' });
    const retry = button(page, /try again|retry/i).first();
    await expect(page.getByRole('alert').first()).toBeVisible();
    await expect(loaders(page)).toHaveCount(0);
    await retry.scrollIntoViewIfNeeded();
    await capture(`failed-${target.replaceAll(':', '-')}`);

    await sandbox.clearFaults();
    await retry.click();
    await expect(shown(page, text)).toBeVisible();
  });
}

test('a product that could not be added is added by the next press', async ({ app, page, sandbox }) => {
  await sandbox.fault('cart:post', { ...FAILED, times: 1 });
  await app.start({ link: SCREENS.product.link });
  const cart = page.getByRole('button', { name: /^Shopping bag/ }).first();
  const sheet = page.getByTestId('modal');
  async function add() {
    await button(page, WORDS.en.add).last().click();
    await sheet.getByRole('button', { name: WORDS.en.add }).click();
  }

  await add();
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(window.phone.shownToasts)))
    .toContain('The server failed');
  await expect(sheet).toBeHidden();
  await expect(cart).toContainText('1');
  await add();
  await expect(sheet).toContainText('Product was added to the cart!');
});

test('an order that fails keeps what was typed, and one that may exist is not sent again', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ link: ORDER });
  await fillGuestAddress(page);
  await choose(page, /^Courier/);
  await choose(page, 'BLIK');
  await agree(page);

  const attempts: [Fault, string][] = [
    [MALFORMED, 'it may have been placed'],
    [FAILED, 'The server failed'],
    [DROPPED, 'it may have been placed'],
  ];
  for (const [index, [fault, message]] of attempts.entries()) {
    await sandbox.fault('order:post', { ...fault, times: 1 });
    await placeOrder(page);
    await expect(page.getByRole('alert').filter({ hasText: message })).toBeVisible();
    await expect(loaders(page)).toHaveCount(0);
    expect(await sandbox.requests('order:post')).toHaveLength(index + 1);
  }
  await capture('failed-order');

  await placeOrder(page);
  await approvePayment(page);
  await expect(heading(page, WORDS.en.paid)).toBeVisible();
  expect(await sandbox.seed('orderPayments')).toHaveLength(1);
  expect((await sandbox.requests('order:post')).at(-1)?.params).toMatchObject({
    user_address: { street: 'Jedwabna' },
  });
});

const DAMAGES = {
  missing: () => undefined,
  null: () => null,
  'wrongly typed': (value: unknown) => (typeof value === 'string' ? { odd: 1 } : 'odd'),
};

/** Without these a record is skipped, or waits as a placeholder. */
const IDENTITY = /^(id|towar_id|towar_grupowanie_id|type|count|price|tm)$/;

/** Spoils every plain value but those that identify a record or hold the text. */
function damage(value: unknown, spoil: (value: unknown) => unknown, text: string): unknown {
  if (Array.isArray(value)) return value.map((entry) => damage(entry, spoil, text));
  if (!isRecord(value)) return String(value).includes(text) ? value : spoil(value);
  return mapValues(value, (field, name) => (IDENTITY.test(name) ? field : damage(field, spoil, text)));
}

const ANSWERS: [Screen, string][] = [
  ['home', 'homepageV2'],
  ['list', 'product'],
  ['product', `product/${bag.variantId}`],
  ['cart', 'cart'],
  ['orders', 'order'],
];

test.describe('damaged answers', () => {
  // A picture whose address is no text is not found.
  test.use({ expectedErrors: [/404.*\[object%20Object\]/] });

  for (const [screen, path] of ANSWERS) {
    for (const [kind, spoil] of Object.entries(DAMAGES)) {
      test(`${screen} is drawn from an answer whose fields are ${kind}`, async ({ app, page }) => {
        const { link, text } = SCREENS[screen];
        let damaged = 0;
        await page.route(
          ({ pathname }) => pathname === `${API_PATH}/${path}`,
          async (route) => {
            const json = damage(await (await route.fetch()).json(), spoil, text);
            damaged++;
            await route.fulfill({ json });
          },
        );
        await app.start({ link, loggedIn: screen === 'orders' });

        await expect.poll(() => damaged).toBeGreaterThan(0);
        await expect(shown(page, text)).toBeVisible();
        await expect(page.getByText(/\[object|undefined|NaN/)).toHaveCount(0);
        await page.unrouteAll({ behavior: 'ignoreErrors' });
      });
    }
  }
});

test('a history with fewer orders than it counts comes to an end', async ({ app, page, sandbox }) => {
  await sandbox.fault('order:get', { body: { count: 2, orders: [{ id: 48_190 }, { id: {} }] } });
  await app.start({ link: SCREENS.orders.link, loggedIn: true });
  await expect(shown(page, SCREENS.orders.text)).toBeVisible();
  await expect(loaders(page)).toHaveCount(0);
});
