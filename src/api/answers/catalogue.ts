/*
 * Reshapes the catalogue's lookup data, such as countries, price ranges, search suggestions, sizes
 * and discounts, into app records, and adjusts the main configuration. The functions are
 * independent of each other and build new objects instead of changing the answer.
 */
import { mapValues, unescape as unescapeHtml } from 'es-toolkit';
import type { CountryRecord, ResultsSummary, Suggestion, Suggestions } from '@/api/records/catalogue';
import type {
  WireFilterValue,
  WireResultsSummary,
  WireSizeGroups,
  WireSuggestion,
  WireSuggestions,
} from '@/api/wire/catalogue';
import { anyRecord, flag, shape } from '@/api/wire/readers';
import type { WireCountry, WireMainConfig } from '@/api/wire/session';
import { isNumeric } from '@/utils/data/typeTests';
import { roundDown, roundUp } from '@/utils/numbers/rounding';

/**
 * The lower price bound is rounded down to this step and the upper one up, so that rounding widens
 * the range and cuts no product off.
 */
const PRICE_STEP = 5;
/** Stands in for a bound that is not known. */
export const HIGHEST_PRICE = 99_999;
const CATEGORY_SEPARATOR = ' &raquo; ';

/**
 * A country without an id is dropped, as nothing could select it.
 */
export const countryRecords = (countries: WireCountry[]): CountryRecord[] =>
  countries.flatMap(({ id, ...country }) => (id ? { country_id: id, ...country } : []));

/**
 * A missing lowest price counts as 0, and a missing highest price becomes HIGHEST_PRICE without
 * rounding.
 */
export const resultsSummary = ({
  count,
  priceMin,
  priceMax,
  currencyId,
}: WireResultsSummary): ResultsSummary => ({
  count,
  price_min: roundDown(priceMin ?? 0, PRICE_STEP),
  price_max: priceMax === undefined ? HIGHEST_PRICE : roundUp(priceMax, PRICE_STEP),
  currency_id: currencyId,
});

/**
 * Renames `cnt` to `count`, and adds no `count` to an entry that came without one. A missing list
 * gives an empty one.
 */
const counted = (list: WireSuggestion[] = []): Suggestion[] =>
  list.map(({ cnt, ...entry }) => (cnt === undefined ? entry : { ...entry, count: cnt }));

/**
 * Drops the first part of a longer path, then unescapes the rest: "Women &raquo; Bags &amp; Belts"
 * gives "Bags & Belts". A path of one part is kept. The split has to come first, because the
 * separator is itself in escaped form.
 */
function withoutDepartment(path: string) {
  const parts = path.split(CATEGORY_SEPARATOR);
  return unescapeHtml(parts.slice(parts.length > 1 ? 1 : 0).join(CATEGORY_SEPARATOR));
}

export const suggestions = (answer: WireSuggestions): Suggestions => ({
  designers: counted(answer.designers),
  categories: counted(answer.categories).map((entry) => ({
    ...entry,
    name: entry.name && withoutDepartment(entry.name),
  })),
  colors: counted(answer.colors),
  collections: counted(answer.collections),
});

/**
 * A group given as a record loses its own keys: each value serves as both key and name, so { a:
 * "38" } gives [{ key: "38", name: "38" }].
 */
const sizeList = (group: WireFilterValue[] | Record<string, string>): WireFilterValue[] =>
  Array.isArray(group) ? group : Object.values(group).map((size) => ({ key: size, name: size }));

/**
 * Keeps the outer form, so a list of groups stays a list and named groups keep their names.
 */
export const sizeLists = (groups: WireSizeGroups = []) =>
  Array.isArray(groups) ? groups.map(sizeList) : mapValues(groups, sizeList);

/**
 * Adds a percent sign where the last word is a bare number: "Up to 30" becomes "Up to 30%", while
 * "20%" and "Outlet" stay as they are.
 */
export const discountNames = (discounts: Record<string, string> = {}) =>
  mapValues(discounts, (name) =>
    !name.includes('%') && isNumeric(name.split(' ').at(-1)) ? `${name}%` : name,
  );

const preOwnedSwitch = shape({ psr: shape({ enabled: flag }) });

/** Without the switch, no country has the pre-owned programme. */
export function mainConfig(answer: WireMainConfig): WireMainConfig {
  if (preOwnedSwitch(answer.app)?.psr?.enabled) return answer;
  // PSR comes after the spread so that it replaces the answer's own list; the other entries are
  // kept.
  const COUNTRIES_WITH = { ...anyRecord(answer.CONSTANTS?.COUNTRIES_WITH), PSR: ['--'] };
  return { ...answer, CONSTANTS: { ...answer.CONSTANTS, COUNTRIES_WITH } };
}
