/*
 * Looks up places by text in two steps against a maps web service. A query is first normalised to
 * one search text, then an autocomplete request yields hits without coordinates. For a single
 * search, a second request fetches the position of the first hit. Both kinds of search share one
 * in-memory cache, which is filled only after every needed request has succeeded.
 */
import { placeDetails, suggestedPlaces, type WirePrediction } from '@/api/wire/places';
import { settings } from '@/config/settings';
import { getLang } from '@/i18n/language';
import type { Coordinates } from '@/platform/location/types';
import { cloneObj } from '@/utils/data/clone';
import { JSON_stringify } from '@/utils/data/json';
import { isRecord } from '@/utils/data/typeTests';
import { token } from '@/utils/secrets/tokens';
import { urlWithParams } from '@/utils/web/url';
import { fetchJson } from './fetchJson';

/** `street`, `city` and `country` replace `q`. Keys not named here go to the service as they are. */
type Query = Partial<
  Record<'q' | 'street' | 'city' | 'country' | 'lang' | 'country_id' | 'fields' | 'id', string>
> &
  Record<string, string | undefined>;

export type PlaceDetails = { desc: string; address: string; city?: string; id: string; place_id: string };

/** Only the hit of a single search has coordinates. */
export type GeocoderHit = { details: PlaceDetails } & Partial<Coordinates>;

const NOT_FOUND = "Can't find address";

const cache = new Map<string, GeocoderHit[]>();

function asQuery(params: Query | string): Query {
  if (typeof params === 'string') return { q: params };
  if (!isRecord(params)) throw 'Params should be string or object';
  const { street, city, country } = params;
  // Street "Main 5" and city "Oslo" give "Main 5 Oslo ", which overrides any `q`; with all three
  // parts empty, the query passes through unchanged.
  const address = `${street ? `${street} ` : ''}${city ? `${city} ` : ''}${country ?? ''}`;
  return address ? { ...params, q: address } : params;
}

const ask = (service: string, query: object) =>
  fetchJson(
    urlWithParams(`${settings.mapsApiUrl}/maps/api/place/${service}/json`, {
      ...query,
      key: settings.mapsApiKey,
    }),
  );

const toHit = ({ description, place_id, structured_formatting: texts }: WirePrediction): GeocoderHit => ({
  details: {
    desc: description,
    address: texts.main_text,
    city: texts.secondary_text,
    id: place_id,
    place_id,
  },
});

async function getResults({ q, lang, country_id, ...others }: Query) {
  const hits = await ask('autocomplete', {
    ...others,
    input: q,
    language: lang || getLang(),
    region: country_id,
    components: country_id && `country:${country_id}`,
    types: 'geocode',
  })
    .then((answer) => suggestedPlaces(answer)?.predictions?.map(toHit) ?? [])
    .catch(() => []);
  // A failed request was turned into an empty list above, so it ends in the same error as an
  // address without matches.
  if (hits.length === 0) throw NOT_FOUND;
  return hits;
}

/**
 * Unlike a failed autocomplete request, a failed details request rejects with its own error. A
 * caller's `fields` replaces the default, so it must still cover the geometry or the hit counts as
 * not found.
 */
async function withCoordinates(hit: GeocoderHit, { id: _id, lang, country_id, ...others }: Query) {
  const answer = await ask('details', {
    ...others,
    place_id: hit.details.place_id,
    language: lang || getLang(),
    region: country_id,
    fields: others.fields || 'geometry',
  });
  const { lat, lng } = placeDetails(answer)?.result?.geometry?.location ?? {};
  // Compared with undefined because 0 is a valid latitude or longitude.
  if (lat === undefined || lng === undefined) throw NOT_FOUND;
  return { ...hit, latitude: lat, longitude: lng };
}

async function findAll(params: Query | string, single = false): Promise<GeocoderHit[]> {
  const query = asQuery(params);
  // `single` belongs in the key: the same query gives a list without coordinates or one hit with
  // them.
  const key = token(JSON_stringify({ ...query, single }), 16);
  let hits = cache.get(key);
  if (!hits) {
    hits = await getResults(query);
    // Only the first hit costs a details request; if that rejects, the line below is skipped and
    // the next call asks again.
    if (single) hits = await Promise.all(hits.slice(0, 1).map((hit) => withCoordinates(hit, query)));
    cache.set(key, hits);
  }
  return cloneObj(hits);
}

async function find(params: Query | string): Promise<GeocoderHit & Coordinates> {
  const [hit] = await findAll(params, true);
  if (hit?.latitude === undefined || hit.longitude === undefined) throw NOT_FOUND;
  return { ...hit, latitude: hit.latitude, longitude: hit.longitude };
}

/** Turns an address into places. Answers are kept while the app runs; failures are not. */
export const Geocoder = { findAll, find };
