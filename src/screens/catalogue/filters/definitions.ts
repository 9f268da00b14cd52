/*
 * Describes the filters the screen offers and brings server answers into the shape of that table.
 * `filterDefinitions` gives the starting table, in which `call_params` says how a filter's values
 * are requested; `loadedValues` turns an answer into the fields to merge into one definition.
 */
import { HIGHEST_PRICE } from '@/api/answers/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import type {
  FilterDefinition,
  FilterKey,
  FilterTable,
  FilterValue,
  PriceRange,
  ValueLists,
} from '@/api/records/filterValues';
import type { ListOrRecord } from '@/api/wire/common';
import type { Id } from '@/utils/data/ids';

export const DEFAULT_GROUP = 'nav.filters';

/** A fresh table, in the order of the screen. */
export function filterDefinitions(category_id?: Id, query: ProductFilters = {}): FilterTable {
  // Missing flags become an explicit `false`, so the requests for price, seasons and discounts
  // state both flags either way.
  const flags = { is_sale: query.is_sale ?? false, is_new: query.is_new ?? false };
  return {
    sort: {
      call_params: { endpoint: 'sort_orders', keys: ['sort', 'default_val'] },
      single: true,
      group: 'sort',
    },
    categories: { type: 'tree' },
    designers: { type: 'designer' },
    sizes: {},
    colors: { call_params: {}, lazy: true },
    price: {
      type: 'double',
      call_params: {
        endpoint: 'products_results_info',
        keys: ['price_min', 'price_max', 'currency_id'],
        filters: { category_id, ...flags },
      },
      lazy: true,
    },
    seasons: { call_params: flags, lazy: true },
    discounts: { call_params: flags, lazy: true },
    is_sale: { type: 'bool', uncheckable: true, hidden: true },
    is_new: { type: 'bool', uncheckable: true, hidden: true },
  };
}

export const filterKeys = (table: FilterTable) => Object.keys(table) as FilterKey[];

/**
 * `??` rather than `||` keeps an id of 0, which becomes "0". A value with neither id nor key gives
 * an empty text, which `asValueLists` uses to drop it.
 */
export const valueId = ({ id, key }: FilterValue) => String(id ?? key ?? '');

export const valueName = ({ name, title }: FilterValue) => name ?? title ?? '';

/** The server sends values as one list or as groups of them, and either as a list or as a record. */
function asValueLists(given: ListOrRecord<FilterValue | FilterValue[]> = []): ValueLists {
  const entries = Object.values(given);
  // Entries count as groups only if each of them is an array. Two groups stay two lists; the
  // record { a: { id: 1 }, b: { id: 2 } } becomes one list of two values, and so does a mixture.
  // Lists left empty are removed afterwards, so a missing answer gives no lists at all.
  const lists = entries.every((entry) => Array.isArray(entry)) ? entries : [entries.flat()];
  return lists.map((list) => list.filter(valueId)).filter((list) => list.length > 0);
}

type ValuesAnswer = Partial<
  Record<FilterKey, ListOrRecord<FilterValue | FilterValue[]>> & PriceRange & { default_val: string }
>;

/** The part of a definition that an answer of its source fills in. */
export function loadedValues(key: FilterKey, answer: ValuesAnswer): FilterDefinition {
  // The defaults apply to bounds that are undefined, so a price answer without them still gives a
  // complete range.
  const { default_val, price_min = 0, price_max = HIGHEST_PRICE, currency_id } = answer;
  return key === 'price'
    ? { range: { price_min, price_max, currency_id } }
    : { vals: asValueLists(answer[key]), default_val };
}
