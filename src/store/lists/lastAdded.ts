import { sumBy } from 'es-toolkit';
import type { CartLine } from '@/api/records/cart';
import type { Id } from '@/utils/data/ids';

/** A cart holds lines, the favourites bare variant ids. */
export type ListEntry = CartLine | Id;

const asLine = (entry: ListEntry) =>
  typeof entry === 'object'
    ? { key: String(entry.towar_id), count: entry.count || 0 }
    : { key: String(entry), count: 0 };

/**
 * The variant that a change added, when it added exactly one line or one piece; null when the lines
 * changed in another way; nothing when there is no news.
 */
export function findLastAdded(
  before: readonly ListEntry[],
  after: readonly ListEntry[],
): string | null | undefined {
  const [was, now] = [before.map(asLine), after.map(asLine)];
  const morePieces = sumBy(now, ({ count }) => count) - sumBy(was, ({ count }) => count);
  if (now.length !== was.length + 1 && morePieces !== 1) return now.length === was.length ? undefined : null;

  return now.findLast(({ key, count }) => {
    const earlier = was.find((line) => line.key === key);
    return !earlier || count > earlier.count;
  })?.key;
}
