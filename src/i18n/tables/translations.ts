import { mergeIntoTable } from '@/i18n/tree';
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

const withAliases = (table: TranslationTable) => mergeIntoTable(table, aliases);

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
