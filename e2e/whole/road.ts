import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { button, heading } from '../account/steps';
import { approvePayment, choose } from '../checkout/orderSteps';
import type { App } from '../support/app';

export const WORDS = {
  en: {
    add: 'Add to shopping bag',
    cart: 'Shopping bag',
    checkout: 'Proceed to checkout',
    courier: /^Courier/,
    consents: [/terms of service/i, /promotion/i],
    order: 'Order with mandatory payment',
    paid: 'Payment was successful',
    orders: 'My orders',
  },
  pl: {
    add: 'Dodaj do koszyka',
    cart: 'Koszyk',
    checkout: 'Przejdź do płatności',
    courier: /^Kurier(?! ekspres)/,
    consents: [/regulamin(?!.*promocj)/i, /promocj/i],
    order: 'Zamawiam z obowiązkiem zapłaty',
    paid: 'Płatność się powiodła',
    orders: 'Moje zamówienia',
  },
};

export const bag = sampleProduct('bag');
export const tiles = (page: Page) => page.getByTestId('product-tile').filter({ visible: true });

/** A member's way from the home tab to a paid order, stopping at each screen once it is drawn. */
export async function buyABag(
  { app, page }: { app: App; page: Page },
  words: typeof WORDS.en,
  atScreen: (name: string) => Promise<unknown> = async () => {},
) {
  await expect(tiles(page).first()).toBeAttached();
  await atScreen('home');

  await app.open('ostrel://open/products/categories:378');
  const tile = tiles(page).filter({ hasText: 'Odette' }).getByRole('link');
  await expect(page.getByRole('button', { name: /^Filt/ })).toBeVisible();
  await expect(tile).toBeVisible();
  await atScreen('list');

  await tile.click();
  await expect(button(page, words.add).last()).toBeEnabled();
  await atScreen('product');

  await button(page, words.add).last().click();
  await page.getByTestId('modal').getByRole('button', { name: words.add }).click();
  const cart = page.getByRole('button', { name: new RegExp(`^${words.cart}`) }).first();
  await expect(cart).toContainText('1');
  await app.open('ostrel://navigate/cart');
  await expect(button(page, words.checkout)).toBeVisible();
  await atScreen('cart');

  await button(page, words.checkout).click();
  await expect(page.getByRole('radio', { name: words.courier })).toBeAttached();
  await atScreen('checkout');

  await choose(page, words.courier);
  await choose(page, 'BLIK');
  for (const name of words.consents)
    await page.getByRole('switch', { name }).click({ position: { x: 10, y: 10 } });
  await button(page, words.order).scrollIntoViewIfNeeded();
  await atScreen('summary');

  await button(page, words.order).click();
  await approvePayment(page);
  await expect(heading(page, words.paid)).toBeVisible();
  await atScreen('paid');
}
