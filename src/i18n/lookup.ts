import { DEBUG } from '@/utils/log/debug';
import { humanize, isFreeText } from './keys';
import { insertVarsToPlaceholders, type PlaceholderValues } from './placeholders';
import { translations } from './tables/translations';
import type { TranslationValue } from './tables/types';
import { entryOf } from './tree';

export type Translation = string | TranslationValue[];

export type LookupOptions = {
  defaultLang: string;
  /** The developers' key display mode. */
  showKeys: boolean;
  values?: PlaceholderValues;
  /**
   * Gets the key that failed, which after an alias is the alias's target rather than the key first
   * asked for.
   */
  onMissing?: (key: string, standIn: string) => void;
};

/**
 * Any text that begins with these dots is read as a key, so no ordinary text may start with them.
 */
const ALIAS = '...';
const ALIAS_ARROW = '↳';
const HUMANIZE = 1;
/** Ends an alias loop in the server's texts. */
const LONGEST_ALIAS_CHAIN = 10;

/**
 * Differs from undefined on purpose: undefined lets `lookup` try the default language, this ends
 * the search.
 */
const DEAD_END = Symbol('no table, or a path through null');

function find(key: string, lang: string) {
  const table = entryOf(translations, lang);
  if (!table) return DEAD_END;
  let node: TranslationValue | undefined = table;
  for (const segment of key.split('.')) {
    // Only a null above the last segment is a dead end. A null at the end of the path is returned
    // and means a text that is lacking.
    if (node === null) return DEAD_END;
    node = entryOf(node, segment);
  }
  // A table may hold the whole dotted key as one entry, and that entry wins over the nested path.
  return entryOf(table, key) ?? node;
}

/** What a lookup gives for a key that no table holds. */
export function notFound(key: string, { showKeys, values = [] }: LookupOptions) {
  // Free text passed in place of a key comes back untouched.
  if (showKeys || isFreeText(key)) return key;
  // The values are kept visible: `quick_pay.buy_with` with the value "card" gives "Buy with
  // (card)".
  const text = values.length > 0 ? `${humanize(key)} (${values.join(',')})` : humanize(key);
  return DEBUG ? `[H]: ${text}` : text;
}

function withAliasTrail(target: Translation, key: string) {
  // Each arrow already in the target stands for one alias followed, so every further step is
  // indented by one more tab.
  const indent = '\t'.repeat(String(target).split(ALIAS_ARROW).length - 1);
  return `${target}\n  ${indent}${ALIAS_ARROW} ${key}`;
}

export function lookup(key: string, requestedLang: string, options: LookupOptions, depth = 0): Translation {
  const { defaultLang, showKeys, values } = options;

  for (const lang of [requestedLang, defaultLang]) {
    const value = find(key, lang);
    if (value === DEAD_END) break;
    if (value === HUMANIZE) return humanize(key);
    if (Array.isArray(value)) return value;
    // Null, undefined and a group of texts are no result, so the default language gets its turn.
    if (typeof value !== 'string') continue;

    if (value.startsWith(ALIAS)) {
      if (depth === LONGEST_ALIAS_CHAIN) break;
      // Even an alias found in the default language names a text of the requested one.
      const target = lookup(value.slice(ALIAS.length), requestedLang, options, depth + 1);
      return showKeys ? withAliasTrail(target, key) : target;
    }
    if (showKeys) return key;
    const text = insertVarsToPlaceholders(value, values);
    const marksFallback = DEBUG && lang !== requestedLang;
    // An English text shown for German reads "[DE>EN]: Shopping bag" in debug builds.
    return marksFallback ? `[${requestedLang.toUpperCase()}>${lang.toUpperCase()}]: ${text}` : text;
  }
  const standIn = notFound(key, options);
  // A key returned unchanged, as free text or in key display mode, is not reported as missing.
  if (standIn !== key) options.onMissing?.(key, standIn);
  return standIn;
}
