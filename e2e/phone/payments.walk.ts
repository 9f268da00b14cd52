import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { ORDER } from '../checkout/orderSteps';
import { order, seePaid } from './steps';
import { test } from './walk';

const WALLET = /(Apple|Google) Pay/;

test.use({ build: 'vendors' });

// The cart is filled on the sandbox before the app starts, since the tests open the order page
// directly.
test.beforeEach(({ sandbox }) => sandbox.seed('inCart', sampleProduct('bag').variantId));

test('Tpay: an order is seen paid although the sheet stayed open for minutes', async ({ app, phone }) => {
  const { tpay, screen, clock } = phone;
  await app.start({ loggedIn: true, link: ORDER });
  await order(phone, 'Online bank transfer');
  await screen.until("Tpay's sheet", tpay.isOpen);
  tpay.createTransaction();
  // 150 000 ms is two and a half minutes on the phone's clock, spent between the creation of the
  // transaction and its payment.
  await clock.pass(150_000);
  await tpay.pay();
  await seePaid(phone);
});

test('Tpay: a closed sheet leaves the order unpaid', async ({ app, phone, sandbox }) => {
  const { tpay, screen } = phone;
  await app.start({ loggedIn: true, link: ORDER });
  await order(phone, 'BLIK');
  await screen.until("Tpay's sheet", tpay.isOpen);
  tpay.close();
  await screen.getByText('payment issue').waitFor();
  // The match asks for exactly one payment that is paid, so the check passes for an empty list as
  // well as for an unpaid entry.
  expect(await sandbox.seed('orderPayments')).not.toMatchObject([{ payment: 'paid' }]);
});

test('Tpay: a refused configuration leaves the other methods', async ({ app, phone }) => {
  // Set before the start, so that the refusal already holds when the app configures the service.
  phone.tpay.refuseConfiguration();
  await app.start({ loggedIn: true, link: ORDER });
  await order(phone, 'PayPal');
  await phone.screen.until('the pay page', phone.webView.isOpen);
});

test("Adyen: the phone's wallet pays", async ({ app, phone, platform }) => {
  const { adyen, screen } = phone;
  await app.start({ loggedIn: true, link: ORDER });
  await order(phone, WALLET);
  const { module } = await screen.until("the wallet's sheet", adyen.sheet);
  expect(module).toBe(platform === 'ios' ? 'AdyenApplePay' : 'AdyenGooglePay');
  adyen.submit('approve');
  await seePaid(phone);
  // Besides the paid heading, the sheet itself must be gone.
  expect(adyen.sheet()).toBeUndefined();
});

test('Adyen: a card goes round by its bank', async ({ app, phone, sandbox }) => {
  const { adyen, screen } = phone;
  // Narrows the shop to this one method before the app asks for the list, so the card option is
  // the one that leads to Adyen.
  await sandbox.seed('paymentMethods', { enabled_methods: ['cards_adyen'] });
  await app.start({ loggedIn: true, link: ORDER });
  await order(phone, /card/i);
  expect(await screen.until("the card's sheet", adyen.sheet)).toMatchObject({
    module: 'AdyenDropIn',
    type: 'scheme',
  });
  adyen.submit('approve');
  // Submitting does not finish the payment: the sheet first gains an action, and only then is
  // there a bank to return from.
  await screen.until("the bank's page", () => adyen.sheet()?.action);
  adyen.returnFromBank();
  await seePaid(phone);
});

test('Adyen: a voucher leaves the order waiting for its payment', async ({ app, phone, sandbox }) => {
  const { adyen, screen } = phone;
  await sandbox.seed('paymentMethods', { enabled_methods: ['cards_adyen'] });
  await app.start({ loggedIn: true, link: ORDER });
  await order(phone, /card/i);
  await screen.until("Adyen's sheet", adyen.sheet);
  adyen.submit('approve');
  await screen.until('the next step', () => adyen.sheet()?.action);
  // Up to here the steps match those of the bank's card. Closing the voucher leaves the payment
  // open, so the order is shown as processing, not as paid.
  adyen.closeVoucher();
  await screen.getByRole('heading', { name: 'Payment processing' }).waitFor();
  expect(adyen.sheet()).toBeUndefined();
});
