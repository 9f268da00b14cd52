import type { Id } from '@/utils/data/ids';
import { parseJson } from '@/utils/data/json';
import { isRecord } from '@/utils/data/typeTests';

/** Rows by section title, in display order. */
export type AlphabetSections<Item> = Record<string, readonly Item[]>;

export const idSignature = (sections: AlphabetSections<{ id: Id }>) =>
  Object.values(sections)
    .flatMap((rows) => rows.map(({ id }) => id))
    .join(',');

/** An unreadable text gives no sections. */
export function readSections<Item>(given: AlphabetSections<Item> | string = {}): AlphabetSections<Item> {
  if (typeof given !== 'string') return given;
  const parsed = parseJson(given);
  return isRecord(parsed) && Object.values(parsed).every(Array.isArray)
    ? (parsed as AlphabetSections<Item>)
    : {};
}

/** Where each section starts. An empty one takes no room, so its letter leads to the next. */
export function sectionOffsets(sections: AlphabetSections<unknown>, headerHeight: number, rowHeight: number) {
  let end = 0;
  return Object.values(sections).map(({ length }) => {
    const start = end;
    if (length > 0) end += headerHeight + length * rowHeight;
    return start;
  });
}
