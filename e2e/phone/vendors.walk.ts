import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { logIn, order, press, reach, seePaid, words } from './steps';
import { test } from './walk';

const coat = sampleProduct('coat');
const bag = sampleProduct('bag');
/**
 * The link carries the group's id, not the variant's.
 */
const linkTo = ({ groupId }: typeof coat) => `ostrel://open/product/${groupId}`;
const pushAbout = (product: typeof coat) => ({
  title: product.title,
  additionalData: { deep_link: linkTo(product), _notification_message_id: 7 },
});

test.use({ build: 'vendors' });

test('OneSignal: a tapped push opens its product, from a cold start too', async ({ app, phone, sandbox }) => {
  const { oneSignal, screen } = phone;
  const page = screen.getByTestId('screen-product_show');
  // Tapped before the app runs, so the tap has to be kept until the app starts and asks for it.
  oneSignal.tap(pushAbout(coat));
  await app.start({ loggedIn: true });
  await page.getByText(coat.title).waitFor();

  oneSignal.receive(pushAbout(bag));
  // Waits for the push to be displayed before tapping it, so that received is reported ahead of
  // opened.
  await screen.until('the push to be shown', () => oneSignal.displayed.includes(bag.title));
  oneSignal.tap(pushAbout(bag));
  await page.getByText(bag.title).waitFor();

  const told = await sandbox.requests('notificationStatus:post');
  // The lists must agree in length and order, so a status reported twice fails. The first entry is
  // the coat's tap, the other two are the bag's arrival and tap, which is why index 1 is searched
  // for the bag's title.
  expect(told).toMatchObject(['opened', 'received', 'opened'].map((status) => ({ params: { status } })));
  expect(JSON.stringify(told[1]?.params)).toContain(bag.title);
});

test('OneSignal: a push that starts the app shows its code to copy', async ({ app, phone }) => {
  phone.oneSignal.tap({ title: 'Sale', additionalData: { action: 'copy:SPRING' } });
  await app.start();
  await phone.screen.getByRole('alertdialog').getByText('SPRING').waitFor();
});

test("OneSignal: a message's button pressed while the app loads shows its code on the tabs", async ({
  app,
  phone,
}) => {
  const { oneSignal, screen } = phone;
  await app.start({ waitForTabs: false });
  // The app id shows that the app has set up the service. Together with a start that does not wait
  // for the tabs, this places the press in the middle of loading.
  await screen.until('the service to listen', () => oneSignal.user.appId);
  oneSignal.tapInMessage('ostrel://action/copy:SPRING');
  await reach(phone, 'home');
  await screen.getByRole('alertdialog').getByText('SPRING').waitFor();
});

test('OneSignal: a push tapped after going back from the app opens its product', {
  tag: '@android',
}, async ({ app, phone }) => {
  await app.start();
  phone.closeWindow();
  // The tap falls while the app has no window, and 100 ms pass before one opens, so the address
  // must outlast that gap.
  phone.oneSignal.tap(pushAbout(coat));
  await phone.clock.pass(100);
  phone.openWindow();
  await phone.screen.getByTestId('screen-product_show').getByText(coat.title).waitFor();
});

test("OneSignal: a push's address and a message's button each open once", async ({ app, phone }) => {
  const { oneSignal, screen } = phone;
  await app.start();
  for (const tap of [
    () => oneSignal.tap({ title: 'New in', launchURL: linkTo(coat) }),
    () => oneSignal.tapInMessage(linkTo(coat)),
  ]) {
    tap();
    await screen.getByTestId('screen-product_show').getByText(coat.title).waitFor();
    // A single step back has to lead home, which it would not if the product had been opened
    // twice. It also returns the app to the same place for the second kind of tap.
    await screen.back();
    await reach(phone, 'home');
  }
});

test('OneSignal: the shop learns an id that is given after the start', async ({ app, phone, sandbox }) => {
  await app.start();
  // Ten seconds go by without an id, so it surely comes after the start and has to be picked up as
  // a change.
  await phone.clock.pass(10_000);
  phone.oneSignal.subscribe('subscription-1');
  await phone.clock.pass(1000);
  expect(await sandbox.requests('fcmUserInfo:put')).toContainEqual(
    expect.objectContaining({ params: { fcm_token: 'subscription-1', notifications_enabled: true } }),
  );
});

test('Exponea: a tapped push opens its product once, and is reported', async ({ app, phone, sandbox }) => {
  await app.start();
  phone.exponea.tap({ action: 'deeplink', url: linkTo(coat), additionalData: { subject: 'Back in stock' } });
  await phone.screen.getByTestId('screen-product_show').getByText(coat.title).waitFor();
  await phone.screen.back();
  await reach(phone, 'home');
  // Exactly one report is expected, so a tap handled twice would fail here.
  expect(await sandbox.requests('notificationStatus:post')).toMatchObject([{ params: { status: 'opened' } }]);
});

test('OneSignal, Exponea and Bugsnag learn who has logged in', async ({ app, phone }) => {
  const { oneSignal, exponea, bugsnag, screen } = phone;
  const { email } = sampleAccounts.member;
  await app.start({ link: 'ostrel://navigate/login' });
  await logIn(phone);
  // Only this tag is waited for. The checks below read at once, so the other services must have
  // been told by the time it is set.
  await screen.until('the tag', () => oneSignal.user.tags.logged_in === 'true');
  // The external id must be all digits, whatever its value.
  expect(oneSignal.user).toMatchObject({ email, externalId: expect.stringMatching(/^\d+$/) });
  expect(Object.values(exponea.seen.customer)).toContain(email);
  expect(bugsnag.seen.email).toBe(email);
});

test('Exponea and Firebase: a purchase is told to both', async ({ app, phone }) => {
  const { exponea, firebase, screen, webView } = phone;
  await app.start({ loggedIn: true, link: 'ostrel://open/products/categories:378' });
  await screen.getByRole('link', { name: bag.title }).click();
  await press(phone, words.add);
  await screen.getByTestId('modal').getByRole('button', { name: words.add }).click();
  // Goes to the cart by a link into the running app, with no second start, so the events gathered
  // so far are kept.
  await app.open('ostrel://navigate/cart');
  await press(phone, words.checkout);
  await order(phone, 'PayPal');
  await screen.until('the pay page', webView.isOpen);
  await webView.submit({ decision: 'approve' });
  await seePaid(phone);

  // Other events may occur and the order is not checked: the four names only have to be among
  // those seen.
  expect(exponea.seen.events.map(({ name }) => name)).toEqual(
    expect.arrayContaining(['view_category', 'view_item', 'cart_update', 'checkout']),
  );
  expect(firebase.events.map(({ name }) => name)).toContain('ecommerce_purchase');
  expect(firebase.crashlytics.isStarted).toBe(true);
});

test('Bugsnag: a store that cannot be read is reported', async ({ app, phone }) => {
  const { bugsnag, storage, screen } = phone;
  // Damaged before the start, so that the app's first reads already fail.
  storage.disk.isDamaged = true;
  await app.start({ firstRun: true });
  // The probe is undefined until the first report comes in, and the wait then hands that report
  // over.
  const report = await screen.until('a report', () => bugsnag.seen.reports[0]);
  expect(report).toMatchObject({
    errors: [{ errorMessage: expect.stringContaining('Failed to read') }],
    metadata: { local_storage: {} },
  });
  expect(bugsnag.seen.codeBundleId).not.toBe('');
});

test('code push: an update is fetched with the production key and installed', async ({ app, phone }) => {
  const { codePush, screen } = phone;
  // Released before the start, so that the app finds the update when it first asks.
  codePush.release();
  await app.start();
  await screen.until('the restart', () => codePush.seen.restarts);
  // Arrays must match in length, so this also demands a single request for updates and a single
  // installation.
  expect(codePush.seen).toMatchObject({
    askedWith: ['store-production'],
    isConfirmed: true,
    installed: [{ label: 'v2', mode: 1 }],
  });
});

test('code push: an update that fails at once is known to have run', ({ phone }) => {
  // Nothing is awaited and no time is passed after the launch, so the watch must be in place as
  // soon as the app's code has run.
  phone.launch();
  expect(phone.codePush.seen.isWatched).toBe(true);
});

test('code push: a restart after a long absence starts an update that waited', async ({ app, phone }) => {
  const { clock, codePush, screen } = phone;
  codePush.release();
  await app.start({ link: linkTo(coat) });
  // A count of 0 is falsy, so the wait ends with the first installed update.
  await screen.until('the update', () => codePush.seen.installed.length);
  await clock.pass(1000);
  // The app was opened on a product here, and a second after the installation the update must
  // still be waiting.
  expect(codePush.seen.restarts).toBe(0);

  phone.setAppStatus('background');
  // 6 × 3 600 000 + 1 = 21 600 001 ms, one millisecond more than six hours in the background.
  await clock.pass(6 * 3_600_000 + 1);
  phone.setAppStatus('active');
  await screen.until('the restart', () => codePush.seen.restarts);
});

test('code push: an update that has started is kept, even if the server never answers', async ({
  app,
  phone,
}) => {
  // The network is dead from the outset, so the start does not wait for the tabs, and the
  // confirmation cannot depend on an answer.
  phone.network.goDead();
  await app.start({ waitForTabs: false });
  await phone.screen.until('the confirmation', () => phone.codePush.seen.isConfirmed);
});
