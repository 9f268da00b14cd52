import { mapValues } from 'es-toolkit';
import type { ProductFilters } from '@/api/records/filters';
import { asArray } from '@/utils/data/conversions';
import type { Id } from '@/utils/data/ids';
import type { Catalogue } from './catalogue';

export type MergedFilters = ProductFilters & { categories: Id[]; designers: Id[] };

/** Links give single values and nulls where a list is expected. */
export const listOf = <T>(value: T | T[] | null | undefined) => asArray<T>(value ?? []);

/** All the ids, or none when a slug is unknown. */
function idsOf(slugs: string[], find: (slug: string) => { id: Id } | undefined): Id[] {
  const ids = slugs.flatMap((slug) => find(slug)?.id ?? []);
  return ids.length === slugs.length ? ids : [];
}

/** The query as the list uses it: slugs and aliases turned into ids, and the department where no category is named. */
export function getMergedFilters(filters: ProductFilters, catalogue: Catalogue): MergedFilters {
  const { category, categories_slug, categorySlug, designers_slug, ...query } = filters;
  const categories = [
    ...listOf(query.categories),
    ...listOf(category),
    ...idsOf([...listOf(categories_slug), ...listOf(categorySlug)], (slug) =>
      catalogue.categories.findLast(({ slugs }) => slugs?.includes(slug)),
    ),
  ];
  const designers = [
    ...listOf(query.designers),
    ...idsOf(listOf(designers_slug), (slug) => catalogue.designers.find((one) => one.slug === slug)),
  ];
  if (categories.length === 0 && catalogue.defaultCategory) categories.push(catalogue.defaultCategory);

  const withLists = mapValues(query, (value, key) => (key.endsWith('s') ? listOf<unknown>(value) : value));
  return { ...(withLists as ProductFilters), categories, designers };
}
