/*
 * Describes the favourites slice and the empty value it has at first and after a login or logout.
 */
import type { FavsFilters } from '@/api/records/filters';
import type { IdName, Numeric } from '@/api/wire/common';
import type { Id } from '@/utils/data/ids';

export type FavsState = {
  /** Variant ids. */
  items: Id[];
  all_items: Id[];
  tm?: Numeric;
  count: number;
  /**
   * Null also after a `LAST_ADDED` without a product.
   */
  last_added: Id | null;
  lists: IdName[];
  items_with_lists: Record<string, Id[]>;
  filters: FavsFilters;
};

export const initialFavs: FavsState = {
  items: [],
  all_items: [],
  tm: 0,
  count: 0,
  last_added: null,
  lists: [],
  items_with_lists: {},
  filters: {},
};
