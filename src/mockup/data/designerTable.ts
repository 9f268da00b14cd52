/*
 * Builds the designers from fixed lists and arithmetic on the index, with nothing random, so ids,
 * names and categories are the same in every run. The table is made at the first call and then
 * shared.
 */
import { once, range, sortBy } from 'es-toolkit';
import { editorialPhoto } from './pictures';

export type MockDesigner = { id: string; name: string; img: string; desc: string; cats: string[] };

/**
 * Must equal the sum of the category shares, 43 + 35 + 31 and so on, and may not exceed the 168
 * names that 24 stems and 7 endings give.
 */
const COUNT = 167;
const HIGHEST_ID = 245;
const STEMS =
  'Alde Bren Corv Dova Elmi Fenn Garo Hesp Isol Jorv Kest Lumi Morv Nerr Ovel Pell Quen Rosk Selv Tavi Ulme Vesk Wren Zorn'.split(
    ' ',
  );
const ENDINGS = ['ane', 'ari Studio', 'elle Paris', 'ic & Co.', 'ino', 'ova Atelier', 'quist'];
const CRAFTS = ['krawiectwa', 'wyrobów skórzanych', 'dzianin', 'ręcznie szytego obuwia', 'biżuterii'];

/** How many designers have which main categories. */
const CATEGORY_SHARES: [number, string[]][] = [
  [43, ['277', '378']],
  [35, []],
  [31, ['378']],
  [27, ['233', '277', '378']],
  [21, ['277']],
  [4, ['621']],
  [3, ['233', '277']],
  [1, ['233', '378']],
  [1, ['277', '621']],
  [1, ['233', '277', '378', '621']],
];

/** In the order of the names. */
export const designerTable = once((): MockDesigner[] => {
  // Spread out to one entry per designer. The designer at index 1 takes entry 59, which lies in
  // the second share, and so has no categories.
  const cats = CATEGORY_SHARES.flatMap(([count, ids]) => range(count).map(() => ids));
  const names = sortBy(
    STEMS.flatMap((stem) => ENDINGS.map((ending) => ({ name: stem + ending }))),
    [({ name }) => name.toLowerCase()],
  );
  // Each stride shares no factor with its range, so the values are scattered and none repeats.
  return names.slice(0, COUNT).map(({ name }, index) => ({
    id: String(((index * 88) % HIGHEST_ID) + 1),
    name,
    img: editorialPhoto(`designer-${index}`),
    desc:
      index % 56 === 55 || index === 7
        ? ''
        : `Marka ${name} słynie z ${CRAFTS[index % CRAFTS.length]}.\r\nKażda kolekcja powstaje w\u00a0niewielkiej rodzinnej pracowni.`,
    cats: cats[(index * 59) % COUNT] ?? [],
  }));
});
