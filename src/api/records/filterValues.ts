import type { Id } from '@/utils/data/ids';
import type { ResultsSummary } from './catalogue';
import type { ProductFilters } from './filters';

export type ListFilterKey = 'categories' | 'designers' | 'sizes' | 'colors' | 'seasons' | 'discounts';
export type FilterKey = 'sort' | ListFilterKey | 'price' | 'is_sale' | 'is_new';

/** Its id is `id`, or else `key`. `color` is a colour, "#" for many, or the colours of a gradient. */
export type FilterValue = { id?: Id; key?: Id; name?: string; title?: string; color?: string | string[] };

/** One list for each group of values, such as a size system. */
export type ValueLists = FilterValue[][];

export type PriceRange = Omit<ResultsSummary, 'count'>;

/** An open end is infinite. */
export type PriceBounds = { from: number; to: number };

export type FilterDefinition = {
  /** Absent for a plain list of values. */
  type?: 'tree' | 'designer' | 'double' | 'bool';
  /** How the values load. `endpoint` and `keys` default to the filter's key; the rest is sent. */
  call_params?: ProductFilters & { endpoint?: string; keys?: string[]; filters?: ProductFilters };
  single?: boolean;
  group?: string;
  /** Loads after the controls have appeared. */
  lazy?: boolean;
  /** A press on the selected value unselects it. */
  uncheckable?: boolean;
  hidden?: boolean;
  vals?: ValueLists;
  /** What the price has in place of `vals`. */
  range?: PriceRange;
  /** Selected when the query does not name the filter. */
  default_val?: string;
};

export type FilterTable = Record<FilterKey, FilterDefinition>;

/** What the product list keeps for the filters screen, which then need not load its values again. */
export type FiltersMemo = { filters: FilterTable };

export type FilterTreeNode = {
  id: string;
  name: string;
  children: FilterTreeNode[];
  color?: FilterValue['color'];
  is_divider?: boolean;
};
