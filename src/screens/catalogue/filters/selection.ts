import { mapValues, uniq } from 'es-toolkit';
import type { CategoryNode } from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import type { FilterTable, ListFilterKey, PriceBounds, PriceRange } from '@/api/records/filterValues';
import { type Id, sameId } from '@/utils/data/ids';
import { isNumeric } from '@/utils/data/typeTests';

export type CategoryMap = Readonly<Record<string, CategoryNode>>;

export type Selection = Record<ListFilterKey | 'sort', string[]> & {
  price?: PriceBounds;
  is_sale: boolean;
  is_new: boolean;
};

/** Neither bound is ever sent, and it replaces a price that the incoming query had. */
export const NO_PRICE: PriceBounds = { from: Infinity, to: -Infinity };

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** Without repeats, and in the order of a record's keys: whole numbers ascending, then the others as given. */
export const orderedIds = (ids: readonly unknown[]) =>
  Object.keys(Object.fromEntries(ids.filter((id) => id || id === 0).map((id) => [id, true])));

/** Links leave empty entries and the text "undefined" in a query's lists. */
export const cleanQuery = (query: ProductFilters) =>
  mapValues(query, (value) =>
    Array.isArray(value) ? value.filter((entry) => entry && entry !== 'undefined') : value,
  ) as ProductFilters;

/** The departments of a query's categories; the default one when it names none that is known. */
export function mainCategoryIds(query: ProductFilters, categories: CategoryMap, defaultCategory?: Id | null) {
  const found = listOf(query.categories ?? [defaultCategory]).map((id) => {
    const mainId = categories[String(id)]?.main_id;
    const main = categories[String(mainId)];
    return Number(main?.parent && !sameId(main.parent, main.main_id) ? main.parent : mainId);
  });
  const known = uniq(found).filter((id) => id && categories[id]);
  return known.length > 0 ? known : [Number(defaultCategory)];
}

const readFlag = (value: unknown) => Boolean(Number(value));

function readPrice(price: ProductFilters['price']): PriceBounds | undefined {
  const [from, to] = [price?.from, price?.to].map((bound) =>
    Number.isFinite(Number(bound)) ? Number(bound) : 0,
  );
  if (from && to) return { from: Math.min(from, to), to: Math.max(from, to) };
  return from || to ? { from: from || -Infinity, to: to || Infinity } : undefined;
}

export function selectionOf(query: ProductFilters, table: FilterTable, mainIds: readonly Id[]): Selection {
  const ids = (key: ListFilterKey) =>
    orderedIds(key in query ? listOf(query[key]) : [table[key].default_val]);
  const categories = ids('categories');
  return {
    sort: orderedIds(['sort' in query ? query.sort : table.sort.default_val]),
    categories: categories.length > 0 ? categories : orderedIds(mainIds),
    designers: ids('designers'),
    sizes: ids('sizes'),
    colors: ids('colors'),
    price: readPrice(query.price),
    seasons: ids('seasons'),
    discounts: ids('discounts'),
    is_sale: readFlag(query.is_sale),
    is_new: readFlag(query.is_new),
  };
}

/** The incoming query with the selection laid over it. */
export const queryOf = (incoming: ProductFilters, selection: Selection) => ({
  ...incoming,
  ...selection,
  sort: selection.sort[0],
  price: selection.price ?? NO_PRICE,
});

/** A newly chosen category takes the place of its ancestors. */
export function mostSpecific(ids: readonly string[], incoming: ProductFilters, categories: CategoryMap) {
  const ancestors = ids
    .filter((id) => !listOf(incoming.categories).includes(id))
    .flatMap((id) => (categories[id]?.path ?? []).map(String).filter((step) => step !== id));
  return ids.filter((id) => isNumeric(id) && !ancestors.includes(id));
}

/** Bounds that leave nothing of the range out are no filter. */
export function chosenPrice(bounds: readonly number[], range?: PriceRange): PriceBounds | undefined {
  if (bounds.length === 0) return undefined;
  const [from, to] = [Math.min(...bounds), Math.max(...bounds)];
  return range && from <= range.price_min && to >= range.price_max ? undefined : { from, to };
}
