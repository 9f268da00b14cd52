import type { CategoryNode } from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import type { PressedItem } from '@/components/search/useSearching';
import { readRecord } from '@/utils/data/readRecord';

const savedFilters = ({ filters }: Pick<PressedItem, 'filters'>) => readRecord<ProductFilters>(filters);

/** The query that a history entry or a suggestion stands for. A suggestion's is new to the history. */
export function entryQuery(item: PressedItem): { filters?: ProductFilters; isSuggested?: true } {
  const saved = savedFilters(item);
  if (saved) return { filters: saved };
  if (item.key && item.id) return { filters: { [item.key]: [item.id] }, isSuggested: true };
  return item.str ? { filters: { q: item.str } } : {};
}

/** "Women ❯ Clothing » Coats" for an entry that stands for a known category. */
export function getHistoryItemTitle(
  entry: Pick<PressedItem, 'filters'>,
  categories: Record<string, CategoryNode>,
) {
  const category = categories[String([savedFilters(entry)?.categories].flat().find(Boolean))];
  const main = categories[String(category?.main_id)];
  const steps = category?.path?.slice(1).map((id) => categories[id]?.name);
  if (!main || !steps?.length || !steps.every(Boolean)) return undefined;
  return `${main.name} ❯ ${steps.join(' » ')}`;
}
