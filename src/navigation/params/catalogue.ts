import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DesignerSections } from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import type {
  FiltersMemo,
  FilterTreeNode,
  ListFilterKey,
  PriceBounds,
  PriceRange,
  ValueLists,
} from '@/api/records/filterValues';
import type { Id } from '@/utils/data/ids';
import type { NoParams } from './common';

export type DepartmentRoute = { key: string; title: string; cat_id: number };

export type SubmitButtonOptions = {
  /** Pinned to the bottom edge of the screen; so by default. */
  absolute?: boolean;
  /** Awaited before the filters apply. */
  funcBefore?(): unknown;
  /** The count is out of date, and is left out. */
  button_loading?: boolean;
};

export type CatalogueParams = {
  code_scanner: NoParams;
  product_list: { filters: ProductFilters; force_reload?: boolean };
  designers_list: {
    params: { routes: readonly DepartmentRoute[]; index: number; favDesigners?: boolean; search?: boolean };
    getSections(categoryId: number, query: string, favDesigners?: boolean): DesignerSections;
    /** Added to the query of the product list that a designer opens. */
    extraFilters?: ProductFilters;
  };
  sale_designers_list: { index?: Id; slug?: string; navId?: Id };
  filters: {
    filters: ProductFilters;
    /** The list keeps the filters screen's memo without reading it. */
    getSavedFilters?(): FiltersMemo | undefined;
    /** Without a memo, the list forgets the one that it holds. */
    onApply?(memo?: FiltersMemo): void;
    setFiltersAndGo(filters: ProductFilters): void;
  };
  filters_select: {
    key: ListFilterKey | 'price';
    vals: ValueLists;
    range?: PriceRange;
    selected: string[] | PriceBounds;
    main_cat_id?: Id;
    getTree(key: ListFilterKey, vals: ValueLists): FilterTreeNode;
    /** Takes over the ids, or the two bounds of the price, and settles once the count has followed. */
    getResults(ids: readonly Id[], key: ListFilterKey | 'price'): Promise<unknown>;
    loadVals(key: ListFilterKey): Promise<ValueLists>;
    renderSubmitButton(style?: StyleProp<ViewStyle>, options?: SubmitButtonOptions): ReactNode;
  };
};
