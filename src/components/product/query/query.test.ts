/*
 * Pins down how a product query is repaired, merged with the catalogue and given a title. The
 * cases share one small catalogue, in which 378 is the department and also the default category,
 * and 412 a category inside it.
 */
import type { CategoryNode } from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import { _ } from '@/i18n/translate';
import type { Catalogue } from './catalogue';
import { getMergedFilters } from './getMergedFilters';
import { getQueryDesignerAndCategory, getQueryTitle } from './querySubject';
import { repairProdFilters } from './repairProdFilters';

/**
 * The fixed `main_id` makes 378 its own main category, which is how the title code recognises a
 * whole department.
 */
const category = (id: number, name: string, slugs: string[]): CategoryNode => ({
  ...{ id, name, slugs, slug: slugs[0] },
  ...{ main_id: 378, level: 1, children: [], parent: null },
});

const catalogue: Catalogue = {
  categories: [category(378, 'Women', ['women']), category(412, 'WOOL COATS', ['coats', 'plaszcze'])],
  designers: [
    { id: 1, name: 'Aster', slug: 'aster' },
    { id: 2, name: 'Borel', slug: 'borel' },
  ],
  defaultCategory: 378,
};

// A bare `412` is not a list, so it gives way to the default, while inside a list the empty values
// 0 and '' are dropped. An alias such as `category_id` replaces the list it stands for.
test.each<[object | undefined, ProductFilters]>([
  [undefined, { offset: 0, categories: [378] }],
  [
    { categories: 412, offset: -30 },
    { offset: 0, categories: [378] },
  ],
  [
    { categories: [0, 412, ''], offset: 60 },
    { offset: 60, categories: [412] },
  ],
  [
    { category_id: 412, categories: [378, 277], designer_id: 1, color_id: 7 },
    { offset: 0, categories: [412], designers: [1], colors: [7] },
  ],
])('repairing %j gives %j', (query, repaired) => {
  expect(repairProdFilters(query, 378)).toEqual(repaired);
});

// Ids keep the type they came with, hence '1' beside 2. One unknown slug discards the other slugs
// too, so `coats` is lost and the department steps in.
test.each<[object, ProductFilters]>([
  [{ category: 412, categories: [378] }, { categories: [378, 412] }],
  [
    { categorySlug: 'plaszcze', designers_slug: ['borel'], designers: '1' },
    { categories: [412], designers: ['1', 2] },
  ],
  [{ categories_slug: ['coats', 'unknown'] }, { categories: [378] }],
  [
    { sizes: 4, colors: null, sort: 'new' },
    { categories: [378], sizes: [4], colors: [], sort: 'new' },
  ],
])('merging %j gives %j', (query, merged) => {
  // The empty `designers` is a default that a case may override.
  expect(getMergedFilters(query, catalogue)).toEqual({ designers: [], ...merged });
});

test('a query names a designer only when it has just one, and a slug wins over an id', () => {
  const designerOf = (query: ProductFilters) => getQueryDesignerAndCategory(query, catalogue).designer?.name;
  expect(designerOf({ designers: [1, 2] })).toBeUndefined();
  expect(designerOf({ designers: ['1'] })).toBe('Aster');
  expect(designerOf({ designers: [1], designers_slug: ['borel'] })).toBe('Borel');
});

// The titles run in order of precedence: the query's own, then the designer, then the category. A
// title without the current language falls back to its first translation.
test.each<[ProductFilters, string]>([
  [{ title: { pl: 'Prezenty', en: 'Gifts' }, designers: [1] }, 'Gifts'],
  [{ title: { pl: 'Prezenty' } }, 'Prezenty'],
  [{ title: ['Coats', 'Bags'] }, 'Coats, Bags'],
  [{ designers: [1], categories: [412] }, 'Aster'],
  [{ categories: [412] }, 'Wool coats'],
])('the title of %j is %s', (query, title) => {
  expect(getQueryTitle(query, catalogue)).toBe(title);
});

test('a whole department has the general title', () => {
  expect(getQueryTitle({ categories: [378] }, catalogue)).toBe(_('nav.product_list'));
});
