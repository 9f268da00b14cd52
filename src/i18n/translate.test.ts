/*
 * Checks how a key becomes a text: lookup by language, aliases, the fallback to English, humanised
 * keys, placeholders and the language chosen at start. The fixtures are written into the live
 * tables before the tests run, and the tests read them through the functions the app calls.
 * Configuration and stored entries are reset after each test, while the fixtures stay.
 */
import { setConfigs } from '@/config/overlay';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { device } from '@/platform/device/device.fake';
import { shownToasts } from '@/platform/notices/notices.fake';
import { I18n, Localization } from './Localization';
import { getLang, setLocale } from './language';
import { insertVarsToPlaceholders } from './placeholders';
import { i18nListener } from './ports';
import { translations } from './tables/translations';
import { _, getTranslatedOrNot, hasTranslation, translateDynamic, translateList } from './translate';

// Changes the English table in place, so lookups see these entries without an update. "loop" is an
// alias of itself, and "gone" is a group here but null in German.
Object.assign(translations.en ?? {}, {
  t: {
    greeting: 'Hello, %s',
    to_greeting: '...t.greeting',
    to_cart: '...nav.cart',
    retry: 'Retry',
    blank: '',
    made_up: 1,
    unset: null,
    loop: '...t.loop',
    gone: { inner: 'Inner' },
    btns: [{ title: 'First' }],
  },
});
// The null at "gone" also cuts off "gone.inner" in German, which then reads as a humanised key
// although English has a text there.
Object.assign(translations.de ?? {}, { t: { greeting: null, gone: null } });

afterEach(async () => {
  jest.restoreAllMocks();
  setConfigs({});
  // Otherwise the stored switch that shows bare keys would carry over into later tests.
  await LocalStorage.destroy();
});

// The value tells the sources apart: a humanised key gets it appended in brackets, a table's text
// takes it only at a placeholder, and the number 1 gives the humanised key without it. An alias is
// followed in the requested language, so "t.to_cart", added in English alone, ends at the German
// "nav.cart".
test.each([
  ['t.greeting', 'de', 'Hello, Anna'],
  ['t.to_greeting', 'en', 'Hello, Anna'],
  ['t.to_cart', 'de', 'Warenkorb'],
  ['t.btns.0.title', 'de', 'First'],
  ['t.blank', 'en', ''],
  ['t.made_up', 'en', 'Made up'],
  ['t.unset', 'de', 'Unset (Anna)'],
  ['t.gone', 'en', 'Gone (Anna)'],
  ['t.gone.inner', 'de', 'Inner (Anna)'],
  ['t.greeting', 'fr', 'Greeting (Anna)'],
  ['t.loop', 'en', 'Loop (Anna)'],
  ['t.btns.length', 'en', 'Length (Anna)'],
  ['t.constructor.name', 'en', 'Name (Anna)'],
])('%s in %s reads "%s"', (key, lang, text) => {
  expect(translateDynamic(key, lang, ['Anna'])).toBe(text);
});

test('typed keys follow the current language, and lists come whole', () => {
  setLocale('de');
  expect(_('nav.cart')).toBe('Warenkorb');
  expect(translateDynamic('t.greeting', ['Anna'])).toBe('Hello, Anna');
  expect(translateList('t.btns')).toEqual([{ title: 'First' }]);
  expect(translateList('t.greeting')).toEqual([]);
});

// Numbers count from zero, so "%s1" takes 30 from the first list. With two values "%s2" points
// past the end, so it is filled as a plain "%s" and the 2 stays.
test.each([
  ['Up to %s1 characters', ['name', 30], 'Up to 30 characters'],
  ['%s and %s', ['a'], 'a and %s'],
  ['%s2 and %s', ['a', 'b'], 'a2 and b'],
  ['%s1 before %s0', ['a', 'b'], 'b before a'],
  ['%s and %s', ['$& %s', 'b'], '$& %s and b'],
])('"%s" filled with %p is "%s"', (text, values, filled) => {
  // A value goes in literally: neither "$&" nor a "%s" inside it is expanded.
  expect(insertVarsToPlaceholders(text, values)).toBe(filled);
});

test.each(['Nav.cart', 'cart', 'anna.nowak@example.com', 'e.g. anything', 'ostrel.example/faq'])(
  'the outside text "%s" is shown as it is and has no translation',
  (text) => {
    expect(getTranslatedOrNot(text)).toBe(text);
    expect(hasTranslation(text)).toBe(false);
  },
);

test('a key counts as translated when it reads better than its humanised form', () => {
  // "Retry" equals the humanised form of "t.retry", so it counts as untranslated.
  expect(['t.greeting', 't.retry', 't.missing'].map((key) => hasTranslation(key))).toEqual([
    true,
    false,
    false,
  ]);
  // The fallback is itself looked up when it reads as a key.
  expect(hasTranslation('t.missing', 't.btns.0.title')).toBe('First');
});

test('the stored switch shows keys, with the trail of their aliases', async () => {
  await LocalStorage.write('_disable_translations', true);
  const engine = new I18n();
  await engine.init();
  expect(engine.translate('t.missing')).toBe('t.missing');
  // The trail runs backwards: the key that holds the text comes first and the requested one last.
  expect(engine.translateText('test_dev.nested.level2').split('\n')).toEqual([
    'test_dev.sample_text',
    '  ↳ test_dev.nested.level1',
    '  \t↳ test_dev.nested.level2',
  ]);
});

test.each([
  ['pl-PL', 'pl_PL'],
  ['zh-Hans', 'cn_PL'],
  ['PT', 'pt_PL'],
  ['fr-FR', 'en_PL'],
  ['', 'en_PL'],
])('a device in "%s" starts as %s', async (language, status) => {
  const markReady = jest.fn();
  i18nListener.provide({ markReady, onTranslationsUpdate: jest.fn() });
  jest.spyOn(device, 'getLanguage').mockReturnValue(language);
  await new I18n().init();
  expect(markReady.mock.calls).toEqual([[status]]);
});

test('a language that is not on offer gives the configured one; only the engine itself complains', () => {
  setConfigs({ app: { lang: 'pl' } });
  // The calls run left to right: "fr" lands on the configured "pl" and gives true, then "pl" and
  // the empty code leave it there and give false.
  expect([setLocale('fr'), setLocale('pl'), setLocale('')]).toEqual([true, false, false]);
  expect(getLang()).toBe('pl');
  // Has to come before the engine's own call below, which adds a toast.
  expect(shownToasts).toEqual([]);

  expect(Localization.setLocale('fr')).toBe(false);
  expect(shownToasts[0]?.text).toContain('FR');
});
