/*
 * Imitates a parcel locker search over invented lockers in real towns. The full list is made on
 * the first request and kept; each request then filters it by name, orders it by distance, cuts a
 * page and trims the fields, in that order.
 */
import { seededRandom } from '@sandbox/catalogue/random';
import { defineArea, type Sent } from '@sandbox/core/area';
import { streetNames, type Town, towns } from '@sandbox/data/towns';
import { once, pick, range, round, sortBy } from 'es-toolkit';
import type { WireLockerPoint } from '@/api/wire/lockers';

type Locker = Sent<WireLockerPoint> & Pick<WireLockerPoint, 'name' | 'location'>;

const PAGE_SIZE = 25;
/**
 * Radians, about 137.5 degrees. Turning by this much each time spreads points evenly, without
 * visible spokes.
 */
const GOLDEN_ANGLE = 2.39996;
/** At Poland's latitude a degree of longitude is this much of one of latitude. */
const EAST_WEST = 0.62;

const SPOTS = [
  'Przy wejściu do galerii',
  'Na parkingu supermarketu',
  'Obok stacji paliw',
  'W pasażu, przy kwiaciarni',
  'Przy przystanku tramwajowym',
  'Na dziedzińcu biurowca',
];

const weekday = [{ start: 480, end: 1200 }];
const SHOP_HOURS = {
  monday: weekday,
  tuesday: weekday,
  wednesday: weekday,
  thursday: weekday,
  friday: weekday,
  saturday: [{ start: 540, end: 840 }],
  sunday: [],
};

/** They wind outwards from the middle of the town, where "01M" stands; every third keeps shop hours. */
function lockersOf(town: Town): Locker[] {
  // The draws below share one sequence seeded by the town, so adding, removing or reordering one
  // changes the details of the lockers after it.
  const random = seededRandom(town.code);
  return range(town.lockers).map((index) => {
    // The square root keeps the density even as the spiral grows: index 0 lies in the middle,
    // index 4 at 0.009 degrees and index 100 at 0.045.
    const distance = 0.0045 * Math.sqrt(index);
    const angle = index * GOLDEN_ANGLE + random.next() * 0.15;
    // Index 0 keeps shop hours, 1 and 2 are open all day, and 3 keeps shop hours again.
    const allDay = index % 3 !== 0;
    return {
      name: `${town.code}${String(index + 1).padStart(2, '0')}M`,
      location: {
        latitude: round(town.latitude + distance * Math.sin(angle), 5),
        longitude: round(town.longitude + (distance * Math.cos(angle)) / EAST_WEST, 5),
      },
      location_description: random.pick(SPOTS),
      location_247: allDay,
      operating_hours_extended: { customer: allDay ? null : SHOP_HOURS },
      address_details: {
        street: random.pick(streetNames),
        building_number: String(random.between(1, 120)),
        flat_number: random.chance(0.1) ? String(random.between(1, 9)) : null,
        post_code: `${String(town.postCode).padStart(2, '0')}-${random.between(100, 999)}`,
        city: town.name,
      },
    };
  });
}

const allLockers = once(() => towns.flatMap(lockersOf));

function nearest(lockers: Locker[], relativePoint: string) {
  const [latitude = 0, longitude = 0] = relativePoint.split(',').map(Number);
  // Longitude is scaled down before measuring, the reverse of the division in lockersOf. Without
  // it, lockers to the east or west would seem too far away. The result is in degrees and serves
  // only for ordering.
  const distance = ({ location }: Locker) =>
    Math.hypot(location.latitude - latitude, (location.longitude - longitude) * EAST_WEST);
  return sortBy(lockers, [distance]);
}

/** The locker operator's public points service. */
export const lockers = defineArea({
  web(app) {
    app.get('/v1/points', (c) => {
      const { name, relative_point, limit, per_page, fields } = c.req.query();
      const named = allLockers().filter((locker) => !name || locker.name === name);
      const found = relative_point ? nearest(named, relative_point) : named;
      // The limit wins over per_page. When neither is given the number is NaN, and the page falls
      // back to 25, as it does for 0.
      const page = found.slice(0, Number(limit ?? per_page) || PAGE_SIZE);
      const asked = fields?.split(',') as (keyof Locker)[] | undefined;
      // The count covers all matches, not just this page. With fields set to "name,location", each
      // item carries those two keys alone.
      return c.json({ count: found.length, items: asked ? page.map((locker) => pick(locker, asked)) : page });
    });
  },
});
