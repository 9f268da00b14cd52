/*
 * Defines readers for designers, categories, search suggestions and filters, and derives the wire
 * types from them, so a changed field changes its type as well. Some groups are exported as plain
 * field tables with a `Shape` type, others as finished readers with a `Read` type. Categories are
 * the exception: they nest, so part of their type is written by hand.
 */
import { textOf } from '@/utils/data/conversions';
import {
  choice,
  either,
  flag,
  id,
  ids,
  keyedOf,
  listOf,
  listOrRecordOf,
  needed,
  number,
  oneOrMany,
  type Read,
  type Reader,
  recordOf,
  type Shape,
  shape,
  text,
  texts,
  unlessEmpty,
} from './readers';

/**
 * `|| undefined` turns an empty name into no name, so '' isn't handed to `needed` as a value.
 */
export const designer = shape({
  id: needed(id),
  name: needed((value) => textOf(value) || undefined),
  slug: text,
  /** The main categories in which the designer sells. */
  cats: ids,
  description: text,
  photo: text,
  logo: text,
  img: text,
  /** Pictures by lower-case department name. */
  imgs: recordOf(text),
});
export type WireDesigner = Read<typeof designer>;

const banner = unlessEmpty(
  either(text, shape({ title: text, image: text, titleProps: shape({ titleBadge: text, color: text }) })),
);

/**
 * Separate from the reader so that `WireCategory` can be derived from it; `subcats` would make the
 * derived type refer to itself.
 */
const categoryFields = {
  ...choice,
  main_id: id,
  level: number,
  /** Ids from the main category down to this one. */
  path: ids,
  slug: text,
  slugs: oneOrMany(text),
  mobile_banners: shape({ new: banner, designers: banner, default: banner, sale: banner, sh: banner }),
};
export type WireCategory = Shape<typeof categoryFields> & { subcats?: WireCategory[] };

/**
 * The written type is required because the reader names itself. The arrow function looks
 * `category` up only when a subcategory is read, after the constant has been set. A new plain
 * field belongs in `categoryFields`, where both type and reader pick it up.
 */
export const category: Reader<WireCategory> = shape({
  ...categoryFields,
  subcats: listOf((value) => category(value)),
});

export const editorialLink = shape({
  type: text,
  title: text,
  description: text,
  image_src: text,
  url: text,
});

export const resultsSummaryFields = { count: number, priceMin: number, priceMax: number, currencyId: text };
export type WireResultsSummary = Shape<typeof resultsSummaryFields>;

export const suggestion = shape({
  id,
  name: text,
  title: text,
  str: text,
  checked: flag,
  cnt: number,
  count: number,
  slug: text,
});
export type WireSuggestion = Read<typeof suggestion>;

const suggestionList = listOf(suggestion);
export const suggestionFields = {
  designers: suggestionList,
  categories: suggestionList,
  colors: suggestionList,
  collections: suggestionList,
};
export type WireSuggestions = Shape<typeof suggestionFields>;
/**
 * Follows the keys of `suggestionFields`: adding a list there adds a kind here, and code that
 * handles each kind must then cover it.
 */
export type SuggestionKind = keyof WireSuggestions;

export const filterValue = shape({ id, key: id, name: text, title: text, color: either(text, texts) });
export type WireFilterValue = Read<typeof filterValue>;

/** Size groups by name; a group is a list of values, or a record whose values are size names. */
export const sizeGroups = listOrRecordOf(either(listOf(filterValue), recordOf(text)));
export type WireSizeGroups = Read<typeof sizeGroups>;

/** Key to name. */
export const filterNames = keyedOf(text);
