/*
 * Builds the shop's category tree in three levels: departments, their sections, and the kinds of
 * product sold in each. Ids and paths are worked out from the department's id on the way down. The
 * tree and its flat list are each built once and then shared, so callers must not change them.
 */
import { type Text, text } from '@sandbox/core/call';
import { NOT_SOLD, PRODUCT_KINDS, type ProductKind } from '@sandbox/pictures/kinds';
import { kebabCase, once } from 'es-toolkit';
import { LINES, type Section } from './lines';

export type Department = 'women' | 'men' | 'kids';

export type Category = {
  id: number;
  department: Department;
  name: Text;
  /** The English one first. */
  slugs: string[];
  /** Ids from the main category down to this one. */
  path: number[];
  subcats: Category[];
  /** What a category at the bottom of the tree holds. */
  kind?: ProductKind;
};

export const DEPARTMENTS: Department[] = ['women', 'men', 'kids'];
export const DEPARTMENT_IDS = { women: 378, men: 277, kids: 621 };

const NAMES = {
  women: text('Women', 'Kobiety'),
  men: text('Men', 'Mężczyźni'),
  kids: text('Kids', 'Dzieci'),
};

const SECTIONS: [Section, Text][] = [
  ['clothing', text('Clothing', 'Ubrania')],
  ['shoes', text('Shoes', 'Buty')],
  ['bags', text('Bags', 'Torby')],
  ['accessories', text('Accessories', 'Akcesoria')],
];

/**
 * Normalizing splits an accent from its letter so that it can be removed, but "ł" does not split
 * and is replaced by hand. "Mężczyźni" becomes "mezczyzni".
 */
export const slugOf = (name: string) =>
  kebabCase(name.toLowerCase().replaceAll('ł', 'l').normalize('NFD').replace(/\p{M}/gu, ''));

function departmentTree(department: Department): Category {
  const mainId = DEPARTMENT_IDS[department];
  const { en, pl } = NAMES[department];

  const node = (id: number, name: Text, above: number[], subcats: Category[]): Category => ({
    id,
    department,
    name,
    slugs: [slugOf(`${en} ${name.en}`), slugOf(`${pl} ${name.pl}`)],
    path: [...above, id],
    subcats,
  });

  const sections = SECTIONS.map(([section, name], index) => {
    const id = mainId * 10 + index;
    // The position counts through all of PRODUCT_KINDS, so reordering that list changes ids. For
    // women, 378, the first section is 3780, and the kind at position 12 is 37812.
    const leaves = PRODUCT_KINDS.flatMap((kind, position) =>
      LINES[kind].section === section && !NOT_SOLD[department]?.includes(kind)
        ? { ...node(mainId * 100 + position, LINES[kind].category, [mainId, id], []), kind }
        : [],
    );
    return node(id, name, [mainId], leaves);
  });
  // The slugs are set again because node would repeat the name, as in "women-women".
  return { ...node(mainId, { en, pl }, [], sections), slugs: [slugOf(en), slugOf(pl)] };
}

/**
 * A category comes before those beneath it.
 */
const flatten = (category: Category): Category[] => [category, ...category.subcats.flatMap(flatten)];

export const categoryTree = once(() => DEPARTMENTS.map(departmentTree));

export const allCategories = once(() => categoryTree().flatMap(flatten));
