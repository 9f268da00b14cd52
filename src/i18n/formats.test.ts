/*
 * Checks the texts that prices, dates and the card checkout's language code come out as, character
 * by character. The language is module-wide state that the price cases change, so the order of the
 * tests matters.
 */
import { getFormattedDate, getPHPLikeFormattedDate } from './dateFormats';
import { setLocale } from './language';
import { getFormattedPrice } from './prices';
import { getLangForAdyen } from './serviceLangs';

// Has to run before any `setLocale` call. With no language set, `localesFor` falls back to
// English, hence the point in 5.00.
test('a price can be written before any language is set, in the currency of the device', () => {
  expect(getFormattedPrice(5)).toBe('5.00 zł');
});

// '12,5' is no number to `Number`, so it is written as 0.00, and CHF has no sign of its own, so
// its code stands in. Polish groups thousands with a no-break space. Dropping the fraction removes
// only zeros: 12 loses them, 12.5 keeps its digit.
test.each([
  ['en', 1234.5, 'USD', false, '$ 1,234.50'],
  ['en', '1234.5', 'EUR', false, '1,234.50 €'],
  ['en', '12,5', 'CHF', false, '0.00 CHF'],
  ['pl', 12345.5, 'PLN', false, '12\u00a0345,50 zł'],
  ['pl', 12, 'PLN', true, '12 zł'],
  ['pl', 12.5, 'PLN', true, '12,5 zł'],
])('in %s, %p %s (no fraction: %p) is %s', (lang, value, currency, noFraction, text) => {
  setLocale(lang);
  expect(getFormattedPrice(value, currency, false, noFraction)).toBe(text);
  // The object form must turn into the very same text as the string form.
  expect(String(getFormattedPrice(value, currency, true, noFraction))).toBe(text);
});

test('dates by format letters', () => {
  // In the last format the first d is escaped and stays a letter, the second becomes the day, and
  // the lone backslash at the end vanishes.
  const formats = ['d.m.Y, H:i', 'j.n.y G:i:s', '\\d d\\'];
  expect(formats.map((format) => getPHPLikeFormattedDate('2024-03-05 09:07:03', format))).toEqual([
    '05.03.2024, 09:07',
    '5.3.24 9:07:03',
    'd 05',
  ]);
  expect(getPHPLikeFormattedDate(Number.NaN, 'd.m.Y')).toBe('');
});

test("dates in a language's own format", () => {
  // Just after midnight, to prove that the hour is written as 00 and not as 24 or 12.
  const night = '2024-03-05 00:07';
  expect(getFormattedDate(night, 'en')).toBe('03/05/2024, 00:07');
  expect(getFormattedDate(night, 'pl', { hour: false, minute: false })).toBe('05.03.2024');
  // `Intl` throws when a date style is combined with single fields, so this also proves that the
  // default fields are dropped.
  expect(getFormattedDate(night, 'pl', { dateStyle: 'long' })).toBe('5 marca 2024');
  expect(getFormattedDate(night, 'pl', 'Y-m-d')).toBe('2024-03-05');
});

test('the card checkout gets a language with a region', () => {
  // `map` passes the index as a second argument, which is harmless as long as the function takes
  // only the language.
  expect(['pt', 'cn', 'en'].map(getLangForAdyen)).toEqual(['pt-PT', 'zh-CN', 'en-US']);
});
