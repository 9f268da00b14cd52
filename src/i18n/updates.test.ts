/** One run of the app: fresh modules over the given stored entries. */
function launch(stored = new Map<string, string>()) {
  // Module state such as the merged tables and the pending restore lives as long as the module
  // registry. Clearing it first makes the requires below build a new run, which an import at the
  // top of the file could not do.
  jest.resetModules();
  const {
    storedEntries,
  }: typeof import('@/platform/keyValue/keyValue.fake') = require('@/platform/keyValue/keyValue.fake');
  const { i18nListener }: typeof import('./ports') = require('./ports');
  const { Localization }: typeof import('./Localization') = require('./Localization');
  const { translations }: typeof import('./tables/translations') = require('./tables/translations');
  const updates: typeof import('./updates') = require('./updates');

  const notified = jest.fn();
  // The entries must be in place before anything reads the storage, since a run restores them only
  // once.
  for (const [key, value] of stored) storedEntries.set(key, value);
  i18nListener.provide({ markReady: jest.fn(), onTranslationsUpdate: notified });
  Localization.setLocale('de');
  return { ...updates, engine: Localization, translations, storedEntries, notified };
}

const answering = (translations?: object) => jest.fn(async () => ({ translations }));

afterEach(() => jest.useRealTimers());

// The second update names only the title at position 0, so the link "a" beside it stays. The null
// for the German "nav.shop" lets the English "Boutique" through, and 404 has three digits, so it
// becomes a name and not a list position.
test("the server's texts merge over the tables, lists by position, and survive a restart", async () => {
  const first = launch();
  await first.updateTranslations({ en: { t: { btns: [{ title: 'A', link: 'a' }, { title: 'B' }] } } });
  await first.updateTranslations({
    en: { 't.btns.0.title': 'C', 'nav.shop': 'Boutique' },
    de: { 'nav.cart': 'Tasche', nav: { shop: null } },
    fr: { api: { error: { 404: 'Introuvable' } } },
  });
  const second = launch(first.storedEntries);
  await second.restoreTranslations();

  for (const { engine } of [first, second]) {
    expect(engine.translate('t.btns')).toEqual([{ title: 'C', link: 'a' }, { title: 'B' }]);
    expect(['nav.cart', 'nav.shop', 'nav.home'].map((key) => engine.translate(key))).toEqual([
      'Tasche',
      'Boutique',
      'Startseite',
    ]);
    expect(engine.translate('api.error.404', 'fr')).toBe('Introuvable');
  }
  // Restoring rebuilds the same tables and hence the stored token, so the second run ends before
  // it notifies.
  expect(first.notified).toHaveBeenCalledTimes(2);
  expect(second.notified).not.toHaveBeenCalled();
});

test("what an older build stored hides neither a newer build's texts nor a fresher answer", async () => {
  const older = launch();
  await older.updateTranslations({ en: {}, de: { 'nav.cart': 'Alt', 'nav.favs': 'Lieblinge' } });

  const newer = launch(older.storedEntries);
  // Plays a newer build whose own German text has changed. Had the older run stored its whole
  // table, "Startseite" would come back over "Start".
  Object.assign(newer.translations.de ?? {}, { nav: { home: 'Start' } });
  // The update is called first on purpose: it waits for the shared restore, so "Neu" still lands
  // on top of the stored "Alt".
  await Promise.all([
    newer.updateTranslations({ en: {}, de: { 'nav.cart': 'Neu' } }),
    newer.restoreTranslations(),
  ]);
  expect(['nav.home', 'nav.favs', 'nav.cart'].map((key) => newer.engine.translate(key))).toEqual([
    'Start',
    'Lieblinge',
    'Neu',
  ]);
});

// Each change of shape must drop the stored entry it replaces: "t.a" gives way to "t.a.b", and
// that to "t.a" again. If "t.a.b" stayed in storage, replaying it after "t.a" would turn the text
// back into a group.
test('a key that turns from a text into a group and back is restored as it last was', async () => {
  const first = launch();
  for (const t of [{ a: 'Text' }, { a: { b: 'Inner' } }, { a: 'Text again' }]) {
    await first.updateTranslations({ en: { t } });
  }
  const second = launch(first.storedEntries);
  await second.restoreTranslations();
  expect(second.engine.translate('t.a')).toBe('Text again');
});

test('keys from the server never reach a prototype', async () => {
  // JSON.parse makes "__proto__" an ordinary own key, whereas an object literal would set the
  // prototype and the name would never reach the check.
  await launch().updateTranslations(
    JSON.parse(
      '{"en":{"__proto__.bad":"x","constructor":{"prototype":{"bad":"x"}}},"__proto__":{"bad":"x"}}',
    ),
  );
  expect({}).not.toHaveProperty('bad');
});

test('an answer without English is kept, and one without the target switches the language', async () => {
  const run = launch();
  const fetch = answering({ pl: { 'nav.cart': 'Torba' } });
  // Naming a target sends a time of 0, which asks for everything. The answer has no German table,
  // so the language becomes the default, English.
  await run.initTranslations(fetch, 'de');
  expect(fetch).toHaveBeenCalledWith({ tm: 0, langs: ['de', 'en'] }, expect.any(Function));
  expect(run.engine.getLocale()).toBe('en');

  const next = launch(run.storedEntries);
  await next.restoreTranslations();
  expect(next.engine.translate('nav.cart', 'pl')).toBe('Torba');
});

test('without a target the server is asked only after a minute, for what changed since', async () => {
  // The clock stands at 1000 seconds, which the first answer stores as its time.
  jest.useFakeTimers({ now: 1_000_000 });
  const run = launch();
  const fetch = answering({ en: {}, de: { 'nav.cart': 'Tasche' } });
  await run.initTranslations(fetch);

  // At 1060 seconds the limit is 1060 - 60 = 1000, and the stored 1000 still reaches it, so the
  // call is refused. One second later the limit is 1001 and the request goes out.
  jest.advanceTimersByTime(60_000);
  await expect(run.initTranslations(fetch)).rejects.toThrow('tm_sec >= now_sec - 60');
  jest.advanceTimersByTime(1000);
  await run.initTranslations(fetch);
  expect(fetch).toHaveBeenCalledTimes(2);
  expect(fetch).toHaveBeenLastCalledWith({ tm: 1000, langs: ['de', 'en'] }, expect.any(Function));
  // The second answer changes no text, so the token matches and neither a notice nor a new time
  // follows.
  expect(run.notified).toHaveBeenCalledTimes(1);

  // The stored time is still 1000, so this call gets past the pause, and the fetch's own failure
  // reaches the caller unchanged.
  await expect(run.initTranslations(() => Promise.reject('api.error.50x'))).rejects.toBe('api.error.50x');
});
