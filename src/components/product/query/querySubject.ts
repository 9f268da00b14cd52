/*
 * Finds the single designer and category that a query is about, and makes a title from them. A
 * query with several of a kind names none of them, so its title moves on to the next source,
 * ending with the general product-list text.
 */
import { capitalize } from 'es-toolkit';
import type { ProductFilters } from '@/api/records/filters';
import { getLang } from '@/i18n/language';
import { _ } from '@/i18n/translate';
import { type Id, sameId } from '@/utils/data/ids';
import type { Catalogue } from './catalogue';
import { listOf } from './getMergedFilters';

type Options = {
  /** These two take the place of what the query names. */
  designerId?: Id;
  categoryId?: Id;
  /** Once a designer is found, no category is looked for. */
  designerFirst?: boolean;
};

/**
 * A single slug decides alone: if it is unknown the result is undefined, even when there is one
 * id. With no slug or several, the ids are tried.
 */
function namedAlone<T extends { id: Id; slug?: string }>(all: readonly T[], ids: Id[], slugs: string[]) {
  if (slugs.length === 1) return all.find(({ slug }) => slug === slugs[0]);
  return ids.length === 1 ? all.find(({ id }) => sameId(id, ids[0])) : undefined;
}

/** The one designer and the one category that a query names, where it does. */
export function getQueryDesignerAndCategory(
  filters: ProductFilters,
  { designers, categories }: Catalogue,
  { designerId, categoryId, designerFirst }: Options = {},
) {
  const designer = designerId
    ? namedAlone(designers, [designerId], [])
    : namedAlone(designers, listOf(filters.designers), listOf(filters.designers_slug));
  if (designer && designerFirst) return { designer };
  const category = categoryId
    ? namedAlone(categories, [categoryId], [])
    : namedAlone(categories, listOf(filters.categories), listOf(filters.categories_slug));
  return { designer, category };
}

function ownTitle({ title }: ProductFilters) {
  if (Array.isArray(title)) return title.join(', ');
  // A language without an entry falls back to the first one listed.
  return title && typeof title === 'object' ? (title[getLang()] ?? Object.values(title)[0]) : title;
}

export function getQueryTitle(filters: ProductFilters, catalogue: Catalogue): string {
  const { designer, category } = getQueryDesignerAndCategory(filters, catalogue, { designerFirst: true });
  // A category that is its own main category is a whole department and gives no title.
  // `capitalize` also lowers the rest, so "WOOL COATS" becomes "Wool coats".
  const subcategory = category && !sameId(category.id, category.main_id) && capitalize(category.name);
  return ownTitle(filters) || designer?.name || subcategory || _('nav.product_list');
}
