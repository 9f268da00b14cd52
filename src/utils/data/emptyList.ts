/** Marks a list that was loaded and is empty, as opposed to one that is not loaded yet. */
export type EmptyList = [null];
export type LoadedList<T> = T[] | EmptyList;

/** The marker for an empty list and nothing for any other value, so: `anEmptyArray(list) ?? list.map(…)`. */
export function anEmptyArray(value: unknown): EmptyList | undefined {
  return Array.isArray(value) && value.length === 0 ? [null] : undefined;
}

export function isEmptyArray(value: unknown): value is EmptyList {
  return Array.isArray(value) && value.length === 1 && value[0] === null;
}

export function markEmpty<T>(list: T[]): LoadedList<T> {
  return anEmptyArray(list) ?? list;
}

const NO_ITEMS: readonly never[] = [];

/** The real items. The result keeps its identity from call to call, so selectors may return it. */
export function listItems<T>(list: readonly T[] | EmptyList | null | undefined): readonly T[] {
  return !list || isEmptyArray(list) ? NO_ITEMS : list;
}
