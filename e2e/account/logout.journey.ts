/*
 * Journeys that check what remains of a member after the login ends. The long one leaves traces as
 * a guest and as a member, proves that they are on the device, logs out with a reply still on its
 * way, and then expects both storage and screens to be empty of them. `onDevice` supplies the text
 * that is searched, and the same list of traces serves before and after, so the empty result has a
 * counterpart. The short one starts the app on a broken store and expects a logout request.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleCards } from '@sandbox/checkout/prepaidCards';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { askForInvoice, choose, fillGuestAddress, ORDER } from '../checkout/orderSteps';
import { test } from '../support/journey';
import { button, fillIn, heading, logIn } from './steps';

const { member } = sampleAccounts;
const cap = sampleProduct('cheap');
const bag = sampleProduct('bag');
const REFUND_ACCOUNT = 'PL61109010140000071219812874';

/** The plain store, less the vendors' own entries, and the names of the secrets. */
async function onDevice(page: Page) {
  // Only the first origin is read. If nothing is stored there is none, and the result is `{}`,
  // because `JSON.stringify` drops the undefined list.
  const [origin] = (await page.context().storageState({ indexedDB: true })).origins;
  const entries = origin?.localStorage.filter(({ name }) => !/onesignal|marketing/i.test(name));
  return JSON.stringify({ ...origin, localStorage: entries });
}

async function chooseALocker(page: Page) {
  await fillGuestAddress(page, { Street: 'Aksamitna', City: 'Zakopane' });
  await page.keyboard.press('Enter');
  await choose(page, /^Parcel locker/);
  for (const name of [
    'Choose a parcel locker',
    'Parcel lockers: 3',
    'Parcel locker ZAK01M',
    'Choose this locker',
  ])
    await button(page, name).click();
  // The locker counts as chosen once the button offers to change it; leaving the screen earlier
  // could lose the choice.
  await expect(button(page, /^Change/)).toBeVisible();
}

async function fillTheCheckout(page: Page) {
  await choose(page, /^Courier/);
  await askForInvoice(page);
  await fillIn(page, { 'Card number': sampleCards.small.number });
  await page.getByLabel('PIN', { exact: true }).fill(sampleCards.small.pin);
  await page.keyboard.press('Enter');
  // The accepted card has to be listed before the payment method is chosen.
  await expect(page.getByRole('group', { name: sampleCards.small.number })).toBeVisible();
  await choose(page, 'Payment upon delivery');
  await fillIn(page, { 'Enter account number': REFUND_ACCOUNT });
}

test('a logout leaves nothing of a member on the device, not even what arrives after it', async ({
  app,
  page,
  sandbox,
  expectedErrors,
}) => {
  // Triples the time limit, as this journey passes through many screens and a restart.
  test.slow();
  await sandbox.seed('inCart', cap.variantId);
  await sandbox.seed('inFavourites', bag.variantId);
  await app.start({ link: ORDER });
  // The address and the locker are entered before the login, so a guest's entries are among the
  // traces as well.
  await chooseALocker(page);
  await app.open('ostrel://navigate/user');
  await button(page, 'Log in').click();
  await logIn(page, member);
  await expect(heading(page, 'Anna Wilk')).toBeVisible();

  await sandbox.seed('notifications', [{ id: 1, title: 'Your fitting', date: '2026-01-05 10:00:00' }]);
  await app.open('ostrel://open/notifications');
  await expect(page.getByText('Your fitting')).toBeVisible();
  await app.open('ostrel://navigate/user');
  await app.open('ostrel://navigate/orders');
  await expect(page.getByText('48190')).toBeVisible();
  await app.open(ORDER);
  await fillTheCheckout(page);
  await app.open('ostrel://action/apply_promocode:ostrel20');

  // These can show up as text on a screen and are reused as one pattern at the end; the longer
  // list below is looked for in storage only.
  const plain = [member.email, 'Wilk', 'Bursztynowa', 'Aksamitna', '5250001009', '48190', 'Your fitting'];
  const traces = [...plain, sampleCards.small.number, 'ostrel20', 'ZAK01M', String(bag.variantId)];
  const secrets = ['refund_account', 'login_token', 'user.login.token'];
  const found = async () => {
    const stored = await onDevice(page);
    return [...traces, ...secrets, REFUND_ACCOUNT].filter((trace) => stored.includes(trace));
  };
  // `filter` keeps the order, so the arrays can be compared directly. The account number is
  // searched for but not expected: its entry has a readable name, its value must not be readable.
  await expect.poll(found).toEqual([...traces, ...secrets]);

  await app.restart();
  await app.open(ORDER);
  await choose(page, 'Payment upon delivery');
  // The number survives a restart although the plain store doesn't show it, which gives the empty
  // field after the logout its meaning.
  await expect(page.getByRole('textbox', { name: 'Enter account number' })).toHaveValue(REFUND_ACCOUNT);
  await app.open('ostrel://navigate/user');
  // The order's reply is held back, and the request is awaited before leaving the screen, so that
  // the logout happens while the reply is still due.
  await sandbox.hold('order:get:id');
  await app.open('ostrel://open/order/48190');
  await sandbox.waitForRequest('order:get:id');
  await app.open('ostrel://navigate/user');
  await sandbox.fault('notification:get', { body: { error: 'Try later' } });
  await button(page, 'Log out').click();
  await expect(heading(page, 'Welcome to Ostrel')).toBeVisible();
  // The closed screen goes on to ask for the order's status, as a guest.
  expectedErrors.push(/404.*orderStatus/);
  // Start listening before the release, or the response could pass unnoticed. Its text must
  // contain the surname, otherwise nothing personal would have arrived late.
  const late = page.waitForResponse(/order\/48190/);
  await sandbox.release('order:get:id');
  expect(await (await late).text()).toContain('Wilk');

  await sandbox.seed('inCart', cap.variantId);
  await app.open(ORDER);
  await choose(page, 'Payment upon delivery');
  await expect(page.getByRole('textbox', { name: 'Enter account number' })).toHaveValue('');
  await expect(page.getByRole('textbox', { name: 'Street', exact: true })).toHaveValue('');
  await expect(page.getByRole('switch', { name: /VAT invoice/ })).not.toBeChecked();
  await expect(page.getByText(new RegExp(plain.join('|')))).toHaveCount(0);
  // The poll ends at the first empty result, so it comes last, after the late reply and the
  // guest's order form.
  await expect.poll(found).toEqual([]);
});

test('a login that damaged storage has forgotten ends on the server too', async ({ app, page, sandbox }) => {
  await app.start({ loggedIn: true });
  // An init script runs before the page's own scripts on every load, so the restarted app finds
  // JSON that breaks off and can't be parsed.
  await page.addInitScript(() => localStorage.setItem('persist:root', '{"user":'));
  await app.restart({ waitForTabs: false });
  expect(await sandbox.waitForRequest('authLogout:post')).toMatchObject({ status: 200 });
});
