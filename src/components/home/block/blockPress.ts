/*
 * Decides where a press on a banner or button leads, and builds the product query behind it. A
 * target may be one value or one per slide; `entryOf` picks the entry before its type is looked
 * at.
 */
import type { BlockFilters, ComposedBlock, OneOrEach } from '@/api/records/page';
import { repairProdFilters } from '@/components/product/query/repairProdFilters';
import { NavigationService } from '@/navigation/NavigationService';
import type { Id } from '@/utils/data/ids';
import { entryOf } from './blockFields';

/** A link, "story", or the filters of a product list. */
export type BlockTarget = OneOrEach<string | BlockFilters> | undefined;

export type BlockPlace = { slide: number; defaultCategory?: Id | null };

/** The query of the shown slide. Products that came with the page are asked for by their ids. */
export function prepareFilters(filters: BlockTarget, { slide, defaultCategory }: BlockPlace): BlockFilters {
  const entry = entryOf(filters, slide);
  // A string or missing target gives an empty query, which `repairProdFilters` still receives with
  // the default category.
  const { full_prods, ...query } = (typeof entry === 'object' && entry) || {};
  // The ids replace the whole query unless it already has `tgId`. Entries without `product_id` are
  // dropped: ids 5, none and 7 give [5, 7].
  const byIds = full_prods &&
    !query.tgId && { tgId: full_prods.flatMap(({ product_id }) => product_id ?? []) };
  return repairProdFilters(byIds || query, defaultCategory);
}

export function doBannerPress(block: ComposedBlock, target: BlockTarget, place: BlockPlace) {
  const entry = entryOf(target, place.slide);
  if (!entry) return;
  // Has to precede the string check, which would open "story" as a deep link.
  if (entry === 'story' && block.lay === 'story')
    return NavigationService.navigate('story', { stories: block.elements, timeout: block.timeout });
  if (typeof entry === 'string') return NavigationService.openDeepLink(entry);

  const filters = prepareFilters(entry, place);
  return filters.as_push
    ? NavigationService.openDeepLinkFromPush(filters.as_push)
    : NavigationService.productList(filters, true);
}
