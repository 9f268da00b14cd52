/*
 * Describes the catalogue slice and its empty starting value, to which a language change returns
 * all but the filters.
 */
import type { CategoryNode, DesignerRecord } from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';

export type ProdsState = {
  products: Record<string, never>;
  filters: ProductFilters;
  designers: DesignerRecord[];
  /**
   * Designers have no hierarchy, so parent is null, as on a top-level category.
   */
  designers_by_id: Record<string, DesignerRecord & { parent: null }>;
  categories: CategoryNode[];
  /** Every category of the tree, at every depth. */
  categories_by_id: Record<string, CategoryNode>;
};

export const initialProds: ProdsState = {
  products: {},
  filters: {},
  designers: [],
  designers_by_id: {},
  categories: [],
  categories_by_id: {},
};
