import { translations } from './translations';
import type { TranslationValue } from './types';

/** Every leaf under its dotted key. List positions are segments, so equal keys mean equal list lengths. */
function leaves(value: TranslationValue | undefined, path: string[] = []): [string, unknown][] {
  if (typeof value !== 'object' || value === null) return [[path.join('.'), value]];
  return Object.entries(value).flatMap(([name, entry]) => leaves(entry, [...path, name]));
}

const flatTable = (lang: string) => new Map(leaves(translations[lang]));
const english = flatTable('en');
const polish = flatTable('pl');

// Each language has a welcome slider of its own, read whole.
const sharedKeys = (table: Map<string, unknown>) =>
  [...table.keys()].filter((key) => !key.startsWith('welcome.slides.')).sort();

/** What code relies on inside a text: placeholders, link markup and the separator of tab titles. */
const markers = (text: unknown) => String(text).match(/%s\d?|<[A-Z]+@|<a href=|\|/g) ?? [];

const aliasTarget = (text: unknown) =>
  typeof text === 'string' && text.startsWith('...') ? text.slice(3) : undefined;

test('English and Polish have the same keys, list lengths and placeholders', () => {
  expect(sharedKeys(polish)).toEqual(sharedKeys(english));

  const differing = sharedKeys(english).filter(
    (key) => markers(english.get(key)).join() !== markers(polish.get(key)).join(),
  );
  expect(differing).toEqual([]);
});

test.each(Object.keys(translations))('every alias of "%s" reaches a text within three steps', (lang) => {
  const table = new Map([...english, ...flatTable(lang)]);
  const resolves = (value: unknown, steps: number): boolean => {
    const target = aliasTarget(value);
    if (target === undefined) return typeof value === 'string';
    return steps > 0 && resolves(table.get(target), steps - 1);
  };

  expect([...table].filter(([, value]) => aliasTarget(value) && !resolves(value, 3))).toEqual([]);
});
