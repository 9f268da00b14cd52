import { aliases } from './aliases';
import { chinese } from './cn/chinese';
import { german } from './de/german';
import { english } from './en/english';
import { spanish } from './es/spanish';
import { polish } from './pl/polish';
import { portuguese } from './pt/portuguese';
import { russian } from './ru/russian';
import type { DottedKeys, TranslationTable } from './types';

export type TranslationKey = DottedKeys<typeof english> | keyof typeof aliases;

/** A copy of the table with one more text; the siblings along its path stay. */
function withText(table: TranslationTable, [name = '', ...rest]: string[], text: string): TranslationTable {
  if (rest.length === 0) return { ...table, [name]: text };
  const entry = table[name];
  const group = entry && typeof entry === 'object' && !Array.isArray(entry) ? entry : {};
  return { ...table, [name]: withText(group, rest, text) };
}

function withAliases(table: TranslationTable): TranslationTable {
  return Object.entries(aliases).reduce(
    (merged, [key, text]) => withText(merged, key.split('.'), text),
    table,
  );
}

/**
 * The built-in tables by language code; the first language is the default of last resort.
 * English and Polish are complete. The others hold only what must read well before the server's texts arrive.
 */
export const builtInTranslations: Readonly<Record<string, TranslationTable>> = {
  en: withAliases(english),
  pl: withAliases(polish),
  cn: withAliases(chinese),
  ru: withAliases(russian),
  de: withAliases(german),
  es: withAliases(spanish),
  pt: withAliases(portuguese),
};

/** The tables in use. An update from the server replaces a language's table by a merged copy. */
export const translations = { ...builtInTranslations };
