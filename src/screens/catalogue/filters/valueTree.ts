/*
 * Brings categories and plain filter values into one node shape, so that both can be shown as a
 * tree.
 */
import type { CategoryNode } from '@/api/records/catalogue';
import type { FilterTreeNode, ListFilterKey, ValueLists } from '@/api/records/filterValues';
import { valueId, valueName } from './definitions';

export const categoryTree = ({ id, name, subcats = [] }: CategoryNode): FilterTreeNode => ({
  id: String(id),
  name,
  children: subcats.map(categoryTree),
});

/** The values of all lists under one root, with a divider between the lists. */
export function convertValsToTree(key: ListFilterKey, lists: ValueLists): FilterTreeNode {
  // The first list gets no divider. Lists of two values and one value give four children: two
  // values, `divider-1`, one value. The position in the divider's id keeps the dividers distinct.
  const children = lists.flatMap((list, position): FilterTreeNode[] => [
    ...(position > 0 ? [{ id: `divider-${position}`, name: '', children: [], is_divider: true }] : []),
    ...list.map((value) => ({
      id: valueId(value),
      name: valueName(value),
      children: [],
      color: value.color,
    })),
  ]);
  return { id: key, name: `filters.${key}`, children };
}
