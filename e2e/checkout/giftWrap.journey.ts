/*
 * Saves gift wrapping for a seeded cart and follows the form through its length limit, the address
 * it requires and a second opening. The message is saved first and the address added afterwards,
 * so the last checks show that both were kept.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { answerAlert, button, fillIn } from '../account/steps';
import { test } from '../support/journey';
import { choose, fillGuestAddress } from './orderSteps';

test('a gift needs a recipient and their address, and opens again as it was saved', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.seed('inCart', sampleProduct('cheap').variantId);
  await app.start({ link: 'ostrel://navigate/cart' });
  await button(page, 'Add gift wrapping').click();
  await expect(page.getByText('for Ostrel Club Platinum')).toBeVisible();
  // The limit is 360 characters: after 359, only one of the two typed next fits, leaving 0. The 7
  // characters of "For you" then leave 353.
  await fillIn(page, { 'Write your message': 'x'.repeat(359) });
  await page.keyboard.type('yz');
  await expect(page.getByText('There are 0 characters left')).toBeVisible();
  await fillIn(page, { 'Write your message': 'For you' });
  await expect(page.getByText('There are 353 characters left')).toBeVisible();
  await button(page, 'Save').click();
  await answerAlert(page, 'OK');

  // Sending the gift straight to the recipient makes the address compulsory, so saving the empty
  // form raises an alert that names a missing field.
  await choose(page, 'Straight to the recipient');
  await button(page, 'Save').click();
  await expect(page.getByRole('alertdialog')).toContainText("The field 'city' is required");
  await answerAlert(page, 'OK');
  await fillGuestAddress(page);
  await button(page, 'Save').click();

  await expect(button(page, 'Proceed to checkout')).toBeVisible();
  // Several buttons may begin with "Edit". The last one opens the gift form, as the fields checked
  // next confirm.
  await button(page, /^Edit/).last().click();
  await expect(page.getByRole('textbox', { name: 'Write your message' })).toHaveValue('For you');
  await expect(page.getByRole('textbox', { name: 'City' })).toHaveValue('Warszawa');
});
