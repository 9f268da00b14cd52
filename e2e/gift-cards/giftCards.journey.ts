/*
 * Follows a gift card from purchase to balance: put into the cart, bought at once, and checked by
 * number and PIN. The purchase tests first try without the needed choices and expect an alert,
 * then complete the form. The last test joins the two halves, taking the card the sandbox mailed
 * after payment and entering it on the balance screen.
 */
import { expect } from '@playwright/test';
import { sampleCards } from '@sandbox/checkout/prepaidCards';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { answerAlert, button, heading, pickOption } from '../account/steps';
import { test } from '../support/journey';

test('a gift card goes into the cart once its value and the terms are chosen', async ({
  app,
  page,
  capture,
}) => {
  await app.start({ link: 'ostrel://navigate/wku' });
  await page.getByRole('combobox').click();
  await pickOption(page, '5,000.00');
  await button(page, 'Add to').click();
  await expect(page.getByRole('alert')).toContainText('must accept');
  await capture('gift-card');
  await page.getByRole('switch').click();
  await button(page, 'Add to').click();

  await expect(page.getByRole('group', { name: 'Virtual gift card' })).toContainText('5,000.00');
  await button(page, 'Close').click();
  // The consent belongs to one card: after adding it to the cart, the form must ask for the terms
  // afresh.
  await expect(page.getByRole('switch')).not.toBeChecked();
});

test('a holder is reminded of her PIN and checks the balance', async ({ app, page, capture }) => {
  const { number, pin } = sampleCards.small;
  // Both fields are found by label at each use, so numberField also serves the PIN reminder, which
  // has a number field of its own.
  const numberField = page.getByRole('textbox', { name: /number/i });
  const pinField = page.getByRole('textbox', { name: /PIN/ });
  await app.start({ link: 'ostrel://navigate/wku_check_balance' });
  await numberField.fill(number);
  // A wrong PIN with a real number, so the refusal comes from the pair not matching. It holds as
  // long as the sample card's PIN is not 9999.
  await pinField.fill('9999');
  await capture('gift-card-check');
  await button(page, 'Confirm').click();
  await expect(page.getByRole('alertdialog')).toContainText('number or PIN is incorrect');
  await answerAlert(page, 'OK');

  await button(page, 'Forgot your PIN?').click();
  await expect(heading(page, 'PIN reminder')).toBeVisible();
  await numberField.fill(number);
  await page.getByRole('textbox', { name: /email/i }).fill(sampleAccounts.member.email);
  await capture('gift-card-remind');
  await button(page, 'Confirm').click();
  await button(page, 'Done').click();

  // Only the PIN is filled in here, so the number typed before the reminder must still be in the
  // form.
  await pinField.fill(pin);
  await button(page, 'Confirm').click();
  await expect(page.getByText('214.98 zł')).toBeVisible();
  await button(page, number).click();
  await expect.poll(() => page.evaluate(() => window.phone.lastCopied())).toBe(number);
  await capture('gift-card-balance');
  await button(page, 'Check another card').click();
  // The next check must start empty, not with the previous card's number.
  await expect(numberField).toHaveValue('');
});

test('a gift card is bought at once, and its balance is checked', async ({ app, page, sandbox, capture }) => {
  await app.start({ loggedIn: true, link: 'ostrel://navigate/wku' });
  await button(page, /Pay/).click();
  await expect(page.getByRole('alert')).toBeVisible();
  // The alert has already appeared, so the press was handled, and no order may have come of it.
  expect(await sandbox.requests('order:post')).toEqual([]);
  await page.getByRole('combobox').click();
  await pickOption(page, '1,000.00');
  await page.getByRole('switch').click();
  await capture('gift-card-quick');
  await button(page, /Pay/).click();
  await answerAlert(page, 'Approve');
  // Called with a name alone, seed returns what the sandbox holds. Polling until there is one card
  // waits for the payment to lead to a mailed card.
  await expect.poll(() => sandbox.seed('mailedGiftCards')).toHaveLength(1);
  await sandbox.waitForRequest('orderStatus:get:id');

  const [card] = await sandbox.seed('mailedGiftCards');
  await app.open('ostrel://navigate/wku_check_balance');
  // The poll above has made sure of one card; the empty fallbacks satisfy the type checker, which
  // cannot know that.
  await page.getByRole('textbox', { name: /number/i }).fill(card?.number ?? '');
  await page.getByRole('textbox', { name: /PIN/ }).fill(card?.pin ?? '');
  await button(page, 'Confirm').click();
  await expect(heading(page, 'Your gift card')).toBeVisible();
  // The amount stands beside the label rather than inside it, so the check steps up to their
  // common parent.
  await expect(page.getByText('Available funds').locator('..')).toContainText('1,000.00 zł');
});
