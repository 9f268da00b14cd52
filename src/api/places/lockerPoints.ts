/*
 * Reads parcel lockers from a web service, by position, by name or all at once. Each lookup goes
 * through one request helper, which throws the error an answer reports, and then through one
 * mapping that gives every point an id.
 */
import { API_ERRORS } from '@/api/client/errors';
import type { DeliveryPoint } from '@/api/records/delivery';
import { lockerAnswer } from '@/api/wire/lockers';
import { settings } from '@/config/settings';
import type { Coordinates } from '@/platform/location/types';
import { urlWithParams } from '@/utils/web/url';
import { fetchJson } from './fetchJson';

const FIELDS = 'name,location,location_description,operating_hours_extended,address_details,location_247';

export const MAX_NEARBY = 500;

async function ask(query: object) {
  const url = urlWithParams(`${settings.lockerApiUrl}/v1/points`, { fields: FIELDS, ...query });
  const answer = lockerAnswer(await fetchJson(url, { 'Content-Type': 'application/json' }));
  if (answer?.error) throw String(answer.error);
  return answer;
}

async function list(query: object): Promise<DeliveryPoint[]> {
  // An answer without `items` is an error, while an empty list is a valid result.
  const points = (await ask(query))?.items;
  if (!points) throw API_ERRORS.unexpectedResponse;
  return points.map((point) => ({ ...point, id: point.id || point.name }));
}

const near = ({ latitude, longitude }: Coordinates, limit: number) =>
  list({ limit, relative_point: `${latitude},${longitude}` });

/** The public service of the parcel-locker operator. */
export const lockerPoints = {
  near,
  named: (name: string) => list({ per_page: 1, name }),

  /** Every point in one page or, when they cannot be counted, those around the place. */
  async all(around: Coordinates) {
    // Asks for one point just to read the total: a count of 1200 leads to a second request with
    // 1200 per page, while a failure or a count of 0 falls back to `near`.
    const counted = await ask({ per_page: 1 }).catch(() => undefined);
    return counted?.count ? list({ per_page: counted.count }) : near(around, MAX_NEARBY);
  },
};
