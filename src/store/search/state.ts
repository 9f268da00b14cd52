import type { ProductFilters } from '@/api/records/filters';
import type { Id } from '@/utils/data/ids';

export type SearchExtra = {
  /** The name of the field that tells entries apart. */
  unique_key?: string;
  id?: Id;
  str?: string;
  title?: string;
  /** The query that the entry opens, or the JSON text of it. */
  filters?: ProductFilters | string;
  [field: string]: unknown;
};

/** `id` is the time of creation unless the caller gave one; `tm` is the time of the last use. */
export type SearchHistoryEntry = SearchExtra & { str: string; id: Id; tm: number };

/** The history by group. */
export type SearchState = Record<string, SearchHistoryEntry[]>;

export const DEFAULT_SEARCH_GROUP = 'all';
