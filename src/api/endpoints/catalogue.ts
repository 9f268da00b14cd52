import type {
  DesignerRecord,
  ResultsSummary,
  SizeGroups,
  Suggestion,
  Suggestions,
} from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import type { ApiProduct } from '@/api/records/product';
import type {
  WireCategory,
  WireEditorialLink,
  WireFilterNames,
  WireFilterValue,
  WireResultsSummary,
  WireSizeGroups,
  WireSuggestions,
} from '@/api/wire/catalogue';
import type { Flag, Id, ListOrRecord } from '@/api/wire/common';
import type { WireProductList } from '@/api/wire/product';
import type { Endpoint } from './endpoint';

type FilterQuery = ProductFilters & { filters?: ProductFilters; category_id?: Id };

type SuggestionQuery = { string: string; q: string; sex?: string; categories?: Id[] };

export type CatalogueEndpoints = {
  'product:get': Endpoint<ProductFilters, { products: ApiProduct[]; count: number }, WireProductList>;
  'productResultsCount:get': Endpoint<ProductFilters, { count: number }>;
  'productResultsSummary:get': Endpoint<FilterQuery, ResultsSummary, WireResultsSummary>;
  'designer:get': Endpoint<{ is_sale?: Flag }, { designers: DesignerRecord[] }>;
  'chosenDesigner:get': Endpoint<{ category: Id }, { designers: DesignerRecord[] }>;
  'category:get': Endpoint<{ newBanners?: Flag }, { categories: WireCategory[] }>;
  'editorialLink:get': Endpoint<{ category: Id }, { editorial_links: WireEditorialLink[] }>;
  'size:get': Endpoint<FilterQuery, { sizes: SizeGroups }, { sizes: WireSizeGroups }>;
  'color:get': Endpoint<FilterQuery, { colors: ListOrRecord<WireFilterValue> }>;
  'season:get': Endpoint<FilterQuery, { seasons: WireFilterNames }>;
  'discount:get': Endpoint<FilterQuery, { discounts: ListOrRecord<string> }, { discounts: WireFilterNames }>;
  'sortOrder:get': Endpoint<FilterQuery, { sort: WireFilterNames; default_val: string }>;
  'search:get': Endpoint<{ q: string }, Required<WireSuggestions>>;
  'searchSuggestion:get': Endpoint<SuggestionQuery, { suggestions: Suggestions }, WireSuggestions>;
  'searchSuggestionDesigners:get': Endpoint<SuggestionQuery, { suggestions: Suggestion[] }>;
};
