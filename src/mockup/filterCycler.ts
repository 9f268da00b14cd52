const LISTS = [
  [1, 3, 11, 15],
  ['recommended', 'price,desc', 'price,asc'],
  [277, 378],
] as const;

/** Gives a new product query at each call, walking designers, then sort orders, then categories. */
export function createFilterCycler() {
  let positions = [0, 0, 0];
  let active = 0;

  return () => {
    const position = positions[active] ?? 0;
    if (position + 1 < (LISTS[active]?.length ?? 0)) positions[active] = position + 1;
    else {
      active = (active + 1) % LISTS.length;
      positions = positions.map((kept, list) => (list < active ? kept : 0));
    }
    const [designer, sort, category] = LISTS.map((list, index) => list[positions[index] ?? 0]);
    return { categories: [Number(category)], designers: [Number(designer)], sort, offset: 0 };
  };
}
