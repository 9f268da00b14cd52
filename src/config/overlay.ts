import { cloneDeep, isPlainObject } from 'es-toolkit';
import { isObject } from '@/utils/data/typeTests';

type Table = Record<string, unknown>;

/** The server's changes by section, and the size of each built-in table that they lie over. */
export const external_config: { config: Table; stats: Record<string, { count: number }> } = {
  config: {},
  stats: {},
};

/** Replaces the whole overlay. Anything but a record leaves the previous one in force. */
export function setConfigs(cfg: unknown) {
  if (isPlainObject(cfg)) external_config.config = { ...cfg };
}

/** Readers rely on a list being a list, and on a text or a number being no record or list. */
function canReplace(lower: unknown, upper: unknown) {
  if (Array.isArray(lower)) return Array.isArray(upper);
  return !(typeof lower === 'string' || typeof lower === 'number') || !isObject(upper);
}

/** Records combine key by key; lists and scalars are replaced whole. The result shares nothing with either. */
function combine(lower: unknown, upper: unknown): unknown {
  if (upper === undefined) return cloneDeep(lower);
  if (isPlainObject(lower)) {
    const changes: Table = isPlainObject(upper) ? upper : {};
    const keys = Object.keys({ ...lower, ...changes });
    return Object.fromEntries(keys.map((key) => [key, combine(lower[key], changes[key])]));
  }
  if (!canReplace(lower, upper)) return cloneDeep(lower);
  // The server may send a number as a text, and readers do arithmetic with it.
  const isNumberAsText = typeof lower === 'number' && typeof upper === 'string' && `${+upper}` === upper;
  return isNumberAsText ? Number(upper) : cloneDeep(upper);
}

/** A live view of a built-in table under the overlay's section. It never has a key that the table lacks. */
export function getConfig<T extends object>(section: string, defaults: T): Readonly<T> {
  const entries = Object.entries(defaults);
  external_config.stats[section] = { count: entries.length };

  const view = {};
  for (const [key, builtIn] of entries) {
    Object.defineProperty(view, key, {
      enumerable: true,
      get() {
        const changes = external_config.config[section];
        return combine(builtIn, isPlainObject(changes) ? changes[key] : undefined);
      },
    });
  }
  return view as T;
}
