import type { DesignerRecord } from '@/api/records/catalogue';
import { constants } from '@/config/constants';
import { type Id, includesId, sameId } from '@/utils/data/ids';

/** Women's and men's lists also hold the unisex designers, and those without a category. */
export function designerIsInCat({ cats = [] }: DesignerRecord, categoryId?: Id | null) {
  const { WOMEN, MEN, KIDS, UNISEX } = constants.MAIN_CATEGORY_IDS;
  if (sameId(categoryId, KIDS)) return includesId(cats, KIDS);
  if (!includesId([WOMEN, MEN], categoryId)) return true;
  return includesId(cats, categoryId) || cats.length === 0 || (cats.length === 1 && sameId(cats[0], UNISEX));
}

function byName(a: DesignerRecord, b: DesignerRecord) {
  const [first, second] = [a.name.toLowerCase(), b.name.toLowerCase()];
  return Number(first > second) - Number(first < second);
}

/** The designers of a main category, by name. */
export const designersOf = (designers: readonly DesignerRecord[], categoryId?: Id | null) =>
  designers.filter((designer) => designerIsInCat(designer, categoryId)).sort(byName);

/** Groups sorted designers by initial. A letter stays, empty, when the query matches none of its names. */
export function designerSections(designers: readonly DesignerRecord[], query = '') {
  const wanted = query.toLowerCase();
  const sections: Record<string, DesignerRecord[]> = {};
  for (const designer of designers) {
    const initial = designer.name.charAt(0).toUpperCase();
    const letter = /^[A-Z]$/.test(initial) ? initial : '#';
    sections[letter] ??= [];
    if (designer.name.toLowerCase().includes(wanted)) sections[letter].push(designer);
  }
  return sections;
}
