/*
 * Checks on a small category tree how ids gain their ancestors, lose them again, and what a press
 * removes.
 */
import type { FilterTreeNode } from '@/api/records/filterValues';
import { afterPress, getPureSelected, withAncestors } from './treeSelection';

const node = (id: string, ...children: FilterTreeNode[]): FilterTreeNode => ({ id, name: id, children });
const clothing = node('clothing', node('coats', node('trench'), node('parka')), node('skirts'));
const root = node('women', clothing, node('shoes', node('boots')));

test('a deep choice opens its path, yet only the most specific known ids are handed over', () => {
  // "women" is the root and "ties" is not in the tree, so both fall away; the others come in tree
  // order.
  const selected = withAncestors(root, ['women', 'trench', 'shoes', 'ties']);
  expect(selected).toEqual(['clothing', 'coats', 'trench', 'shoes']);
  expect(getPureSelected(root, selected)).toEqual(['trench', 'shoes']);
});

test('unselecting a category unselects everything below it', () => {
  expect(afterPress(['clothing', 'coats', 'trench', 'shoes'], clothing)).toEqual(['shoes']);
});
