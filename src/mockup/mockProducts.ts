/*
 * Answers product queries from the mock table. Each filter given narrows the shared light list
 * into a new array, and the page is cut last, so `count` tells the matches before paging.
 */
import type { FakeProduct } from '@/api/records/productPage';
import { type Id, sameId } from '@/utils/data/ids';
import { setGlobalMe } from '@/utils/log/debug';
import { products } from './data/productTable';
import { mockCategories } from './mockCategories';
import { mockColors } from './mockColors';
import * as lookup from './productLookup';

export type ProductQuery = {
  limit?: number;
  offset?: number;
  designer_id?: Id;
  category_id?: Id;
  color_id?: Id;
  q?: string;
};

/**
 * Compares by object identity, so a group's `prods` must hold the same objects as the light list.
 * An unknown group matches nothing.
 */
const among = (group: object | undefined) => {
  const members = group && 'prods' in group && Array.isArray(group.prods) ? group.prods : [];
  return (product: FakeProduct) => members.includes(product);
};

function matching(kept: FakeProduct[], q: string) {
  setGlobalMe({ prods: [...kept], vprods: products(), q }, 'q');
  const found = products().filter(({ name, opis }) =>
    [name, opis].some((text) => text.toLowerCase().includes(q.toLowerCase())),
  );
  return kept.filter(({ id }) => found.some((record) => sameId(record.id, id)));
}

/** One page, in table order. A limit of `Infinity` gives all. */
function get({ limit, offset, designer_id, category_id, color_id, q }: ProductQuery = {}) {
  let kept = lookup.lightList();
  if (designer_id !== undefined) kept = kept.filter(({ designer }) => sameId(designer.id, designer_id));
  if (category_id !== undefined) kept = kept.filter(among(mockCategories.get(category_id)));
  if (color_id !== undefined) kept = kept.filter(among(mockColors.get(color_id)));
  if (q) kept = matching(kept, q);
  // `Number` keeps a text offset from being joined to the limit as text. A limit of 0 counts as
  // none: offset 20 with limit 0 gives rows 20 to 29.
  const start = Number(offset) || 0;
  return { count: kept.length, products: kept.slice(start, start + (Number(limit) || 10)) };
}

export const mockProducts = { ...lookup, get };
