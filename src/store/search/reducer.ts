/*
 * Maintains the search history as separate lists, one for each group. Every change to a list goes
 * through changeGroup, which picks the group and writes the result back only if the list was
 * replaced. Adding and updating look for an existing entry by a chosen field and then remove
 * duplicates of it.
 */
import { uniqBy } from 'es-toolkit';
import type { Payloads, StoreAction } from '@/store/action';
import { SEARCH_HISTORY } from '@/store/actionTypes';
import { DEFAULT_SEARCH_GROUP, type SearchHistoryEntry, type SearchState } from './state';

/**
 * Makes 590, '590' and ' 590 ' equal, and turns null and undefined into empty text, which counts
 * as no value.
 */
const asText = (value: unknown) => String(value ?? '').trim();

/** Entries that lack the field are all kept: they are not copies of one another. */
const distinct = (entries: SearchHistoryEntry[], field: string) =>
  uniqBy(entries, (entry) => asText(entry[field]) || entry);

/**
 * Entries are told apart by str unless unique_key names another field. With unique_key 'ean' and
 * ean 590 the value is '590'; if that field is blank, the trimmed text serves instead. With
 * neither, nothing is added.
 */
function add(entries: SearchHistoryEntry[], { str, extra, now }: Payloads[typeof SEARCH_HISTORY.ADD]) {
  const field = extra.unique_key || 'str';
  const text = str.trim();
  const value = asText(extra[field]) || text;
  if (!value) return entries;

  const known = entries.find((entry) => asText(entry[field]) === value);
  // A known entry keeps its place, id and other fields, and takes just the new text and time. For
  // a new one, extra comes after str and id and may override them, but tm is last and always the
  // present time.
  const changed = known
    ? entries.map((entry) => (entry === known ? { ...entry, str: text, tm: now } : entry))
    : [...entries, { str: text, id: now, ...extra, tm: now }];
  return distinct(changed, field);
}

function update(entries: SearchHistoryEntry[], { id, data }: Payloads[typeof SEARCH_HISTORY.UPDATE]) {
  // unique_key only steers the search here and is not written into the entry.
  const { unique_key, ...fields } = data;
  const field = unique_key || 'id';
  // The new data's own value for the field is tried first, then the id argument. An update without
  // a match leaves the list as it is.
  const value = asText(data[field]) || asText(id);
  const known = entries.find((entry) => asText(entry[field]) === value);
  if (!known) return entries;
  // The merged fields can make two entries equal; the earlier one in the list is kept.
  return distinct(
    entries.map((entry) => (entry === known ? { ...entry, ...fields } : entry)),
    field,
  );
}

function changeGroup(
  state: SearchState,
  key: string | undefined,
  change: (entries: SearchHistoryEntry[]) => SearchHistoryEntry[],
) {
  const group = key || DEFAULT_SEARCH_GROUP;
  const entries = state[group] ?? [];
  const changed = change(entries);
  // Returning the same list means no change, so the state keeps its identity and subscribers see
  // nothing new.
  return changed === entries ? state : { ...state, [group]: changed };
}

export function searchReducer(state: SearchState = {}, { type, payload }: StoreAction): SearchState {
  switch (type) {
    case SEARCH_HISTORY.ADD:
      return changeGroup(state, payload.key, (entries) => add(entries, payload));
    case SEARCH_HISTORY.UPDATE:
      return changeGroup(state, payload.key, (entries) => update(entries, payload));
    case SEARCH_HISTORY.REMOVE: {
      // The action carries no group, so the first group that holds the id is searched out.
      const group = Object.keys(state).find((key) => state[key]?.some(({ id }) => id === payload.id));
      return group
        ? changeGroup(state, group, (entries) => entries.filter(({ id }) => id !== payload.id))
        : state;
    }
    case SEARCH_HISTORY.CLEAR:
      // A new empty array replaces the list, so the group's key stays in the state.
      return changeGroup(state, payload.key, () => []);
    default:
      return state;
  }
}
