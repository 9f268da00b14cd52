/*
 * Checks which form of a noun a count picks in English and Polish, and how the built-in forms
 * combine with texts sent by the server.
 */
import { countedKey } from './countedKey';
import { setLocale } from './language';
import { translateDynamic } from './translate';
import { updateTranslations } from './updates';

// In Polish 32 and 112 end in the same digit yet take different forms, so the last digit alone
// does not decide.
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

test("the server's own noun is not hidden by the built-in forms of another", async () => {
  setLocale('pl');
  // This replaces texts that the cases above rely on, so they have to run first.
  await updateTranslations({
    pl: { 'products.count_of': 'Modeli', 'products.count_of_one': 'Model', 'order.count_of': 'Zamówień' },
  });
  const counted = (key: string, count: number) => translateDynamic(countedKey(key, count));
  expect([1, 2].map((count) => counted('products.count_of', count))).toEqual(['Model', 'Modeli']);
  expect(counted('order.count_of', 2)).toBe('Zamówienia');
});
