import type { Flag } from '@/api/wire/common';
import type { Id } from '@/utils/data/ids';

type Named = { str?: string; name?: string; title?: string };

/** `tm` is the time of the search. */
export type HistoryEntry = Named & { id: Id; tm?: number };
export type Suggestion = Named & { id?: Id; checked?: Flag; count?: number; key?: string };

/** One list, or a list for each group's key. */
export type Suggestions<Item> = readonly Item[] | Readonly<Record<string, readonly Item[] | undefined>>;

const SHOWN_ENTRIES = 5;

export const newestEntries = <Entry extends HistoryEntry>(history: readonly Entry[]) =>
  [...history].sort((a, b) => (b.tm ?? 0) - (a.tm ?? 0)).slice(0, SHOWN_ENTRIES);

const isList = <Item>(suggestions: Suggestions<Item>): suggestions is readonly Item[] =>
  Array.isArray(suggestions);

export function flatSuggestions<Item extends Suggestion>(suggestions: Suggestions<Item>): readonly Item[] {
  if (isList(suggestions)) return suggestions;
  return Object.entries(suggestions).flatMap(([key, group = []]) => group.map((item) => ({ ...item, key })));
}

/** The server joins the steps of a category's path with an HTML entity. */
export const readable = (text: string) => text.replaceAll('&raquo;', '»');

export const entryText = ({ str, name, title }: Named) => readable(str || name || title || '');
export const suggestionText = ({ str, name, title }: Suggestion) => readable(name || title || str || '');
