import { COLOURS } from '@sandbox/catalogue/attributes';
import { allCategories, type Category, categoryTree } from '@sandbox/catalogue/categories';
import { allDesigners } from '@sandbox/catalogue/designers';
import { type Call, type Text, text } from '@sandbox/core/call';
import { badRequest } from '@sandbox/core/errors';
import type { WireResaleOption } from '@/api/wire/resale';
import { sameId } from '@/utils/data/ids';

export const CONDITIONS = {
  unworn: { id: 1, name: text('New with tags', 'Nowy z metką') },
  excellent: { id: 2, name: text('Excellent', 'Idealny') },
  veryGood: { id: 3, name: text('Very good', 'Bardzo dobry') },
  good: { id: 4, name: text('Good', 'Dobry') },
};

const idsBelow = ({ subcats }: Category): number[] =>
  subcats.flatMap((below) => [below.id, ...idsBelow(below)]);

function wireCategory(call: Call, category: Category): WireResaleOption {
  const { id, name, path, subcats } = category;
  return {
    id,
    name: call.t(name),
    parent: path.at(-2),
    children: idsBelow(category),
    subcats: subcats.map((below) => wireCategory(call, below)),
  };
}

/** Size, measurements and composition have no list, so the seller types them. */
export const wireFormValues = (call: Call) => ({
  category: categoryTree().map((category) => wireCategory(call, category)),
  designer: allDesigners().map(({ id, name }) => ({ id, name })),
  color: Object.values(COLOURS).map(({ id, name, value }) => ({ id, name: call.t(name), color: value })),
  condition: Object.values(CONDITIONS).map(({ id, name }) => ({ id, name: call.t(name) })),
});

/** The names of what the seller chose from the lists. */
export function readChoices({ input }: Call) {
  function chosen(field: string, list: readonly { id: number; name: Text | string }[]) {
    if (!input.has(`${field}[id]`)) return undefined;
    return (list.find(({ id }) => sameId(id, input.text(`${field}[id]`))) ?? badRequest(`No such ${field}`))
      .name;
  }
  return {
    category: chosen('category', allCategories()),
    designer: chosen('designer', allDesigners()),
    color: chosen('color', Object.values(COLOURS)),
    condition: chosen('condition', Object.values(CONDITIONS)),
  };
}
