import type { FilterTreeNode } from '@/api/records/filterValues';

/* A tree's selection holds the chosen ids together with their ancestors, which keeps the way to them open. */

const descendants = (node: FilterTreeNode): FilterTreeNode[] =>
  node.children.flatMap((child) => [child, ...descendants(child)]);

const idsFrom = (node: FilterTreeNode) => [node, ...descendants(node)].map(({ id }) => id);

/** Those of the ids that the tree holds below its root, and their ancestors. */
export const withAncestors = (root: FilterTreeNode, ids: readonly string[]) => [
  ...new Set(
    descendants(root)
      .filter((node) => idsFrom(node).some((id) => ids.includes(id)))
      .map(({ id }) => id),
  ),
];

export const isHalfChecked = ({ children }: FilterTreeNode, selected: readonly string[]) =>
  children.some(({ id }) => selected.includes(id));

/** The most specific choices, which are what filters the list. */
export function getPureSelected(root: FilterTreeNode, selected: readonly string[]) {
  const halfChecked = descendants(root).filter((node) => isHalfChecked(node, selected));
  return selected.filter((id) => !halfChecked.some((node) => node.id === id));
}

/** A node is unselected together with everything below it. */
export function afterPress(selected: readonly string[], node: FilterTreeNode) {
  if (!selected.includes(node.id)) return [...selected, node.id];
  const removed = idsFrom(node);
  return selected.filter((id) => !removed.includes(id));
}
