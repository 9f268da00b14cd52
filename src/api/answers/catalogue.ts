import { mapValues, unescape as unescapeHtml } from 'es-toolkit';
import type { CountryRecord, ResultsSummary, Suggestion, Suggestions } from '@/api/records/catalogue';
import type { WireSuggestion } from '@/api/wire/catalogue';
import type { WireCountry } from '@/api/wire/session';
import { roundDown, roundUp } from '@/utils/rounding';
import { type AnyRecord, isNumeric, isRecord } from '@/utils/typeTests';
import { entries, fields, list, number, record, records, requiredList, text } from './read';

const PRICE_STEP = 5;
const CATEGORY_SEPARATOR = ' &raquo; ';

export const namedDesigners = (designers: unknown) =>
  records(requiredList(designers)).filter(({ name }) => typeof name === 'string' && name !== '');

export const countryRecords = (countries: unknown): CountryRecord[] =>
  entries<WireCountry>(countries)
    .filter((country) => country.id)
    .map(({ id, ...country }) => ({ country_id: id, ...country, name: text(country.name) }));

export const resultsSummary = (answer: AnyRecord): ResultsSummary => ({
  count: number(answer.count),
  price_min: roundDown(number(answer.priceMin), PRICE_STEP),
  price_max: roundUp(number(answer.priceMax), PRICE_STEP),
  currency_id: text(answer.currencyId),
});

const suggestionList = (given: unknown): Suggestion[] =>
  records<WireSuggestion>(given).map(({ cnt, ...entry }) =>
    cnt === undefined ? entry : { ...entry, count: cnt },
  );

function withoutDepartment(path: unknown) {
  const parts = text(path).split(CATEGORY_SEPARATOR);
  return unescapeHtml(parts.slice(parts.length > 1 ? 1 : 0).join(CATEGORY_SEPARATOR));
}

export const suggestions = (answer: AnyRecord): Suggestions => ({
  designers: suggestionList(answer.designers),
  categories: suggestionList(answer.categories).map((entry) => ({
    ...entry,
    name: withoutDepartment(entry.name),
  })),
  colors: suggestionList(answer.colors),
  collections: suggestionList(answer.collections),
});

/** The server sends an empty record as an empty list, and some records as lists. */
const mapCollection = (collection: unknown, map: (value: unknown) => unknown) =>
  Array.isArray(collection) ? collection.map(map) : mapValues(record(collection), map);

export const sizeGroups = (groups: unknown) =>
  mapCollection(groups, (group) =>
    isRecord(group)
      ? Object.values(group).map((size) => ({ key: text(size), name: text(size) }))
      : list(group),
  );

export const discountNames = (discounts: unknown) =>
  mapCollection(discounts, (discount) => {
    const name = text(discount);
    return !name.includes('%') && isNumeric(name.split(' ').at(-1)) ? `${name}%` : name;
  });

/** Without the switch, no country has the pre-owned programme. */
export function mainConfig(answer: AnyRecord) {
  if (fields(fields(answer.app).psr).enabled === true) return answer;
  const CONSTANTS = fields(answer.CONSTANTS);
  return {
    ...answer,
    CONSTANTS: { ...CONSTANTS, COUNTRIES_WITH: { ...fields(CONSTANTS.COUNTRIES_WITH), PSR: ['--'] } },
  };
}
