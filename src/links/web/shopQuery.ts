import { mapKeys, mapValues } from 'es-toolkit';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';
import { parseQuery } from '@/utils/web/url';

const APP_FILTER_NAMES = new Map([
  ['proj', 'designers'],
  ['cat', 'categories'],
  ['size', 'sizes'],
  ['color', 'colors'],
  ['season', 'seasons'],
  ['discount', 'discounts'],
]);

export const translateOstrelParamsToAppFilters = (filters: AnyRecord): AnyRecord =>
  mapKeys(filters, (_value, name) => APP_FILTER_NAMES.get(name) ?? name);

/** A group of ticked boxes stands for the list of their ids. */
function tickedIds(group: unknown) {
  if (typeof group !== 'object' || group === null) return group;
  return Object.values(group).every((value) => value === 'true') ? Object.keys(group) : group;
}

/** The shop's filter form arrives as a list of its fields' names and values; this makes it the app's filters. */
export function parseOstrelParams(query: AnyRecord): AnyRecord {
  if (!Array.isArray(query.params)) return query;
  const fields = query.params
    .filter(isRecord)
    .map(({ name, value = '' }) =>
      [name, value === 'on' ? 'true' : value].map((part) => encodeURIComponent(String(part))).join('='),
    );
  const filters = mapValues(parseQuery(fields.join('&'), { allowSparse: true }), tickedIds);
  return {
    ...query,
    params: translateOstrelParamsToAppFilters({ ...filters, ...(query.sort ? { sort: query.sort } : {}) }),
  };
}
