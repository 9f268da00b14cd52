import { getLang } from './language';
import { hasTranslation } from './translate';

type Form = 'one' | 'few';

const isFew = (count: number) => [2, 3, 4].includes(count % 10) && ![12, 13, 14].includes(count % 100);

/** By hand, since Hermes has no `Intl.PluralRules`. */
const FORMS: Record<string, (count: number) => Form | false> = {
  en: (count) => count === 1 && 'one',
  pl: (count) => (count === 1 ? 'one' : isFew(count) && 'few'),
};

/** The key of a noun in the form that follows `count`: "1 produkt", "4 produkty", "5 produktów". */
export function countedKey(key: string, count: number | string) {
  const form = FORMS[getLang()]?.(Number(count));
  return form && hasTranslation(`${key}_${form}`) ? `${key}_${form}` : key;
}
