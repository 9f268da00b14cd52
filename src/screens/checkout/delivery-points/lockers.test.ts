/*
 * Runs the locker loader, the search, the opening hours and the map addresses against a sandbox
 * that records requests and can hold or fail them. The loader tests read the recorded page sizes
 * to tell which kind of load took place.
 */
import { setUpSandbox } from '@test/sandbox';
import { Geocoder } from '@/api/places/Geocoder';
import { locateAddress } from '@/api/places/locateAddress';
import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { mapAddresses } from './goToMapApplication';
import { getFormattedOpeningHours } from './openingHours';
import { PointsLoader } from './PointsLoader';
import { openingRegion } from './regions';

const sandbox = setUpSandbox();
beforeEach(() => {
  const { origin } = new URL(config.api.url);
  // Both services are pointed at the origin of the configured API, so one sandbox sees all their
  // requests.
  Object.assign(settings, { lockerApiUrl: origin, mapsApiUrl: origin });
});

const POINTS = '/v1/points';
const view = (latitudeDelta: number) => openingRegion({ latitudeDelta });
/**
 * A nearby load is told by its `limit`, a load of all points by its `per_page`.
 */
const sizesAsked = async () =>
  (await sandbox.requests(POINTS)).map(({ params }) => params.limit ?? `page ${params.per_page}`);

function openMap() {
  const onError = jest.fn();
  return { loader: new PointsLoader(view(0.09), { onChange: jest.fn(), onError }), onError };
}

test('a wider view loads more points, and the widest loads them all, once', async () => {
  const { loader } = openMap();
  // 0.09 asks for 100 points and 1.5, being over 1, for 500. 3 is over 2 and loads all: a page of
  // 1 first, then one as large as the full list. The last 0.09 asks for nothing, as that load is
  // kept.
  for (const span of [0.09, 1.5, 3, 0.09]) await loader.regionChanged(view(span));
  expect(await sizesAsked()).toEqual(['100', '500', 'page 1', `page ${loader.state.points.length}`]);
});

test('a late nearby answer does not replace the full list', async () => {
  const { loader } = openMap();
  await sandbox.hold(POINTS, { times: 1 });
  // Not awaited, since its answer is held back. The full load starts later and so has the higher
  // number, which leaves the nearby answer only indexed when it is released.
  const nearby = loader.regionChanged(view(0.09));
  await sandbox.waitForRequest(POINTS);
  await loader.regionChanged(view(3));
  await sandbox.release(POINTS);
  await nearby;
  expect(loader.state.points.length).toBeGreaterThan(3000);
});

test('a failed load of all points is told, keeps the map and goes back to nearby loads', async () => {
  const { loader, onError } = openMap();
  await loader.regionChanged(view(0.09));
  // Two faults are needed: after the failed page of 1 the load falls back to 500 nearby points, as
  // the sizes below show, and that request has to fail as well.
  await sandbox.fault(POINTS, { body: { error: 'Too many requests' }, times: 2 });
  await loader.regionChanged(view(3));
  expect(onError.mock.calls).toEqual([['Too many requests']]);
  expect(loader.state).toMatchObject({ isLoadingAll: false, points: { length: 100 } });
  await loader.regionChanged(view(0.09));
  expect(await sizesAsked()).toEqual(['100', 'page 1', '500', '100']);
});

test.each([
  [' kra01m ', 50.06],
  ['gda', 54.35],
  ['Zakopane', 49.3],
])('the search "%s" leads to its place', async (text, latitude) => {
  // The three texts take the three ways of `locate`: a code once trimmed and in capitals, the
  // start of a code, and an address for the geocoder. One decimal means within 0.05 degrees.
  expect((await openMap().loader.locate(text, 'PL'))?.latitude).toBeCloseTo(latitude, 1);
});

test('the geocoder asks once for a place, and falls back from an unknown street to its town', async () => {
  await Geocoder.findAll('Sopot');
  await Geocoder.findAll('Sopot');
  expect(await sandbox.requests('/maps/api/place/autocomplete/json')).toHaveLength(1);
  await expect(Geocoder.find('Atlantis')).rejects.toBe("Can't find address");
  expect(await locateAddress({ street: 'Nieznana', street_number: '1', city: 'Sopot' }, 'Poland')).toEqual({
    latitude: 54.4416,
    longitude: 18.5601,
  });
});

/**
 * Minutes since midnight: 480 is 8:00, 1230 is 20:30, 540 is 9:00 and 840 is 14:00.
 */
const [long, short] = [[{ start: 480, end: 1230 }], [{ start: 540, end: 840 }]];
test.each([
  [
    { monday: long, tuesday: long, saturday: short, sunday: [] },
    'Monday-tuesday: 8:00-20:30\nSaturday: 9:00-14:00',
  ],
  [{ monday: short, tuesday: [], wednesday: short }, 'Monday: 9:00-14:00\nWednesday: 9:00-14:00'],
  [null, ''],
])('only neighbouring days share a line of opening hours (%#)', (customer, text) => {
  expect(getFormattedOpeningHours({ operating_hours_extended: { customer: customer ?? undefined } })).toBe(
    text,
  );
});

test("a locker's name cannot change a map address", () => {
  const point = { id: 'x', name: 'A)&q=B', location: { latitude: 52, longitude: 21 } };
  // Unescaped, the bracket in the name would close the label and `&q=` would start another
  // parameter.
  expect(mapAddresses(point, false)).toEqual(['geo:52,21?q=52,21(Parcel%20locker%20A%29%26q%3DB)']);
  expect(mapAddresses(point, true)[1]).toBe('maps://52,21?q=Parcel%20locker%20A%29%26q%3DB@52,21');
});
