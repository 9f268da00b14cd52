/*
 * Checks the phone field's rules from typed text to full number, against the real numbering plans.
 * Most cases pair `readTyped`, which decides what the field holds, with `createFullNumber`, which
 * turns that into the number that leaves the form.
 */
import { flagOf } from './flags';
import {
  createFullNumber,
  formatAsYouType,
  getCountryData,
  getCountryPrefix,
  heldFor,
  phoneRules,
  readTyped,
  readWhole,
} from './phoneNumbers';

// The loaded rules are shared by the whole module. Without them the functions give fallback
// answers, such as "+00" for PL, so they must be in place before the first case.
beforeAll(() => phoneRules.load());

// IC and KV get their data from the fallback table, and ZZ from the defaults for an unknown
// region.
test.each([
  ['PL', '+48', '000 000 000', 9],
  ['US', '+1', '000 000 0000', 10],
  ['IC', '+34', '000 000 000', 9],
  ['KV', '+383', '00(0) 000 000', 9],
  ['ZZ', '+00', '000-000-000', 12],
])('%s dials %s', (region, prefix, placeholder, maxLength) => {
  expect(getCountryPrefix(region)).toBe(prefix);
  expect(getCountryData(region)).toMatchObject({ placeholder, maxLength });
  expect(Boolean(flagOf(region))).toBe(region !== 'ZZ');
});

// Parsing drops the 0 that GB numbers carry at home. A lone 6 is too short to parse, so prefix and
// digits are simply joined.
test.each([
  ['07400123456', 'GB', '+447400123456'],
  ['6', 'PL', '+486'],
  ['', 'PL', ''],
])('"%s" typed for %s leaves as "%s"', (digits, region, number) => {
  expect(createFullNumber(digits, region)).toBe(number);
});

// Eleven digits exceed the nine of PL, but 48600700800 parses as a valid number and is cut to its
// national part. The last row is too long and not valid, so it is refused.
test.each([
  ['600 700 800', 'PL', '+48600700800'],
  ['48600700800', 'PL', '+48600700800'],
  ['(+44) 7400 123456', 'PL', '+447400123456'],
  ['011 48 600 700 800', 'US', '+48600700800'],
  ['600 700 8001', 'PL', undefined],
])('"%s" pasted for %s leaves as %s', (text, region, number) => {
  const held = readTyped(text, region, '');
  expect(held && createFullNumber(held, region)).toBe(number);
});

/**
 * Replays typing as the field does: each key is added to the formatted text, not to the bare
 * digits. A refused change gives undefined, and the held text stays.
 */
const typeInto = (region: string, text: string) =>
  [...text].reduce(
    (held, character) => readTyped(formatAsYouType(held, region) + character, region, held) ?? held,
    '',
  );

test.each([
  ['600-700-800 9', 'PL', '600 700 800', '+48600700800'],
  ['07400 123456', 'GB', '7400 123456', '+447400123456'],
  ['+48 600 700 800', 'PL', '+48 600 700 800', '+48600700800'],
  ['0044 7400 123456', 'DE', '0044 7400 123456', '+447400123456'],
  ['+48 60', 'PL', '+48 60', '+4860'],
])('"%s" typed key by key for %s shows "%s", and leaves as %s', (text, region, shown, number) => {
  const held = typeInto(region, text);
  expect(formatAsYouType(held, region)).toBe(shown);
  expect(createFullNumber(held, region)).toBe(number);
});

// The GB number has no "+48" to remove, so it keeps its code and cannot pass for national digits.
test('a stored number that lacks a digit does not open as another country’s', () => {
  expect(readWhole('+48600700800', 'PL')).toBe('600700800');
  expect(readWhole('+44740012345', 'PL')).toBe('+44740012345');
});

test('another region cuts the national digits, and leaves a number with its own calling code alone', () => {
  expect(heldFor('PL', '15123456789')).toBe('151234567');
  expect(heldFor('PL', '+49 1512 3456789')).toBe('+49 1512 3456789');
});
