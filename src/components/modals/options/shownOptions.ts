/*
 * Works out which options a list shows and in what order, whether two lists hold the same options,
 * and whether an option is among the chosen ones. Nothing here keeps state or changes its input.
 */
import { isEqualWith } from 'es-toolkit';
import { isValidElement } from 'react';
import { sameId } from '@/utils/data/ids';
import type { ModalOptionsProps, SelectorOption, SelectorValue } from './types';

/**
 * An id that is no number counts as 0, which keeps NaN out of the sort.
 */
const numericId = ({ id }: SelectorOption) => Number(id) || 0;
const fieldOf = (option: object, name: string) => (option as Record<string, string | number>)[name] ?? '';

/** By character codes and not by locale, so that the order is the same on every phone. */
const byField = (name: string) => (a: SelectorOption, b: SelectorOption) => {
  const [first, second] = [fieldOf(a, name), fieldOf(b, name)];
  // Equal fields leave the order to the ids: of two options named 'S', '3' comes before 12.
  if (String(first) === String(second)) return numericId(a) - numericId(b);
  // Two numbers compare as numbers, so 2 precedes 10, though as texts they would not.
  return first > second ? 1 : -1;
};

export const filterText = (qString = '') => qString.toLowerCase().trim();

export function deriveOptions<Option extends SelectorOption>(
  values: readonly Option[],
  { sorted = true, qString }: Pick<ModalOptionsProps, 'sorted' | 'qString'>,
) {
  const query = filterText(qString);
  const matches = (field: unknown) => typeof field === 'string' && field.toLowerCase().includes(query);
  // `filter` makes a new array even without a query, so the sort below cannot reorder the caller's
  // `values`.
  const options = values.filter((option) => !query || Object.values(option).some(matches));
  return sorted ? options.sort(byField(sorted === true ? 'name' : sorted)) : options;
}

/** An element leads to the whole component tree, so it is compared by identity. */
const sameOption = (a: SelectorOption, b: SelectorOption) =>
  a.id === b.id && isEqualWith(a, b, (x, y) => (isValidElement(x) ? x === y : undefined));

const isWithin = (some: readonly SelectorOption[], all: readonly SelectorOption[]) =>
  some.every((option) => all.some((other) => sameOption(option, other)));

/** Whatever their order and repetitions. */
export const haveSameOptions = (a: readonly SelectorOption[], b: readonly SelectorOption[]) =>
  isWithin(a, b) && isWithin(b, a);

export const isChosen = (option: SelectorOption, value?: SelectorValue) =>
  [value].flat().some((record) => sameId(record?.id, option.id));
