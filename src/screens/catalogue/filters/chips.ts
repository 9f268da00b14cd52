/*
 * Turns the current selection into a row of removable chips. `filterChips` takes the key order
 * from the query that the model prepares, and the helpers look up a readable name for each id. A
 * chip holds no state: its `onPress` calls the model, and the chips have to be built again from
 * the changed selection.
 */
import { noop } from 'es-toolkit';
import type { TextStyle } from 'react-native';
import type { FilterKey, ListFilterKey } from '@/api/records/filterValues';
import { transform_translate } from '@/api/requests/filters';
import { constants } from '@/config/constants';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { includesId } from '@/utils/data/ids';
import { valueId, valueName } from './definitions';
import type { FiltersModel } from './FiltersModel';
import type { CategoryMap } from './selection';

export type FilterChip = {
  key: FilterKey | 'q';
  id: string;
  name: string;
  textTransform?: TextStyle['textTransform'];
  onPress(): unknown;
};

const LIST_KEYS: readonly string[] = ['categories', 'designers', 'sizes', 'colors', 'seasons', 'discounts'];

/**
 * Narrows a query key to one that holds a list of ids. Sort, price and the two flags fail this
 * test, so they get no value chips.
 */
export const isListKey = (key: string): key is ListFilterKey => LIST_KEYS.includes(key);

function searchChips(model: FiltersModel): FilterChip[] {
  const text = transform_translate(model.getState().incoming.q);
  return text ? [{ key: 'q', id: 'q', name: `"${text}"`, onPress: () => model.removeSearchText() }] : [];
}

function valueChips(model: FiltersModel, key: ListFilterKey, categories: CategoryMap): FilterChip[] {
  const values = model.valuesOf(key)?.flat() ?? [];
  const departments = Object.values(constants.SHOP_CATEGORY_IDS);

  function nameOf(id: string) {
    // A department is the level the list starts from rather than a choice within it, so it gets no
    // name and thereby no chip.
    if (key === 'categories') return includesId(departments, id) ? undefined : categories[id]?.name;
    const value = values.find((candidate) => valueId(candidate) === id);
    return value && valueName(value);
  }

  const textTransform = key === 'sizes' || key === 'seasons' ? 'uppercase' : undefined;
  return model.getState().selection[key].flatMap((id) => {
    const name = nameOf(id);
    // An id without a name is left out, for instance while the values of its key are not loaded.
    // It stays in the selection all the same.
    return name ? { key, id, name, textTransform, onPress: () => model.removeValue(key, id) } : [];
  });
}

function priceChips(model: FiltersModel): FilterChip[] {
  const { selection, table } = model.getState();
  if (!selection.price || !table.price.range) return [];
  const { from, to } = selection.price;
  const { price_min, price_max, currency_id } = table.price.range;

  // `without` holds the bounds that remain once this chip is removed. The removed side becomes
  // infinite, which leaves it open.
  const chip = (id: 'from' | 'to', amount: number, without: number[]): FilterChip => ({
    key: 'price',
    id,
    name: _(`filters.labels.price.${id}`, [getFormattedPrice(amount, currency_id)]),
    textTransform: 'none',
    onPress: () => model.updateFilterPrice(without).catch(noop),
  });
  // A bound gets a chip only if it cuts into the range. With a range of 10 to 500 and a choice of
  // 50 to 500, `from` gives a chip whose removal passes [-Infinity, 500], and `to` gives none. An
  // open bound is infinite and fails its comparison too.
  return [
    ...(from > price_min ? [chip('from', from, [-Infinity, to])] : []),
    ...(to < price_max ? [chip('to', to, [from, Infinity])] : []),
  ];
}

/** The search text, the chosen values in the order of the query, then the price. None while a price awaits its range. */
export function filterChips(model: FiltersModel, categories: CategoryMap): FilterChip[] {
  const { selection, table } = model.getState();
  if (selection.price && !table.price.range) return [];
  const keys = Object.keys(model.prepareValuesForFilter()).filter(isListKey);
  return [
    ...searchChips(model),
    ...keys.flatMap((key) => valueChips(model, key, categories)),
    ...priceChips(model),
  ];
}
