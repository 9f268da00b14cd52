/*
 * Declares the endpoint rows for browsing: products, designers, categories, filter choices and
 * search suggestions. Parameters shared by several rows are declared once, as a base on which each
 * row calls `reads` with its own fields. Builders from the answers modules reshape products,
 * sizes, discounts and suggestions, while the other rows give their fields as read.
 */
import { discountNames, resultsSummary, sizeLists, suggestions } from '@/api/answers/catalogue';
import { apiProducts } from '@/api/answers/products';
import type { ProductFilters } from '@/api/records/filters';
import {
  category,
  designer,
  editorialLink,
  filterNames,
  filterValue,
  resultsSummaryFields,
  sizeGroups,
  suggestion,
  suggestionFields,
} from '@/api/wire/catalogue';
import type { Flag } from '@/api/wire/common';
import { product } from '@/api/wire/product';
import { answerList, entriesOf, intact, number, text } from '@/api/wire/readers';
import type { Id } from '@/utils/data/ids';
import { endpoint } from './endpoint';

/**
 * Filters may be given directly, nested under `filters`, or both, as the type does not exclude
 * either form.
 */
const filterQuery = endpoint<ProductFilters & { filters?: ProductFilters; category_id?: Id }>();
/**
 * `string` and `q` are both required, whereas `sex` and `categories` may be left out.
 */
const suggestionQuery = endpoint<{ string: string; q: string; sex?: string; categories?: Id[] }>();

const designers = { designers: answerList(designer) };

/**
 * Builders that spread the answer first replace one field and keep its neighbours: `product:get`
 * rebuilds `products` and passes `count` on. `searchSuggestion:get` does not spread, so its
 * callers get `suggestions` and nothing else. `search:get` names no fields, and its answer passes
 * unread.
 */
export const catalogueEndpoints = {
  'product:get': endpoint<ProductFilters>().reads(
    // A bad entry stays as an empty product: a page that came short would end the list.
    { products: intact(entriesOf((value) => product(value) ?? {})), count: number },
    (answer) => ({ ...answer, products: apiProducts(answer.products) }),
  ),
  'productResultsCount:get': endpoint<ProductFilters>().reads({ count: number }),
  'productResultsSummary:get': filterQuery.reads(resultsSummaryFields, resultsSummary),
  'designer:get': endpoint<{ is_sale?: Flag }>().reads(designers),
  'chosenDesigner:get': endpoint<{ category: Id }>().reads(designers),
  'category:get': endpoint<{ newBanners?: Flag }>().reads({ categories: answerList(category) }),
  'editorialLink:get': endpoint<{ category: Id }>().reads({ editorial_links: answerList(editorialLink) }),
  'size:get': filterQuery.reads({ sizes: intact(sizeGroups) }, (answer) => ({
    ...answer,
    sizes: sizeLists(answer.sizes),
  })),
  'color:get': filterQuery.reads({ colors: answerList(filterValue) }),
  'season:get': filterQuery.reads({ seasons: intact(filterNames) }),
  'discount:get': filterQuery.reads({ discounts: intact(filterNames) }, (answer) => ({
    ...answer,
    discounts: discountNames(answer.discounts),
  })),
  'sortOrder:get': filterQuery.reads({ sort: intact(filterNames), default_val: text }),
  'search:get': endpoint<{ q: string }>(),
  'searchSuggestion:get': suggestionQuery.reads(suggestionFields, (answer) => ({
    suggestions: suggestions(answer),
  })),
  'searchSuggestionDesigners:get': suggestionQuery.reads({ suggestions: answerList(suggestion) }),
};
