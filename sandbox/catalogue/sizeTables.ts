/*
 * Gives the size conversion table for a product. The tables are built once and filed under the
 * very arrays in the size systems, and a lookup asks for the product's array and uses it as the
 * key.
 */
import type { Sent } from '@sandbox/core/area';
import { type Text, text } from '@sandbox/core/call';
import { mapValues } from 'es-toolkit';
import type { WireSizeTable } from '@/api/wire/product';
import { SIZE_SYSTEMS } from './attributes';
import { type Product, sizesOf } from './product';

/**
 * The system names the row of the table in which the product's own sizes are written.
 */
type SizeTable = { title: Text; system: string; table: Sent<WireSizeTable['table']> };

/** The first system is the product's own. */
function inParallel(title: Text, lists: Record<string, (string | number)[]>): SizeTable {
  // Takes the first key as the own system, so the order of the lists matters. Sizes correspond by
  // position: the third waist size goes with EU 40 and 76 cm.
  return { title, system: Object.keys(lists)[0] ?? '', table: mapValues(lists, (sizes) => ({ sizes })) };
}

const { clothing, waist, age, kidsShoes, womenShoes, menShoes, belt } = SIZE_SYSTEMS;

/**
 * A map compares array keys by identity, so a copied list with equal sizes would find nothing. The
 * single size has no entry.
 */
const TABLES = new Map<string[], SizeTable>([
  [
    clothing,
    {
      title: text('clothing', 'odzież'),
      system: 'INT',
      table: {
        EU: { XS: [34], S: [36], M: [38], L: [40], XL: [42] },
        IT: { XS: [38], S: [40], M: [42], L: [44], XL: [46] },
        UK: { XS: [6], S: [8], M: [10], L: [12], XL: [14] },
        US: { XS: [0, 2], S: [4], M: [6], L: [8], XL: [10, 12] },
      },
    },
  ],
  [
    waist,
    inParallel(text('jeans', 'jeansy'), { W: waist, EU: [36, 38, 40, 42, 44], CM: [66, 71, 76, 81, 86] }),
  ],
  [
    age,
    inParallel(text('clothing for children', 'odzież dziecięca'), {
      INT: age,
      CM: [104, 116, 128, 140, 152],
    }),
  ],
  [
    kidsShoes,
    inParallel(text('shoes for children', 'buty dziecięce'), {
      EU: kidsShoes,
      UK: [9, 11, 12.5, 1, 2.5],
      CM: [16.5, 18, 19.5, 20.5, 22],
    }),
  ],
  [
    womenShoes,
    inParallel(text('shoes for women', 'buty damskie'), {
      EU: womenShoes,
      UK: [3, 4, 5, 6, 7],
      US: [6, 7, 8, 9, 10],
      CM: [23, 23.5, 24.5, 25, 25.5],
    }),
  ],
  [
    menShoes,
    inParallel(text('shoes for men', 'buty męskie'), {
      EU: menShoes,
      UK: [7, 8, 9, 10, 11],
      US: [8, 9, 10, 11, 12],
      CM: [26.5, 27, 27.5, 28.5, 29],
    }),
  ],
  [belt, inParallel(text('belts', 'paski'), { CM: belt, IN: [32, 36, 40] })],
]);

/** A product of one size has none. */
export const sizeTableOf = ({ model }: Product) => TABLES.get(sizesOf(model));
