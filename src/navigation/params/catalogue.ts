import type { ProductFilters } from '@/api/records/filters';
import type { Id } from '@/utils/ids';
import type { OpenParams } from './common';

export type CatalogueParams = {
  code_scanner: OpenParams;
  product_list: { filters: ProductFilters; force_reload?: boolean } & OpenParams;
  designers_list: OpenParams;
  sale_designers_list: { id?: Id; slug?: string; navId?: Id };
  filters: { filters: ProductFilters; setFiltersAndGo: (filters: ProductFilters) => void } & OpenParams;
  filters_select: { key: string; main_cat_id?: Id } & OpenParams;
};
