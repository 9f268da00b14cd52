/*
 * Opens the payment status screen through a link that claims success for an order seeded as
 * unpaid, and checks that the screen goes by what the sandbox answers.
 */
import { expect } from '@playwright/test';
import { button, heading } from '../account/steps';
import { test } from '../support/journey';

const forgedLink = (id: unknown) =>
  `ostrel://navigate/payment_status/id:${id}/resultCode:authorised/status:success/msg:cod`;

test('a forged link shows no success until the server says paid', async ({ app, page, sandbox }) => {
  const { id } = await sandbox.seed('unpaidOrder', 'paypal');
  await app.start({ link: forgedLink(id) });
  // Two history requests must have gone out before the missing success text means anything;
  // earlier, the app might simply not have asked yet.
  await sandbox.waitForRequest('orderStatusHistory:get:id', 2);
  await expect(heading(page, 'Payment processing')).toBeVisible();
  await expect(page.getByText(/successful|Thank you/)).toBeHidden();

  await sandbox.seed('orderPaid', id);
  await expect(heading(page, 'Payment was successful')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('a status that cannot be fetched shows its error and no verdict', async ({ app, page, sandbox }) => {
  const { id } = await sandbox.seed('unpaidOrder', 'paypal');
  await sandbox.fault('orderStatus:get:id', { body: { error: 'The order system is resting' } });
  await app.start({ link: forgedLink(id) });
  await expect(page.getByRole('alert')).toContainText('The order system is resting', { timeout: 20_000 });
  // The alert is awaited first, since toBeHidden also passes while nothing has been drawn.
  await expect(heading(page, /Something's wrong|successful/)).toBeHidden();
});
