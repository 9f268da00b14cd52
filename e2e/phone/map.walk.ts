/*
 * Checks which native map view each platform and build puts up, by opening the lockers from a link
 * and looking at the view in front.
 */
import { expect } from '@playwright/test';
import type { Phone } from './host/phone';
import { test } from './walk';

const LOCKERS = 'ostrel://navigate/delivery_points/selectedId:KRA01M/fromInpostDetails:1';

async function seeLockers({ map, screen }: Phone) {
  const view = await screen.until('the map', map.front);
  // The markers are awaited only after the map has been told it is ready. KRA02M is not the locker
  // that the link selects, so others must be drawn too.
  map.becomeReady();
  await screen.until('a locker', () =>
    map.markers().some(({ props }) => props.accessibilityLabel?.includes('KRA02M')),
  );
  return view;
}

test("without a key iOS shows the lockers on Apple's map, and Android says that it has none", async ({
  app,
  phone,
  platform,
}) => {
  await app.start({ link: LOCKERS });
  if (platform === 'ios') expect((await seeLockers(phone)).name).toBe('RNMapsMapView');
  else await phone.screen.getByText('The map is unavailable').waitFor();
});

test.describe(() => {
  // The build applies to the tests of this group alone.
  test.use({ build: 'vendors' });

  test("with a key both show them on Google's", async ({ app, phone, platform }) => {
    await app.start({ link: LOCKERS });
    expect((await seeLockers(phone)).name).toBe(platform === 'ios' ? 'RNMapsGoogleMapView' : 'RNMapsMapView');
  });
});
