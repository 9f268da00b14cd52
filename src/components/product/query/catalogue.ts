/*
 * Gathers the designers, the categories and the default category from the store into one object.
 * The selector is memoised on those three inputs, because `Object.values` makes new arrays and
 * would otherwise hand its readers a changed object each time.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { CategoryNode, DesignerRecord } from '@/api/records/catalogue';
import { selectDefaultCategory } from '@/store/main/selectors';
import type { RootState } from '@/store/rootReducer';
import type { Id } from '@/utils/data/ids';

/** What a product-list query is read against. */
export type Catalogue = {
  designers: readonly DesignerRecord[];
  /** At every depth. */
  categories: readonly CategoryNode[];
  defaultCategory?: Id | null;
};

export const selectCatalogue = createSelector(
  (state: RootState) => state.prods.designers_by_id,
  (state: RootState) => state.prods.categories_by_id,
  selectDefaultCategory,
  (designers, categories, defaultCategory): Catalogue => ({
    designers: Object.values(designers),
    categories: Object.values(categories),
    defaultCategory,
  }),
);
