/*
 * Describes how to read the answers for product lists, result counts, categories, designers,
 * filter values and search suggestions. Readers for single entries are wrapped in lists or
 * records, depending on how the endpoint sends them. The designer reader is exported because the
 * favourite designers in the account answers have the same form.
 */
import type { CatalogueEndpoints } from '@/api/endpoints/catalogue';
import type { Suggestion } from '@/api/records/catalogue';
import type {
  WireCategory,
  WireCategoryBanner,
  WireDesigner,
  WireEditorialLink,
  WireFilterValue,
  WireSuggestion,
} from '@/api/wire/catalogue';
import { type AnswerShapes, idNameFields, ids, neededId, textOrEmpty, texts } from './common';
import { product } from './product';
import {
  anyRecord,
  either,
  id,
  listOf,
  listOrRecordOf,
  needed,
  number,
  numeric,
  or,
  plain,
  type Reader,
  recordOf,
  shape,
  text,
} from './readers';

export const designers = listOf(
  shape<WireDesigner>({
    id: neededId,
    name: needed(text),
    slug: text,
    cats: ids,
    description: text,
    photo: text,
    logo: text,
    img: text,
    imgs: recordOf(text),
  }),
);

/**
 * Covers only the record form of a banner; a banner given as plain text is handled where
 * `mobile_banners` is read.
 */
const banner = shape<Exclude<WireCategoryBanner, string>>({
  title: text,
  image: text,
  titleProps: anyRecord,
});

/**
 * Subcategories are read by this same reader to any depth. The arrow function matters: it looks up
 * `category` when a value is read, whereas a direct reference would fail because the constant is
 * not yet set.
 */
const category: Reader<WireCategory> = shape<WireCategory>({
  ...idNameFields,
  main_id: or('', id),
  level: or(0, number),
  path: ids,
  slug: text,
  slugs: texts,
  subcats: listOf((value) => category(value)),
  mobile_banners: recordOf(either(text, banner)),
});

const editorialLink = shape<WireEditorialLink>({
  type: textOrEmpty,
  title: text,
  description: text,
  image_src: text,
  url: text,
});

/**
 * The colour is one text or a list of texts.
 */
const filterValue = shape<WireFilterValue>({ id, key: id, name: needed(text), color: either(text, texts) });
/**
 * Used for seasons, discounts and sort orders, which may come as a list or as a record.
 */
const filterNames = listOrRecordOf(plain);

/**
 * Search hints carry their number of results as `cnt`; the designer suggestions at the end of the
 * table use `count` and need their own reader.
 */
const hints = listOf(shape<WireSuggestion>({ ...idNameFields, cnt: number, slug: text }));
const suggestions = { designers: hints, categories: hints, colors: hints, collections: hints };

/**
 * Sizes are nested one level deeper than colours: each entry is itself a list of filter values or
 * a record of plain values.
 */
export const catalogueShapes: AnswerShapes<CatalogueEndpoints> = {
  'product:get': { products: listOf(product), count: number },
  'productResultsCount:get': { count: number },
  'productResultsSummary:get': { count: numeric, priceMin: numeric, priceMax: numeric, currencyId: text },
  'designer:get': { designers },
  'chosenDesigner:get': { designers },
  'category:get': { categories: listOf(category) },
  'editorialLink:get': { editorial_links: listOf(editorialLink) },
  'size:get': { sizes: listOrRecordOf(either(listOf(filterValue), recordOf(plain))) },
  'color:get': { colors: listOrRecordOf(filterValue) },
  'season:get': { seasons: filterNames },
  'discount:get': { discounts: filterNames },
  'sortOrder:get': { sort: filterNames, default_val: textOrEmpty },
  'search:get': suggestions,
  'searchSuggestion:get': suggestions,
  'searchSuggestionDesigners:get': {
    suggestions: listOf(shape<Suggestion>({ ...idNameFields, count: number, slug: text })),
  },
};
