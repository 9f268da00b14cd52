import { expect, type Page } from '@playwright/test';
import { button, fillIn, heading, pickOption } from '../account/steps';

/** Without parameters the order takes the whole cart. */
export const ORDER = 'ostrel://navigate/order';

export const summary = (page: Page) => page.getByTestId('order-summary');
export const summaryRow = (page: Page, label: string) =>
  summary(page)
    .getByText(new RegExp(`^${label}\\s*$`, 'i'))
    .locator('..');

/** The total as the shopper sees it, once the summary shows one. */
export async function shownTotal(page: Page) {
  return Number((await summaryRow(page, 'Total').innerText()).replace(/[^\d.]/g, ''));
}

/** Picks a shipping method, a payment method or a code. */
export async function choose(page: Page, name: string | RegExp) {
  const row = page.getByRole('radio', { name });
  await row.click();
  await expect(row).toBeChecked();
}

export async function fillGuestAddress(page: Page, changes: Record<string, string> = {}) {
  await fillIn(page, {
    Name: 'Ewa',
    Surname: 'Bór',
    'Email address': 'ewa@ostrel.example',
    Street: 'Jedwabna',
    'House number': '9',
    'Postal code': '00-001',
    City: 'Warszawa',
    'Phone number': '500100400',
    ...changes,
  });
}

export async function askForInvoice(page: Page) {
  await page.getByRole('switch', { name: /VAT invoice/ }).click();
  await fillIn(page, {
    'Company name': 'Wilk Studio',
    'VAT number': '5250001009',
    'Street and number': 'Jedwabna 9',
    'Postal code': '00-001',
    City: 'Warszawa',
  });
  await page.getByRole('combobox', { name: 'Country' }).click();
  await pickOption(page, 'Poland');
  await button(page, /^confirm/i).click();
}

export async function agree(page: Page) {
  for (const name of [/terms of service/i, /promotion/i]) {
    // A text shows its link once it has been measured. Until then it may still grow, and move the button below.
    await expect(page.getByRole('link', { name }).last()).toBeVisible();
    await page.getByRole('switch', { name }).click({ position: { x: 10, y: 10 } });
  }
}

export async function fillCard(page: Page, number: string, cvv: string) {
  await fillIn(page, { 'Name on card': 'Ewa Bór', 'Card number': number, CVV: cvv });
  await page.getByRole('combobox', { name: 'Month' }).click();
  await pickOption(page, '03');
  await page.getByRole('combobox', { name: 'Year' }).click();
  await pickOption(page, String(new Date().getFullYear() + 1));
  await page.getByRole('switch', { name: /Przelewy24/ }).click({ position: { x: 10, y: 10 } });
}

export const placeOrder = (page: Page) => button(page, 'Order with mandatory payment').click();

export const decideOnSheet = (page: Page, name: 'Approve' | 'Decline' | 'Cancel') =>
  page
    .getByRole('alertdialog', { name: /Test payment/ })
    .getByRole('button', { name })
    .click();

export const approvePayment = (page: Page) => decideOnSheet(page, 'Approve');

/** Needs the false clock. Moves it past the minute that the status screen may give a payment. */
export async function outwaitPayment(page: Page) {
  await expect(heading(page, /Payment processing|Something's wrong/)).toBeVisible();
  await page.clock.setSystemTime((await page.evaluate(() => Date.now())) + 61_000);
}

export async function expectFailure(page: Page) {
  await outwaitPayment(page);
  await expect(heading(page, "Something's wrong")).toBeVisible();
}

/** Answers the question that comes before an order which may repeat an earlier one. */
export async function answerAboutRepeat(page: Page, known: RegExp, answer: 'Cancel' | 'Place a new order') {
  const question = page.getByRole('alertdialog').filter({ hasText: known });
  await question.getByRole('button', { name: answer }).click();
  await expect(question).toBeHidden();
}
