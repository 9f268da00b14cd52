/*
 * Turns filter descriptions into selectable options and applies the chosen ones to records in
 * memory. Both readers of a choice first drop its cleared sections. Values are compared as text,
 * with booleans turned into 0 or 1.
 */
import type { SelectorOption } from '@/components/modals/options/types';
import { translateDynamic } from '@/i18n/translate';

type Plain = string | number | boolean;

export type FilterValue = { key: string; prop: string; equals?: Plain };
export type FilterSection = { key: string; values: readonly FilterValue[] };
export type FilterOption = SelectorOption & Required<FilterValue>;

/** Section key to its chosen option. */
export type FilterChoice = Record<string, FilterOption | undefined>;

/**
 * The id joins field and value, as in "is_sale>|<false", so two options on one field stay
 * distinct.
 */
export const filterOption = ({ key, prop, equals = true }: FilterValue): FilterOption => ({
  id: `${prop}>|<${equals}`,
  name: translateDynamic(`filters.${key}`),
  key,
  prop,
  equals,
});

/** Servers send a flag as true, 1 or "1". */
const comparable = (value: unknown) => String(typeof value === 'boolean' ? Number(value) : value);

const chosenOptions = (choice: FilterChoice) =>
  Object.values(choice).filter((option) => option !== undefined);

/** The records that match every chosen option. One without the field matches nothing. */
export function filterData<Item extends object>(records: readonly Item[], choice: FilterChoice = {}) {
  // With nothing chosen every record passes. For `false` the text is "0", while a missing field
  // reads "undefined".
  const options = chosenOptions(choice);
  return records.filter((record) =>
    options.every(({ prop, equals }) => comparable(Reflect.get(record, prop)) === comparable(equals)),
  );
}

/**
 * Values keep their original type here. If two sections use the same field, the later one wins.
 */
export const getPureFilters = (choice: FilterChoice = {}) =>
  Object.fromEntries(chosenOptions(choice).map(({ prop, equals }) => [prop, equals]));
