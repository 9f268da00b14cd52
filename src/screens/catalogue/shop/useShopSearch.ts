/*
 * Wires the shared search to the shop tab. Typed text, history entries and suggestions all end in
 * openList, which drops the focus and then opens the product list. A change of department during a
 * search reloads the suggestions for the new one.
 */
import { useEffect, useEffectEvent } from 'react';
import type { ProductFilters } from '@/api/records/filters';
import { repairProdFilters } from '@/components/product/query/repairProdFilters';
import { type PressedItem, useSearching } from '@/components/search/useSearching';
import { NavigationService } from '@/navigation/NavigationService';
import { executeCommandFromSearch } from '@/runtime/extensionPoints';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { entryQuery, getHistoryItemTitle } from './searchEntries';

/** The search of the shop tab, within the department on show. */
export function useShopSearch(categoryId: number) {
  const categories = useAppSelector((state) => state.prods.categories_by_id);
  const search = useSearching({
    searchKey: 'shop',
    top: css.app_header.outer2.height + em(4.5),
    suggestionParams: { categories: [categoryId] },
    onSearch(q) {
      if (!q) return;
      void executeCommandFromSearch(q);
      openList({ q });
    },
    afterSuggestionClicked: openEntry,
    getHistoryItemTitle: (entry) => getHistoryItemTitle(entry, categories),
  });

  function openList(filters: ProductFilters) {
    // The focus flag is the whole app's: left set, it would lay the history over the list.
    search.getSearchRef()?.blur();
    NavigationService.productList(repairProdFilters(filters, categoryId), true);
  }

  function openEntry(item: PressedItem) {
    const { filters, isSuggested } = entryQuery(item);
    if (!filters) return;
    // The filters are saved as JSON because entryQuery reads them back from the entry:
    // {"designers":[12]} opens the same list again, where the name alone would become a text
    // search.
    if (isSuggested)
      search.saveSearchString(item.name ?? item.str ?? '', { filters: JSON.stringify(filters) });
    openList(filters);
  }

  // Reads the latest focus and text without making them dependencies, so the effect runs on mount
  // and on a change of department, not on each keystroke.
  const suggestWithin = useEffectEvent((id: number) => {
    if (search.isFocused && search.qString) void search.reloadSuggestions({ categories: [id] });
  });
  useEffect(() => suggestWithin(categoryId), [categoryId]);

  return search;
}
