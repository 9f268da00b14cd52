/*
 * Keeps the designers, the category tree and the product filters, with a lookup by id beside each
 * of the two lists. Incoming categories are first turned into linked nodes, and the lookup is then
 * built from the flattened tree, so both views hold the same node objects. Filter changes are left
 * to filtersSetter.
 */
import type { CategoryNode } from '@/api/records/catalogue';
import type { WireCategory } from '@/api/wire/catalogue';
import type { StoreAction } from '@/store/action';
import { APP, FILTERS, PREFERENCES, PRODS } from '@/store/actionTypes';
import { filtersSetter } from '@/store/filtersSetter';
import type { Id } from '@/utils/data/ids';
import { initialProds, type ProdsState } from './state';

/**
 * Recurses down the tree, handing each category's id to its subcategories as their parent. With 1
 * > 2 > 3, node 2 gets parent 1 and children [3]; a leaf gets children [] and no subcats.
 */
function toNode({ subcats, ...category }: WireCategory, parent: Id | null): CategoryNode {
  if (!subcats) return { ...category, parent, children: [] };
  return {
    ...category,
    parent,
    children: subcats.map(({ id }) => id),
    subcats: subcats.map((subcat) => toNode(subcat, category.id)),
  };
}

/**
 * Lists each node before its descendants, at any depth.
 */
const flatten = (nodes: CategoryNode[]): CategoryNode[] =>
  nodes.flatMap((node) => [node, ...flatten(node.subcats ?? [])]);

/**
 * If two items share an id, the later one wins.
 */
const byId = <Item extends { id: Id }>(list: Item[]) =>
  Object.fromEntries(list.map((item) => [item.id, item]));

export function prodsReducer(state = initialProds, { type, payload }: StoreAction): ProdsState {
  switch (type) {
    case PRODS.DESIGNERS: {
      const { designers } = payload;
      return {
        ...state,
        designers,
        designers_by_id: byId(designers.map((designer) => ({ ...designer, parent: null }))),
      };
    }
    case PRODS.CATEGORIES: {
      const categories = payload.categories.map((category) => toNode(category, null));
      return { ...state, categories, categories_by_id: byId(flatten(categories)) };
    }
    case PREFERENCES.APP_LANG:
    case APP.CLEAR_CATALOGUE:
      // Everything that was loaded is dropped, while the shopper's chosen filters stay.
      return { ...initialProds, filters: state.filters };
    case FILTERS.SET:
    case FILTERS.ADD:
    case FILTERS.RESET:
      // When the setter yields null or undefined, the current filters remain.
      return {
        ...state,
        filters: filtersSetter.auto(FILTERS, state.filters, { type, payload }) ?? state.filters,
      };
    default:
      return state;
  }
}
