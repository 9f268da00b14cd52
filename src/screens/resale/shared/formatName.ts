import { capitalize } from 'es-toolkit';

type Named = string | number | { name?: string } | null | undefined;

const CAPITALISED = ['color', 'category', 'condition'];

/** The display text of a field's value, typed or chosen. */
export function formatName(field: string, value: Named) {
  const text = String((typeof value === 'object' ? value?.name : value) ?? '');
  return CAPITALISED.includes(field) ? capitalize(text) : text;
}
