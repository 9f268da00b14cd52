import { getLang } from './language';
import { builtInTranslations, translations } from './tables/translations';
import type { TranslationValue } from './tables/types';
import { hasTranslation } from './translate';
import { entryOf } from './tree';

type Form = 'one' | 'few';

const isFew = (count: number) => [2, 3, 4].includes(count % 10) && ![12, 13, 14].includes(count % 100);

/** By hand, since Hermes has no `Intl.PluralRules`. */
const FORMS: Record<string, (count: number) => Form | false> = {
  en: (count) => count === 1 && 'one',
  pl: (count) => (count === 1 ? 'one' : isFew(count) && 'few'),
};

function isReworded(key: string) {
  const [current, builtIn] = [translations, builtInTranslations].map((tables) =>
    key.split('.').reduce<TranslationValue | undefined>(entryOf, tables[getLang()]),
  );
  return current !== builtIn;
}

/** The key of a noun in the form that follows `count`: "1 produkt", "4 produkty", "5 produktów". */
export function countedKey(key: string, count: number | string) {
  const form = FORMS[getLang()]?.(Number(count));
  const formKey = `${key}_${form}`;
  // The built-in forms are those of the built-in noun, and would hide another one from the server.
  const fits = !isReworded(key) || isReworded(formKey);
  return form && fits && hasTranslation(formKey) ? formKey : key;
}
