import { Localization } from './Localization';
import type { PlaceholderValues } from './placeholders';
import type { TranslationKey } from './tables/translations';
import type { TranslationValue } from './tables/types';

type Translator<Key> = {
  (key: Key, values?: PlaceholderValues): string;
  (key: Key, lang: string | undefined, values?: PlaceholderValues): string;
};

/** `_` for a key built at run time, which the compiler cannot check. A missing one comes back humanised. */
export const translateDynamic: Translator<string> = (
  key,
  langOrValues?: string | PlaceholderValues,
  values?: PlaceholderValues,
) =>
  typeof langOrValues === 'string'
    ? Localization.translateText(key, langOrValues, values)
    : Localization.translateText(key, undefined, langOrValues ?? values);

/** The key's text in the current or the given language, with its placeholders filled. */
export const _: Translator<TranslationKey> = translateDynamic;

/** The list that a key names, as it stands in the table: aliases and placeholders inside are not resolved. */
export function translateList(key: string, lang?: string): TranslationValue[] {
  const result = Localization.translate(key, lang);
  return Array.isArray(result) ? result : [];
}

/** For a key that names either a list of texts or a single one. */
export function translateLines(key: string): string[] {
  const list = translateList(key);
  return list.length > 0 ? list.map(String) : [translateDynamic(key)];
}

/** For texts from outside, such as the server's errors: translates what looks like a key and keeps the rest. */
export const getTranslatedOrNot = (text: unknown, values?: PlaceholderValues) =>
  Localization.getTranslatedOrNot(text, values);

export function getTranslationForLangOrFallback(key: string, lang: string | undefined, fallback: string) {
  return Localization.has(key, lang) ? Localization.translateText(key, lang) : getTranslatedOrNot(fallback);
}

/** Whether a key has a text; given a fallback, that text or else the fallback's. */
export function hasTranslation(key: string): boolean;
export function hasTranslation(key: string, fallback: string): string;
export function hasTranslation(key: string, fallback?: string) {
  if (fallback === undefined) return Localization.has(key);
  return getTranslationForLangOrFallback(key, undefined, fallback);
}
