/*
 * Lists the colors found on the mock products, each with its index as id, which `get` uses for
 * lookup. Names come from all of a product's `colors`, but `prods` goes by its single `color`, so
 * a color can have none.
 */
import { capitalize, once, uniq } from 'es-toolkit';
import type { Id } from '@/utils/data/ids';
import { randomElement } from '@/utils/numbers/random';
import { find_color } from './data/colorTable';
import { lightList } from './productLookup';

const all = once(() =>
  uniq(lightList().flatMap(({ colors }) => colors.map(({ name }) => name)))
    .map(capitalize)
    .map((name, id) => ({
      id,
      name,
      prods: lightList().filter(({ color }) => color && capitalize(color.name) === name),
      info: find_color(name),
    })),
);

type MockColor = ReturnType<typeof all>[number];

function get(): MockColor[];
function get(id: Id): MockColor | undefined;
function get(id?: Id) {
  return id === undefined ? all() : all()[Number(id)];
}

export const mockColors = { get, random: () => randomElement(all().filter(({ prods }) => prods.length > 3)) };
