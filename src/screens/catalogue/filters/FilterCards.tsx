/*
 * Lays out the filters as cards, one for each group of keys in the model's table, with a card of
 * chips above the default group. Sort options change the selection in place, list and price rows
 * lead on through `goDeeper`, and chips carry their own press handler.
 */
import { groupBy } from 'es-toolkit';
import { Fragment } from 'react';
import type { FilterKey, ListFilterKey } from '@/api/records/filterValues';
import { FilterItem, FilterItemIconRemove } from '@/components/filters/FilterItem';
import { _ } from '@/i18n/translate';
import { type FilterChip, filterChips, isListKey } from './chips';
import { DEFAULT_GROUP, filterKeys, valueId, valueName } from './definitions';
import { FilterCard } from './FilterCard';
import { FilterItemNew } from './FilterItemNew';
import type { FiltersModel, FiltersState } from './FiltersModel';
import type { CategoryMap } from './selection';

type Props = {
  model: FiltersModel;
  state: FiltersState;
  categories: CategoryMap;
  goDeeper(key: ListFilterKey | 'price'): void;
};

/**
 * The React key joins the filter and the id, since an id need only be unique within its filter.
 */
const drawChip = ({ key, id, name, textTransform = 'capitalize', onPress }: FilterChip) => (
  <FilterItem
    key={`${key}/${id}`}
    title={name}
    aria-label={`${_('actions.remove')}: ${name}`}
    icon={<FilterItemIconRemove />}
    iconRight
    showLoader
    titleStyle={{ textTransform }}
    onPress={onPress}
  />
);

/** The sort orders, the chips of what is chosen, and a row for each other filter. */
export function FilterCards({ model, state: { table, selection }, categories, goDeeper }: Props) {
  // Worked out once and used twice: for the card of chips and for the names shown on each filter's
  // row.
  const chips = filterChips(model, categories);
  const groups = groupBy(filterKeys(table), (key) => table[key].group ?? DEFAULT_GROUP);

  // Nested lists of options are drawn as one flat list, so only the very first option goes without
  // a line above it.
  const sortOptions = () =>
    (table.sort.vals ?? []).flat().map((option, position) => {
      const id = valueId(option);
      return (
        <FilterItemNew
          key={id}
          name={valueName(option)}
          translated
          checked={selection.sort.includes(id)}
          borderTop={position > 0}
          onPress={() => model.toggleSelection('sort', id)}
        />
      );
    });

  // Gives no row for a hidden filter or for one whose values turned out empty. An undefined count
  // passes, because the values may simply not be loaded yet. A single season is left out as well,
  // since it offers no choice.
  function controls(key: FilterKey) {
    const valueCount = table[key].vals?.flat().length;
    if (table[key].hidden || valueCount === 0 || (key === 'seasons' && valueCount === 1)) return [];
    // What is neither the price nor a list filter is drawn as the sort options.
    if (key !== 'price' && !isListKey(key)) return sortOptions();
    return (
      <FilterItemNew
        key={key}
        name={`filters.${key}`}
        selected={chips.filter((chip) => chip.key === key)}
        borderTop={key !== 'categories'}
        onPress={() => goDeeper(key)}
      />
    );
  }

  // When `controls` gives nothing for a whole group, its card gets an empty list and disappears
  // together with its header.
  return Object.entries(groups).map(([group, keys]) => (
    <Fragment key={group}>
      {group === DEFAULT_GROUP && (
        <FilterCard title="filtered_by" collapsible content={chips.map(drawChip)} />
      )}
      <FilterCard title={group} content={keys.flatMap(controls)} />
    </Fragment>
  ));
}
