/*
 * Covers the map of parcel lockers by itself and as a step of a guest's order. The first journey
 * opens the map by link and moves, zooms and searches it, reading its state from the names of the
 * marker buttons. The second reaches it from the order, picks a locker out of a cluster, pays, and
 * checks that the order names the locker and that the cart is emptied.
 */
import { expect } from '@playwright/test';
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { button, heading } from '../account/steps';
import { drag } from '../support/gestures';
import { test } from '../support/journey';
import { agree, approvePayment, choose, fillGuestAddress, ORDER, placeOrder } from './orderSteps';

// Grants the position and fixes it, so that "My location" leads to a known place, the one where
// SOP01M is shown.
test.use({
  permissions: ['geolocation'],
  geolocation: { latitude: 54.4416, longitude: 18.5601 },
});

test('the map of lockers pans, clusters, searches and finds the shopper', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await app.start({ link: 'ostrel://navigate/delivery_points/selectedId:KRA01M/fromInpostDetails:1' });
  const map = page.getByRole('region', { name: 'Map of parcel lockers' });
  await expect(heading(page, 'Parcel locker KRA01M')).toBeVisible();
  await expect(page.getByText(/Saturday: 9:00-14:00/)).toBeVisible();
  await expect(button(page, 'Parcel locker KRA02M')).toBeVisible();
  await capture('locker-selected');

  await button(page, 'Go to any parcel locker').click();
  await expect
    .poll(() => page.evaluate(() => window.phone.openedUrls.at(-1)))
    .toMatch(/^geo:50\.06.*KRA01M\)$/);

  // Counted before the drag, so the wait that follows is for a request the drag caused and not for
  // one made earlier.
  const loads = (await sandbox.requests('/v1/points')).length;
  await drag(map, { x: 120 });
  await sandbox.waitForRequest('/v1/points', loads + 1);

  await button(page, 'My location').click();
  await expect(button(page, 'Parcel locker SOP01M')).toBeVisible();

  // The wheel acts where the pointer stands, so the pointer goes over the map first. Turning it
  // down zooms out until lockers merge into clusters counted in thousands.
  await page.mouse.move(195, 300);
  await page.mouse.wheel(0, 1600);
  await expect(button(page, /Parcel lockers: \d{4}/)).toBeVisible();

  await button(page, 'Search').click();
  // Only the beginning of the street's name is typed, and the full suggestion has to follow from
  // it.
  await page.getByRole('textbox', { name: 'Search' }).fill('Mokot');
  await expect(button(page, 'Mokotowska, Warszawa, Poland')).toBeVisible();
  await capture('locker-search');
  await button(page, 'Mokotowska, Warszawa, Poland').click();
  await expect(button(page, /Parcel locker WAW/).first()).toBeVisible();
});

test('a guest orders to a locker found on the map, and the paid goods leave the cart', async ({
  app,
  page,
  sandbox,
  capture,
}) => {
  await sandbox.seed('inCart', sampleProduct('cheap').variantId);
  await app.start({ link: ORDER });
  await fillGuestAddress(page, { City: 'Zakopane' });
  // The map opens around the saved address. Enter saves it at once; leaving the form, only a moment later.
  await page.keyboard.press('Enter');
  await choose(page, /^Parcel locker/);
  await button(page, 'Choose a parcel locker').click();
  // The three lockers near the address are drawn as one cluster. Pressing it parts them, and only
  // then is there a marker for ZAK01M.
  await button(page, 'Parcel lockers: 3').click();
  await button(page, 'Parcel locker ZAK01M').click();
  await button(page, 'Choose this locker').click();
  await expect(button(page, /^Change/)).toBeVisible();
  await capture('locker-chosen');

  await choose(page, 'BLIK');
  await agree(page);
  await placeOrder(page);
  await approvePayment(page);
  await expect(heading(page, 'Payment was successful')).toBeVisible();
  expect((await sandbox.waitForRequest('order:post')).params).toMatchObject({
    delivery_type_id: 11,
    paczkomat: { id: 'ZAK01M', address: { line2: expect.stringContaining('Zakopane') } },
  });
  // The cart is emptied by a request of its own, which may come after the success heading, so it
  // is awaited.
  await sandbox.waitForRequest('cart:delete');
});
