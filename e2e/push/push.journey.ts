/*
 * Covers push messages from arrival to inbox: tapped or merely received, from the device or the
 * marketing platform, then listed, read, removed and followed. Messages are injected through
 * `window.phone`, while the inbox content comes from what `sandbox` was seeded with, so a test
 * that delivers a push and expects a row has to do both. What the app reports back is read from
 * the recorded requests. The last tests cover the prompt to rate the app, whose memory lives in
 * the push tags and must outlast a restart.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { memberOrders } from '@sandbox/orders/memberOrders';
import { logIn } from '../account/steps';
import { test } from '../support/journey';

/**
 * Counted from the moment of the call, 60,000 ms to the minute, so `ago(3)` is listed as '3
 * minutes ago' whenever the test runs.
 */
const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

const coat = sampleProduct('coat');
/**
 * The link has a space at both ends and is still expected to open the product. The message id 7
 * comes back as `message_id` in the status reports.
 */
const backInStock = {
  notification: {
    title: 'Back in stock',
    additionalData: { deep_link: ` ostrel://open/product/${coat.groupId} `, _notification_message_id: 7 },
  },
};

test('a tapped push opens its product, also from a cold start, and is reported as opened', async ({
  app,
  page,
  sandbox,
}) => {
  const productTitle = page.getByText(coat.title).filter({ visible: true }).first();
  const addToCart = page.getByRole('button', { name: 'Add to shopping bag' }).first();
  await app.start();
  // The callback runs in the browser and cannot see the variables of the test, so the push is
  // handed over as a serialisable argument.
  await page.evaluate((push) => window.phone.push.tap(push), backInStock);
  await expect(addToCart).toBeVisible();
  await expect(productTitle).toBeVisible();
  expect((await sandbox.waitForRequest('notificationStatus:post')).params).toMatchObject({
    status: 'opened',
    notification_data: { message_id: 7 },
  });

  // The tap is queued before the reload, so the app finds it while starting up rather than while
  // running.
  await page.evaluate((push) => window.phone.push.tapAtNextStart(push), backInStock);
  await page.reload();
  await expect(addToCart).toBeVisible();
  await expect(productTitle).toBeVisible();
  // One report for each of the two taps. It is polled because the second may be sent after the
  // product is already on screen.
  await expect.poll(async () => (await sandbox.requests('notificationStatus:post')).length).toBe(2);
});

test('a push that is only received is reported and shows in the inbox, but opens nothing', async ({
  app,
  page,
  sandbox,
}) => {
  await app.start({ loggedIn: 'member', link: 'ostrel://open/notifications' });
  const rows = page.getByRole('listitem');
  await expect(rows).toHaveText([/News of order/, /A gift for the new season/]);

  // The seed replaces the two earlier messages, so the list must shrink to this one row: an array
  // given to `toHaveText` also fixes the number of rows.
  await sandbox.seed('notifications', [{ id: 7, title: 'Back in stock', date: ago(0) }]);
  await page.evaluate((push) => window.phone.push.deliver(push.notification), backInStock);
  await expect(rows).toHaveText([/Back in stock/]);
  // The array must match in length too, so a 'received' report followed by an 'opened' one would
  // fail here.
  expect((await sandbox.requests('notificationStatus:post')).map(({ params }) => params)).toMatchObject([
    { status: 'received', notification_data: { message_id: 7 } },
  ]);
  await expect(page.getByText(coat.title)).toHaveCount(0);
});

test('the marketing platform learns who logs in, and its push opens its link once', async ({
  app,
  page,
  sandbox,
}) => {
  await app.start({ link: 'ostrel://navigate/login' });
  await logIn(page, sampleAccounts.member);
  await expect
    .poll(() => page.evaluate(() => window.phone.marketing.customer))
    .toMatchObject({ ids: { registered: sampleAccounts.member.email }, properties: { first_name: 'anna' } });

  const push = {
    title: 'Back in stock',
    url: `ostrel://open/product/${coat.groupId}`,
    recipient: 'device-9',
  };
  // The push's recipient, 'device-9', is expected to reach the server as `fcm_token`. The count of
  // one product screen shows that the link was not followed twice.
  await page.evaluate((tapped) => window.phone.marketing.tapPush(tapped), push);
  expect((await sandbox.waitForRequest('notificationStatus:post')).params).toMatchObject({
    status: 'opened',
  });
  await expect(page.getByText('Add to shopping bag')).toBeVisible();
  await expect(page.getByTestId('screen-product_show')).toHaveCount(1);
  await expect
    .poll(async () => (await sandbox.requests('fcmUserInfo:put')).map(({ params }) => params.fcm_token))
    .toContain('device-9');
});

test('the inbox hides another customer’s order, marks as read and removes', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  const orderMessage = (id: number, order: unknown) => ({
    id,
    title: 'Your order is on its way',
    content: `Order ${order} has left our warehouse.`,
    date: ago(50),
    action1: { deep_link: `ostrel://open/order/${order}` },
  });
  const ownOrder = memberOrders()[0]?.id;
  // The third message names an order that is not the member's, so two rows are expected from
  // three. The title arrives percent-encoded and must be shown decoded, while the content has a
  // bare percent sign, on which `decodeURIComponent` would throw. From `copy:COAT20:auto` the
  // middle part alone goes to the clipboard.
  await sandbox.seed('notifications', [
    {
      id: 1,
      title: 'Autumn%20coats',
      content: '20% off for members',
      date: ago(3),
      photo_fn: '/media/editorial/coats.svg?w=400&h=400',
      action2: [{ id: 'copy:COAT20:auto', text: 'Copy the code' }],
    },
    orderMessage(2, ownOrder),
    orderMessage(3, 999_999_999),
  ]);
  await app.start({ loggedIn: 'member' });
  await app.open('ostrel://open/notifications');
  const rows = page.getByRole('listitem');
  await expect(rows).toHaveText([
    /Autumn coats.*20% off for members.*3 minutes ago/,
    new RegExp(`${ownOrder}.*50 minutes ago`),
  ]);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await capture('inbox');

  await page.getByText('Copy the code').click();
  await expect.poll(() => page.evaluate(() => window.phone.lastCopied())).toBe('COAT20');
  expect((await sandbox.waitForRequest('notificationStatus:post')).params).toMatchObject({
    status: 'marked_as_read',
  });

  // Looked up anew on each use, so it serves for the menu of the first row and later for that of
  // the remaining one.
  const remove = page.getByText(/^(remove|delete)/i);
  await rows.first().getByRole('button', { name: 'Options' }).click();
  await expect(remove).toBeInViewport();
  await capture('inbox-menu');
  await remove.click();
  await expect(rows).toHaveCount(1);

  await page.getByRole('button', { name: 'Mark all as read' }).click();
  await expect(page.getByText('Your notifications have been marked as read')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Mark all as read' })).toHaveCount(0);

  // No `first` is needed now: one row is left, and a second would make this click fail as
  // ambiguous.
  await rows.getByRole('button', { name: 'Options' }).click();
  await remove.click();
  await expect(page.getByText('No notifications')).toBeVisible();
  await capture('inbox-empty');
});

test('the member’s news of an order opens that order', async ({ app, page }) => {
  await app.start({ loggedIn: 'member', link: 'ostrel://open/notifications' });
  await page.getByRole('link', { name: /News of order/ }).click();
  const shipped = memberOrders().find(({ stage }) => stage === 'shipped');
  await expect(page.getByTestId('screen-order_details')).toContainText(`#${shipped?.id}`);
});

test('an inbox that failed to load is retried', async ({ app, page, sandbox }) => {
  await sandbox.seed('notifications', [{ id: 1, title: 'Autumn coats', date: ago(3) }]);
  await sandbox.fault('notification:get', { status: 500 });
  await app.start({ link: 'ostrel://open/notifications' });
  const retry = page.getByRole('button', { name: /try again|retry|refresh/i });
  await expect(retry).toBeVisible();
  // The fault has to be lifted before the button is pressed, or the retry would meet the same
  // error.
  await sandbox.clearFaults();
  await retry.click();
  await expect(page.getByRole('listitem')).toHaveText([/Autumn coats/]);
});

test('with notifications switched off the inbox offers the settings', async ({ app, page, capture }) => {
  await app.start();
  // Notifications are switched off before the inbox is opened, so it already finds them off when
  // it loads.
  await page.evaluate(() => window.phone.push.setSubscribed(false));
  await app.open('ostrel://open/notifications');
  await page.getByRole('button', { name: /enable push notifications/i }).click();
  await expect
    .poll(() => page.evaluate(() => window.phone.openedUrls))
    .toEqual(['app-settings:notifications']);
  await capture('inbox-off');
});

test('the rate prompt appears once, and its tags survive a restart', async ({ app, page, sandbox }) => {
  const rateAppTags = () => page.evaluate(() => window.phone.push.getTags());
  await sandbox.seed('appConfig', { rateAppPopup: { afterPurchase: 1, afterClosePopup: 86_400 } });
  await app.start({ loggedIn: 'member' });
  await expect(page.getByRole('alertdialog')).toContainText('PLEASE LEAVE A REVIEW');
  await page.keyboard.press('Escape');
  // The closing is settled once this tag is gone; reading the tags sooner could capture a state
  // that is still changing.
  await expect.poll(rateAppTags).not.toHaveProperty('rate_app_closed_maybe');
  const { _tm, rate_app_closed } = await rateAppTags();

  await app.restart();
  // The restarted app must have asked for the last order again before a missing prompt proves
  // anything.
  await sandbox.waitForRequest('lastMobileOrder:get', 2);
  // A changed `_tm` shows that the tags were written anew after the restart. Without this wait,
  // the comparison below could read the old ones and pass for the wrong reason.
  await expect.poll(async () => (await rateAppTags())._tm).not.toBe(_tm);
  expect(await rateAppTags()).toMatchObject({ rate_app_closed, logged_in: 'true' });
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

// A row holds the position of the button in the prompt, the tag it must leave behind, and a
// selector for what it must bring up.
for (const [place, tag, outcome] of [
  [0, 'rate_app_clicked_feedback', '[data-testid=screen-feedback]'],
  [1, 'rate_app_clicked', 'text=Store review'],
] as const) {
  test(`the rate prompt's answer ${tag} is acted on and remembered`, async ({ app, page, sandbox }) => {
    await sandbox.seed('appConfig', { rateAppPopup: { afterPurchase: 1 } });
    await app.start({ loggedIn: 'member' });
    await page.getByRole('alertdialog').getByRole('button').nth(place).click();
    await expect(page.locator(outcome)).toBeVisible();
    await expect.poll(() => page.evaluate(() => window.phone.push.getTags())).toHaveProperty(tag);
  });
}
