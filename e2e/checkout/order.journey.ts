/*
 * Takes orders from the cart to payment for members, guests and a new customer. Each journey seeds
 * the goods, opens the order, makes its choices through the shared steps and reads the total
 * before it pays. What was sent is then compared with what was chosen, and in some journeys the
 * amount due with the total that was on screen. Several depend on the order of choices, because
 * one choice prices, hides or requires another.
 */
import { expect, type Page } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleCards } from '@sandbox/checkout/prepaidCards';
import { button, fillIn, heading, pickOption } from '../account/steps';
import { test } from '../support/journey';
import {
  agree,
  approvePayment,
  askForInvoice,
  choose,
  fillGuestAddress,
  ORDER,
  placeOrder,
  shownTotal,
  summary,
  summaryRow,
} from './orderSteps';

const cap = sampleProduct('cheap');
const coat = sampleProduct('coat', 'M');

const clubForm = (page: Page) => page.getByRole('group', { name: 'Ostrel Club' });

test('a member orders by courier to another of their addresses', async ({ app, page, sandbox, capture }) => {
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ link: 'ostrel://navigate/cart', loggedIn: 'member' });
  await button(page, 'Proceed to checkout').click();
  await expect(summaryRow(page, 'Shipping')).toContainText('Not selected');
  await capture('order-top');

  // Ordering too early shows the order of the checks: the terms come first, and only once they are
  // accepted are the two missing choices marked and the first of them brought into view.
  await placeOrder(page);
  await expect(page.getByRole('alert')).toContainText('You must accept the Terms');
  await agree(page);
  await placeOrder(page);
  await expect(page.getByTestId('incomplete')).toHaveCount(2);
  await expect(heading(page, 'Shipping method')).toBeInViewport();
  await capture('order-incomplete');

  await button(page, 'Edit: Shipping address').click();
  await page.getByRole('radio', { name: /Bursztynowa/ }).click();
  await button(page, /^select/i).click();
  await page.getByRole('switch', { name: /Donate my points/ }).click();
  await choose(page, /Warm Start/);
  await capture('order-middle');
  await choose(page, /^Courier/);
  await choose(page, /card/i);
  await expect(heading(page, 'Secure payment')).toBeVisible();
  await capture('order-methods');
  // Takes the place of the card chosen a moment ago, and the recorded payment must be of this
  // later method.
  await choose(page, 'BLIK');
  await expect(summaryRow(page, 'Shipping')).toContainText('14.99');
  // Read only after the shipping row shows its price, so the total already includes the 14.99.
  const total = await shownTotal(page);
  await button(page, 'Order with mandatory payment').scrollIntoViewIfNeeded();
  await capture('order-foot');
  await placeOrder(page);
  await approvePayment(page);

  await expect(heading(page, 'Payment was successful')).toBeVisible();
  expect(await sandbox.seed('orderPayments')).toMatchObject([
    { method: 'tpay_blik', due: total, payment: 'paid' },
  ]);
  const [order] = await sandbox.requests('order:post');
  expect(order?.params).toMatchObject({ delivery_address_id: 502, delivery_type_id: 1, foundation_id: 2 });
  // A saved address goes out by its id alone, so the address itself must not be sent as well.
  expect(order?.params).not.toHaveProperty('user_address');
});

test('with summaries answered out of order, the total shown is the total charged', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.seed('inCart', cap.variantId);
  await app.start({
    link: ORDER,
    loggedIn: 'member',
    stored: { cart: { gift: { addr_to: 1, gift_note: 'For you' } } },
  });
  await choose(page, /^Courier/);
  await choose(page, 'BLIK');
  await askForInvoice(page);
  await button(page, 'Add new promo code').click();
  await fillIn(page, { 'Enter promo code': 'ostrel20' });
  await button(page, 'Apply').click();
  await expect(summaryRow(page, 'Promo code')).toBeVisible();

  // Taken before the answers are held. Each of the two choices below adds one request, so waiting
  // for one more and then two more makes sure that both are pending.
  const asked = (await sandbox.requests('orderSummary:post')).length;
  await sandbox.hold('orderSummary:post');
  await choose(page, 'Birthday gift');
  await sandbox.waitForRequest('orderSummary:post', asked + 1);
  await clubForm(page).getByRole('button', { name: 'Confirm' }).click();
  await sandbox.waitForRequest('orderSummary:post', asked + 2);
  // The newer answer arrives first and the older one last. A screen that kept whatever came last
  // would show a total without the club discount.
  await sandbox.release('orderSummary:post', 'reversed');
  await expect(summaryRow(page, 'Ostrel Club discount')).toBeVisible();
  await agree(page);
  // The club discount takes the place of the promo code, which is why the order must carry no code
  // either.
  await expect(summary(page)).not.toContainText('Promo code');
  const total = await shownTotal(page);
  // The discount is rounded down to a whole amount. For a price of 199, floor(59.7) takes 59 off,
  // and 199 - 59 + 30 + 14.99 gives 184.99. toBeCloseTo forgives the tiny errors of decimal sums.
  expect(total).toBeCloseTo(cap.price - Math.floor(cap.price * 0.3) + 30 + 14.99);
  await placeOrder(page);
  await approvePayment(page);

  expect(await sandbox.seed('orderPayments')).toMatchObject([{ due: total }]);
  const [order] = await sandbox.requests('order:post');
  expect(order?.params).toMatchObject({
    use_ostrel_club: 1,
    gift: { gift_note: 'For you' },
    invoice: { nip: '5250001009' },
  });
  expect(order?.params).not.toHaveProperty('code');
});

test('a count that is being typed is priced before anything is ordered', async ({ app, page, sandbox }) => {
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ loggedIn: 'member', link: ORDER });
  await choose(page, /^Courier/);
  await choose(page, 'BLIK');
  await agree(page);
  const total = await shownTotal(page);
  await fillIn(page, { Qty: '2' });
  // The new count has only just been typed, so this press must lead to a new price and not to an
  // order at the old one.
  await placeOrder(page);
  await expect.poll(() => shownTotal(page)).toBeGreaterThan(total);
  // Looked at only after the higher total has appeared, when the press has had time to take
  // effect.
  expect(await sandbox.requests('order:post')).toEqual([]);
});

test('two gift cards cover an odd total, and no payment starts', async ({ app, page, sandbox, capture }) => {
  const first = { number: '6001000040004000', pin: '4444', funds: 50.51 };
  await sandbox.seed('prepaidCard', first);
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ link: ORDER, loggedIn: 'member' });
  await choose(page, /^Courier/);
  // The second card has to cover all that remains, so the shipping price must be in the total
  // before any card is entered.
  await expect(summaryRow(page, 'Shipping')).toContainText('14.99');

  // Adds one card and confirms it inside the group named after its number, so that with two cards
  // on the form the right one is used. Without an option the suggested amount stays. It returns
  // only once the deduction is shown, so the next card starts from what is left.
  async function payWith({ number, pin }: typeof first, option?: string) {
    await fillIn(page, { 'Card number': number });
    await page.getByLabel('PIN', { exact: true }).fill(pin);
    await page.keyboard.press('Enter');
    const card = page.getByRole('group', { name: number });
    if (option) {
      await card.getByRole('combobox').click();
      await pickOption(page, option);
    }
    await card.getByRole('button', { name: 'Confirm' }).click();
    await expect(card).toContainText('Amount deducted');
  }
  await payWith(first);
  await button(page, 'Add another card').click();
  await payWith(sampleCards.large, 'Use all funds');
  expect(await shownTotal(page)).toBe(0);
  // With nothing left to pay, the other ways of paying are no longer offered.
  await expect(page.getByRole('radio', { name: 'BLIK' })).toBeHidden();
  await capture('order-gift-cards');
  await agree(page);
  await placeOrder(page);

  await expect(heading(page, 'Payment was successful')).toBeVisible();
  // The first card gives its whole 50.51 and the second the rest. For a price of 199 that is 199 +
  // 14.99 - 50.51 = 163.48, and toFixed removes the residue of decimal arithmetic before the
  // comparison.
  expect((await sandbox.requests('order:post'))[0]?.params).toMatchObject({
    payment_method_id: 1007,
    payment_method_name: 'prepaid_card',
    prepaid_cards_pay: [
      { use: 50.51 },
      { amount: 1000, use: Number((cap.price + 14.99 - 50.51).toFixed(2)) },
    ],
  });
});

test('a guest pays on delivery, and is asked for the address and a refund account', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ link: ORDER });
  // Chosen before the shipping method, because paying on delivery takes the parcel lockers off the
  // list.
  await choose(page, 'Payment upon delivery');
  await expect(page.getByRole('radio', { name: /Parcel locker/ })).toBeHidden();
  await choose(page, /^Courier/);
  await agree(page);
  await placeOrder(page);
  await expect(heading(page, 'Shipping address')).toBeInViewport();
  await capture('order-guest');

  await fillGuestAddress(page);
  // Typed in lower case with spaces, while the order must carry PL6110901014.
  await fillIn(page, { 'Enter account number': 'pl61 1090 1014' });
  await expect(page.getByTestId('incomplete')).toHaveCount(0);
  // The courier costs 24.99 when the goods are paid for on delivery, against 14.99 in the journeys
  // paid in advance.
  await expect(summaryRow(page, 'Shipping')).toContainText('24.99');
  await capture('order-cod');
  await placeOrder(page);

  await expect(page.getByText(/We will email you as soon as the courier/)).toBeVisible();
  expect((await sandbox.requests('order:post'))[0]?.params).toMatchObject({
    payment_method_name: 'cod',
    account_number: 'PL6110901014',
    user_address: { city: 'Warszawa', phone: '+48500100400' },
  });
});

test('a guest with a gift sees the missing fields at once, and a valid address clears the marks', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ link: ORDER, stored: { cart: { gift: { addr_to: 1, gift_note: 'For you' } } } });
  const surname = page.getByRole('textbox', { name: 'Surname' });
  // The frame is drawn by the field's parent, so the colour is read there. Only a change is
  // checked, which keeps the journey free of any particular colour.
  const frameColour = () =>
    surname.evaluate((field) => getComputedStyle(field.parentElement ?? field).borderTopColor);
  await expect(summaryRow(page, 'Total')).toBeVisible();
  // Read while the surname is still empty, so this is the colour of a field marked as missing.
  const marked = await frameColour();
  await surname.fill('Bór');
  await expect.poll(frameColour).not.toBe(marked);
  await surname.scrollIntoViewIfNeeded();
  await capture('order-guest-gift');

  await agree(page);
  await placeOrder(page);
  await expect(page.getByTestId('incomplete').first()).toBeVisible();
  await fillGuestAddress(page);
  await page.getByRole('textbox', { name: 'Phone number' }).blur();
  await expect(page.getByTestId('incomplete')).toHaveCount(0);
});

test('an order to the United States needs a state, and its duties are shown before it is placed', async ({
  app,
  page,
  sandbox,
}) => {
  await sandbox.seed('inCart', coat.variantId);
  await app.start({ link: ORDER });
  await fillGuestAddress(page, { 'Postal code': '35004', City: 'Moody' });
  // The country comes before the state, as the State box is needed only once the United States has
  // been chosen.
  await page.getByRole('combobox', { name: /Poland/ }).click();
  await pickOption(page, 'United States', { insteadOf: 'Poland' });
  await page.getByRole('combobox', { name: /^State/ }).click();
  await pickOption(page, 'Alabama');
  await choose(page, /International courier/);
  await choose(page, /card/i);
  await expect(summaryRow(page, 'Total')).toContainText('$ 1,700.00');

  await button(page, 'Calculate duties and taxes').click();
  // The duties are added on top: 1,700 + 204 = 1,904, and the payment recorded at the end must be
  // for that sum.
  await expect(summaryRow(page, 'Taxes and duties')).toContainText('$ 204.00');
  await expect(summaryRow(page, 'Total')).toContainText('$ 1,904.00');
  await agree(page);
  await placeOrder(page);
  await approvePayment(page);
  await expect.poll(() => sandbox.seed('orderPayments')).toMatchObject([{ due: 1904, payment: 'paid' }]);
});

test('a new customer has the welcome code, adds an address and picks a boutique', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', cap.variantId);
  await app.start({ link: ORDER, loggedIn: 'customer' });
  // The welcome gift is already checked although nothing has been pressed, and the price of the
  // goods shows it at once.
  await expect(page.getByRole('radio', { name: /Welcome gift/ })).toBeChecked();
  await expect(page.getByRole('group', { name: cap.title })).toContainText('306.00');
  await capture('order-welcome');

  await button(page, 'Add new address').click();
  await fillGuestAddress(page);
  await page.getByRole('combobox', { name: 'Country' }).click();
  await pickOption(page, 'Poland');
  // The pattern allows nothing after "add" but spaces, so "Add new address" does not match it.
  await button(page, /^add\s*$/i)
    .last()
    .click();
  await expect(button(page, 'Edit: Shipping address')).toBeVisible();
  await choose(page, /Collect in a boutique/);
  await button(page, /Warsaw, Jedwabna/).click();
  await pickOption(page, 'Kraków');
  await capture('order-boutique');
  await choose(page, 'BLIK');
  await agree(page);
  await placeOrder(page);
  await approvePayment(page);
  // The code is sent though it was never typed, the new address goes by its id, and the boutique
  // is the one chosen in place of Warsaw.
  expect((await sandbox.requests('order:post'))[0]?.params).toMatchObject({
    code: 'WELCOME10',
    delivery_address_id: 601,
    sklep_id: 2,
  });
});
