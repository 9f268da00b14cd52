import { countedKey } from './countedKey';
import { setLocale } from './language';
import { translateDynamic } from './translate';

test.each([
  ['en', 1, 'Product'],
  ['en', 4, 'Products'],
  ['pl', 1, 'Produkt'],
  ['pl', 32, 'Produkty'],
  ['pl', 21, 'Produktów'],
  ['pl', 112, 'Produktów'],
  ['pl', '2/3', 'Produktów'],
])('in %s, %s is followed by "%s"', (lang, count, noun) => {
  setLocale(lang);
  expect(translateDynamic(countedKey('products.count_of', count))).toBe(noun);
});
