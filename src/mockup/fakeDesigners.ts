/*
 * Builds the designer list from the mock products and adds photos and shortened descriptions from
 * the designer table. The tables are computed on first use and then kept, so callers share the
 * same objects.
 */
import { keyBy, mapValues, once, uniq } from 'es-toolkit';
import { type Id, sameId } from '@/utils/data/ids';
import { randomElement } from '@/utils/numbers/random';
import { designerTable } from './data/designerTable';
import { mockProducts } from './mockProducts';

/** The first sentence and three dots, and always shorter than the whole. */
export const shortOf = (desc: string) => `${desc.split('.')[0]}...`.slice(0, desc.length - 1);

export const designers_extend = once(() =>
  designerTable().map(({ id, img, desc }) => ({ id, photo_fn: img, desc })),
);

export const designers_extend_by_id = once(() =>
  keyBy(
    designers_extend().map((record) => ({ ...record, short: shortOf(record.desc) })),
    ({ id }) => id,
  ),
);

export const dphotos = once(() => mapValues(designers_extend_by_id(), ({ photo_fn }) => photo_fn));

/**
 * Ids are sorted as text, so '10' comes before '9'.
 */
const all = once(() =>
  uniq(mockProducts.lightList().map(({ designer }) => String(designer.id)))
    .sort()
    .flatMap((id) => {
      // The first product supplies the designer's record and is left out of `products`; a designer
      // with a single product gets an empty list. One with none is dropped by the empty array.
      const [first, ...products] = mockProducts.get({ designer_id: id }).products;
      return first
        ? [{ ...first.designer, img: dphotos()[id], desc: designers_extend_by_id()[id]?.short, products }]
        : [];
    }),
);

type FakeDesigner = ReturnType<typeof all>[number];

function get(): FakeDesigner[];
function get(id: Id): FakeDesigner | undefined;
function get(id?: Id) {
  return id === undefined ? all() : all().find((designer) => sameId(designer.id, id));
}

/** The designers of the mock products, each with some of them. */
export const fakeDesigners = {
  get,
  // Requires at least four products besides the first.
  random: () => randomElement(all().filter(({ products }) => products.length > 3)),
};
