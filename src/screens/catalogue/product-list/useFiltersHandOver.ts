/*
 * Passes the merged query to the filters modal and brings the shopper's choice back to the pager.
 */
import { useRef } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/params/routeParams';
import type { ProductList } from './useProductList';

type SavedFilters = ReturnType<NonNullable<RouteParams<'filters'>['getSavedFilters']>>;

/** Opens the filters screen, and keeps what it wants to find again the next time. */
export function useFiltersHandOver({ pager, query }: ProductList) {
  const saved = useRef<SavedFilters>(undefined);
  const setSavedFilters = (memo?: SavedFilters) => {
    saved.current = memo;
  };

  function showFilters() {
    NavigationService.openModal('filters', {
      filters: query,
      // Read from the ref when called, so the modal gets the newest memo without a render here.
      getSavedFilters: () => saved.current,
      onApply: setSavedFilters,
      setFiltersAndGo(filters) {
        NavigationService.closeModal();
        void pager.setFilters(filters);
      },
    });
  }

  function resetFilters() {
    // Called without a memo, this empties the ref before the list returns to its opening query.
    setSavedFilters();
    pager.resetList();
  }

  return { showFilters, resetFilters };
}
