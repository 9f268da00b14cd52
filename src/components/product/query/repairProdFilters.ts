import type { ProductFilters } from '@/api/records/filters';
import type { Id } from '@/utils/data/ids';

/** A copy of a query from server data, with its aliases resolved and its offset and categories filled in. */
export function repairProdFilters(filters: ProductFilters | null | undefined, defaultCategory?: Id | null) {
  const { category_id, designer_id, color_id, ...query } = filters ?? {};
  const given = category_id ? [category_id] : query.categories;
  const categories = Array.isArray(given) ? given.filter(Boolean) : [];
  if (categories.length === 0 && defaultCategory) categories.push(defaultCategory);

  const repaired: ProductFilters = { ...query, categories, offset: Math.max(0, Number(query.offset) || 0) };
  if (designer_id) repaired.designers = [designer_id];
  if (color_id) repaired.colors = [color_id];
  return repaired;
}
