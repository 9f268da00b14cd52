/*
 * Walks the app through whole errands, each as one test: buying, sharing, following links,
 * scanning, logging in by sensor. The steps act through the phone's handles and the screen's
 * locators, while the sandbox plays the shop and can be asked afterwards which requests reached
 * it. `screen.until` is used where there is a state to wait for, and the phone's clock is moved by
 * hand where something must be shown not to happen.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { shopUrl } from '@sandbox/core/addresses';
import { sayIn } from '../whole/trails';
import { nameOf } from './host/accessibility';
import { logIn, order, press, reach, seePaid, words } from './steps';
import { test } from './walk';

const coat = sampleProduct('coat');

test('from the first start to an order paid on a pay page, whose goods leave the cart once', async ({
  app,
  phone,
  sandbox,
}) => {
  const { screen, webView } = phone;
  await app.start({ firstRun: true });
  await press(phone, words.logIn);
  await logIn(phone);
  await screen.getByTestId('product-tile').waitFor();

  await app.open('ostrel://open/products/categories:378');
  await screen.getByRole('link', { name: 'Odette' }).click();
  await press(phone, words.add);
  await screen.getByTestId('modal').getByRole('button', { name: words.add }).click();
  await app.open('ostrel://navigate/cart');
  await press(phone, words.checkout);

  // `all` does not wait, so the list below is read only once a first choice is there.
  await screen.getByRole('radio', { name: 'PayPal' }).waitFor();
  const choices = screen.getByRole('radio').all().map(nameOf);
  expect(
    choices.filter((name) => /pay|blik|card|transfer|instal/i.test(name)),
    'what needs no SDK',
  ).toEqual(['PayPal']);

  await order(phone, 'PayPal');
  await screen.until('the pay page', webView.isOpen);
  await webView.submit({ decision: 'approve' });
  await seePaid(phone);
  expect(await sandbox.seed('orderPayments')).toMatchObject([{ payment: 'paid' }]);

  // In a new window another clean-up would take out the same bag, bought anew on the website.
  const cleanUps = async () => (await sandbox.requests('cart:delete')).length;
  await screen.until('the clean-up', cleanUps);
  phone.closeWindow();
  phone.openWindow();
  await reach(phone, 'home');
  // A second clean-up could come late, so ten seconds pass before the count is taken again.
  await phone.clock.pass(10_000);
  expect(await cleanUps()).toBe(1);
});

test('a count that is still being typed reaches the checkout', async ({ app, phone, sandbox }) => {
  const { variantId } = sampleProduct('cheap');
  await sandbox.seed('inCart', variantId);
  await app.start({ loggedIn: true, link: 'ostrel://navigate/cart' });
  await phone.screen.getByRole('textbox', { name: 'Qty' }).fill('2');
  phone.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 300 } });
  // The first tap only closes the keyboard.
  for (let tap = 0; tap < 2; tap++) await press(phone, words.checkout);
  await reach(phone, 'order');
  await phone.screen.getByRole('radio', { name: 'PayPal' }).waitFor();
  // The 2 was typed without Enter, so finding it in the request shows that the checkout did not go
  // ahead with an older count.
  expect((await sandbox.requests('orderSummary:post'))[0]?.params).toMatchObject({
    cart: { [variantId]: 2 },
  });

  await phone.screen.back();
  await reach(phone, 'cart');
  // No field is being typed in now.
  phone.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 300 } });
  // One tap has to do, although the keyboard was announced just as before.
  await press(phone, words.checkout);
  await reach(phone, 'order');
});

test('a link starts the app, going back leaves it, and another link opens it again', async ({
  app,
  phone,
  platform,
}) => {
  await app.start({ link: 'ostrel://open/products/categories:378' });
  await phone.screen.getByRole('link', { name: coat.title }).click();
  await reach(phone, 'product_show');

  for (const route of ['product_list', 'home']) {
    await phone.screen.back();
    await reach(phone, route);
  }
  expect(phone.system.hasLeftTheApp).toBe(false);
  await phone.screen.back();
  // Only Android's button can leave from the last page; on iOS the swipe finds no card above the
  // first and sends nothing.
  expect(phone.system.hasLeftTheApp).toBe(platform === 'android');

  await app.reopen('ostrel://open/faq');
  await reach(phone, 'faq');
});

test("a product is shared by the system's sheet, and its address leads back to it", async ({
  app,
  phone,
}) => {
  await app.start();
  await app.open(`ostrel://open/product/${coat.groupId}`);
  await press(phone, /^Share/);
  await phone.screen.until('the sheet', () => phone.system.shared.length);
  // The sheet's content is searched as JSON, whichever field holds the address, and the match ends
  // at a space or the closing quote.
  const [address = ''] = /https?:[^\s"]+/.exec(JSON.stringify(phone.system.shared)) ?? [];

  // Back home first, so that the product page seen at the end can only come from the shared
  // address.
  await phone.screen.back();
  await reach(phone, 'home');
  await app.open(shopUrl(new URL(address).pathname));
  await phone.screen.getByTestId('screen-product_show').getByText(coat.title).waitFor();
});

test("a page's link that asks for a new window opens in the app", async ({ app, phone, sandbox }) => {
  await app.start({ link: `${sandbox.origin}/us/blog/the-camel-coat` });
  await phone.screen.until('the page', phone.webView.isOpen);
  const article = shopUrl('/us/blog/new-in');
  await phone.webView.openWindow(article);
  expect(phone.webView.shownAddress()).toBe(article);
});

for (const path of ['/newsletter/activate/abc', '/documents/return-form.pdf'])
  test(`a page that is not for the app leaves it: ${path}`, async ({ app, phone, sandbox }) => {
    const { screen, system, browser } = phone;
    const opened = () => [...system.opened, ...browser.opened].map((url) => new URL(url).pathname);
    await app.start();
    await app.open(`${sandbox.origin}${path}`);
    await screen.until('a browser', () => opened().length);

    await app.reopen(`${sandbox.origin}${path}`);
    await screen.until('a browser again', () => opened().length > 1);
    // The time lets a third opening show itself; the exact list of two would then fail.
    await phone.clock.pass(10_000);
    expect(opened()).toEqual([path, path]);
  });

test('a return code lights up the screen, and only while it shows', async ({ app, phone }) => {
  const { screen, brightness } = phone;
  // Read before the start: 0.6 on iOS and 'automatic' on Android. As setting takes a number, the
  // app must restore the system's light on Android, while on iOS restoring would leave 'automatic'
  // and miss the 0.6.
  const before = brightness.screen.level;
  await app.start({ loggedIn: true, link: 'ostrel://open/order/47811' });
  await press(phone, 'QR code');
  await screen.until('a bright screen', () => brightness.screen.level === 1);
  await press(phone, 'Close');
  await screen.until('the light of before', () => brightness.screen.level === before);
});

test('a scanned code that begins with 0 reaches the shop whole', async ({ app, phone, sandbox }) => {
  const code = '0123456789012';
  await app.start({ link: 'ostrel://navigate/code_scanner' });
  // `readEan13` is false until a camera view is there, so this both waits for the camera and scans
  // once.
  await phone.screen.until('the camera', () => phone.camera.readEan13(code));
  await phone.screen.getByText('Product not found').waitFor();
  // The iPhone camera hands over 123456789012, so the app has to put the 0 back; Android hands
  // over all 13 digits.
  expect(await sandbox.requests('product:get:id')).toContainEqual(
    expect.objectContaining({ id: code, params: { type: 'ean' } }),
  );
});

test("the home page's film goes on when the shopper comes back to the app", async ({ app, phone }) => {
  const { screen, video } = phone;
  await app.start();
  await screen.until('the film', () => video.playing.size);
  phone.setAppStatus('background');
  // The phone itself stops the film, so this only confirms the starting point; the app's part is
  // to play it again.
  expect(video.playing.size).toBe(0);
  phone.setAppStatus('active');
  await screen.until('the film again', () => video.playing.size);
});

test('the sensor logs in a member who has allowed it, and not one who cancels', async ({
  app,
  phone,
  platform,
}) => {
  const { screen, biometrics } = phone;
  await app.start({ link: 'ostrel://navigate/login' });
  await logIn(phone);
  await app.tab('user');
  await screen.getByRole('switch', { name: 'Log in with' }).click();
  await press(phone, 'Log out');

  // This must come before the login page opens, as the prompt appears there without a press. It
  // holds for one prompt only.
  biometrics.cancelNext();
  await app.open('ostrel://navigate/login');
  await screen.until('the prompt', () => biometrics.prompts.length);
  expect(biometrics.prompts).toEqual([expect.stringMatching(platform === 'ios' ? /Face ID/ : /biometrics/)]);
  // An enabled login button shows that the cancelled prompt left the shopper logged out and the
  // form usable.
  await screen.getByRole('button', { name: /^Log in$/i, disabled: false }).waitFor();

  await screen.back();
  await app.open('ostrel://navigate/login');
  await screen.until('the second prompt', () => biometrics.prompts.length === 2);
  await app.tab('user');
  await screen.getByRole('button', { name: 'Log out' }).waitFor();
});

test("a developer's test notification shows while the app is open", async ({ app, phone }) => {
  await app.start({ developer: true, link: 'ostrel://navigate/utils_app' });
  await press(phone, sayIn('en')('dev.notification_test'));
  // `until` hands back what it found, here the first notification's content.
  const content = await phone.screen.until('the notification', () => phone.notifications.shown[0]);
  expect(content).toMatchObject({ body: 'A test message', data: { id: '123' } });
});
