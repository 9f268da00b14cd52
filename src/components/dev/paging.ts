import { clamp, range } from 'es-toolkit';
import { JSON_ERROR, toJson } from './jsonText';

/** A negative `to` means that many of the last entries. */
export type Page = { from: number; to: number };

export const MOST_COPIED = 200_000;
const SIZES = [10, 100, 250, 500, 1000, 2500, 5000, 10_000];

export const sizesFor = (count: number) => SIZES.filter((size, index) => index === 0 || size <= count);
export const sizeOf = ({ from, to }: Page) => Math.abs(to - from);
export const entriesOf = <T>(list: T[], { from, to }: Page) =>
  to < 0 ? list.slice(to) : list.slice(from, to);

export function nextPage(page: Page, count: number): Page {
  const size = sizeOf(page);
  const from = clamp(page.from + size, 0, Math.max(count - size, 0));
  return { from, to: Math.min(from + size, count) };
}

export const previousPage = (page: Page): Page => ({
  from: Math.max(page.from - sizeOf(page), 0),
  to: Math.max(page.to - sizeOf(page), sizeOf(page)),
});

function entryText(entry: unknown) {
  try {
    return toJson(entry);
  } catch {
    return JSON_ERROR;
  }
}

function asPattern(filter: string) {
  const [, source, flags = ''] = /^\/(.+)\/(i|g|ig)?$/.exec(filter) ?? [];
  try {
    // A global pattern would carry its position from one entry into the next.
    return source ? new RegExp(source, flags.replace('g', '')) : undefined;
  } catch {
    return undefined;
  }
}

/** "/pattern/i" is a regular expression; anything else, an invalid one too, is looked for as it stands. */
export function filterEntries(list: unknown[], filter: string) {
  if (!filter) return list;
  const pattern = asPattern(filter);
  return list.filter(
    (entry) =>
      pattern?.test(entryText(entry)) ?? entryText(entry).toLowerCase().includes(filter.toLowerCase()),
  );
}

export const pageText = (entries: unknown[]) => `[\n${entries.map(entryText).join(',\n')}\n]`;

/** Shares of the entries, each of which is likely to fit the clipboard. */
export function sharesOf(entries: unknown[], textLength: number) {
  const count = Math.ceil(textLength / MOST_COPIED + 0.25);
  const size = entries.length / count;
  return range(count).map((part) => entries.slice(Math.floor(part * size), Math.ceil((part + 1) * size)));
}
