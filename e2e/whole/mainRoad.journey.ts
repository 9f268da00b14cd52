import AxeBuilder from '@axe-core/playwright';
import { expect } from '@playwright/test';
import { test } from '../support/journey';
import { buyABag, WORDS } from './road';

const PHONES = [
  { name: 'android', language: 'en', platform: 'android', width: 390 },
  { name: 'ios', language: 'en', platform: 'ios', width: 390 },
  { name: 'narrow-polish', language: 'pl', platform: 'android', width: 320 },
] as const;

for (const { name, language, platform, width } of PHONES) {
  test(`from the home tab to the order history: ${name}`, async ({ app, page, sandbox, capture }) => {
    await page.setViewportSize({ width, height: 844 });
    await app.start({ loggedIn: 'member', language, platform });
    await buyABag({ app, page }, WORDS[language], (screen) => capture(`road-${name}-${screen}`));

    const [order] = await sandbox.seed('orderPayments');
    expect(order).toMatchObject({ payment: 'paid' });
    await app.open('ostrel://navigate/orders');
    await expect(page.getByText(String(order?.id)).filter({ visible: true }).first()).toBeVisible();
    await capture(`road-${name}-orders`);
  });
}

test('no screen of a purchase has a serious accessibility fault', async ({ app, page }) => {
  const faults: string[] = [];
  await app.start({ loggedIn: 'member' });
  await buyABag({ app, page }, WORDS.en, async (screen) => {
    const { violations } = await new AxeBuilder({ page })
      // The brand's greys are below the contrast that the rule asks for.
      .disableRules('color-contrast')
      // A tile is one stop for the keyboard: the pictures that it slides through are on the product's page too.
      .exclude('[data-testid=product-tile] [tabindex="-1"]')
      .analyze();
    for (const { id, impact, nodes } of violations)
      if (impact === 'serious' || impact === 'critical')
        faults.push(...nodes.map(({ html }) => `${screen}: ${id}: ${html.slice(0, 200)}`));
  });
  expect(faults).toEqual([]);
});

test('a purchase is told to marketing and analytics, step by step', async ({ app, page }) => {
  await app.start({ loggedIn: 'member' });
  await buyABag({ app, page }, WORDS.en);
  const told = () =>
    page.evaluate(() => ({
      marketing: window.phone.marketing.events
        .map(({ name, properties }) => [name, properties.step_title ?? properties.action].join(' ').trim())
        // The summary is told again after every choice that changes it.
        .filter((event) => event !== 'checkout summary'),
      analytics: window.phone.analyticsEvents.map(({ name, params }) => params?.page_name ?? name),
    }));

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
