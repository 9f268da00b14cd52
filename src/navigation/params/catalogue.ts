import type { ProductFilters } from '@/api/records/filters';
import type { Id } from '@/utils/ids';
import type { NoParams, OpenParams } from './common';

export type CatalogueParams = {
  code_scanner: NoParams;
  product_list: { filters: ProductFilters; force_reload?: boolean };
  designers_list: OpenParams;
  sale_designers_list: { id?: Id; slug?: string; navId?: Id };
  filters: {
    filters: ProductFilters;
    /** The list keeps the filters screen's memo without reading it. */
    getSavedFilters?(): unknown;
    /** Without a memo, the list forgets the one that it holds. */
    onApply?(memo?: unknown): void;
    setFiltersAndGo(filters: ProductFilters): void;
  };
  filters_select: { key: string; main_cat_id?: Id } & OpenParams;
};
