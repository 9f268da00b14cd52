/*
 * Answers what a shopper types into the search box with designers, categories and colours that
 * products on sale refer to. One call to suggester reads the typed text and the department and
 * narrows the products, then returns a function that ranks any list of named values against them.
 * The general routes run it over three lists; the designers' route runs it over one and renames
 * cnt to count.
 */
import { COLOURS } from '@sandbox/catalogue/attributes';
import { allProducts } from '@sandbox/catalogue/catalogue';
import { allCategories, type Category, slugOf } from '@sandbox/catalogue/categories';
import { allDesigners } from '@sandbox/catalogue/designers';
import type { Product } from '@sandbox/catalogue/product';
import { stemOf } from '@sandbox/catalogue/search';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { countBy, orderBy } from 'es-toolkit';

const MOST_OF_A_KIND = 5;

type Named = { id: number | string; name: string; shownAs?: string };

/**
 * The steps follow the order of allCategories, not of path, so a parent is named before its child
 * just when that list holds it first.
 */
function pathOf({ t }: Call, { path }: Category) {
  const steps = allCategories().filter(({ id }) => path.includes(id));
  return steps.map(({ name }) => t(name)).join(' &raquo; ');
}

/** Finds the values with a word that begins as typed, those with the most products first. */
function suggester(call: Call) {
  const typed = stemOf(slugOf(call.input.text('q', '')));
  const department = call.input.text('sex', '');
  const products = allProducts().filter(
    ({ isPreOwned, category }) => !isPreOwned && (!department || category.department === department),
  );

  // When idsOf returns a list, flatMap counts the product once for each id: a coat whose category
  // path has three ids adds one to all three levels.
  return (values: Named[], idsOf: (product: Product) => Named['id'] | Named['id'][]) => {
    const counts = countBy(products.flatMap(idsOf), String);
    // The hyphen on both sides ties the match to the start of a word: "coa" is found in
    // "-camel-coat", but "oat" is not. Empty input finds nothing, and a value without products is
    // dropped.
    const found = values
      .filter(({ id, name }) => typed && counts[id] && `-${slugOf(name)}`.includes(`-${typed}`))
      .map(({ id, name, shownAs = name }) => ({ id, name: shownAs, cnt: counts[id] }));
    return orderBy(found, ['cnt'], ['desc']).slice(0, MOST_OF_A_KIND);
  };
}

function everyKind(call: Call) {
  const suggest = suggester(call);
  const categories = allCategories()
    .filter(({ path }) => path.length > 1)
    .map((category) => ({
      id: category.id,
      name: call.t(category.name),
      shownAs: pathOf(call, category),
    }));
  const colours = Object.values(COLOURS).map(({ id, name }) => ({ id, name: call.t(name) }));
  return {
    designers: suggest(allDesigners(), ({ designer }) => designer.id),
    categories: suggest(categories, ({ category }) => category.path),
    colors: suggest(colours, ({ colour }) => colour.id),
    collections: [],
  };
}

export const suggestions = defineArea({
  routes: {
    'search:get': everyKind,
    'searchSuggestion:get': everyKind,

    'searchSuggestionDesigners:get': (call) => ({
      suggestions: suggester(call)(allDesigners(), ({ designer }) => designer.id).map(
        ({ cnt, ...designer }) => ({
          ...designer,
          count: cnt,
        }),
      ),
    }),
  },
});
