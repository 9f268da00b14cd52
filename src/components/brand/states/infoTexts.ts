import { isValidElement, type ReactElement } from 'react';
import { hasTranslation } from '@/i18n/translate';

type Entry = string | ReactElement | null | undefined;

/** A translation key, a text or a ready element, or a list of them. */
export type InfoContent = Entry | readonly Entry[];
export type InfoFallback = string | readonly string[];

/** Each key's translation, else the fallback at its position. Blank texts are dropped. */
export function resolveInfoTexts(content: InfoContent, fallback?: InfoFallback): (string | ReactElement)[] {
  const fallbacks = [fallback].flat();
  return [content].flat().flatMap<string | ReactElement>((entry, index) => {
    if (isValidElement(entry)) return [entry];
    if (!entry || typeof entry !== 'string') return [];
    return hasTranslation(entry, fallbacks[index] ?? entry) || [];
  });
}
