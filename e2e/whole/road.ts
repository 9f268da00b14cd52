/*
 * Walks the shopper's main journey through the app in a browser, from a first start and login to a
 * paid order. Both walks take the words of one language and find most controls by them, so the
 * same steps serve English and Polish. They hand control to the caller's `atScreen` with a name
 * where a screen is ready, and go on once its promise resolves. `buyABag` does not start the app
 * itself: it expects one that already shows the home tab.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { button, fillIn, heading } from '../account/steps';
import { approvePayment, choose } from '../checkout/orderSteps';
import type { App, StartOptions } from '../support/app';

/**
 * The first Polish consent pattern matches "regulamin" only where no "promocj" follows, and the
 * courier pattern refuses "Kurier ekspres". Playwright refuses to click when a locator finds two
 * elements, so a pattern must not take in its neighbour.
 */
export const WORDS = {
  en: {
    logIn: 'Log in',
    email: 'Email address',
    password: 'Password',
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
    logIn: 'Zaloguj się',
    email: 'Adres e-mail',
    password: 'Hasło',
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

type AtScreen = (name: string) => Promise<unknown>;

/** A first start, on which a member logs in from the question about departments. */
export async function startAndLogIn(
  { app, page }: { app: App; page: Page },
  words: typeof WORDS.en,
  platform: StartOptions['platform'],
  atScreen: AtScreen,
) {
  // Skips the waits of the intro.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await app.start({ firstRun: true, platform });
  // Drawn below the screen's edge until the question has its place.
  await expect(button(page, words.logIn)).toBeInViewport();
  await atScreen('start');

  await button(page, words.logIn).click();
  const { email, password } = sampleAccounts.member;
  await fillIn(page, { [words.email]: email, [words.password]: password });
  // The same words name the button that opened the form and the one that sends it. A locator is
  // resolved at each use, so this click finds the button now on the page.
  await button(page, words.logIn).click();
  await app.untilTabs();
}

/** A member's way from the home tab to a paid order, stopping at each screen once it is drawn. */
export async function buyABag(
  { app, page }: { app: App; page: Page },
  words: typeof WORDS.en,
  atScreen: AtScreen = async () => {},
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
  await expect(button(page, / (Google|Apple) Pay$/)).toBeVisible();
  await atScreen('product');

  await button(page, words.add).last().click();
  // The button in the modal has the same words as the one just clicked, hence the lookup inside
  // the modal. The ratio of 1 holds the walk until the button is in view as a whole.
  const confirm = page.getByTestId('modal').getByRole('button', { name: words.add });
  await expect(confirm).toBeInViewport({ ratio: 1 });
  await atScreen('sizes');

  await confirm.click();
  // In English the pattern is `^Shopping bag`, which lets a count follow the words but leaves out
  // "Add to shopping bag".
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
  // The click lands 10 pixels in from the top left corner, not in the middle as Playwright does by
  // default.
  for (const name of words.consents)
    await page.getByRole('switch', { name }).click({ position: { x: 10, y: 10 } });
  await button(page, words.order).scrollIntoViewIfNeeded();
  await atScreen('summary');

  await button(page, words.order).click();
  await approvePayment(page);
  await expect(heading(page, words.paid)).toBeVisible();
  await atScreen('paid');
}
