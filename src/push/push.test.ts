/*
 * Exercises the push code against a sandbox: the choice of providers, the preparation of raw
 * pushes, the tag store, the order window and the marketing events. Event tests read what was sent
 * from marketingControls.events and poll with waitFor, because the senders return before anything
 * is sent. They first start the API and navigation, as building an event needs product records
 * and, for list changes, a screen name.
 */
import { sampleProduct } from '@sandbox/catalogue/sampleProducts';
import { startNavigation } from '@test/navigation';
import { createTestStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { marketingControls } from '@/platform/marketing/marketing';
import { oneSignal } from '@/platform/oneSignal/oneSignal';
import { compositeOf } from './center/composite';
import { chooseProviders } from './center/pushCenter';
import { exponeaEvents } from './marketing/exponeaEvents';
import { OneSignalStore } from './onesignal/OneSignalStore';
import { isInWindow } from './rateApp/eligibility';

/**
 * In seconds, while the times in the window cases are in milliseconds, hence the factor of 1000
 * there.
 */
const DAY = 86_400;

const sandbox = setUpSandbox();

// Names match whatever their case, the order of the setting is kept, and an empty setting falls
// back to firebase.
test.each([
  [['OneSignal', 'fcm'], ['onesignal']],
  [
    ['exponea', 'onesignal'],
    ['exponea', 'onesignal'],
  ],
  [[], ['firebase']],
])('the setting %j chooses %j', (setting, ids) => {
  expect(chooseProviders(setting).map(({ id }) => id)).toEqual(ids);
});

// The first case covers trimmed custom keys, a dropped actionSelected and the button id spelled
// actionID. The second drops the service's own keys, and the third has a blank title give way to
// the subject.
test.each([
  [
    {
      __provider: 'onesignal',
      notification: {
        body: 'Hi',
        bigPicture: 'a.png',
        additionalData: { ' deep_link ': ' x ', actionSelected: 1 },
      },
      action: { actionID: 'copy:A' },
    },
    { message: 'Hi', image: 'a.png', data: { deep_link: 'x', action: 'copy:A' }, handledDeepLink: false },
  ],
  [
    { __provider: 'firebase', _body: 'Hi', _data: { 'google.id': 1, fcm_a: 1, payload: 'sale:1' } },
    { message: 'Hi', data: { payload: 'sale:1' } },
  ],
  [
    {
      __provider: 'exponea',
      notification: { title: ' ', subject: ' Sale ', additionalData: { deeplink: 'x' } },
    },
    {
      title: 'Sale',
      body: '',
      data: { deep_link: 'x' },
      additional_data: { title: 'Sale' },
      handledDeepLink: true,
    },
  ],
])('each provider prepares its own push', async (raw, expected) => {
  const prepared = await compositeOf(
    chooseProviders(['exponea', 'firebase', 'onesignal']),
  ).prepareNotification(raw);
  expect(prepared).toMatchObject(expected);
  // toMatchObject tolerates extra keys inside data, so this stricter check is what catches a
  // service key that slipped through.
  expect(prepared?.data).toEqual(expected.data);
});

test('overlapping saves lose no tag, and the later copy wins a read', async () => {
  // The saves start together but run one after another. The second writes old as 'x', and the
  // third turns 0 into null and deletes it again, which leaves sex and main_cat.
  await Promise.all([
    OneSignalStore.saveTag('sex', 'female'),
    OneSignalStore.saveTag({ main_cat: 'women', old: 'x' }),
    OneSignalStore.saveTag('old', 0),
  ]);
  expect(await oneSignal.getTags()).toEqual({ sex: 'female', main_cat: 'women', _tm: expect.any(String) });

  // A stamp far in the future makes the service's copy the later one, so the next read adopts it
  // on the device.
  await oneSignal.sendTags({ sex: 'male', _tm: '2999-01-01T00:00:00.000Z' });
  expect(await OneSignalStore.getTags()).toMatchObject({ sex: 'male' });
  // Now the service's copy is older than the adopted one, so the read sends the device's tags back
  // and 'stale' is overwritten.
  await oneSignal.sendTags({ sex: 'stale', _tm: '2001-01-01T00:00:00.000Z' });
  await OneSignalStore.getTags();
  expect(await oneSignal.getTags()).toMatchObject({ sex: 'male' });
});

// Two days pass and two hours are too recent for a minimum of one day, with 0 setting no upper
// limit. Thirty days exceed a maximum of seven. The two fixed times lie a day apart yet differ in
// result, so the window also has a fixed boundary between them. An unreadable time is refused.
test.each([
  [Date.now() - 2 * DAY * 1000, 0, true],
  [Date.now() - 7200 * 1000, 0, false],
  [Date.now() - 30 * DAY * 1000, 7 * DAY, false],
  [Date.parse('2022-07-30T10:00Z'), 7 * DAY, true],
  [Date.parse('2022-07-31T10:00Z'), 7 * DAY, false],
  [Number.NaN, 0, false],
])('order window, case %#', (time, max, isEligible) => {
  expect(isInWindow(time, DAY, max)).toBe(isEligible);
});

test('a cart change sends one event for each product, and a repeat or a new count sends none', async () => {
  const { cart } = createTestStore().getState();
  await Promise.all([apiInstance.init(), startNavigation()]);
  const [coat, bag] = [sampleProduct('coat').variantId, sampleProduct('bag').variantId];
  // Makes a cart state with the given ids, each with the same count, so that a test can vary
  // either one alone.
  const holding = (count: number, ...ids: (number | string)[]) => ({
    ...cart,
    items: ids.map((towar_id) => ({ towar_id, count })),
  });
  const sent = () =>
    marketingControls.events.map(({ properties }) => [properties.action, properties.variant_id]);

  exponeaEvents.checkCartEvent(holding(1), holding(1, coat, bag));
  // Equal to the call before, so its key matches and it is dropped before any comparison of the
  // carts.
  exponeaEvents.checkCartEvent(holding(1), holding(1, coat, bag));
  // The counts make the key new, but the ids are the same in number, so changeOf finds no change.
  exponeaEvents.checkCartEvent(holding(1, coat, bag), holding(2, coat, bag));
  await waitFor(() => expect(sent()).toHaveLength(2));
  // Two products leave at once and none remain, which gives a single 'empty' event without a
  // variant.
  exponeaEvents.checkCartEvent(holding(2, coat, bag), holding(1));
  await waitFor(() =>
    expect(sent()).toEqual([
      ['add', coat],
      ['add', bag],
      ['empty', undefined],
    ]),
  );
  // The quantity is not taken from the carts passed in, which serve only for the comparison.
  expect(marketingControls.events[0]?.properties).toMatchObject({
    button_type: 'Home page',
    total_quantity: 0,
  });
  expect(marketingControls.events[0]?.properties).not.toHaveProperty('warning');
});

test('every change of the favourites asks for its own summary', async () => {
  const { favs } = createTestStore().getState();
  await Promise.all([apiInstance.init(), startNavigation()]);
  const liked = { ...favs, items: [sampleProduct('coat').variantId] };
  const sent = () => marketingControls.events.filter(({ name }) => name === 'fav_update');

  exponeaEvents.checkFavsEvent(favs, liked);
  // Waiting here lets the first summary finish, so the second change cannot simply share a request
  // still under way.
  await waitFor(() => expect(sent()).toHaveLength(1));
  exponeaEvents.checkFavsEvent(liked, favs);
  await waitFor(() => expect(sent()).toHaveLength(2));
  // Two requests show that the cache was flushed before each summary; a cached answer would leave
  // only one.
  expect(await sandbox.requests('exponeaFavs:get')).toHaveLength(2);
});

test('a notice asked for on a tile names the product by its group', async () => {
  createTestStore();
  await Promise.all([apiInstance.init(), startNavigation()]);
  const { groupId, variantId } = sampleProduct('coat');

  // The tile has no product_id, so the group has to be found from its other fields. With no
  // address given either, the call also covers the fallback for the customer.
  exponeaEvents.productAvailNotify({ id: groupId, towar_id: variantId, main_cat_id: 621 }, ['mobile_push']);
  await waitFor(() =>
    expect(marketingControls.events.at(-1)).toMatchObject({
      name: 'avail_notification',
      properties: { product_id: groupId, age_group: 'kids' },
    }),
  );
});
