import type { ProductFilters } from '@/api/records/filters';
import type {
  FilterDefinition,
  FilterKey,
  FilterTable,
  FilterValue,
  ValueLists,
} from '@/api/records/filterValues';
import { textOf } from '@/utils/conversions';
import type { Id } from '@/utils/ids';
import { type AnyRecord, isObject } from '@/utils/typeTests';

export const DEFAULT_GROUP = 'nav.filters';

/** A fresh table, in the order of the screen. */
export function filterDefinitions(category_id?: Id, query: ProductFilters = {}): FilterTable {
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

export const valueId = ({ id, key }: FilterValue) => String(id ?? key ?? '');

export const valueName = ({ name, title }: FilterValue) => name ?? title ?? '';

/** The server sends values as one list or as groups of them, and either as a list or as a record. */
function asValueLists(given: unknown): ValueLists {
  if (!isObject(given)) throw 'api.error.unexpected_response';
  const entries = Object.values(given);
  const lists: unknown[][] = entries.every(Array.isArray) ? entries : [entries];
  return lists.map((list) => list.filter((value) => isObject(value))).filter((list) => list.length > 0);
}

/** The part of a definition that an answer of its source fills in. */
export function loadedValues(key: FilterKey, answer: AnyRecord): FilterDefinition {
  if (key !== 'price') {
    const { default_val } = answer;
    return { vals: asValueLists(answer[key]), default_val: default_val ? String(default_val) : undefined };
  }
  return {
    range: {
      price_min: Number(answer.price_min),
      price_max: Number(answer.price_max),
      currency_id: textOf(answer.currency_id),
    },
  };
}
