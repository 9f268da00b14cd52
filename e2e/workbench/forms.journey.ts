/*
 * Fills in the forms scene the way a shopper would, mostly by keyboard, and checks both what the
 * fields show and what the form hands over. The scene's form parameter picks the variant: the
 * default one with name and phone, a card, a gift code or a resale offer. The tests lean on focus:
 * Enter carries it from field to field, and leaving a field is what brings up its error.
 */
import { expect, type Page } from '@playwright/test';
import { test } from '../support/journey';

/**
 * Exact matching keeps a short label such as 'Name' from also finding longer labels that contain
 * it.
 */
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });
const submit = (page: Page) => page.getByRole('button', { name: 'Submit' });

test('an empty form lists its errors, a filled one leaves in E.164, and a refusal unlocks it', async ({
  page,
  openScene,
  capture,
}) => {
  await openScene('forms');
  await submit(page).click();
  await expect(page.getByRole('alert')).toContainText("The field 'name' is required");
  await expect(page.getByRole('alert')).toContainText('You must accept the Terms');
  await expect(field(page, 'Name')).toBeFocused();
  await capture('form-empty');

  // No field is named here. The typing relies on the failed submit having put the focus on Name,
  // and on Enter passing it to the next field.
  for (const text of ['Ada', 'Nowak', 'ada@mail.example', 'secret', '1512-3456789']) {
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  // Under +48 the typed digits 15123456789 are cut to nine and grouped 2-3-2-2, and the hyphen is
  // dropped.
  await expect(field(page, 'Phone number')).toHaveValue('15 123 45 67');
  await page.getByRole('button', { name: 'Country code +48' }).click();
  await expect(page.getByRole('radio', { name: 'Germany' })).toBeInViewport({ ratio: 0.8 });
  await capture('form-countries');
  await page.getByRole('radio', { name: 'Germany' }).click();
  await expect(page.getByRole('button', { name: 'Country code +49' })).toBeVisible();
  // The number is entered again because the earlier value was cut to nine digits. Its leading 0
  // gives way to the country code: 01512 3456789 leaves as +4915123456789.
  await field(page, 'Phone number').fill('01512 3456789');
  await page.getByRole('radio', { name: /\bman|\bmale|\bmen/i }).click();
  await page.getByRole('switch').nth(1).click();
  await page.getByRole('switch').nth(2).click();
  await page.getByRole('button', { name: 'Show password' }).click();
  await expect(field(page, 'Password')).not.toHaveAttribute('type', 'password');

  await submit(page).click();
  await expect(page.getByRole('status')).toContainText(
    '"phone":{"number":"+4915123456789","country_id":"DE"},"sex":"1"',
  );
  // The form stays locked from the submit until an answer arrives; the Refuse button supplies that
  // answer.
  await expect(submit(page)).toBeDisabled();
  await expect(field(page, 'Name')).not.toBeEditable();
  await page.getByRole('button', { name: 'Refuse' }).click();
  await expect(page.getByRole('alert')).toContainText('Network is unavailable');
  await expect(submit(page)).toBeEnabled();
  await expect(field(page, 'Name')).toBeEditable();
  await capture('form-refused');
});

test('a card number is grouped around its caret, and the chain opens the month list', async ({
  page,
  openScene,
  capture,
}) => {
  await openScene('forms', { form: 'card' });
  const number = field(page, 'Card number');
  await number.pressSequentially('4242');
  // The space comes as soon as a group of four is complete, and the Backspace below takes away
  // only that space.
  await expect(number).toHaveValue('4242 ');
  await number.press('Backspace');
  await expect(number).toHaveValue('4242');
  await number.pressSequentially('56781234');
  // These keys place the caret after '42'. Typing 0999 there turns 4242 5678 1234 into 42|0999|42
  // 5678 1234, regrouped as 4209 9942 5678 1234.
  for (const key of ['Home', 'ArrowRight', 'ArrowRight']) await number.press(key);
  await number.pressSequentially('0999');
  // The number is full.
  await number.press('7');
  await expect(number).toHaveValue('4209 9942 5678 1234');

  // Enter on the full number moves along the chain, so the month list is open without a press on
  // its box.
  await number.press('Enter');
  await page.getByRole('radio', { name: '03' }).click();
  await expect(page.getByRole('combobox', { name: 'Month, 03' })).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await capture('form-card');
});

test('a scanned code fills its field, and a refused camera says so', async ({ page, openScene, capture }) => {
  await openScene('forms', { form: 'gift' });
  const scan = page.getByRole('button', { name: 'Scan the barcode' });
  await scan.click();
  await field(page, 'Barcode').fill('6001234');
  await capture('form-scanner');
  await page.keyboard.press('Enter');
  await expect(field(page, 'Barcode')).toBeHidden();
  await expect(page.getByRole('textbox').first()).toHaveValue('6001234');

  // The permission is withdrawn only after the first scan has succeeded, so the same button now
  // meets a refusal.
  await page.evaluate(() => {
    window.phone.camera.allowed = false;
  });
  await scan.click();
  await expect(page.getByRole('heading', { name: 'Access to camera not allowed' })).toBeVisible();
});

test('a field that is left too short says so under its counter', async ({ page, openScene, capture }) => {
  await openScene('forms', { form: 'resale' });
  await page.getByRole('textbox').first().fill('Bag');
  await expect(page.getByText('3/40')).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
  // Filling the next field takes the focus from 'Bag'. Until then the short text shows only its
  // counter, 3/40, and no alert.
  await page.getByRole('textbox').nth(1).fill('Hardly worn');
  await page.getByRole('textbox').nth(2).click();
  await expect(page.getByRole('alert')).toContainText('5');
  await capture('form-resale');
});
