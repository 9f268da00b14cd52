/*
 * Answers the search and its suggestions by looking for the lower-cased query inside names. The
 * general search and the shop suggestions go through the mock designers, categories and colors,
 * while the designer and country suggestions read the lists in the app's store. Each kind of
 * suggestion is cut to MOST_SUGGESTIONS.
 */
import { cloneDeep, orderBy, sortBy } from 'es-toolkit';
import { fakeDesigners } from '@/mockup/fakeDesigners';
import { mockCategories } from '@/mockup/mockCategories';
import { mockColors } from '@/mockup/mockColors';
import { mockProducts, type ProductQuery } from '@/mockup/mockProducts';
import { getStore } from '@/store/store';
import { listItems } from '@/utils/data/emptyList';
import type { Id } from '@/utils/data/ids';
import type { AnyRecord } from '@/utils/data/typeTests';
import type { FakeMethods } from './method';

const MOST_SUGGESTIONS = 5;

/**
 * `filters` is the product query that the hit stands for; the shop suggestions use it to count
 * products.
 */
type Found = { id: Id; title: string; filters: ProductQuery };

function queryOf({ q }: AnyRecord) {
  // Thrown as an ordinary error, so `_call` passes it on instead of answering with it.
  if (typeof q !== 'string') throw new TypeError('A search needs a text "q"');
  return q.toLowerCase();
}

/** Counted from 1; 0 when the text lacks the query. */
const positionIn = (text: unknown, query: string) =>
  typeof text === 'string' ? text.toLowerCase().indexOf(query) + 1 : 0;

function search(params: AnyRecord): Record<string, (Found & AnyRecord)[]> {
  const query = queryOf(params);
  // The position works as a truth value: a match at the very start is 1 and stays, no match is 0
  // and goes.
  const named = <T extends { name: string }>(list: T[]) => list.filter(({ name }) => positionIn(name, query));
  return {
    designers: named(fakeDesigners.get()).map(({ id, name, desc, img }) => ({
      id,
      title: name,
      desc,
      img,
      filters: { designer_id: id },
    })),
    categories: named(mockCategories.get()).map(({ id, name, desc, img }) => ({
      id,
      title: name,
      desc,
      img,
      filters: { category_id: id },
    })),
    colors: named(mockColors.get()).map(({ id, name, info }) => ({
      id,
      title: name,
      color: info?.hex,
      filters: { color_id: id },
    })),
    collections: [],
  };
}

function shopSuggestions(params: AnyRecord) {
  const groups = Object.values(search(params));
  // Mixes the groups into one list, so a color with many products can come before a designer with
  // few.
  const counted = groups
    .flat()
    .map(({ id, title, filters }) => ({ id, name: title, filters, count: mockProducts.get(filters).count }));
  // The clone keeps `raw` apart from the suggestions, which otherwise would share their `filters`
  // objects.
  return {
    suggestions: orderBy(counted, ['count'], ['desc']).slice(0, MOST_SUGGESTIONS),
    raw: cloneDeep(groups),
  };
}

/** A match in the name ranks before one in the description alone. */
function designerSuggestions(params: AnyRecord) {
  const query = queryOf(params);
  const ranked = listItems(getStore().getState().prods.designers).map(({ id, name, ...designer }) => {
    // Not every designer record has a description; `positionIn` turns undefined into 0.
    const desc = 'desc' in designer ? designer.desc : undefined;
    const [pos, inDesc] = [positionIn(name, query), positionIn(desc, query)];
    // pos2 stays 0 without a match in the description. With the name matching at 3 and the
    // description at 10, the sum is 3 + 15 = 18; the description alone at 10 gives 110.
    return { id, name, desc, pos, pos2: inDesc && inDesc + (pos ? 5 : 100) };
  });
  const found = ranked.filter(({ pos, pos2 }) => pos || pos2);
  // The smallest sum comes first, so an early match beats a late one.
  return { suggestions: sortBy(found, [({ pos, pos2 }) => pos + pos2]).slice(0, MOST_SUGGESTIONS) };
}

function countrySuggestions(params: AnyRecord) {
  const query = queryOf(params);
  const countries = listItems(getStore().getState().main.countries);
  // Takes the first matches in the store's order, without ranking them.
  return { suggestions: countries.filter(({ name }) => positionIn(name, query)).slice(0, MOST_SUGGESTIONS) };
}

export const searchMethods: FakeMethods = {
  search: { ms: 500, run: search },
  search_suggestions_shop: { run: shopSuggestions },
  search_suggestions_designers: { run: designerSuggestions },
  search_suggestions_countries: { run: countrySuggestions },
};
