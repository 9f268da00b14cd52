import { isPlainObject } from 'es-toolkit';
import type { Options } from './options';

/** Records that are one value: halves of two icons or two widgets make no third. */
const REPLACED_WHOLE = new Set(['icon', 'selectedIcon', 'component']);

function mergeRecords(base: object, over: object): object {
  const merged: Record<string, unknown> = { ...base };
  for (const [key, value] of Object.entries(over)) {
    if (value === undefined) continue;
    const current = merged[key];
    const mergesDeep = isPlainObject(current) && isPlainObject(value) && !REPLACED_WHOLE.has(key);
    merged[key] = mergesDeep ? mergeRecords(current, value) : value;
  }
  return merged;
}

/** Later layers win. Lists, icons and widgets are replaced whole; no layer is changed. */
export function combineOptions(...layers: (Options | undefined)[]): Options {
  return layers.reduce<Options>((merged, layer) => (layer ? mergeRecords(merged, layer) : merged), {});
}
